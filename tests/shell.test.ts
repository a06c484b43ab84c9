/*
 * Drives the application in a browser against a server with a database and checks that entries
 * survive reloads, lost answers, full storage, crashes, account changes and withdrawn consent. The
 * helpers at the top enter data through the import of a backup, then read the result at two ends:
 * the logbook in the page's local storage and the row in the database. Some helpers run inside the
 * page and disturb its storage, its databases or the age of its consent. Most tests sign in one or
 * more devices on the shared server, cause a disturbance, and poll until both ends agree. Where
 * timing matters, a route or a listener is set before the action that triggers it.
 */
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { startServer } from '../server';
import { addDays, day } from '../src/ground/days';
import type { Logbook } from '../src/logbook/types';
import {
  ableOffline,
  confirm,
  type Device,
  localLogbook,
  openApp,
  PASSWORD,
  servers,
  settledLogbook,
  signIn,
} from './support/app';
import { brokenWords } from './support/broken-words';
import { app, open } from './support/journeys';

/**
 * Puts the device on the list shared through the journeys module and returns the same object, so a
 * test can wrap the expression that creates it.
 */
const used = (device: Device): Device => {
  open.push(device);
  return device;
};

interface Row {
  payload: Logbook;
  revision: number;
}

/**
 * Reads straight from the database, past the application's own interface, so a test sees what was
 * really stored. The join is an inner one: a deleted account and an account without a logbook both
 * give undefined. The server defaults to the shared one, looked up at the moment of the call; a
 * test with its own server passes that instead.
 */
async function cloud(email: string, { server } = app): Promise<Row | undefined> {
  const { rows } = await server.db.query<Row>(
    `select payload, revision::int from public.morsk_logbooks
      join auth.users on id = user_id where email = $1`,
    [email],
  );
  return rows[0];
}

const text = (page: Page, selector: string) => page.locator(selector).innerText();
const settings = (page: Page) => page.click('#cloud-status');

/**
 * The quotes around the entry make it match a whole JSON string: entry-1 is not found in a text
 * that only holds "entry-12". It looks at the values under all keys, so it also notices an entry
 * that stayed behind in some other copy.
 */
const holds = (page: Page, entry: string): Promise<boolean> =>
  page.evaluate(
    (wanted) => Object.values(localStorage).some((value) => value.includes(wanted)),
    `"${entry}"`,
  );

/**
 * Enters something new the way a person can on any screen: with a backup that holds one more. While
 * syncing replaces the logbook the application refuses that, and the person starts again.
 */
async function add(page: Page, entry: string): Promise<void> {
  // The import field belongs to the data screen, so that is opened first unless it is already
  // showing.
  if (!(await page.isVisible('#view-data'))) await settings(page);
  await expect
    .poll(async () => {
      // Each attempt starts from the logbook as it is now. Reusing the data of an earlier attempt
      // would import a backup that lacks what arrived in between.
      const { data, revision } = await localLogbook(page);
      data.recipeFavorites.push(entry);
      await page.setInputFiles('#import-file', {
        name: 'backup.json',
        mimeType: 'application/json',
        buffer: Buffer.from(JSON.stringify(data)),
      });
      await page.waitForSelector('.tavo-confirm .is-primary');
      // A backup from before what just arrived would take that away again.
      if ((await localLogbook(page)).revision !== revision) await page.keyboard.press('Escape');
      else await confirm(page);
      // Both ways out end with the question gone; otherwise a next attempt could answer the
      // question of the previous one.
      await page.waitForSelector('.tavo-confirm', { state: 'hidden' });
      // False when the import was cancelled or refused, and then the poll goes through all of it
      // again.
      return holds(page, entry);
    })
    .toBe(true);
}

/**
 * What this device holds, in the order of entry. It says nothing about what has been sent; inCloud
 * checks that end.
 */
const entries = async (page: Page): Promise<string[]> =>
  (await localLogbook(page)).data.recipeFavorites;

/** For a page that opens after its browser was ended: what had reached the disk by then. */
function restoreDisk(disk: Record<string, string>): void {
  // Clearing first also removes keys that were added after the snapshot, which a browser that was
  // ended would not have had either. The function is sent to the page as text, so it can use its
  // argument and browser globals but nothing else from this module. As an init script it runs
  // again at each later load of that page, before the page's own scripts.
  localStorage.clear();
  for (const [key, text] of Object.entries(disk)) localStorage.setItem(key, text);
}

/**
 * Fills local storage from coarse to fine, with pieces of 1,048,576 characters, then 524,288, and
 * so on down to 1. Afterwards there is not even room for one more short key with a single
 * character.
 */
function fillStorage(): void {
  for (let size = 2 ** 20; size >= 1; size /= 2) {
    try {
      // Without a condition, this loop ends only when setItem throws because the storage is full;
      // the catch then moves on to half the size.
      for (let part = 0; ; part++)
        localStorage.setItem(`filling-${size}-${part}`, 'x'.repeat(size));
    } catch {
      // Full at this size; smaller pieces may still fit.
    }
  }
}
function freeStorage(): void {
  // Object.keys gives a list made beforehand, so removing items during the loop skips none. Only
  // the filling goes; what the application stored stays.
  for (const key of Object.keys(localStorage))
    if (key.startsWith('filling-')) localStorage.removeItem(key);
}

/** For a page that is shown so many hours after consent was last seen. */
function ageConsent(hours: number): void {
  const key = Object.keys(localStorage).find((name) => name.startsWith('tavomi-privacy-'))!;
  const record = JSON.parse(localStorage.getItem(key)!);
  // An hour is 3,600,000 milliseconds, so 23 hours puts the moment 82,800,000 milliseconds back.
  // The rest of the record stays as the application wrote it.
  record.checkedAt = Date.now() - hours * 3_600_000;
  localStorage.setItem(key, JSON.stringify(record));
}

