import './effort-choice.css';
import { html, type Markup } from '../kit/markup';
import { say } from '../language';

export type EffortChoice<Value extends string = string> = readonly [
  value: Value,
  dutch: string,
  english: string,
];

const HEIGHTS = [8, 20, 34];

const hill = (height: number): Markup =>
  html`<svg class="effort-hill" viewBox="0 0 64 40" width="64" height="40" aria-hidden="true"><path d="M2 37C18 37 22 ${37 - height} 32 ${37 - height}S46 ${34 - height / 6} 62 ${35 - height / 5}"/></svg>`;

/** How a training felt, from light to heavy: three hills, each steeper than the one before. */
export const effortChoice = (choices: readonly EffortChoice[], chosen: string): Markup => html`
  <fieldset class="efforts">
    <legend>${say('Hoe voelde het?', 'How did it feel?')}</legend>
    ${choices.map(
      ([effort, dutch, english], index) =>
        html`<label class="effort"><input type="radio" name="effort" value="${effort}" ${effort === chosen && html`checked`}>${hill(HEIGHTS[index]!)}<span>${say(dutch, english)}</span></label>`,
    )}
  </fieldset>`;
