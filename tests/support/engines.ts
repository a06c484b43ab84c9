// Drives the browsers Playwright can't: Safari's engine and Firefox as the system ships them.
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { rm, writeFile } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { findProgram } from './browser';

/**
 * The tuple serves twice: as a list to walk at run time and as the source of the type `Engine`.
 * `EnginePage.open` looks the name up among the functions `webkit` and `firefox`, so a name added
 * here needs a function there too.
 */
export const engines = ['webkit', 'firefox'] as const;
export type Engine = (typeof engines)[number];

/** How long a page may take on a busy machine. */
const PATIENCE = 120_000;
/** What a WebDriver calls an element. */
const ELEMENT = 'element-6066-11e4-a52e-4f735466cecf';
/**
 * A reply holds an element as an object with this one key, whose value is the id that later
 * commands take. `#reach` relies on it: a string has no such key, so it reads as "not yet".
 */
type Element = { [ELEMENT]: string };
type Values = Record<string, unknown>;

/** The commands used here: as Firefox names them, with their place in the protocol over HTTP. */
const commands = {
  Navigate: ['POST', 'url'],
  Refresh: ['POST', 'refresh'],
  ExecuteAsyncScript: ['POST', 'execute/async'],
  ElementClick: ['POST', 'click'],
  ElementSendKeys: ['POST', 'value'],
  PerformActions: ['POST', 'actions'],
  SetWindowRect: ['POST', 'window/rect'],
  TakeScreenshot: ['GET', 'screenshot'],
} as const;

/**
 * Both drivers take the same command names and values. What differs stays inside them: WebKit
 * wants an element's `id` in the path, Firefox wants it among the values.
 */
interface Driver {
  send(command: keyof typeof commands, values?: Values): Promise<unknown>;
  close(): Promise<void>;
}

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** Asks again until there is an answer. */
async function until<T>(
  what: string,
  ask: () => Promise<T | undefined> | T | undefined,
): Promise<T> {
  // The question is put at least once, and the time is looked at only between two questions.
  const end = Date.now() + PATIENCE;
  let reason = '';
  do {
    try {
      const answer = await ask();
      // A falsy answer counts as "not yet", so `0`, an empty text and `false` can't be results of
      // this function.
      if (answer) return answer;
    } catch (error) {
      // An error is no reason to stop, since a program that is still starting refuses connections.
      // The latest one is kept for the message at the end.
      reason = `: ${error instanceof Error ? error.message : error}`;
    }
    await pause(50);
  } while (Date.now() < end);
  throw new Error(`Waited in vain for ${what}${reason}`);
}

/** What one browser needs: programs and a folder, gone when it closes or this process ends. */
class Household {
  readonly #running: ChildProcess[] = [];
  readonly folder = mkdtempSync(join(tmpdir(), 'tavomi-browser-'));
  /**
   * An arrow function in a field keeps its `this` and stays one and the same function, which
   * `process.off` needs to find it again. At the exit of a process only synchronous work still
   * happens, and sending a signal is that.
   */
  readonly #end = (): void => {
    for (const program of this.#running) program.kill('SIGKILL');
  };

  constructor() {
    process.on('exit', this.#end);
  }

  /** The program may tell something over a fourth channel. */
  start(name: string, args: string[], env?: NodeJS.ProcessEnv): ChildProcess {
    const program = spawn(name, args, {
      env: { ...process.env, ...env },
      stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
    });
    // Without a listener, a program that can't be started would bring down the whole test process
    // with an unhandled `error` event.
    program.on('error', () => {});
    this.#running.push(program);
    return program;
  }

  /** A file with settings. */
  write(name: string, lines: string[]): void {
    const path = join(this.folder, name);
    // The name may hold a folder, as in `chrome/userChrome.css`, and that folder has to exist
    // before the file.
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, lines.join('\n'));
  }