/** For a page whose databases open when `openDatabases` is called, later than anybody waits for. */
function holdDatabases(): void {
  const held: (() => void)[] = [];
  // The original has to be taken before the next line replaces it, or the replacement would call
  // itself without end.
  const { open } = IDBFactory.prototype;
  IDBFactory.prototype.open = function (...name) {
    const request = open.apply(this, name);
    // A property on the request itself hides the onsuccess of its prototype. When the page assigns
    // a handler, the setter runs instead and puts that handler on the held list once the database
    // has opened. A handler added with addEventListener is not held back.
    Object.defineProperty(request, 'onsuccess', {
      set: (answer: () => void) => request.addEventListener('success', () => held.push(answer)),
    });
    return request;
  };
  // Calls the handlers without an event, so they have to get the database from the request they
  // closed over. A request that succeeds after this call is held in its turn. The void keeps the
  // list of results from being returned.
  Object.assign(window, { openDatabases: () => void held.map((answer) => answer()) });
}
const openDatabases = (page: Page): Promise<void> =>
  page.evaluate(() => (window as unknown as { openDatabases(): void }).openDatabases());

/** Everything in the second copy that a device keeps, as one text. */
const copies = (page: Page): Promise<string> =>
  page.evaluate(async () => {
    // Turns a request into a promise. It is declared inside the callback because code that runs in
    // the page cannot reach helpers of this module.
    const answer = <T>(request: IDBRequest<T>) =>
      new Promise<T>((done) => {
        request.onsuccess = () => done(request.result);
      });
    const database = await answer(indexedDB.open('tavomi-second-copy'));
    const texts = database.transaction('texts').objectStore('texts');
    // Keys are read along with the values, so that an account's id that remains only in a key is
    // noticed too. Both requests are made at once within one transaction and therefore describe
    // the same state.
    const all = await Promise.all([answer(texts.getAllKeys()), answer(texts.getAll())]);
    database.close();
    // A record with a text gives that text unchanged, so a search for "soep" with its quotes finds
    // it; stringifying it again would put backslashes before those quotes. Keys and records
    // without a text are stringified.
    return all.flatMap((list) => list.map((part) => part.text ?? JSON.stringify(part))).join();
  });

/**
 * Waits until the cloud has exactly these favourites in this order. One too many fails as well,
 * which is how tests notice an entry that should have been given up or belongs to somebody else.
 */
const inCloud = (email: string, wanted: string[], on = app) =>
  expect.poll(async () => (await cloud(email, on))?.payload.recipeFavorites).toEqual(wanted);

it('keeps the main screens within the window when the text is twice as large', async () => {
  // The weights fall 8 days and 1 day ago: 7 * 0 - 8 = -8 and 7 * 1 - 8 = -1. Counting from today
  // keeps them equally recent whenever the test runs.
  const weights = [80, 79.2].map((kg, week) => ({ date: addDays(day(), 7 * week - 8), kg }));
  const logbook = settledLogbook({ weights });
  const { context, page, settled } = used(
    await app.signedIn('groot@example.nl', { consent: 'granted', logbook }),
  );
  const browser = await context.newCDPSession(page);
  // Changes the browser's own font setting through the DevTools protocol, like a person who
  // chooses larger letters. Zooming would also scale the layout and test something else.
  await browser.send('Page.setFontSizes', { fontSizes: { standard: 32, fixed: 26 } });
  const widths: Record<string, number> = {};
  for (const view of ['home', 'tasks', 'plan', 'agenda', 'snacks', 'diary', 'progress', 'data']) {
    await page.goto(`${app.server.url}/?view=${view}`);
    await page.waitForSelector(`#view-${view}:not([hidden])`);
    await settled();
    // The scroll width grows beyond the window as soon as something sticks out sideways.
    widths[view] = await page.evaluate(() => document.documentElement.scrollWidth);
  }
  // Without this check the widths could pass because the larger letters never took effect.
  expect(await page.evaluate(() => getComputedStyle(document.documentElement).fontSize)).toBe(
    '32px',
  );
  // Filtering before comparing makes a failure name the screens that are too wide, together with
  // their widths.
  expect(Object.entries(widths).filter(([, width]) => width > 390)).toEqual([]);
  await page.goto(`${app.server.url}/?view=tasks`);
  // Its month is a long one for part of the year only.
  const from = page.locator('.week-hero p:not([class])');
  await from.evaluate((from) => (from.textContent = 'Vanaf 28 september'));
  expect(await brokenWords(page)).toEqual([]);
});

it('keeps the bell and Settings in the window of a tablet with large letters', async () => {
  const logbook = settledLogbook({ trainingPreferences: { checkIn: false } });
  const account = { consent: 'granted', logbook } as const;
  const viewport = { width: 768, height: 1024 };
  const device = used(await app.signedIn('tablet@example.nl', account, { viewport }));
  const { context, page, settled } = device;
  const browser = await context.newCDPSession(page);
  await browser.send('Page.setFontSizes', { fontSizes: { standard: 24, fixed: 20 } });
  // The right edge of the cloud status, measured after the page has come to rest. Beyond 768 it
  // would lie outside the window set above.
  const edge = async () => {
    await settled();
    return page.locator('#cloud-status').evaluate((last) => last.getBoundingClientRect().right);
  };
  expect(await edge()).toBeLessThanOrEqual(768);
  // A clock that runs stands beside them.
  await page.goto(`${app.server.url}/?view=training&plan=A`);
  await page.click('.workout-foot [data-workout-clock]');
  await page.waitForSelector('#workout-exercise[open]');
  await page.goto(app.server.url);
  await page.waitForSelector('.live-chip');
  // Measured again because the clock takes room in the same bar and can push the buttons outwards.
  expect(await edge()).toBeLessThanOrEqual(768);
});

