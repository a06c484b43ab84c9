import { download } from '../../device/download';
import { keepText } from '../../device/second-copy';
import { later } from '../../kit/later';
import { html, type Markup } from '../../kit/markup';
import { cardLinks, cardTitle } from '../../kit/settings-card';
import type { Logbook } from '../../logbook/types';
import { type CloudFailure, MorskCloud } from '../client';
import { say } from '../info-pages';
import type { ConsentQuestion } from './consent-dialog';
import { type ConsentReceipt, TavoPrivacyCore } from './privacy-core';

interface PrivacyHooks {
  /** The signed-in account. */
  identity(): string | undefined;
  read(): Logbook;
  /** A sync is running, a conflict is open or the local copy is unreadable. */
  locked(): boolean;
  refresh(): void;
  /** Consent was withdrawn: reduce the logbook and wipe the account's device data. */
  resetHealth(): Promise<void>;
  /** Sign out and clear this device. */
  clear(): Promise<void>;
}

const CACHE_LIFE = 86_400_000;
const cacheKey = (account: string): string => `tavomi-privacy-${account}`;

export let hooks: PrivacyHooks;
let decision: { account: string; receipt: ConsentReceipt } | undefined;

const dialogs = later(() => import('./privacy-dialog'));
/** Grows whenever an account is entered or left: nobody answers a question for the one before. */
let entries = 0;

async function askConsent(question: ConsentQuestion): Promise<ConsentReceipt | undefined> {
  const entry = entries;
  const part = await dialogs.load();
  return entry === entries ? part.askConsent(question) : undefined;
}

/** What was decided for the account, once it is known. */
export const receiptOf = (): ConsentReceipt | undefined => decision?.receipt;

const signedIn = (): string | undefined => MorskCloud.user()?.id;

/** What was decided, for this page and for a start without a connection. */
export function keep(account: string, receipt: ConsentReceipt): void {
  const before = decision?.receipt.status;
  decision = { account, receipt };
  try {
    const record = { value: receipt, checkedAt: Date.now() };
    // Where the new one doesn't fit, the earlier choice no longer holds either.
    localStorage.removeItem(cacheKey(account));
    keepText(cacheKey(account), JSON.stringify(record));
  } catch {
    // Only a start without a connection misses it.
  }
  // Consent was given again, perhaps on another device: what was left out comes back.
  if (before === 'withdrawn' && !restricted()) hooks.refresh();
}

/**
 * The choice as a window of this device heard it last. An account opens only with a recent one. Where it is open
 * already any counts, or two windows would go by different choices.
 */
function cached(account: string): ConsentReceipt | undefined {
  try {
    const record = JSON.parse(localStorage.getItem(cacheKey(account)) ?? '');
    const age = Date.now() - record.checkedAt;
    const isRecent = age >= 0 && age <= CACHE_LIFE;
    if (!isRecent && decision?.account !== account) return undefined;
    const receipt = TavoPrivacyCore.receipt(record.value);
    return receipt.status === 'pending' ? undefined : receipt;
  } catch {
    return undefined;
  }
}

/** The choice as the service knows it. */
const ask = async (): Promise<ConsentReceipt> =>
  TavoPrivacyCore.receipt(await MorskCloud.privacy());

async function putOff(account: string): Promise<never> {
  if (signedIn() === account) await MorskCloud.logout().catch(() => undefined);
  throw Object.assign(new Error('Je bent uitgelogd. Je kunt later opnieuw kiezen.'), {
    code: 'privacy_cancelled',
  });
}

/**
 * The account's choice, asked for when there is none yet. Fails with code "privacy_cancelled" (and
 * signs out) when the user puts it off; that is no error to show. `asked` is for who asked earlier.
 */
async function prepare(account: string, logbook?: Logbook, asked = ask()): Promise<ConsentReceipt> {
  let receipt: ConsentReceipt;
  try {
    receipt = await asked;
  } catch (error) {
    const earlier = (error as CloudFailure).network ? cached(account) : undefined;
    if (!earlier) throw error;
    // Another account may have come meanwhile, whose logbook this choice must not reduce.
    if (signedIn() === account) decision = { account, receipt: earlier };
    return earlier;
  }
  if (receipt.status === 'pending')
    receipt = (await askConsent({ account, logbook, review: false })) ?? (await putOff(account));
  if (signedIn() === account) keep(account, receipt);
  return receipt;
}

/** Lets the user look at the choice again; nothing when it is put off. */
async function review(account: string, logbook?: Logbook): Promise<ConsentReceipt | undefined> {
  let receipt: ConsentReceipt | undefined = await ask();
  if (receipt.status !== 'granted') receipt = await askConsent({ account, logbook, review: true });
  if (receipt && signedIn() === account) keep(account, receipt);
  return receipt;
}

/**
 * Consent is withdrawn: recipes only. Where another window heard that it was given again, this one would
 * leave out what is entered there, also on the device.
 */
const restricted = (): boolean =>
  decision?.receipt.status === 'withdrawn' && cached(decision.account)?.status !== 'granted';

/** Forgets the choice, on entering and on leaving an account. */
function reset(): void {
  entries++;
  decision = undefined;
  dialogs.part?.closeConsent();
  dialogs.part?.closePrivacy();
}

/** The card on the settings screen that leads to everything about privacy. */
const settings = (): Markup => html`
  <article class="card stack" translate="no">
    ${cardTitle(
      ['shield', 'mint'],
      say('Jij bepaalt wat je bewaart', 'You decide what to keep'),
      say(
        'Bekijk je toestemming, download je gegevens of verwijder je account.',
        'Review consent, download your data or delete your account.',
      ),
    )}
    <small class="muted">${say('Gebruiksstatistieken staan standaard uit. Je kunt ze apart inschakelen bij App & gegevens.', 'Usage statistics are off by default. You can enable them separately under App & data.')}</small>
    ${cardLinks([[say('Privacy beheren', 'Manage privacy'), html`data-privacy-open`]])}
  </article>`;

async function open(): Promise<void> {
  const account = hooks.identity();
  await dialogs.use(({ openPrivacy }) => account === hooks.identity() && openPrivacy());
}

function configure(given: PrivacyHooks): void {
  hooks = given;
  document.addEventListener('click', ({ target }) => {
    if (target instanceof Element && target.closest('[data-privacy-open]')) void open();
  });
  window.addEventListener('pelaro-auth-changed', reset);
}

export const TavoPrivacy = {
  configure,
  ask,
  prepare,
  review,
  restricted,
  reset,
  download,
  settings,
  open,
};
