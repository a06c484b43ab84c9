import { nativeShell } from '../device/native';
import { accountId } from '../modules/app';

type Answer = 'added' | 'manual' | 'no';

const keyOf = (account: string): string => `pelaro-widget-offer-v1-${account}`;
/** Takes over when this device can't be read. */
const answers = new Map<string, Answer>();

/** Only the Android app has a widget. */
const available = (): boolean => nativeShell()?.platform === 'android';

function choice(): string | undefined {
  const account = accountId();
  if (!account) return undefined;
  try {
    return localStorage.getItem(keyOf(account)) ?? undefined;
  } catch {
    return answers.get(account);
  }
}

/** Whatever was answered ends the offer for that account. */
export function answerWidget(answer: Answer, account = accountId()): void {
  if (!account) return;
  answers.set(account, answer);
  try {
    localStorage.setItem(keyOf(account), answer);
  } catch {
    // Remembered for as long as the page lives.
  }
}

const pending = (): boolean => available() && accountId() !== undefined && !choice();

export const TavoWidgetOffer = { available, choice, pending };