describe('the address', () => {
  // An unknown parameter is dropped while a known view stays. The word constructor is a name that
  // plain objects inherit, so looking up a view by name could find something that is no view. The
  // activated parameter leaves the address as well, but its message must still be shown.
  it.each([
    ['/?view=data&x=1', '/?view=data'],
    ['/?view=constructor', '/'],
    ['/?activated=1', '/'],
  ])('%s becomes %s', async (asked, left) => {
    const { page } = used(await app.device(asked));
    await page.waitForSelector('#auth-screen:not([hidden])');
    expect(page.url()).toBe(app.server.url + left);
    expect(await page.isVisible('#activated')).toBe(asked.includes('activated'));
  });
});

it('takes a new person from the invitation to the main screen', async () => {
  const link = new URL(await app.server.invite('nieuw@example.nl'));
  const { page } = used(await app.device(link.pathname + link.search));
  await page.waitForSelector('#invite-password');
  // Eleven characters, the same in both fields, so a difference between the two cannot be why the
  // form is still open after submitting.
  for (const field of ['#invite-password', '#invite-repeat']) await page.fill(field, 'elf-tekens-');
  await page.click('#invite-dialog [type=submit]');
  expect(await page.isVisible('#invite-password')).toBe(true);
  for (const field of ['#invite-password', '#invite-repeat']) await page.fill(field, PASSWORD);
  await page.click('#invite-dialog [type=submit]');

  await page.waitForSelector('#activated:not([hidden])');
  await page.click('#activated-close');
  expect(await page.inputValue('#auth-email')).toBe('nieuw@example.nl');
  await page.fill('#auth-password', PASSWORD);
  await page.click('#auth-submit');
  await page.check('#consent-dialog [name=consent]');
  await page.click('#consent-dialog [name=grant]');
  await page.waitForSelector('#main:not([hidden])');

  // Which parts to use is still to be chosen, also after a reload.
  await page.reload();
  await page.waitForSelector('#main:not([hidden])');
  // Read from the stored logbook after the reload, so a choice that was only pending in memory
  // would not pass.
  expect((await localLogbook(page)).data.modulePreferences?.status).toBe('pending');
});

