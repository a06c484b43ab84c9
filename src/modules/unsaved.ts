import { keepText } from '../device/second-copy';
import { type Fields, isRecord } from '../ground/checks';
import { accountId } from './app';

// A page can end without a word while somebody is typing: its tab is closed, or a phone needs the memory.
// So what stands in a form stays on this device with every change, until it is saved or left. It is no
// part of the logbook, and only the same form about the same thing takes it up again.

/** Whoever comes back later than this begins anew. */
const LASTS = 86_400_000;

const keyOf = (account: string): string => `tavomi-unsaved-${account}`;

/** What an account left, by form. */
function readLeft(account: string): Fields {
  try {
    const all: unknown = JSON.parse(localStorage.getItem(keyOf(account)) ?? '{}');
    if (!isRecord(all)) return {};
    const isFresh = (left: unknown) => isRecord(left) && Date.now() - Number(left.at) < LASTS;
    return Object.fromEntries(Object.entries(all).filter(([, left]) => isFresh(left)));
  } catch {
    return {};
  }
}

interface Unsaved<Value> {
  /**
   * The form opens. `about` is what it is about, as it is stored now: what an earlier page left of it is
   * answered only while that is still the same, so that nothing newer is overwritten.
   */
  begin(about: unknown): Value | undefined;
  /** Something was typed or chosen. */
  keep(value: Value): void;
  /** It was saved or left; nothing happens when it wasn't open. */
  end(): void;
}

/** What one form holds before it is saved. */
export function unsaved<Value>(form: string): Unsaved<Value> {
  let open: { account: string; about: string } | undefined;

  function write(value?: Value): void {
    // Whose it was may have signed out meanwhile, or come back in another tab.
    if (!open || open.account !== accountId()) return;
    const { account, about } = open;
    const { [form]: before, ...others } = readLeft(account);
    if (!before && value === undefined) return;
    const all =
      value === undefined ? others : { ...others, [form]: { about, value, at: Date.now() } };
    try {
      keepText(keyOf(account), Object.keys(all).length > 0 ? JSON.stringify(all) : null);
    } catch {
      // A full device: it lives as long as the page.
    }
  }

  return {
    begin(about) {
      const account = accountId();
      open = undefined;
      if (!account) return undefined;
      open = { account, about: JSON.stringify(about) };
      const left = readLeft(account)[form] as { about: string; value: Value } | undefined;
      return left?.about === open.about ? left.value : undefined;
    },
    keep: write,
    end() {
      write();
      open = undefined;
    },
  };
}

/** Somebody signs out: whoever comes next on this device finds nothing half typed. */
export function forgetUnsaved(account: string): void {
  try {
    keepText(keyOf(account), null);
  } catch {
    // A browser that keeps nothing has nothing to forget.
  }
}

/** What stands in a form of texts, numbers, dates and lists. */
export const typedIn = (form: HTMLFormElement): Record<string, string> =>
  Object.fromEntries([...new FormData(form)].map(([name, text]) => [name, String(text)]));

/** Types it again, in sight, and has everything that follows the fields hear of it. */
export function typeAgain(form: HTMLFormElement, texts: Readonly<Record<string, string>>): void {
  const changed = [...form.elements].filter(
    (field): field is HTMLInputElement | HTMLSelectElement =>
      (field instanceof HTMLInputElement || field instanceof HTMLSelectElement) &&
      (texts[field.name] ?? field.value) !== field.value,
  );
  for (const field of changed) {
    field.value = texts[field.name]!;
    const fold = field.closest('details');
    if (fold) fold.open = true;
  }
  for (const field of changed) field.dispatchEvent(new Event('input', { bubbles: true }));
}
