/*
 * Tries the cloud, invitation, privacy and install code in real browsers against a running server.
 * A small page is built for it that puts the modules under one global, so that tests can call them
 * without the rest of the app. Each test makes its own accounts and devices; server and browser
 * are shared by all. Calls that wait for a person leave their result in modules.outcome, where the
 * test picks it up after it has filled in the dialog.
 */
import { join } from 'node:path';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { build } from 'vite';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { type RunningServer, startServer } from '../server';
import type { CloudFailure } from '../src/cloud/client';
import type { Modules } from './pages/cloud';
import { PATIENCE } from './support/app';
import { openBrowser } from './support/browser';

/**
 * Exists in the page and not in Node, so it can be used solely inside functions that the browser
 * runs.
 */
declare const modules: Modules;

const password = 'a long password';
let server: RunningServer;
let browser: Browser;
let home: string;
const contexts: BrowserContext[] = [];

beforeAll(async () => {
  const input = 'tests/pages/cloud.html';
  const dist = join(import.meta.dirname, '../.cache/cloud-page');
  // Built apart from the app's own Vite settings. Without inlining, assets stay separate files
  // that the server has to deliver.
  await build({
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    build: { outDir: dist, emptyOutDir: true, assetsInlineLimit: 0, rollupOptions: { input } },
  });
  [server, browser] = await Promise.all([startServer({ dist }), openBrowser()]);
  // Vite keeps the path of an HTML input inside the output folder, so the page has the same path
  // on the server.
  home = `${server.url}/${input}`;
});
afterEach(async () => {
  // Splice empties the list while it hands over the contexts, so the next test does not close them
  // again.
  await Promise.all(contexts.splice(0).map((context) => context.close()));
});
afterAll(async () => {
  await Promise.all([browser.close(), server.close()]);
});

/**
 * A context has its own storage, so it counts as a separate device; pages in one context are tabs
 * that share a session.
 */
async function device(): Promise<BrowserContext> {
  const context = await browser.newContext();
  context.setDefaultTimeout(PATIENCE);
  contexts.push(context);
  return context;
}

async function open(context: BrowserContext, path = ''): Promise<Page> {
  const page = await context.newPage();
  await page.goto(home + path);
  // A loaded page need not have its modules yet, and calls from a test would fail without them.
  await page.waitForFunction(() => 'modules' in globalThis);
  return page;
}

/**
 * The function runs in the page and cannot see variables of the test, so email and password travel
 * along as an argument.
 */
const signIn = (page: Page, email: string) =>
  page.evaluate(
    ([email, password]) => modules.MorskCloud.login(email!, password!),
    [email, password],
  );

/** Writes a logbook with this one weight; answers the revision or what was wrong. */
const write = (page: Page, kg: number, revision: number) =>
  page.evaluate(
    async ([kg, revision]) => {
      const logbook = modules.TrainingCore.fresh();
      logbook.weights.push({ date: '2026-09-21', kg: kg! });
      try {
        return await modules.MorskCloud.write(logbook, revision!);
      } catch (error) {
        const { conflict, privacy, network } = error as CloudFailure;
        // What was thrown is reduced to a few plain fields that can travel back to the test. The
        // number of waiting log entries goes along, to show whether a refusal was logged as an
        // error.
        return { conflict, privacy, network, logged: modules.TavoLog.pending() };
      }
    },
    [kg, revision],
  );
/**
 * Answers the pair of revision and weight; a cloud without a logbook gives 0 and undefined.
 */
const weightInCloud = (page: Page) =>
  page.evaluate(async () => {
    const { payload, revision } = await modules.MorskCloud.read();
    return [revision, (payload as { weights: { kg: number }[] } | undefined)?.weights[0]?.kg];
  });