  async close(): Promise<void> {
    // A program that failed to start has no `pid`, and one that has ended has a code or a signal.
    // Neither sends another `exit`, so waiting for it would last forever.
    const alive = ({ pid, exitCode, signalCode }: ChildProcess) =>
      pid !== undefined && exitCode === null && signalCode === null;
    // Listening begins before the signal goes out, and the folder is removed only after the
    // programs have ended, since they may write in it until then.
    const ended = this.#running.filter(alive).map((program) => once(program, 'exit'));
    this.#end();
    await Promise.all(ended);
    process.off('exit', this.#end);
    await rm(this.folder, { recursive: true, force: true, maxRetries: 9 });
  }
}

const freePort = () =>
  new Promise<number>((done) => {
    // Port 0 lets the system choose a free one. The number is handed on only after this server has
    // closed, or the driver couldn't listen there.
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address() as { port: number };
      server.close(() => done(port));
    });
  });

/** Nothing stands in for an engine: without it a journey fails and says what is missing. */
function needed(engine: string, packages: string, ...names: string[]): string {
  const program = findProgram(...names);
  if (program) return program;
  throw new Error(
    `${engine} is not on this machine, so nothing was tried in it. Debian and Ubuntu have it as ${packages}; on another system, leave this to a machine that has it.`,
  );
}

/** WebKit has no mode without a screen, so it gets one that nobody sees. */
async function webkit(household: Household): Promise<Driver> {
  const packages = 'webkit2gtk-driver and xvfb';
  const driver = needed('WebKit, the engine of Safari,', packages, 'WebKitWebDriver');
  const screens = needed('A screen for WebKit', packages, 'Xvfb');
  const size = '1600x12000x24';
  const screen = household.start(screens, [
    ...['-displayfd', '3', '-screen', '0', size, '-nolisten', 'tcp'],
  ]);
  // Xvfb chooses a free display and writes its number to descriptor 3, the fourth channel of
  // `start`. The line break shows that the number is complete: of display 12, a first part could
  // bring just the 1.
  let display = '';
  screen.stdio[3]!.on('data', (part) => (display += part));
  await until('a screen', () => display.endsWith('\n'));
  for (const gtk of ['gtk-3.0', 'gtk-4.0']) {
    household.write(`${gtk}/settings.ini`, ['[Settings]', 'gtk-enable-animations=0']);
    // The window's own buttons would keep it wider than a phone.
    const small = 'min-width: 0; min-height: 0; margin: 0; padding: 0; border-width: 0';
    household.write(`${gtk}/gtk.css`, [`* { ${small}; font-size: 1px; }`]);
  }
  const port = await freePort();
  household.start(driver, [`--port=${port}`], {
    DISPLAY: `:${display.trim()}`,
    WAYLAND_DISPLAY: '',
    GDK_BACKEND: 'x11',
    XDG_CONFIG_HOME: household.folder,
    NO_AT_BRIDGE: '1',
  });
  const ask = async (method: string, path: string, values?: Values): Promise<unknown> => {
    // A POST carries a JSON object even when there is nothing to say, because the protocol asks
    // for one; GET and DELETE go without a body. A refusal has its reason in `value`, which
    // becomes the message of the error.
    const response = await fetch(`http://127.0.0.1:${port}/session${path}`, {
      method,
      ...(method === 'POST' && { body: JSON.stringify(values ?? {}) }),
    });
    const { value } = (await response.json()) as { value: { error?: string; message?: string } };
    if (!response.ok) throw new Error(`${value.error}: ${value.message}`);
    return value;
  };
  // The driver needs a moment before it listens. Until then `fetch` throws, and `until` asks
  // again.
  const { sessionId } = (await until('WebKit', () =>
    ask('POST', '', { capabilities: { alwaysMatch: {} } }),
  )) as { sessionId: string };
  return {
    send(command, { id, ...values } = {}) {
      // With an id, `ElementClick` becomes a POST to `/<session>/element/<id>/click`; without one,
      // `Navigate` goes to `/<session>/url`.
      const [method, path] = commands[command];
      return ask(method, `/${sessionId}/${id ? `element/${id}/` : ''}${path}`, values);
    },
    async close() {
      // A session that is already gone must not keep `EnginePage.close` from ending the programs
      // and removing the folder.
      await ask('DELETE', `/${sessionId}`).catch(() => {});
    },
  };
}

