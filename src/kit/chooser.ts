import { html, type Markup } from './markup';

type Choices = readonly (readonly [value: string, text: string])[];

/** A quiet list above what it changes, in a line of `.choosers`; its label is for who hears it. */
export const chooser = (
  id: string,
  attribute: Markup,
  label: string,
  choices: Choices,
  chosen: string,
): Markup => html`
  <div>
    <label class="visually-hidden" for="${id}">${label}</label>
    <select id="${id}" ${attribute}>${choices.map(
      ([value, text]) =>
        html`<option value="${value}" ${value === chosen && 'selected'}>${text}</option>`,
    )}</select>
  </div>`;