describe('two devices', () => {
  it('share what is entered, and lose nothing when they disagree', async () => {
    const email = 'twee@example.nl';
    const phone = used(await app.signedIn(email));
    const laptop = used(await app.signedIn(email));
    await add(phone.page, 'soep');
    await inCloud(email, ['soep']);
    // The reload makes the laptop fetch the first entry, so both devices start the disagreement
    // from the same logbook.
    await laptop.page.reload();
    await laptop.page.waitForSelector('#main:not([hidden])');
    expect(await entries(laptop.page)).toEqual(['soep']);

    await add(phone.page, 'salade');
    await inCloud(email, ['soep', 'salade']);
    // The laptop has not reloaded since salade was sent, so it builds on an older revision than
    // the cloud has. Its entry must stay local with a warning instead of overwriting the phone's.
    await add(laptop.page, 'pasta');
    await laptop.page.waitForSelector('#storage-warning:not([hidden])');
    expect(await text(laptop.page, '#storage-warning p')).toBe(
      'Er zijn lokale wijzigingen en een nieuwere cloudversie. Je invoer is bewaard.',
    );
    expect(await entries(laptop.page)).toEqual(['soep', 'pasta']);

    await laptop.page.click('#storage-warning [data-sync-recover]');
    // The wait for the download starts together with the click; starting it afterwards could miss
    // the event. The backup is taken before loading, because loading replaces the laptop's logbook
    // and pasta disappears from it.
    const [download] = await Promise.all([
      laptop.page.waitForEvent('download'),
      laptop.page.click('#sync-recovery-dialog [name=backup]'),
    ]);
    await laptop.page.click('#sync-recovery-dialog [name=load]');
    await confirm(laptop.page);
    await laptop.page.waitForSelector('#storage-warning', { state: 'hidden' });
    expect(await entries(laptop.page)).toEqual(['soep', 'salade']);

    // The backup is the way back to what was given up.
    await laptop.page.setInputFiles('#import-file', await download.path());
    await confirm(laptop.page);
    // An import replaces the logbook and does not merge: pasta is back, and salade, which the
    // backup never held, is gone.
    await inCloud(email, ['soep', 'pasta']);
  });

  it('are not at odds because an answer got lost', async () => {
    const email = 'verloren@example.nl';
    const { page } = used(await app.signedIn(email));
    // The write reaches the server and is saved, but the page sees a broken connection. The cloud
    // is then a revision further than the page knows. This happens once; later writes pass
    // normally.
    await page.route(
      '**/save_morsk_logbook*',
      async (route) => {
        await route.fetch();
        await route.abort('connectionreset');
      },
      { times: 1 },
    );
    await add(page, 'soep');
    await inCloud(email, ['soep']);
    await add(page, 'salade');
    await inCloud(email, ['soep', 'salade']);
    // Arriving in the cloud is not enough: the device must also recognise its own write and not
    // take it for the work of another.
    await expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('ok');
  });

  it('ask, and lose nothing, when another went on from that write', async () => {
    const email = 'verder@example.nl';
    const phone = used(await app.signedIn(email));
    const laptop = used(await app.signedIn(email));
    // Unlike the test before, this has no limit on times: as long as this page lives it never
    // hears that a write succeeded.
    await phone.page.route('**/save_morsk_logbook*', async (route) => {
      await route.fetch();
      await route.abort('connectionreset');
    });
    await add(phone.page, 'soep');
    // Compares the whole logbook, not only the favourites. The expected side is read once, before
    // the polling starts.
    await expect
      .poll(async () => (await cloud(email))?.payload)
      .toEqual((await localLogbook(phone.page)).data);
    await phone.page.close();

    await laptop.page.reload();
    await laptop.page.waitForSelector('#main:not([hidden])');
    await add(laptop.page, 'pasta');
    await inCloud(email, ['soep', 'pasta']);
    // A new page in the same context finds the phone's storage with the unconfirmed write. The
    // route belonged to the closed page, so this one gets its answers.
    const back = await phone.context.newPage();
    await back.goto(app.server.url);
    await back.waitForSelector('#main:not([hidden])');
    await back.click('#storage-warning [data-sync-recover]');
    // Until the person chooses, the phone shows its own logbook, although the cloud already has
    // soep and pasta.
    expect(await entries(back)).toEqual(['soep']);
    await back.click('#sync-recovery-dialog [name=load]');
    await confirm(back);
    await expect.poll(() => entries(back)).toEqual(['soep', 'pasta']);
  });

  it('ask when one goes back to an earlier logbook while the other went on', async () => {
    const email = 'ongedaan@example.nl';
    const water = (logbook?: Logbook) => logbook?.tracker.water.map(({ ml }) => ml);
    const drunk = (...amounts: number[]) =>
      expect.poll(async () => water((await cloud(email))?.payload)).toEqual(amounts);
    // Signs in another device for the same account and leaves it at the diary, where the water
    // buttons are.
    const diary = async () => {
      const { page } = used(await app.signedIn(email));
      await page.goto(`${app.server.url}/?view=diary`);
      return page;
    };
    const phone = await diary();
    await phone.click('[data-water-quick="200"]');
    await phone.click('[data-water-quick="300"]');
    await drunk(200, 300);
    // Index 1 is the second drink, the one of 300. Removing it is what the undo further on has to
    // reverse.
    const { id } = (await localLogbook(phone)).data.tracker.water[1]!;
    await phone.locator(`[data-water-remove="${id}"]`).dispatchEvent('click');
    await drunk(200);
    // It doesn't hear of the other before the tap.
    await phone.route('**/morsk_logbooks?select=revision*', (route) => route.abort());
    await (await diary()).click('[data-water-quick="200"]');
    await drunk(200, 200);

    // Undoing brings the phone back from 200 to 200 and 300, while the cloud now has 200 and 200.
    // The two lists are equally long, so counting entries would not show the difference.
    await phone.click('#view-diary [data-diary-undo]');
    await phone.waitForSelector('#storage-warning [data-sync-recover]');
    expect(water((await localLogbook(phone)).data)).toEqual([200, 300]);
    // The undo stays on the phone; the other device's second drink may not be overwritten before
    // the person has answered.
    await drunk(200, 200);
  });

  it('are one with a page that comes back from the history', async () => {
    const email = 'terugknop@example.nl';
    const { page } = used(await app.signedIn(email));
    await page.evaluate(() => {
      // Another tab saved this and was closed, while the browser kept this page asleep.
      const key = Object.keys(localStorage).find((name) => name.startsWith('morsk-v2-user-'))!;
      const record = JSON.parse(localStorage.getItem(key)!);
      record.data.recipeFavorites.push('elders');
      // Marks the record as changed and one edit further, as a save in another tab would leave it.
      // A window gets no storage event for what it writes itself, so the page can learn of this
      // only from the next event.
      localStorage.setItem(key, JSON.stringify({ ...record, dirty: true, edit: record.edit + 1 }));
      // A persisted pageshow is what a browser sends when it brings a page back from its
      // back-forward cache.
      dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
    });
    await inCloud(email, ['elders']);
  });

  it('keep every saved entry, whatever happens in whatever order', async () => {
    const email = 'willekeur@example.nl';
    const devices = [used(await app.signedIn(email)), used(await app.signedIn(email))];
    // Has to happen while there is a connection, since later steps may take the device offline.
    for (const { page } of devices) await ableOffline(page);
    // A fixed seed gives the same series of choices in each run, so a failure can be repeated.
    let seed = 20_260_901;
    const next = () => {
      // Math.imul keeps the product within 32 bits, where an ordinary multiplication would lose
      // its lowest digits. The mask makes the result non-negative, so next gives a number from 0
      // up to and including 1.
      seed = (Math.imul(seed, 1_103_515_245) + 12_345) & 0x7fffffff;
      return seed / 0x7fffffff;
    };
    const saved: string[] = [];
    const backups: string[] = [];
    for (let step = 0; step < 24; step++) {
      const { page, context } = devices[next() < 0.5 ? 0 : 1]!;
      const action = next();
      // Out of 100 steps about 60 add an entry, 15 switch the connection, 15 reload and 10 settle
      // a conflict. That last one does nothing when no warning stands there. For example, 0.7
      // switches the connection and 0.8 reloads.
      if (action < 0.6) {
        await add(page, `entry-${step}`);
        saved.push(`entry-${step}`);
      } else if (action < 0.75) {
        await context.setOffline(next() < 0.5);
      } else if (action < 0.9) {
        await context.setOffline(false);
        await page.reload();
        await page.waitForSelector('#main:not([hidden])');
      } else if (await page.isVisible('#storage-warning')) {
        await context.setOffline(false);
        // Stands in for the backup a person can download. It must be read before loading, which
        // throws away what only this device had.
        backups.push(...(await entries(page)));
        await page.click('[data-sync-recover]');
        await page.click('#sync-recovery-dialog [name=load]');
        await confirm(page);
        await page.waitForSelector('#sync-recovery-dialog', { state: 'hidden' });
      }
    }
    // An entry counts as kept when it is in a backup, in the cloud or on either device. Devices
    // may still disagree at the end; only an entry that is nowhere is lost.
    const kept = [
      ...backups,
      ...((await cloud(email))?.payload.recipeFavorites ?? []),
      ...(await entries(devices[0]!.page)),
      ...(await entries(devices[1]!.page)),
    ];
    // With hardly any entries the next check would pass without proving much. Of 24 steps about 14
    // should add one.
    expect(saved.length).toBeGreaterThan(8);
    expect(saved.filter((entry) => !kept.includes(entry))).toEqual([]);
  });
});

