/*
 * Draws the weight and count inputs of a set and turns typing, stepping and holding into entries
 * in the current draft. The markup carries no values: fillDials writes them in afterwards and
 * passes over an input that has the focus or holds text that can't be kept. The listeners sit on
 * one surrounding element, find their input through its data attributes and ask context() at the
 * event itself which set is meant. Typing and stepping meet in take, which enters a value once
 * read has accepted it.
 */
import { tell } from '../../kit/dom';
import { html, type Markup } from '../../kit/markup';
import { numberText, readNumber } from '../../kit/numbers';
import { say } from '../../language';
import type { ExerciseSet, Filled } from '../../logbook/types';
import { currentDraft, enter } from './current';
import { HEAVIEST, MOST_REPS, proposed } from './draft-core';
import { symbols } from './symbols';

type Field = 'kg' | 'reps';

/**
 * What one press adds or takes away. Typed weights are not held to the half kilo: read accepts
 * 22.3.
 */
const steps: Record<Field, number> = { kg: 0.5, reps: 1 };
const most: Record<Field, number> = { kg: HEAVIEST, reps: MOST_REPS };

/** What was typed, with a comma or a point; nothing when it can't be kept. */
function read(text: string, field: Field): Filled | undefined {
  const value = readNumber(text);
  // An empty text is a valid entry that clears the field, so it must stay distinct from undefined,
  // which rejects.
  if (value === undefined) return '';
  // The limits themselves are allowed: 500 kg passes and 500.5 does not. 8.5 is a weight but no
  // count, and NaN fails the comparison.
  const isRight = value <= most[field] && (field === 'kg' || Number.isInteger(value));
  return isRight ? value : undefined;
}

const labels = (field: Field, timed?: boolean): string => {
  if (field === 'kg') return say('Gewicht', 'Weight');
  return timed ? say('Seconden', 'Seconds') : say('Herhalingen', 'Reps');
};

function dial(set: ExerciseSet, row: number, field: Field, large: boolean): Markup {
  const label = labels(field, set.timed);
  const name = `Set ${row + 1}, ${field === 'kg' ? say('kilogram', 'kilograms') : label.toLowerCase()}`;
  // The placeholder shows what a tick would note for the empty field, and adjust reads it back as
  // its starting point.
  const input = html`<input type="text" inputmode="${field === 'kg' ? 'decimal' : 'numeric'}" autocomplete="off" enterkeyhint="done" data-field="${field}" data-row="${row}" placeholder="${numberText(proposed(set, row, field)) || '–'}" aria-label="${name}">`;
  if (!large)
    return html`<span class="dial">${input}<small>${field === 'kg' ? 'kg' : set.timed ? 's' : '×'}</small></span>`;
  const step = (by: 1 | -1, word: string, icon: Markup) =>
    html`<button type="button" data-adjust="${by}" aria-label="${word} ${name}">${icon}</button>`;
  return html`
    <div class="dial">
      <span class="dial-label" aria-hidden="true">${label}${field === 'kg' && ' (kg)'}</span>
      ${input}
      <div class="dial-steps">
        ${step(-1, say('Verlaag', 'Decrease'), symbols.minus())}
        ${step(1, say('Verhoog', 'Increase'), symbols.plus())}
      </div>
    </div>`;
}

/** The weight and the count of one set. Their values are filled in later, so that typing goes on. */
export const setFields = (set: ExerciseSet, row: number, large: boolean): Markup => html`
  <div class="dials ${large && 'is-large'}">
    ${dial(set, row, 'kg', large)}
    ${large && html`<span class="dials-times" aria-hidden="true">×</span>`}
    ${dial(set, row, 'reps', large)}
  </div>`;

const inputs = (element: Element): HTMLInputElement[] => [
  ...element.querySelectorAll<HTMLInputElement>('input[data-field]'),
];

const fieldOf = ({ dataset }: HTMLInputElement): Field => (dataset.field === 'kg' ? 'kg' : 'reps');
const isWrong = (input: HTMLInputElement): boolean =>
  read(input.value, fieldOf(input)) === undefined;

/** Long numbers are written smaller, and what can't be kept is marked. */
function dress(input: HTMLInputElement): void {
  // An empty input is measured by its placeholder, as that is what shows. One digit counts as 2,
  // and 22,5 as 4.
  input.dataset.length = String(Math.max(2, (input.value || input.placeholder).length));
  if (isWrong(input)) input.ariaInvalid = 'true';
  else input.removeAttribute('aria-invalid');
}

