// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

/** The browser's side: what it registered, and whether a version runs or waits. */
class Worker extends EventTarget {
  state = 'installing';
  postMessage = vi.fn();
}
class Registration extends EventTarget {
  installing: Worker | null = null;
  waiting: Worker | null = null;
  /**
   * A version runs already unless a test says otherwise; without one, a waiting worker does not
   * count as an update.
   */
  active: Worker | null = new Worker();
  update = vi.fn(async () => {});
}
class Container extends EventTarget {
  /**
   * Not null, so the page starts out under the control of a worker. The code under test reads this
   * at the start and again when a worker is installed.
   */
  controller: object | null = {};
  registration = new Registration();
  register = vi.fn(async () => this.registration);
}

let workers: Container;
/**
 * Replaced once for all tests: clearAllMocks forgets the calls but leaves the empty implementation
 * in place.
 */
const reload = vi.spyOn(location, 'reload').mockImplementation(() => {});
/**
 * Collects all matches, though an id should occur once, so that a second banner would be noticed.
 */
const banners = () => [...document.querySelectorAll('#browser-update')];
const press = () => document.querySelector<HTMLElement>('#browser-update button')!.click();

async function start() {
  // The registration, the banner and the flags are module variables, so each test needs a fresh
  // copy of the module. The language is imported after the reset as well, which makes it the same
  // copy that the banner listens to.
  vi.resetModules();
  const { startUpdates } = await import('./updates');
  await startUpdates();
  return (await import('../language')).TavoI18n;
}

/** A new version arrives and is complete. */
function arrive(): void {
  const { registration } = workers;
  const worker = new Worker();
  // Has to be set before updatefound, whose handler reads it to know which worker to follow.
  registration.installing = worker;
  registration.dispatchEvent(new Event('updatefound'));
  // Has to be set before statechange: the offer is made in that event, and only if a worker is
  // waiting.
  registration.waiting = worker;
  worker.state = 'installed';
  worker.dispatchEvent(new Event('statechange'));
}

function comeBackAfter(seconds: number): void {
  vi.advanceTimersByTime(seconds * 1000);
  document.dispatchEvent(new Event('visibilitychange'));
}

beforeEach(() => {
  vi.useFakeTimers();
  workers = new Container();
  vi.stubGlobal('navigator', { serviceWorker: workers });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.clearAllMocks();
  document.body.replaceChildren();
});

test('a new version is offered once, in the language of the interface, and taken on request', async () => {
  const language = await start();
  expect(banners()).toHaveLength(0);
  arrive();
  arrive();
  expect(banners()).toHaveLength(1);
  expect(banners()[0]!.textContent).toContain('Er staat een update klaar');
  await language.set('en');
  expect(banners()[0]!.textContent).toContain('An update is ready');
  language.set('nl');

  press();
  expect(workers.registration.waiting!.postMessage).toHaveBeenCalledWith({
    type: 'ACTIVATE_UPDATE',
  });
  // The press only asks the waiting worker to take over. The reload comes with controllerchange,
  // when the new version is in charge.
  expect(reload).not.toHaveBeenCalled();
  workers.dispatchEvent(new Event('controllerchange'));
  expect(reload).toHaveBeenCalledTimes(1);
});

// The page was controlled from the start, so a change it did not ask for marks it as outdated and
// brings the banner. No worker waits here, so the press reloads at once.
test('a version that another tab took leaves this one alone until it is asked for', async () => {
  await start();
  workers.dispatchEvent(new Event('controllerchange'));
  expect(reload).not.toHaveBeenCalled();
  press();
  expect(reload).toHaveBeenCalledTimes(1);
});

test.each(['arrives', 'already waits'])(
  'the very first version is no update when it %s',
  async (how) => {
    workers.controller = null;
    workers.registration.active = null;
    const first = new Worker();
    // The page was opened anew while it was fetched.
    if (how === 'already waits') workers.registration.waiting = first;
    await start();
    workers.registration.installing = first;
    workers.registration.dispatchEvent(new Event('updatefound'));
    first.state = 'installed';
    first.dispatchEvent(new Event('statechange'));
    // The page had no controller at the start, so this first takeover does not make it outdated
    // and no banner follows.
    workers.dispatchEvent(new Event('controllerchange'));
    expect(banners()).toHaveLength(0);
  },
);

// Counted from the start, the returns fall at 30, 61, 91 and 122 seconds. The one at 61 checks and
// restarts the count, the one at 91 is only 30 seconds later, and the one at 122 is 61 seconds
// later and checks again.
test('coming back looks for a new version, at most once a minute', async () => {
  await start();
  const { update } = workers.registration;
  comeBackAfter(30);
  expect(update).not.toHaveBeenCalled();
  comeBackAfter(31);
  comeBackAfter(30);
  expect(update).toHaveBeenCalledTimes(1);
  comeBackAfter(31);
  expect(update).toHaveBeenCalledTimes(2);
});

test('the phone apps update themselves', async () => {
  // With this global present, startUpdates returns before it registers anything.
  vi.stubGlobal('PelaNative', {});
  await start();
  expect(workers.register).not.toHaveBeenCalled();
});