it('works on while the server is gone and sends ten changes when it is back', async () => {
  // The data needs a folder of its own that outlives the server, because a second server has to go
  // on with it.
  const folder = await mkdtemp(join(tmpdir(), 'journey-'));
  let own = await openApp({ dataDir: folder });
  const email = 'weg@example.nl';
  try {
    const { page, errors } = await own.signedIn(email);
    // The second server must listen on the same port: local storage belongs to an origin, and the
    // open page keeps calling its old address.
    const port = Number(new URL(own.server.url).port);
    await ableOffline(page);
    // The test closes this server itself, so it is taken out of the shared set first.
    servers.delete(own.server);
    await own.server.close();
    const changes = Array.from({ length: 10 }, (_, index) => `change-${index}`);
    for (const change of changes) await add(page, change);
    // A server that cannot be reached is no reason for a warning; the changes wait and the status
    // says so.
    expect(await page.isVisible('#storage-warning')).toBe(false);
    expect(await page.getAttribute('#cloud-status', 'data-status')).toBe('pending');

    // Putting the new server into own also lets the finally block close the one that is running.
    own = { ...own, server: await startServer({ dataDir: folder, port }) };
    await page.click('#sync-now');
    await inCloud(email, changes, own);
    await expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('ok');
    expect(errors).toEqual([]);
  } finally {
    // The browser goes first and the folder last, so nothing is still using the data when it is
    // removed.
    await own.browser.close();
    await own.server.close();
    await rm(folder, { recursive: true, force: true });
  }
});

describe('a device in trouble', () => {
  it('says that it is full, and that it is not once there is room', async () => {
    const { page } = used(await app.signedIn('vol@example.nl'));
    await page.evaluate(fillStorage);
    await settings(page);
    // The helper add would never finish here: it waits until the entry is in local storage, and
    // that is full. The favourite of 80 characters is more than the filling leaves room for.
    await page.setInputFiles('#import-file', {
      name: 'backup.json',
      mimeType: 'application/json',
      buffer: Buffer.from(JSON.stringify(settledLogbook({ recipeFavorites: ['a'.repeat(80)] }))),
    });
    await confirm(page);
    await page.waitForSelector('#storage-warning:not([hidden])');
    expect(await text(page, '#storage-warning p')).toBe(
      'Opslaan op dit apparaat lukt niet. Download een back-up voordat je sluit.',
    );
    await page.evaluate(freeStorage);
    // Passes only when the logbook can be written again, after which the warning has to go by
    // itself.
    await add(page, 'room');
    await page.waitForSelector('#storage-warning', { state: 'hidden' });
  });

  it('keeps what two windows enter at once while it is full and has no connection', async () => {
    const email = 'vensters@example.nl';
    const { page, context } = used(await app.signedIn(email));
    const other = await context.newPage();
    for (const one of [page, other]) {
      await one.goto(`${app.server.url}/?view=water`);
      await one.waitForSelector('[data-water-quick="300"]');
    }
    await page.evaluate(fillStorage);
    await context.setOffline(true);
    await Promise.all([page, other].map((one) => one.click('[data-water-quick="300"]')));
    // Each window shows 600 ml only when it counts its own 300 and the 300 of the other. With
    // storage full and no connection, the windows have to tell each other directly.
    const drunk = (one: Page) => one.locator('#diary-water', { hasText: '600 ml' }).waitFor();
    await Promise.all([page, other].map(drunk));
    // Room comes back before the connection does, so both drinks can be stored and then sent.
    await page.evaluate(freeStorage);
    await context.setOffline(false);
    // The array must have exactly two drinks, so one lost entry fails the test and one sent twice
    // does too.
    await expect
      .poll(async () => (await cloud(email))?.payload.tracker.water)
      .toMatchObject([{ ml: 300 }, { ml: 300 }]);
    // The one whose entry the other saved hears of it a moment later.
    for (const one of [page, other])
      await one.waitForSelector('#storage-warning', { state: 'hidden' });
  });

  it('finds again what its browser had not written to the disk when it was ended', async () => {
    const { page, context } = used(await app.signedIn('crash@example.nl'));
    await ableOffline(page);
    // A plain copy of local storage from before the entry, standing for what had reached the disk
    // when the browser ended.
    const written = await page.evaluate(() => ({ ...localStorage }));
    await context.setOffline(true);
    await add(page, 'soep');
    // The entry must be in the second copy before the reload, since the restored disk will not
    // have it and there is no connection to fetch it from.
    await expect.poll(() => copies(page)).toContain('"soep"');
    await page.addInitScript(restoreDisk, written);
    await page.reload();
    await page.waitForSelector('#main:not([hidden])');
    expect(await entries(page)).toEqual(['soep']);

    // A tab that is closed right after a tap has no time for anything.
    const tab = await context.newPage();
    // The first page closes before the tap, so it cannot save the drink on behalf of the tab.
    await page.close();
    await tab.goto(`${app.server.url}/?view=water`);
    await tab.click('[data-water-quick="300"]');
    await tab.close();
    const next = await context.newPage();
    // Puts the oldest state back once more. Both soep and the drink must now come from the second
    // copy.
    await next.addInitScript(restoreDisk, written);
    await next.goto(app.server.url);
    await next.waitForSelector('#main:not([hidden])');
    const { data } = await localLogbook(next);
    expect(data.tracker.water).toMatchObject([{ ml: 300 }]);
    expect(data.recipeFavorites).toEqual(['soep']);
  });

  it('joins what the second copy tells too late with what was entered meanwhile', async () => {
    const { page, context } = used(await app.signedIn('traag@example.nl'));
    await ableOffline(page);
    const written = await page.evaluate(() => ({ ...localStorage }));
    await context.setOffline(true);
    await add(page, 'soep');
    await expect.poll(() => copies(page)).toContain('"soep"');
    await page.close();

    // Starts with the old disk and with databases that do not answer yet. The empty list proves
    // that the main screen opened without waiting for the second copy.
    const restarted = async (): Promise<Page> => {
      const next = await context.newPage();
      await next.addInitScript(restoreDisk, written);
      await next.addInitScript(holdDatabases);
      await next.goto(`${app.server.url}/?view=water`);
      await next.waitForSelector('#main:not([hidden])');
      expect(await entries(next)).toEqual([]);
      return next;
    };
    // First the simple case: nothing was entered meanwhile, so the second copy can be taken over
    // as it is.
    const untouched = await restarted();
    await openDatabases(untouched);
    await expect.poll(() => entries(untouched)).toEqual(['soep']);
    await untouched.close();

    // The same start again; the init script also wipes what the untouched page stored. This time a
    // drink is entered before the databases answer, and neither it nor soep may replace the other.
    const next = await restarted();
    await next.click('[data-water-quick="300"]');
    await expect.poll(async () => (await localLogbook(next)).data.tracker.water).toHaveLength(1);
    await openDatabases(next);
    await expect.poll(() => entries(next)).toEqual(['soep']);
    expect((await localLogbook(next)).data.tracker.water).toMatchObject([{ ml: 300 }]);
    await context.setOffline(false);
    await inCloud('traag@example.nl', ['soep']);
  });

  it('uses the cloud when its own copy cannot be read, and keeps that copy for a download', async () => {
    const email = 'stuk@example.nl';
    const { page } = used(await app.signedIn(email));
    await add(page, 'soep');
    await inCloud(email, ['soep']);
    // The answer to that write is stored as well.
    await expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('ok');
    await page.evaluate(() => {
      const key = Object.keys(localStorage).find((name) => name.startsWith('morsk-v2-user-'))!;
      // JSON that breaks off halfway, so parsing it throws.
      localStorage.setItem(key, '{"data":{"version":2,"sess');
    });
    await page.reload();
    await page.waitForSelector('#main:not([hidden])');
    expect(await text(page, '#toast')).toContain('onleesbaar');
    expect(await entries(page)).toEqual(['soep']);
    await settings(page);
    const [download] = await Promise.all([
      page.waitForEvent('download'),
      page.click('#unreadable-copies'),
    ]);
    // The download is compared character for character: the damaged text has to come out as it
    // was, not repaired or wrapped in something else.
    expect(await readFile(await download.path(), 'utf8')).toBe('{"data":{"version":2,"sess');
    // Only now, with the download made, is the question answered after which the offer disappears.
    await confirm(page);
    await page.waitForSelector('#unreadable-copies', { state: 'detached' });
  });
});

