/*
 * Checks the offer of a weekly reminder: refusing, accepting, putting off, and signing out
 * halfway. `device` replaces the browser's push functions in the page, so no push service is
 * needed, while the server and its database are used as they are. The tests compare two places,
 * the answer in the browser's storage (`answers`) and the subscription on the server (`devices`),
 * because these have to agree.
 */
import type { BrowserContext, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { day } from '../src/ground/days';
import { PelaCoachCore } from '../src/training/plan/coach-core';
import { type App, openApp, settledLogbook, signIn } from './support/app';

let app: App;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app?.close());

const planned = () =>
  settledLogbook({ coaching: PelaCoachCore.generate(PelaCoachCore.defaults(), day()) });

/**
 * A device whose browser reaches no push service: the subscription is one that such a service would
 * give. The answer to the browser's question comes when the test gives it.
 */
async function device(email: string) {
  const made = await app.signedIn(email, { consent: 'granted', logbook: planned() });
  // Holds for the document that is open now: a reload or another tab has the browser's own
  // functions again. That is why a test that needs the replacement after signing in doesn't
  // reload.
  await made.page.evaluate(() => {
    const subscription = {
      endpoint: 'https://push.example/device',
      toJSON: () => ({
        endpoint: 'https://push.example/device',
        keys: { p256dh: 'p'.repeat(87), auth: 'a'.repeat(22) },
      }),
      // Clears `kept`, so that `getSubscription` gives `null` afterwards, as with a real
      // subscription that was ended.
      unsubscribe: async () => {
        kept = null;
        return true;
      },
    } as unknown as PushSubscription;
    let kept: PushSubscription | null = null;
    PushManager.prototype.getSubscription = async () => kept;
    PushManager.prototype.subscribe = async () => {
      kept = subscription;
      return subscription;
    };
  });
  return made;
}

const devices = async (email: string) => {
  const { rows } = await app.server.db.query(
    `select weekly from public.morsk_push_subscriptions join auth.users on id = user_id
      where email = $1`,
    [email],
  );
  return rows;
};

/**
 * Looks for the start of the key, so an answer is found whichever account it was stored for.
 */
const answers = (page: Page) =>
  page.evaluate(() =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith('pelaro-push-offer-v1-'))
      .map((key) => localStorage.getItem(key)),
  );

async function openOffer(page: Page): Promise<void> {
  await page.click('#attention-button');
  await page.click('[data-attention-act="push:open"]');
  await page.waitForSelector('#push-offer[open]');
}

const allow = (context: BrowserContext) =>
  context.grantPermissions(['notifications'], { origin: app.server.url });

test('the weekly reminder is offered, taken, and gone after signing out', async () => {
  const email = 'anna@example.nl';
  const { page, context, errors } = await device(email);
  await page.evaluate(() => {
    Notification.requestPermission = async () => 'denied';
  });
  await openOffer(page);
  await page.click('#push-offer [name=accept]');
  const failure = page.locator('#push-offer [role=alert]');
  await expect.poll(() => failure.innerText()).toContain('Meldingen zijn niet toegestaan.');
  // A refusal by the browser leaves no trace in either place, so the offer can be accepted again
  // right away.
  expect([await answers(page), await devices(email)]).toEqual([[], []]);

  await allow(context);
  // `requestPermission` still says `denied` here, so this attempt has to go by the permission that
  // the context now has.
  await page.click('#push-offer [name=accept]');
  // A closed dialog isn't visible, and by default the wait is for something visible; hence
  // `attached`.
  await page.waitForSelector('#push-offer:not([open])', { state: 'attached' });
  expect([await answers(page), await devices(email)]).toEqual([['enabled'], [{ weekly: true }]]);
  await page.click('#attention-button');
  expect(await page.locator('[data-attention-item=push]').count()).toBe(0);
  await page.click('#attention-center [data-dialog-leave]');

  await page.click('[data-view=data]');
  await page.click('#logout');
  await page.waitForSelector('#auth-screen:not([hidden])');
  expect([await answers(page), await devices(email)]).toEqual([[], []]);
  expect(errors).toEqual([]);
  await context.close();
});

test('an answer that comes after somebody else signed in counts for nobody', async () => {
  const { page, context, settled } = await device('piet@example.nl');
  await app.server.account('kim@example.nl', 'een fijn lang wachtwoord', {
    consent: 'granted',
    logbook: planned(),
  });
  await allow(context);
  await page.evaluate(() => {
    // Stays pending until the test fires `answer`, which leaves time to change accounts between
    // the question and the reply.
    Notification.requestPermission = () =>
      new Promise((answer) => {
        addEventListener('answer', () => answer('granted'));
      });
  });
  await openOffer(page);
  await page.click('#push-offer [name=accept]');

  const other = await context.newPage();
  await other.goto(`${app.server.url}/?view=data`);
  // Signs out in another tab, so that the first page keeps its document and with it the pending
  // question.
  await other.click('#logout');
  await page.waitForSelector('#auth-screen:not([hidden])');
  await signIn(page, 'kim@example.nl');
  // The first account asked, but the second is signed in by now; the permission may lead to a
  // subscription for neither.
  await page.evaluate(() => dispatchEvent(new Event('answer')));
  await settled();
  expect([
    await answers(page),
    await devices('kim@example.nl'),
    await devices('piet@example.nl'),
  ]).toEqual([[], [], []]);
  await context.close();
});

test('"Niet nu" is remembered on this device', async () => {
  const { page, context } = await device('eva@example.nl');
  await openOffer(page);
  // Closing with Escape counts as putting the offer off: `later` is stored, and the item stays
  // away after a reload.
  await page.keyboard.press('Escape');
  await page.reload();
  await page.waitForSelector('#main:not([hidden])');
  await page.click('#attention-button');
  expect(await page.locator('[data-attention-item=push]').count()).toBe(0);
  expect(await answers(page)).toEqual(['later']);
  await context.close();
});