/** Firefox speaks WebDriver itself, over a plain connection. */
async function firefox(household: Household): Promise<Driver> {
  const program = needed('Firefox', 'firefox-esr', 'firefox-esr', 'firefox');
  // With port 0 Firefox chooses one itself and writes it in its profile folder, where it is read
  // below. The last preference is what makes Firefox read `userChrome.css` at all.
  household.write('user.js', [
    'user_pref("marionette.port", 0);',
    'user_pref("ui.prefersReducedMotion", 1);',
    'user_pref("ui.useOverlayScrollbars", 1);',
    'user_pref("toolkit.legacyUserProfileCustomizations.stylesheets", true);',
  ]);
  // Firefox is wider than a phone by itself.
  household.write('chrome/userChrome.css', [':root, :root * { min-width: 0 !important; }']);
  const { folder } = household;
  household.start(program, ['--headless', '--marionette', '--no-remote', '--profile', folder]);
  // While the file is missing, reading throws; while it is empty, the number is 0. Both make
  // `until` ask again.
  const port = await until('Firefox', () =>
    Number(readFileSync(join(folder, 'MarionetteActivePort'), 'utf8')),
  );
  const socket = connect(port, '127.0.0.1');
  const waiting = new Map<number, (answer: [unknown, { value?: unknown } | null]) => void>();
  let received = Buffer.alloc(0);
  socket.on('error', () => {});
  // Questions still open when the connection ends get an error here, or their promises would stay
  // pending.
  socket.on('close', () => {
    for (const answer of waiting.values()) answer([{ error: 'Firefox has ended' }, null]);
  });
  socket.on('data', (part) => {
    // A message is its length in bytes, a colon and JSON, and one part of the stream may hold half
    // a message or several. For `2:[]` the colon is at 1 and `end` is 1 + 1 + 2 = 4. Whatever is
    // incomplete stays in `received` for the next part.
    received = Buffer.concat([received, part]);
    for (;;) {
      const colon = received.indexOf(':');
      const end = colon + 1 + Number(received.subarray(0, colon));
      if (colon < 0 || received.length < end) return;
      const message = JSON.parse(received.subarray(colon + 1, end).toString());
      received = received.subarray(end);
      // The greeting of Firefox is an object and answers nothing. Answers are lists, with the
      // number of the question in second place.
      if (Array.isArray(message)) waiting.get(message[1])?.([message[2], message[3]]);
    }
  });
  let last = 0;
  const ask = (name: string, values: Values): Promise<unknown> =>
    new Promise((done, fail) => {
      const number = ++last;
      waiting.set(number, ([error, result]) => {
        waiting.delete(number);
        if (error) fail(new Error(Object.values(error).slice(0, 2).join(': ')));
        else done(result?.value);
      });
      const message = JSON.stringify([0, number, `WebDriver:${name}`, values]);
      // The length counts bytes, not characters: an é counts as two.
      socket.write(`${Buffer.byteLength(message)}:${message}`);
    });
  await ask('NewSession', {});
  return {
    send: (command, values = {}) => ask(command, values),
    async close() {
      socket.destroy();
    },
  };
}