test('two devices meet at the revision, and nobody sees the logbook of another', async () => {
  await server.account('anna@example.org', password, { consent: 'granted' });
  await server.account('ben@example.org', password);
  // Two devices for one person and one for somebody else, who has given no consent.
  const [first, second, other] = await Promise.all([1, 2, 3].map(async () => open(await device())));
  await Promise.all([
    signIn(first!, 'anna@example.org'),
    signIn(second!, 'anna@example.org'),
    signIn(other!, 'ben@example.org'),
  ]);
  expect(await weightInCloud(first!)).toEqual([0, undefined]);
  expect(await write(first!, 81, 0)).toBe(1);
  // Both devices start from revision 0. The first write makes it 1, so the second, still based on
  // 0, is refused and 81 remains. That is an expected outcome, so nothing is logged.
  expect(await write(second!, 82, 0)).toMatchObject({ conflict: true, logged: 0 });
  expect(await weightInCloud(second!)).toEqual([1, 81]);
  expect(await weightInCloud(other!)).toEqual([0, undefined]);
  // Reading an empty cloud works without consent, but writing is refused for privacy and not for a
  // conflict.
  expect(await write(other!, 90, 0)).toMatchObject({ privacy: true, logged: 0 });
});

test('tabs share one session: one refresh for all, and signing out counts everywhere', async () => {
  await server.account('dirk@example.org', password, { consent: 'granted' });
  const context = await device();
  const [first, second] = await Promise.all([open(context), open(context)]);
  await signIn(first, 'dirk@example.org');
  // The second tab did nothing itself; it hears of the sign-in from the first.
  await second.waitForFunction(() => modules.changes === 1);
  let refreshes = 0;
  // Counted on the context, so requests of both tabs are included.
  context.on('request', (request) => {
    if (request.url().includes('grant_type=refresh_token')) refreshes++;
  });
  await first.evaluate(() => {
    const session = JSON.parse(localStorage.getItem('morsk-auth')!);
    // Puts the end of the session at this moment, so that after the reload both tabs need a new
    // token.
    localStorage.setItem('morsk-auth', JSON.stringify({ ...session, expires_at: Date.now() }));
  });
  for (const page of [first, second]) await page.reload();
  const tokens = await Promise.all(
    [first, second].map((page) =>
      page
        .waitForFunction(() => 'modules' in globalThis)
        .then(() => page.evaluate(() => modules.token())),
    ),
  );
  // Both tabs ask at nearly the same time. They have to end with the same token from a single
  // refresh, and not each fetch their own.
  expect(tokens[0]).toBe(tokens[1]);
  expect(refreshes).toBe(1);

  await first.evaluate(() => modules.MorskCloud.logout());
  // The reload began the count anew, so this one change is the signing out.
  await second.waitForFunction(() => modules.changes === 1);
  expect(await second.evaluate(() => modules.MorskCloud.user())).toBeUndefined();
});

/** Opens a link as it arrives by mail. */
async function follow(link: string, context: BrowserContext): Promise<Page> {
  // The redirect is not followed but read: its address carries the session or the error after the
  // hash, which is then handed to the test page. Fetching also uses up the link.
  const { headers } = await fetch(link, { redirect: 'manual' });
  const page = await open(context, `?auth=invite${new URL(headers.get('location')!, home).hash}`);
  // The promise is not returned, as the page would then hold up the test until the dialog was
  // done, while the test still has to fill it in.
  await page.evaluate(() => {
    modules.TavoInvite.start().then((user) => {
      modules.outcome = user?.email ?? 'back';
    });
  });
  return page;
}

test('an invited person chooses a password and starts afresh', async () => {
  const context = await device();
  const page = await follow(await server.invite('eva@example.org'), context);
  // The query and the hash are gone from the address, so a reload does not start the invitation
  // again.
  expect(page.url()).toBe(home);
  const choose = async (chosen: string, repeated: string) => {
    await page.getByLabel('Kies een wachtwoord').fill(chosen);
    await page.getByLabel('Herhaal je wachtwoord').fill(repeated);
    await page.getByRole('button', { name: 'Account instellen' }).click();
  };
  // One character short of twelve, so both fields are invalid.
  await choose('11 letters.', '11 letters.');
  expect(await page.locator('input:invalid').count()).toBe(2);
  // Both are long enough now, but differ in the last character.
  await choose('12 letters..', '12 letters.,');
  await page.getByText('De wachtwoorden zijn niet hetzelfde.').waitFor();
  await choose('12 letters..', '12 letters..');
  await page.waitForURL((url) => url.search === '?activated=1');
  await page.waitForFunction(() => 'modules' in globalThis);
  // Choosing a password does not leave the person signed in; the new one has to work at a normal
  // sign-in.
  expect(await page.evaluate(() => modules.MorskCloud.user())).toBeUndefined();
  const user = await page.evaluate(() =>
    modules.MorskCloud.login('eva@example.org', '12 letters..'),
  );
  expect(user.email).toBe('eva@example.org');
});

