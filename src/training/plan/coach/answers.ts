import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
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

export const reply = (
  name: string,
  { value, title, text, picture, disabled }: Reply,
  checked: boolean,
  type: 'radio' | 'checkbox' = 'radio',
): Markup => html`
  <label class="reply${disabled && ' option-disabled'}">
    <input type="${type}" name="${name}" value="${value}"${checked && html` checked`}${disabled && html` disabled`}>
    ${drawn(picture)}
    <span><strong>${say(...title)}</strong>${text && html`<small>${say(...text)}</small>`}</span>
    <i aria-hidden="true">${TavoIcons.icon('check', { size: 16, stroke: 3 })}</i>
  </label>`;

/** Answers of which one is chosen, or with `checkbox` any number. */
export const replies = (
  legend: Pair,
  name: string,
  list: readonly Reply[],
  chosen: string | readonly string[] | null | undefined,
  { type, className = '' }: { type?: 'radio' | 'checkbox'; className?: string } = {},
): Markup => html`
  <fieldset class="replies ${className}">
    <legend>${say(...legend)}</legend>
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
}

/** A number that is asked for by itself, written as people write it: a comma or a point. */
export const bigNumber = ({ name, label, unit, value, whole, optional }: BigNumber): Markup => html`
  <label class="big-number">
    <span>${say(...label)}${optional && html` <small>${say('optioneel', 'optional')}</small>`}</span>
    <span><input type="text" name="${name}" inputmode="${whole ? 'numeric' : 'decimal'}" value="${shown(value)}" maxlength="6" autocomplete="off" enterkeyhint="next"><b aria-hidden="true">${say(...unit)}</b></span>
  </label>`;

const shown = (value: number | null | undefined): string =>
  value === null || value === undefined
    ? ''
    : value.toLocaleString(TavoI18n.locale(), { maximumFractionDigits: 1, useGrouping: false });

/** What was typed as a number with at most one decimal; null when it isn't one. */
export function typedNumber(value: unknown): number | null {
  const text = String(value ?? '')
    .trim()
    .replace(',', '.');
  return /^\d+(\.\d*)?$|^\.\d+$/.test(text) ? Math.round(Number(text) * 10) / 10 : null;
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

const shortName = (id: string): string =>
  TavoI18n.t(PelaSports.byId[id]?.name.split(' · ')[0] ?? id);
/** A sport without what comes after the dot: "Boksen". */
export const sportName = shortName;

export const minutesText = (minutes: number, open: boolean): string =>
  open ? say('Vrije duur', 'Open duration') : `${minutes} min`;

/** Numbers that are read from a form under these names. */
export const chosen = (form: FormData, name: string): string | undefined => {
  const value = form.get(name);
  return typeof value === 'string' && value !== '' ? value : undefined;
};