/** Runs in the page: the element, once a person could see and press it, or what is in the way. */
async function pressable(selector: string, place: number): Promise<HTMLElement | string> {
  // This function travels to the page as text, so it can use only its arguments and what the page
  // itself has. Each text it returns completes the sentence "which …" in the error of `#reach`.
  const element = document.querySelectorAll<HTMLElement>(selector)[place];
  if (!element) return 'is not there';
  if (element.matches(':disabled')) return 'is disabled';
  const frame = () => new Promise(requestAnimationFrame);
  const middle = () => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return [left + width / 2, top + height / 2] as const;
  };
  // The middle is measured twice, two frames apart, so an element that is still sliding in isn't
  // pressed where it no longer is.
  const before = middle();
  await frame();
  await frame();
  const now = middle();
  if (!element.offsetWidth && !element.getClientRects().length) return 'is not shown';
  if (now[0] !== before[0] || now[1] !== before[1]) return 'is moving';
  const hit = document.elementFromPoint(...now);
  // A hit on something inside the element counts, and so does one on the label that belongs to it,
  // as with a checkbox drawn by its label.
  if (hit && (element.contains(hit) || hit.closest('label')?.control === element)) return element;
  // It may lie outside the window, or under a bar at its edge.
  element.scrollIntoView({ block: 'center', inline: 'center', behavior: 'instant' });
  // Even after scrolling the answer is a text, so the next round measures anew at the new
  // position.
  return `lies under ${hit?.outerHTML.slice(0, 120) ?? 'the edge of the window'}`;
}

const keys: Record<string, string> = {
  Enter: '\uE007',
  Escape: '\uE00C',
  Tab: '\uE004',
  ArrowUp: '\uE013',
  ArrowDown: '\uE015',
};

/**
 * A browser with one page, which remembers nothing from before. It has the part of Playwright's page
 * that the journeys and pictures use.
 */
export class EnginePage {
  readonly #driver: Driver;
  readonly #household: Household;

  private constructor(driver: Driver, household: Household) {
    this.#driver = driver;
    this.#household = household;
  }

  static async open(engine: Engine): Promise<EnginePage> {
    const household = new Household();
    try {
      // The `await` has to stand inside the `try`: a browser that fails halfway then still has its
      // programs ended and its folder removed.
      return new EnginePage(await { webkit, firefox }[engine](household), household);
    } catch (error) {
      await household.close();
      throw error;
    }
  }

  async close(): Promise<void> {
    await this.#driver.close();
    await this.#household.close();
  }

  async goto(address: string, { waitUntil }: { waitUntil?: 'networkidle' } = {}): Promise<void> {
    await this.#driver.send('Navigate', { url: address });
    // No count equals -1, so a page without resources is also looked at twice. Quiet means that
    // the number of resources stayed the same for half a second; without `waitUntil` the first
    // round is enough.
    let before = -1;
    await until('a quiet page', async () => {
      if (!waitUntil) return true;
      const loaded = await this.evaluate(() => performance.getEntriesByType('resource').length);
      if (loaded === before) return true;
      before = loaded;
      await pause(500);
      return false;
    });
  }

  async reload(): Promise<void> {
    await this.#driver.send('Refresh');
  }

  async evaluate<T, A extends unknown[]>(
    act: (...given: A) => T,
    ...given: A
  ): Promise<Awaited<T>> {
    // The function is sent as its source text, so it can't use variables from around it, and what
    // is given must survive JSON. The value comes back in a list and an error as a bare text,
    // which keeps a returned text `a`, sent as `['a']`, apart from a failure.
    const script = `const done = arguments[arguments.length - 1];
      const __name = (made) => made;
      Promise.resolve([...arguments].slice(0, -1)).then((given) => (${act})(...given))
        .then((value) => done([value]), (error) => done(String(error)));`;
    const answer = await this.#driver.send('ExecuteAsyncScript', { script, args: given });
    if (typeof answer === 'string') throw new Error(answer);
    return (answer as [Awaited<T>])[0];
  }

  waitForFunction(ask: () => unknown): Promise<unknown> {
    return until(String(ask), () => this.evaluate(ask));
  }

  waitForSelector(selector: string): Promise<unknown> {
    return until(selector, () =>
      this.evaluate(
        (selector) =>
          [...document.querySelectorAll(selector)].some((found) => found.getClientRects().length),
        selector,
      ),
    );
  }

  waitForTimeout = pause;