test('a reset link keeps its reader signed in, a spent one explains itself', async () => {
  await server.account('fay@example.org', password);
  const link = await server.recover('fay@example.org');
  const context = await device();
  const page = await follow(link, context);
  // The password in use is refused as a new one, and the dialog stays open for another choice.
  await page.getByLabel('Kies een wachtwoord').fill(password);
  await page.getByLabel('Herhaal je wachtwoord').fill(password);
  await page.getByRole('button', { name: 'Wachtwoord opslaan' }).click();
  await page.getByText('Kies een ander wachtwoord dan je huidige wachtwoord.').waitFor();
  await page.getByLabel('Kies een wachtwoord').fill('another password');
  await page.getByLabel('Herhaal je wachtwoord').fill('another password');
  await page.getByRole('button', { name: 'Wachtwoord opslaan' }).click();
  // Unlike an invitation, a reset ends with the person signed in.
  await page.waitForFunction(() => modules.outcome === 'fay@example.org');
  expect(await page.evaluate(() => modules.MorskCloud.user()?.email)).toBe('fay@example.org');

  // The same link for a second time, on a fresh device: it was spent by the first visit. Closing
  // the explanation gives no user, hence "back".
  const late = await follow(link, await device());
  await late.getByText('Deze link is verlopen').waitFor();
  await late.keyboard.press('Escape');
  await late.waitForFunction(() => modules.outcome === 'back');
});

/** The consent that signing in asks for, for somebody who has something to lose. */
const prepare = (page: Page) =>
  page.evaluate(() => {
    const { MorskCloud, TavoPrivacy, TrainingCore } = modules;
    // Cleared first, or a later wait could take the outcome of an earlier call for its own.
    modules.outcome = undefined;
    // Not awaited, because the dialog needs answers from the test. A choice and a refusal both end
    // in the outcome, as a status or a code.
    TavoPrivacy.prepare(MorskCloud.user()!.id, TrainingCore.fresh()).then(
      ({ status }) => {
        modules.outcome = status;
      },
      ({ code }) => {
        modules.outcome = code;
      },
    );
  });

test('consent is a choice: later, recipes only, or a ticked yes', async () => {
  await server.account('gus@example.org', password);
  const page = await open(await device());
  const dialog = page.locator('#consent-dialog');
  await signIn(page, 'gus@example.org');
  await prepare(page);
  await dialog.waitFor();
  await page.keyboard.press('Escape');
  await page.waitForFunction(() => modules.outcome === 'privacy_cancelled');
  // Putting the choice off also signs out, so the test has to sign in again before the next
  // attempt.
  expect(await page.evaluate(() => modules.MorskCloud.user())).toBeUndefined();

  await signIn(page, 'gus@example.org');
  await prepare(page);
  const recipesOnly = page.getByRole('button', { name: 'Alleen recepten gebruiken' });
  await recipesOnly.click();
  // Going back on recipes only leaves no choice made, so there is nothing to save yet.
  await page.getByRole('button', { name: 'Annuleren' }).click();
  expect(await page.getByRole('button', { name: 'Keuze opslaan' }).isDisabled()).toBe(true);
  await recipesOnly.click();
  await page.click('.tavo-confirm .is-primary');
  await page.waitForFunction(() => modules.outcome === 'withdrawn');
  expect(await page.evaluate(() => modules.TavoPrivacy.restricted())).toBe(true);
});

