import { say, TavoI18n } from '../language';
import { html, type Markup } from './markup';

/**
 * What somebody typed as a number, with a comma or a point: phones offer either, whatever the language.
 * Empty is undefined; anything else that is no number is NaN, which no range accepts.
 */
export function readNumber(typed: unknown): number | undefined {
  const text = String(typed ?? '').trim();
  if (text === '') return undefined;
  return /^(\d+([.,]\d*)?|[.,]\d+)$/.test(text) ? Number(text.replace(',', '.')) : Number.NaN;
}

/** What a number field holds. One for whole numbers in the thousands also takes "1.800" and "1,800". */
export function readField(field: HTMLInputElement): number | undefined {
  const text = field.value.trim();
  const most = Number(field.dataset.number?.split(' ')[1]);
  const hasThousands =
    field.hasAttribute('data-whole') && most >= 1000 && /^[1-9]\d{0,2}[.,]\d{3}$/.test(text);
  return readNumber(hasThousands ? text.replace(/[.,]/, '') : text);
}

/** A number as somebody would type it in the language of the moment, without separated thousands. */
export const numberText = (value: number | '' | null | undefined): string =>
  typeof value === 'number'
    ? String(value).replace('.', TavoI18n.language() === 'en' ? '.' : ',')
    : '';

interface NumberField {
  id: string;
  name: string;
  value?: number | '' | null | undefined;
  /** The range that is accepted, ends included; a wrong number is told at the field. */
  least?: number;
  most?: number;
  /** Phones show no key for a comma. */
  whole?: boolean;
  /** Further attributes, such as `required` or what describes the field. */
  more?: Markup | false | undefined;
}

/** The one field for typing a number; `readNumber` reads it, or `readField` where it takes thousands. */
export const numberField = ({ id, name, value, least, most, whole, more }: NumberField): Markup =>
  html`<input type="text" id="${id}" name="${name}" inputmode="${whole ? 'numeric' : 'decimal'}" autocomplete="off" maxlength="9" value="${numberText(value)}" data-number="${least ?? 0} ${most ?? 1_000_000}"${whole && html` data-whole`} ${more}>`;

/** Marks a field whose number is wrong or out of its range, as the browser does for fields of its own. */
function check(target: unknown): void {
  if (!(target instanceof HTMLInputElement)) return;
  const range = target.dataset.number?.split(' ').map(Number);
  if (!range) return;
  const [least = 0, most = 0] = range;
  const number = readField(target);
  const isWhole = target.hasAttribute('data-whole');
  const right =
    number === undefined ||
    (number >= least && number <= most && (!isWhole || Number.isInteger(number)));
  const [from, to] = [numberText(least), numberText(most)];
  const kind = isWhole ? say('heel getal', 'whole number') : say('getal', 'number');
  target.setCustomValidity(
    right
      ? ''
      : say(`Vul een ${kind} in van ${from} tot ${to}.`, `Enter a ${kind} from ${from} to ${to}.`),
  );
}

/**
 * A field that was drawn anew has lost what was wrong with it, so a form is checked again as it is sent:
 * also the Enter key presses its button.
 */
function checkForm({ target }: Event): void {
  const button = target instanceof Element ? target.closest('button') : null;
  if (button?.type !== 'submit') return;
  for (const field of button.form?.elements ?? []) check(field);
}

export function startNumbers(): void {
  document.addEventListener('input', ({ target }) => check(target), true);
  document.addEventListener('click', checkForm, true);
}
