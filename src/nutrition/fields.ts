import './fields.css';
import { html, type Markup } from '../kit/markup';
import { numberField, readField } from '../kit/numbers';
import { say } from '../language';

interface LabelledNumber {
  name: string;
  label: string;
  least: number;
  most: number;
  value?: number | null | undefined;
  whole?: boolean;
  optional?: boolean;
}

/** A number with its label, as the forms of the diary ask for it. */
export const labelledNumber = ({ label, optional, name, ...field }: LabelledNumber): Markup => html`
  <label class="field labelled-number"><span>${label}${optional && html` <small class="muted">· ${say('optioneel', 'optional')}</small>`}</span>
    ${numberField({ ...field, name, id: `diary-${name}`, more: !optional && html` required` })}
  </label>`;

/** What a form holds in a field that its own rules have passed; null when it was left empty. */
export const numberIn = (form: HTMLFormElement, name: string): number | null =>
  readField(form.elements.namedItem(name) as HTMLInputElement) ?? null;

/** Shown at most as precise as it is typed. */
export const short = (value: number | undefined): number | undefined =>
  value === undefined ? undefined : Number(value.toFixed(2));