/** Shows what is kept, everywhere but where somebody is typing. */
export function fillDials(element: Element, { rows }: ExerciseSet): void {
  for (const input of inputs(element)) {
    // Wrong text counts as typing even without the focus; otherwise the kept value would wipe it
    // before it could be mended.
    const isTyping = input === document.activeElement || isWrong(input);
    const value = numberText(rows[Number(input.dataset.row)]?.[fieldOf(input)] ?? '');
    if (!isTyping && input.value !== value) input.value = value;
    dress(input);
  }
}

/** The first field of a set with something in it that can't be kept; it gets the focus. */
export function mistake(element: Element, row: number): boolean {
  const wrong = inputs(element).find(
    (input) => Number(input.dataset.row) === row && isWrong(input),
  );
  wrong?.focus();
  return wrong !== undefined;
}

const HOLD = 450;
const REPEAT = 90;

/** Keeps every valid keystroke and step at once. */
export function listenToDials(
  element: HTMLElement,
  context: () => { index: number; drawn(): void },
): void {
  // On undefined the draft keeps its last valid value while the input goes on showing the mistake.
  const take = (input: HTMLInputElement): void => {
    const field = fieldOf(input);
    const value = read(input.value, field);
    dress(input);
    if (value !== undefined) enter(context().index, Number(input.dataset.row), field, value);
  };

  const adjust = (button: Element): void => {
    const input = button.closest('.dial')?.querySelector('input');
    if (!input) return;
    const field = fieldOf(input);
    // An empty input starts from its placeholder: with 20 proposed, one press on plus gives 20.5.
    // Text that can't be kept starts from 0, not from the proposal.
    const from = Number(
      read(input.value, field) || (input.value ? 0 : read(input.placeholder, field) || 0),
    );
    const by = steps[field] * Number(button.getAttribute('data-adjust'));
    // Rounding to hundredths removes binary residue, and the bounds hold minus at 0 and plus at
    // the field's maximum.
    const next = Math.min(most[field], Math.max(0, Math.round((from + by) * 100) / 100));
    input.value = numberText(next);
    // Setting a value from script fires no input event, so the entry has to be made here.
    take(input);
    tell(field === 'kg' ? `${input.value} kg` : input.value);
  };

  let holding: ReturnType<typeof setTimeout> | undefined;
  let repeated = false;
  const release = (): void => {
    clearTimeout(holding);
    holding = undefined;
  };
  element.addEventListener('pointerdown', ({ target }) => {
    const button = target instanceof Element && target.closest('[data-adjust]');
    repeated = false;
    if (!button) return;
    const again = (): void => {
      repeated = true;
      adjust(button);
      // A button that was redrawn away can no longer send its release up to this element, so the
      // chain ends by itself.
      holding = button.isConnected ? setTimeout(again, REPEAT) : undefined;
    };
    // Times are in milliseconds: held for one second, a button steps at 450, 540 and so on up to
    // 990, seven times.
    holding = setTimeout(again, HOLD);
  });
  for (const type of ['pointerup', 'pointercancel', 'pointerleave', 'contextmenu'])
    element.addEventListener(type, release);
  element.addEventListener('click', ({ target }) => {
    const button = target instanceof Element && target.closest('[data-adjust]');
    // After a hold the click on release would add one step too many. A key press comes as a click
    // without pointerdown, which is why the flag is also cleared afterwards.
    if (button && !repeated) adjust(button);
    repeated = false;
  });

  element.addEventListener('input', ({ target }) => {
    if (!(target instanceof HTMLInputElement) || !target.dataset.field) return;
    take(target);
    context().drawn();
  });
  element.addEventListener('focusin', ({ target }) => {
    if (target instanceof HTMLInputElement && target.dataset.field) target.select();
  });
  element.addEventListener('keydown', (event) => {
    const { target, key } = event;
    if (key !== 'Enter' || !(target instanceof HTMLInputElement) || !target.dataset.field) return;
    event.preventDefault();
    target.blur();
  });
  // On leaving, valid text is rewritten the way numberText puts it, and rows that took over the
  // value are refreshed as well.
  element.addEventListener('focusout', ({ target }) => {
    if (!(target instanceof HTMLInputElement) || !target.dataset.field) return;
    const set = currentDraft().sets[context().index];
    if (set) fillDials(element, set);
  });
}
