import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { numberText, readNumber } from '../../../kit/numbers';
import { breakable } from '../../../kit/soft-breaks';
import { say, TavoI18n } from '../../../language';
import { PelaSports } from '../../sports/sports';

export type Pair = readonly [dutch: string, english: string];

/** One answer to choose, as large as a thumb needs. */
export interface Reply {
  value: string;
  title: Pair;
  text?: Pair;
  /** An icon of the kit, or a drawing. */
  picture?: string | Markup;
  disabled?: boolean;
}

const drawn = (picture: Reply['picture']): Markup | undefined =>
  typeof picture === 'string' ? TavoIcons.icon(picture, { size: 26, stroke: 1.9 }) : picture;

const reply = (
  name: string,
  { value, title, text, picture, disabled }: Reply,
  checked: boolean,
  type: 'radio' | 'checkbox' = 'radio',
): Markup => html`
  <label class="reply${disabled && ' option-disabled'}">
    <input type="${type}" name="${name}" value="${value}"${checked && html` checked`}${disabled && html` disabled`}>
    ${drawn(picture)}
    <span><strong>${breakable(say(...title))}</strong>${text && html`<small>${breakable(say(...text))}</small>`}</span>
    <i aria-hidden="true">${TavoIcons.icon('check', { size: 16, stroke: 3 })}</i>
  </label>`;

/** Answers of which one is chosen, or with `checkbox` any number. */
export const replies = (
  legend: Pair,
  name: string,
  list: readonly Reply[],
  chosen: string | readonly string[] | null | undefined,
  {
    type,
    className = '',
    asked,
  }: {
    type?: 'radio' | 'checkbox';
    className?: string;
    /** The question stands above it already. */
    asked?: true;
  } = {},
): Markup => html`
  <fieldset class="replies ${className}">
    <legend${asked && html` class="visually-hidden"`}>${say(...legend)}</legend>
    ${list.map((one) => reply(name, one, Array.isArray(chosen) ? chosen.includes(one.value) : chosen === one.value, type))}
  </fieldset>`;

/** What a question shows that can be left out, folded away. */
export const extra = (id: string, title: Pair, content: Markup, open = false): Markup => html`
  <details class="fold" id="${id}"${open && html` open`}>
    <summary><span>${say(...title)} <small class="muted">${say('optioneel', 'optional')}</small></span></summary>
    <div class="stack">${content}</div>
  </details>`;

interface BigNumber {
  name: string;
  label: Pair;
  unit: Pair;
  value: number | null | undefined;
  whole?: boolean;
  optional?: boolean;
  /** The question stands above it already. */
  asked?: true;
}

/** A number that is asked for by itself, written as people write it: a comma or a point. */
export const bigNumber = ({
  name,
  label,
  unit,
  value,
  whole,
  optional,
  asked,
}: BigNumber): Markup => html`
  <label class="big-number">
    ${!asked && html`<span>${say(...label)}${optional && html` <small>${say('optioneel', 'optional')}</small>`}</span>`}
    <span><input type="text" name="${name}"${asked && html` aria-label="${say(...label)}"`} inputmode="${whole ? 'numeric' : 'decimal'}" value="${numberText(value)}" maxlength="6" autocomplete="off" enterkeyhint="next"><b aria-hidden="true">${say(...unit)}</b></span>
  </label>`;

/** What was typed as a number, to one decimal; null when it isn't one. */
export function typedNumber(typed: unknown): number | null {
  const number = readNumber(typed) ?? Number.NaN;
  return Number.isNaN(number) ? null : Math.round(number * 10) / 10;
}

/** What has to be answered in another way, and in which field. */
export class AnswerError extends Error {
  constructor(
    dutch: string,
    english: string,
    readonly field?: string,
  ) {
    super(say(dutch, english));
  }
}

/** A sport without what comes after the dot: "Boksen". */
export const sportName = (id: string): string =>
  TavoI18n.t(PelaSports.byId[id]?.name.split(' · ')[0] ?? id);

/** What a form holds under a name; nothing for an empty field. */
export const chosen = (form: FormData, name: string): string | undefined => {
  const value = form.get(name);
  return typeof value === 'string' && value !== '' ? value : undefined;
};

/** A few short answers in one row, one press each. */
export const segments = (
  name: string,
  legend: string,
  list: readonly (readonly [value: string | number, text: string])[],
  value: string | number | undefined,
): Markup => html`
  <fieldset class="count-choice">
    <legend>${legend}</legend>
    <div>${list.map(([one, text]) => html`<label><input type="radio" name="${name}" value="${one}"${one === value && html` checked`}><span>${text}</span></label>`)}</div>
  </fieldset>`;

/** Minutes of a training: typed, or changed by five with a press. */
export const stepper = (
  name: string,
  minutes: number,
  label: string,
  hidden = false,
): Markup => html`
  <div class="stepper"${hidden && html` hidden`}>
    <button type="button" class="icon-button is-filled" data-minutes="-5" aria-label="${say('5 minuten korter', '5 minutes shorter')}: ${label}">−</button>
    <label><span class="visually-hidden">${say('Tijd beschikbaar', 'Time available')}: ${label}</span><input type="text" inputmode="numeric" name="${name}" value="${minutes || ''}" maxlength="3" autocomplete="off"> min</label>
    <button type="button" class="icon-button is-filled" data-minutes="5" aria-label="${say('5 minuten langer', '5 minutes longer')}: ${label}">+</button>
  </div>`;

/** Does what a press beside the minutes asks; answers the field when it was one. */
export function pressStepper(button: HTMLElement): HTMLInputElement | undefined {
  const step = Number(button.dataset.minutes);
  const field = step ? button.parentElement?.querySelector('input') : undefined;
  if (!field) return undefined;
  const next = Math.round(((typedNumber(field.value) ?? 30) + step) / 5) * 5;
  field.value = String(Math.min(120, Math.max(15, next)));
  return field;
}

export const isTime = (minutes: number | null | undefined): minutes is number =>
  typeof minutes === 'number' && Number.isInteger(minutes) && minutes >= 15 && minutes <= 120;

export const times = [1, 2, 3, 4, 5, 6].map((count) => [count, `${count}×`] as const);
