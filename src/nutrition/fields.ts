import { html, type Markup } from '../kit/markup';
import { say } from '../language';

type Field = HTMLInputElement;

/** Thrown when a field itself already tells what is wrong. */
export class FieldError extends Error {}

/** What a form outside the dialogs does; a field that is wrong has said so already. */
export const typed =
  (action: (form: HTMLFormElement) => unknown) =>
  (form: HTMLFormElement): void => {
    try {
      action(form);
    } catch (error) {
      if (!(error instanceof FieldError)) throw error;
    }
  };

interface Range {
  least: number;
  most: number;
  whole?: boolean;
}

/** As people write it: "12,5", "12.5" and "1.250" for whole numbers with a point between thousands. */
export function numberOf(text: string): number {
  const written = text.trim().replace(',', '.');
  return /^\d+(\.\d*)?$|^\.\d+$/.test(written) ? Number(written) : Number.NaN;
}

/** Says under a field what is wrong with it, and goes there. */
export function refuse(field: Field, text: string): never {
  field.setCustomValidity(text);
  field.reportValidity();
  field.setCustomValidity('');
  throw new FieldError(text);
}

const fieldOf = (form: HTMLFormElement, name: string): Field =>
  form.elements.namedItem(name) as Field;

/** A number that was typed; null for an empty field that may be empty. */
export function readOptional(form: HTMLFormElement, name: string, range: Range): number | null {
  const field = fieldOf(form, name);
  if (field.value.trim() === '') return null;
  return read(field, range);
}

export function readNumber(form: HTMLFormElement, name: string, range: Range): number {
  const field = fieldOf(form, name);
  if (field.value.trim() === '')
    refuse(field, say('Vul dit veld in.', 'Please complete this field.'));
  return read(field, range);
}

function read(field: Field, { least, most, whole }: Range): number {
  const value = numberOf(field.value);
  const isSound = value >= least && value <= most && (!whole || Number.isInteger(value));
  if (isSound) return value;
  const number = whole ? say('een heel getal', 'a whole number') : say('een getal', 'a number');
  return refuse(
    field,
    say(
      `Vul ${number} van ${written(least)} tot ${written(most)} in.`,
      `Enter ${number} from ${written(least)} to ${written(most)}.`,
    ),
  );
}

/** A text that must say something. */
export function readText(form: HTMLFormElement, name: string): string {
  const field = fieldOf(form, name);
  const text = field.value.trim();
  return text || refuse(field, say('Vul dit veld in.', 'Please complete this field.'));
}

/** A number as it stands in a field that can be typed in. */
export const written = (value: number | null | undefined, decimals = 2): string =>
  value === null || value === undefined
    ? ''
    : String(Number(value.toFixed(decimals))).replace('.', say(',', '.'));

interface NumberField {
  name: string;
  label: string;
  value?: number | null | undefined;
  whole?: boolean;
  optional?: boolean;
  placeholder?: string;
  hint?: string;
}

export const numberField = (field: NumberField): Markup => html`
  <label class="field"><span>${field.label}${field.optional && html` <small class="muted">· ${say('optioneel', 'optional')}</small>`}</span>
    <input name="${field.name}" inputmode="${field.whole ? 'numeric' : 'decimal'}" autocomplete="off" maxlength="9"${!field.optional && html` required`} placeholder="${field.placeholder ?? ''}" value="${written(field.value)}">
    ${field.hint && html`<small>${field.hint}</small>`}
  </label>`;