  async #reach(selector: string, place = 0): Promise<string> {
    let way: unknown;
    try {
      // `way` lives outside the loop, so that the last obstacle can be named when the time is up.
      return await until(selector, async () => {
        way = await this.evaluate(pressable, selector, place);
        return (way as Element)[ELEMENT];
      });
    } catch (error) {
      throw new Error(`${error instanceof Error ? error.message : error}, which ${way}`);
    }
  }

  async #press(selector: string, place?: number): Promise<void> {
    await this.#driver.send('ElementClick', { id: await this.#reach(selector, place) });
  }

  click(selector: string): Promise<void> {
    return this.#press(selector);
  }

  check(selector: string): Promise<void> {
    return this.click(selector);
  }

  /** Types over what the field holds. */
  async fill(selector: string, text: string): Promise<void> {
    const id = await this.#reach(selector);
    // Selecting the old text first makes the typed keys replace it, since sending keys alone would
    // add to it.
    await this.evaluate((selector) => {
      const field = document.querySelector<HTMLInputElement>(selector)!;
      field.focus();
      field.select();
    }, selector);
    await this.#driver.send('ElementSendKeys', { id, text });
  }

  readonly keyboard = {
    press: async (name: string): Promise<void> => {
      // A name that isn't in the table is sent as it stands, which suits single characters such as
      // `a`.
      const value = keys[name] ?? name;
      const actions = ['keyDown', 'keyUp'].map((type) => ({ type, value }));
      await this.#driver.send('PerformActions', {
        actions: [{ type: 'key', id: 'keys', actions }],
      });
    },
  };

  locator(selector: string, place = 0) {
    // Unlike `#press`, this waits only until the element exists, not until it can be seen or
    // pressed. The given function is pasted as text into another one, so it too may use nothing
    // but its argument.
    const act = (act: (element: HTMLElement) => void) =>
      until(selector, () =>
        this.evaluate(
          `(selector, place) => {
            const element = document.querySelectorAll(selector)[place];
            if (element) (${act})(element);
            return Boolean(element);
          }` as unknown as (selector: string, place: number) => boolean,
          selector,
          place,
        ),
      );
    return {
      first: () => this.locator(selector),
      nth: (place: number) => this.locator(selector, place),
      click: () => this.#press(selector, place),
      check: () => act((element) => element.click()),
      dispatchEvent: () => act((element) => element.click()),
      scrollIntoViewIfNeeded: () => act((element) => element.scrollIntoView()),
      count: () =>
        this.evaluate((selector) => document.querySelectorAll(selector).length, selector),
      // With an id the picture shows the element alone; without one, the window.
      screenshot: async ({ path }: { path: string }) => {
        const id = await this.#reach(selector, place);
        await this.#photograph(path, { id });
      },
    };
  }

  async #photograph(path: string, what: Values = { full: false }): Promise<void> {
    // What was decoded is on the screen a moment later.
    await pause(300);
    const picture = await this.#driver.send('TakeScreenshot', what);
    await writeFile(path, Buffer.from(String(picture), 'base64'));
  }

  /** The size of what the window shows. */
  async setViewportSize({ width, height }: { width: number; height: number }): Promise<void> {
    // Only the outer size can be set, so the frame around the page is added. With 500 outside, 480
    // inside and 390 wanted, the window becomes 500 + 390 - 480 = 410. The next round measures
    // whether it came out right, and corrects it if not.
    await until(`a window of ${width} by ${height}`, async () => {
      const [wide, high, aroundWide, aroundHigh] = await this.evaluate(
        () => [innerWidth, innerHeight, outerWidth, outerHeight] as const,
      );
      if (wide === width && high === height) return true;
      await this.#driver.send('SetWindowRect', {
        width: aroundWide + width - wide,
        height: aroundHigh + height - high,
      });
      return false;
    });
  }

  screenshot({ path }: { path: string }): Promise<void> {
    return this.#photograph(path);
  }
}