it('leads to a backup and the settings when a screen cannot be drawn', async () => {
  const { page } = used(await app.signedIn('scherm@example.nl'));
  await page.evaluate(() => {
    // Keeps the browser's own setter, so that only markup with the broken card fails and the
    // replacement screen can still be drawn with innerHTML.
    const { set } = Object.getOwnPropertyDescriptor(Element.prototype, 'innerHTML')!;
    Object.defineProperty(Element.prototype, 'innerHTML', {
      set(markup: string) {
        if (markup.includes('dashboard-measure')) throw new Error('This card is broken');
        set!.call(this, markup);
      },
    });
    // What stands there already is not drawn again.
    document.getElementById('view-home')!.replaceChildren();
    // Announcing the language, even the same one, makes the application draw the emptied screen
    // again and run into the error.
    dispatchEvent(new CustomEvent('tavomi-language', { detail: 'nl' }));
  });
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.click('#view-home #export-data'),
  ]);
  expect(JSON.parse(await readFile(await download.path(), 'utf8')).version).toBe(2);
  await page.click('#view-home [data-view=data]');
  // Being in the document is enough; the button need not be visible yet.
  await page.waitForSelector('#view-data #delete-all', { state: 'attached' });
});

describe('the account', () => {
  it('changed in another tab during a write: nothing reaches the other account', async () => {
    const { page, context } = used(await app.signedIn('een@example.nl'));
    await app.server.account('ander@example.nl', PASSWORD, {
      consent: 'granted',
      logbook: settledLogbook(),
    });
    let release = () => {};
    const held = new Promise<void>((resolve) => {
      // The function given to a promise runs at once, so release is the real one before any route
      // can use it. The empty function above only gives the variable a value to start with.
      release = resolve;
    });
    await page.route('**/save_morsk_logbook*', async (route) => {
      await held;
      await route.continue();
    });
    // Not awaited yet: the wait must exist before the entry is made, and the line after it makes
    // sure the write is under way before the account changes.
    const request = page.waitForRequest('**/save_morsk_logbook*');
    await add(page, 'van-een');
    await request;

    const other = await context.newPage();
    // The other tab shares the storage and could send the unsent entry itself. Its writes are cut
    // off so that only the held one can carry it.
    await other.route('**/save_morsk_logbook*', (route) => route.abort());
    await other.goto(app.server.url);
    await other.waitForSelector('#main:not([hidden])');
    await settings(other);
    await other.click('#logout');
    await confirm(other);
    await signIn(other, 'ander@example.nl');
    await page.waitForSelector('#auth-screen:not([hidden])');
    expect(await text(page, '#toast')).toContain('in een ander venster gewijzigd');
    // Lets the old write go on while the browser is already signed in to the other account, which
    // is the moment an entry could end up with the wrong person.
    release();
    await other.unrouteAll();

    await add(other, 'van-ander');
    // The exact list shows that van-een did not reach this account.
    await inCloud('ander@example.nl', ['van-ander']);
    await signIn(page, 'een@example.nl');
    await inCloud('een@example.nl', ['van-een']);
    expect(await page.isVisible('#storage-warning')).toBe(false);
  });

  it('enters without a connection for a day after consent was last seen', async () => {
    const { page } = used(await app.signedIn('trein@example.nl'));
    const reload = async (hours: number) => {
      await page.evaluate(ageConsent, hours);
      // Cuts off the data and sign-in requests only; the page itself still loads from the server.
      await page.route(/\/(rest|auth)\/v1\//, (route) => route.abort());
      await page.reload();
    };
    // One hour on either side of a day: at 23 the logbook opens, at 25 the page stops at a screen
    // from which the person can try again.
    await reload(23);
    await page.waitForSelector('#main:not([hidden])');
    await reload(25);
    await page.waitForSelector('#loading-actions:not([hidden])');
    await page.unrouteAll();
    await page.click('#auth-retry');
    await page.waitForSelector('#main:not([hidden])');
  });

  it('signs out with unsent changes and finds them again', async () => {
    const email = 'later@example.nl';
    const { page } = used(await app.signedIn(email));
    await page.route('**/save_morsk_logbook*', (route) => route.abort());
    // Listens before the entry is made. Signing out is then tried only after a write has really
    // failed.
    const failed = page.waitForEvent('requestfailed');
    await add(page, 'onderweg');
    await failed;
    await expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('pending');
    await page.click('#logout');
    // Signing out asks for confirmation here, while changes are unsent.
    await confirm(page);
    await page.waitForSelector('#auth-screen:not([hidden])');
    await page.unrouteAll();
    await signIn(page, email);
    await inCloud(email, ['onderweg']);
  });

  it('keeps only recipes when consent is withdrawn, here and on the other device', async () => {
    const email = 'terug@example.nl';
    const logbook = settledLogbook({
      recipeFavorites: ['soep'],
      weights: [{ date: '2026-08-01', kg: 70 }],
    });
    const first = used(await app.signedIn(email, { consent: 'granted', logbook }));
    const second = used(await app.signedIn(email));
    const third = used(await app.signedIn(email));
    await settings(first.page);
    await first.page.click('[data-privacy-open]');
    await first.page.click('[name=withdraw]');
    await confirm(first.page);
    await expect.poll(async () => (await localLogbook(first.page)).data.weights).toEqual([]);
    // Read once, without polling: by the time the device has dropped its weights, the cloud must
    // have done so already.
    expect((await cloud(email))?.payload.weights).toEqual([]);

    await settings(second.page);
    await second.page.click('#sync-now');
    await expect.poll(async () => (await localLogbook(second.page)).data.weights).toEqual([]);
    expect(await entries(second.page)).toEqual(['soep']);

    // Nothing offers or promises what is not there without consent.
    const { page } = first;
    const press = (selector: string) => page.locator(selector).first().dispatchEvent('click');
    await press('#cloud-status');
    await page.getByText('Alleen je recepten en favorieten').waitFor();
    await press('#main-nav [data-view=home]');
    await page.locator('.home-actions', { hasText: 'Toestemming bekijken' }).waitFor();
    expect(await page.locator('#view-home [data-my-modules]').count()).toBe(0);

    // One that goes on unaware is refused, and confirms the choice there.
    const old = await third.page.evaluate(() => {
      const key = Object.keys(localStorage).find((name) => name.startsWith('morsk-v2-user-'))!;
      localStorage.setItem(`${key}-unreadable-1`, 'weights');
      return `${key}-unreadable-1`;
    });
    // The third device still has its weights and can save locally; it is the sending that brings
    // up the warning.
    await add(third.page, 'salade');
    await third.page.click('#storage-warning [data-sync-recover]');
    await third.page.click('#sync-recovery-dialog [name=review]');
    await third.page.click('#consent-dialog [name=withdraw]');
    await confirm(third.page);
    await expect.poll(async () => (await localLogbook(third.page)).data.weights).toEqual([]);
    await expect
      .poll(() => third.page.evaluate((key) => localStorage.getItem(key), old))
      .toBeNull();
    await third.page.waitForSelector('#storage-warning', { state: 'hidden' });
  });

  const withdraw = async (page: Page) => {
    await settings(page);
    await page.click('[data-privacy-open]');
    await page.click('[name=withdraw]');
    await confirm(page);
    // The snacks screen is where a person without consent ends up, so its appearance means that
    // the withdrawal is complete.
    await page.waitForSelector('#view-snacks:not([hidden])');
  };
  it('keeps what is entered once consent is given again, beside a window that was not told', async () => {
    const email = 'toch-weer@example.nl';
    const { page, context } = used(await app.signedIn(email));
    await withdraw(page);
    const other = await context.newPage();
    await other.goto(`${app.server.url}/?view=snacks`);
    await other.waitForSelector('[data-recipe-favourite]');
    // The second window asks for the status of consent and gets an error, so it goes on with what
    // it knew: no consent.
    await other.route('**/rpc/morsk_privacy_status', (route) => route.fulfill({ status: 500 }));
    await settings(page);
    await page.click('[data-privacy-open]');
    await page.click('#privacy-dialog [name=enable]');
    await page.getByLabel('Ik geef uitdrukkelijk toestemming').check();
    await page.getByRole('button', { name: 'Keuze opslaan' }).click();
    await page.waitForSelector('#consent-dialog', { state: 'hidden' });
    const weights = [{ date: '2026-08-01', kg: 70 }];
    const buffer = Buffer.from(JSON.stringify(settledLogbook({ weights })));
    // What a fresh logbook notes by itself may come between, and then the question is gone.
    await expect
      .poll(async () => {
        const file = { name: 'backup.json', mimeType: 'application/json', buffer };
        await page.setInputFiles('#import-file', file);
        await confirm(page);
        // Gives the page time to save and send before the cloud is looked at. If the weights are
        // not there, the poll imports the same backup again.
        await page.waitForTimeout(3000);
        return (await cloud(email))?.payload.weights;
      })
      .toEqual(weights);
    expect((await localLogbook(page)).data.weights).toEqual(weights);

    // Nor does that window take it away after a night without a connection.
    await context.setOffline(true);
    // Both windows share this record. At 25 hours it is older than the day for which consent
    // counts without a connection.
    await page.evaluate(ageConsent, 25);
    // Saving from the window that was not told must add its favourite without writing back a
    // logbook stripped of weights.
    await other.locator('[data-recipe-favourite]').first().dispatchEvent('click');
    await expect.poll(() => entries(page)).toHaveLength(1);
    expect((await localLogbook(page)).data.weights).toEqual(weights);
  });

  const endings: [string, (page: Page, email: string) => Promise<unknown>][] = [
    ['signing out', (page) => page.click('#logout')],
    ['a withdrawal', withdraw],
    [
      'a withdrawal elsewhere',
      async (page, email) => {
        // A second device withdraws, and this page hears of it when it synchronises.
        await withdraw(used(await app.signedIn(email)).page);
        await page.click('#sync-now');
      },
    ],
  ];
  it.each(endings)('leaves nothing of the logbook in the page after %s', async (name, end) => {
    const email = `${name.replaceAll(' ', '-')}@example.nl`;
    const logbook = settledLogbook({ weights: [{ date: day(), kg: 83.7 }] });
    const { page, errors } = used(await app.signedIn(email, { consent: 'granted', logbook }));
    // Lists the dialogs and screens whose markup still has the weight, hidden ones included. The
    // characters required on both sides keep 183,7 or 83,75 from counting as a match.
    const holders = () =>
      page.evaluate(() =>
        [...document.querySelectorAll('dialog, .screen')]
          .filter(({ innerHTML }) => /[">\s]83,7["<\s]/.test(innerHTML))
          .map(({ id }) => id),
      );
    await page.click('#main-nav [data-view=progress]');
    // Opens and closes the dialog so that it keeps the weight in its markup. A dialog that was
    // never filled would prove nothing.
    await page.locator('#view-progress [data-add-weight]').first().click();
    await page.waitForSelector('#weight-dialog[open]');
    await page.keyboard.press('Escape');
    // With everything sent, signing out asks no question, which is why that ending is a single
    // click.
    await expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('ok');
    await settings(page);
    // Shows that the search finds the weight while it should be there; otherwise the empty list
    // afterwards could mean that the search does not work.
    expect(await holders()).toEqual(expect.arrayContaining(['view-progress', 'weight-dialog']));
    await end(page, email);
    await expect.poll(holders).toEqual([]);
    expect(errors).toEqual([]);
  });

  it('is deleted with the word of the language, and leaves nothing on the device', async () => {
    const email = 'weg-ermee@example.nl';
    const { page } = used(await app.signedIn(email));
    await settings(page);
    await page.click('[data-privacy-open]');
    await page.click('#privacy-dialog summary');
    // The page is in Dutch, so the English word must be refused and the account must still exist.
    await page.fill('#privacy-dialog [name=word]', 'DELETE');
    await page.click('#privacy-dialog [name=delete]');
    await page.getByText('Typ eerst VERWIJDER.').waitFor();
    expect(await cloud(email)).toBeDefined();
    // Taken while the account still exists, so this copy contains its keys. It is put back further
    // on.
    const written = await page.evaluate(() => ({ ...localStorage }));
    await page.fill('#privacy-dialog [name=word]', 'VERWIJDER');
    await page.click('#privacy-dialog [name=delete]');
    await confirm(page);
    await page.waitForSelector('#auth-screen:not([hidden])');
    expect(await cloud(email)).toBeUndefined();
    expect(await text(page, '#toast')).not.toContain('Niet alle lokale gegevens');
    // Recognises keys that contain an account's id: a hyphen, eight characters, a hyphen, four
    // characters and a hyphen, as in -1234abcd-12ab-.
    const left = () =>
      page.evaluate(() => Object.keys(localStorage).filter((key) => /-.{8}-.{4}-/.test(key)));
    expect(await left()).toEqual([]);
    // The second copy is searched in the same way, with a field name of the logbook added to catch
    // content stored under another key.
    expect(await copies(page)).not.toMatch(/-.{8}-.{4}-|recipeFavorites/);

    // Also when the browser is ended before it removed that from the disk.
    await page.addInitScript(restoreDisk, written);
    await page.reload();
    // The restored disk brings the account's keys back at the start, so the page has to remove
    // them again without anybody signed in.
    await expect.poll(left).toEqual([]);
    await page.waitForSelector('#auth-screen:not([hidden])');
  });

  it('can be cleared from a device after it was deleted on another', async () => {
    const email = 'elders-weg@example.nl';
    const { page } = used(await app.signedIn(email));
    // Deletes the account in the database, so the page gets no word of it until it tries to send
    // something.
    await app.server.db.query('delete from auth.users where email = $1', [email]);
    await add(page, 'soep');
    await page.click('#storage-warning [data-sync-recover]');
    await page
      .locator('#sync-recovery-dialog', { hasText: 'op een ander apparaat verwijderd' })
      .waitFor();
    await page.click('#sync-recovery-dialog [name=clear]');
    await confirm(page);
    await page.waitForSelector('#auth-screen:not([hidden])');
    // Looks through all of local storage, so a copy under another key would be found too.
    expect(await holds(page, 'soep')).toBe(false);
  });

  it('can be cleared from a device that was away when it was deleted, and by nobody after signing in', async () => {
    const email = 'lang-weg@example.nl';
    const { page } = used(await app.signedIn(email));
    await add(page, 'soep');
    await inCloud(email, ['soep']);
    // A locator looks the element up again at each use, so this one keeps working across the
    // reloads below.
    const offer = page.locator('#refused-clear');
    // A session that ended may as well be one that grew old.
    await app.server.db.query(
      'delete from auth.sessions where user_id = (select id from auth.users where email = $1)',
      [email],
    );
    await page.reload();
    await offer.waitFor();
    await signIn(page, email);
    // Nobody signs out while a request runs.
    await expect.poll(() => page.getAttribute('#cloud-status', 'data-status')).toBe('ok');
    await page.click('#logout');
    await page.waitForSelector('#auth-screen:not([hidden])');
    // After an ordinary sign-out the next person at this device must not be offered to clear
    // somebody's logbook.
    expect(await offer.isVisible()).toBe(false);

    await signIn(page, email);
    await app.server.db.query('delete from auth.users where email = $1', [email]);
    await page.reload();
    await offer.waitFor();
    // The offer has to survive another reload, as a person may not take it up the first time.
    await page.reload();
    await offer.click();
    await confirm(page);
    await offer.waitFor({ state: 'hidden' });
    expect(await holds(page, 'soep')).toBe(false);
  });
});