test('somebody takes everything along, gives consent, and leaves for good', async () => {
  await server.account('ida@example.org', password, { consent: 'withdrawn' });
  const context = await device();
  const page = await open(context);
  await signIn(page, 'ida@example.org');
  await page.evaluate(async () => {
    const { MorskCloud, TavoPrivacy, TrainingCore } = modules;
    const { id } = MorskCloud.user()!;
    // Can be awaited here: this account already made a choice, so no question comes that the test
    // would have to answer.
    await TavoPrivacy.prepare(id);
    // Gives the privacy dialog what it needs from its surroundings. Clearing signs out and notes
    // whether that went well, which the end of this test reads.
    TavoPrivacy.configure({
      identity: () => MorskCloud.user()?.id,
      read: TrainingCore.fresh,
      locked: () => false,
      refresh: () => TavoPrivacy.open(),
      resetHealth: async () => {},
      clear: async () => {
        modules.outcome = await MorskCloud.logout().then(
          () => 'signed out',
          () => 'warning',
        );
      },
    });
    TavoPrivacy.open();
  });
  const press = (name: string) => page.getByRole('button', { name }).click();

  const download = page.waitForEvent('download');
  await press('Mijn gegevens downloaden');
  expect((await download).suggestedFilename()).toBe('tavomi-data.json');
  await press('Persoonlijk logboek inschakelen');
  await page.getByLabel('Ik geef uitdrukkelijk toestemming').check();
  await press('Keuze opslaan');
  // Exact, because "gegeven" is also part of "gegevens", which stands on a button of this dialog.
  await page.getByText('gegeven', { exact: true }).waitFor();

  const calls: string[] = [];
  let letGo = () => {};
  // Holds the removal until the test lets go. The call is noted and the release is set in one
  // stretch, so once the call is counted, letGo does its work.
  await context.route('**/rpc/morsk_delete_account', async (route) => {
    calls.push(route.request().postData()!);
    await new Promise<void>((go) => {
      letGo = go;
    });
    await route.continue();
  });
  await page.getByText('Account definitief verwijderen').click();
  // Lower case, another language and a trailing space are each refused: the word has to match
  // exactly.
  for (const word of ['verwijder', 'DELETE', 'VERWIJDER ']) {
    await page.getByLabel('Typ VERWIJDER').fill(word);
    await press('Mijn account verwijderen');
    await page.getByText('Typ eerst VERWIJDER.').waitFor();
  }
  await page.getByLabel('Typ VERWIJDER').fill('VERWIJDER');
  await press('Mijn account verwijderen');
  await page.click('.tavo-confirm .is-primary');
  await expect.poll(() => calls.length).toBe(1);
  // With the removal under way, Escape must not close the dialog; it is tried twice, in case the
  // first press is merely held back.
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  expect(await page.locator('#privacy-dialog').isVisible()).toBe(true);
  letGo();
  await page.waitForFunction(() => modules.outcome !== undefined);
  expect(await page.evaluate(() => modules.outcome)).toBe('signed out');
  // The account itself is gone, and not just the session on this device.
  await expect(signIn(page, 'ida@example.org')).rejects.toThrow('Inloggen lukt niet.');
});

test('the install help uses the offer of the browser once', async () => {
  const page = await open(await device());
  await page.evaluate(() => {
    // Has to be cancelable, or preventDefault would have no effect and the check on it below would
    // fail.
    const offer = Object.assign(new Event('beforeinstallprompt', { cancelable: true }), {
      prompt: async () => {},
      userChoice: Promise.resolve({ outcome: 'dismissed' }),
    });
    window.dispatchEvent(offer);
    // Listeners run during the dispatch, so it is already known here whether the browser's own
    // prompt was held back.
    modules.outcome = offer.defaultPrevented;
    modules.TavoInstall.showHelp();
  });
  expect(await page.evaluate(() => modules.outcome)).toBe(true);
  const install = page.getByRole('button', { name: 'Tavomi. installeren' });
  await install.click();
  await page.getByText('Geen probleem.').waitFor();
  // The offer is spent after one answer, even a refusal, so its button goes away.
  expect(await install.count()).toBe(0);

  const copy = page.getByRole('button', { name: 'App-link kopiëren' });
  // Copying the link appears after another browser is chosen, as help for one that cannot install.
  expect(await copy.count()).toBe(0);
  await page.locator('#install-offer .tavo-control').click();
  await page.getByRole('option', { name: 'Andere / ingebouwde browser' }).click();
  await copy.waitFor();
  // The browser's own notice of an installation changes the open dialog, without a press in it.
  await page.evaluate(() => window.dispatchEvent(new Event('appinstalled')));
  await page.getByText('Tavomi. is geïnstalleerd.').waitFor();
  await page.getByRole('button', { name: 'Verder' }).click();
  expect(await page.locator('#install-offer').isVisible()).toBe(false);
});
