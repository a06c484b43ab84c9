// @vitest-environment happy-dom
import { beforeEach, describe, expect, it } from 'vitest';
import { html, type Markup } from './markup';
import { redraw } from './redraw';

let place: HTMLElement;
beforeEach(() => {
  // The drawings are remembered by container, so a new `main` begins with none and no test sees
  // what an earlier one drew.
  document.body.innerHTML = '<main></main>';
  place = document.querySelector('main')!;
});

/**
 * Looks the element up anew at each call, because a redraw may have put another one in its place.
 */
const find = <E extends HTMLElement = HTMLInputElement>(selector: string): E =>
  place.querySelector<E>(selector)!;

const card = (id: string, text: string): Markup => html`<section id="${id}">${text}</section>`;

it('keeps the elements whose markup did not change, in the new order', () => {
  redraw(place, html`${card('a', '1')}${card('b', '1')}${card('c', '1')}`);
  const [a, b, c] = place.children;
  // `c` and `b` are found again by their markup, while `a` has a new text and so becomes a new
  // element. Once the old `a` is out, `b` stands first: `c`, `new` and the new `a` are put before
  // it, and `b` itself is never moved.
  redraw(place, html`${card('c', '1')}${card('new', '1')}${card('a', '2')}${card('b', '1')}`);
  expect([...place.children].map(({ id }) => id)).toEqual(['c', 'new', 'a', 'b']);
  expect([place.children[0], place.children[3]]).toEqual([c, b]);
  expect(place.children[2]).not.toBe(a);
  expect(find('#a').textContent).toBe('2');
});

it('draws the top of a long screen and leaves what stands below it until the rest is drawn', () => {
  const parts = (top: string, below: string) =>
    html`${card('a', top)}${card('b', '1')}${card('c', below)}${card('d', '1')}`;
  redraw(place, parts('1', '1'));
  const [, b, , d] = place.children;
  // As a top of two parts this may replace only the first two children, so `c` and `d` stay: 2, 1,
  // 1, 1.
  redraw(place, html`${card('a', '2')}${card('b', '1')}`, true);
  expect(place.textContent).toBe('2111');
  redraw(place, parts('2', '2'));
  expect(place.textContent).toBe('2121');
  expect([place.children[1], place.children[3]]).toEqual([b, d]);
  // Drawn as a whole, the same kind of short content takes out all that it doesn't name.
  redraw(place, html`${card('a', '2')}`);
  expect(place.textContent).toBe('2');
});

it('tells again what a live region of the whole said, after its top told something else', () => {
  const status = (text: string) => html`<p role="status">${text}</p>`;
  redraw(place, html`${status('Saved')}${card('a', '1')}`);
  redraw(place, status('Saving'), true);
  expect(place.textContent).toBe('Saving1');
  // This text equals that of the last whole drawing, and the status is still the same element.
  // Only the source noted for it, changed by the top in between, shows that it has to be drawn
  // again.
  redraw(place, html`${status('Saved')}${card('a', '1')}`);
  expect(place.textContent).toBe('Saved1');
});

it('draws anew what was changed by somebody else, even from the same markup', () => {
  redraw(place, html`${card('a', '1')}${card('b', '1')}`);
  // One child is left where two were drawn, so the same text alone doesn't count as drawn already.
  find('#b').remove();
  redraw(place, html`${card('a', '1')}${card('b', '1')}`);
  expect(place.textContent).toBe('11');
});

it('keeps a live region, which is only read aloud when its words change inside it', () => {
  // The list and the status are live regions and the paragraph between them is not. A live region
  // is recognised by its own tag and attributes without its content, which are the same for every
  // text.
  const step = (text: string) =>
    html`<ul aria-live="polite"><li>${text}</li></ul><p>${text}</p><p role="status">${text}</p>`;
  redraw(place, step('Chop'));
  const [steps, plain, status] = place.children;
  for (const text of ['Fry', 'Serve']) {
    redraw(place, step(text));
    expect([place.children[0], place.children[2]]).toEqual([steps, status]);
    expect(place.textContent).toBe(text.repeat(3));
  }
  expect(plain!.isConnected).toBe(false);
});

it('returns what was typed, ticked and unfolded, with the caret, to a part that changed', () => {
  // The whole form is one part, so another title replaces every field in it. The empty `value` is
  // the default against which typed text counts as a change.
  const form = (title: string) => html`<form>
    <h2>${title}</h2><input id="note" value=""><input type="checkbox" name="pain">
    <details data-fold="more"><summary>More</summary></details>
  </form>`;
  redraw(place, form('one'));
  find('#note').value = 'went well';
  find('[name=pain]').checked = true;
  find<HTMLDetailsElement>('details').open = true;
  find('#note').focus();
  // Filling in the new field would leave its caret at the end, 9, so a 4 can only come from
  // putting it back.
  find('#note').setSelectionRange(4, 4);
  redraw(place, form('two'));
  expect(find('h2').textContent).toBe('two');
  expect([find('#note').value, find('[name=pain]').checked]).toEqual(['went well', true]);
  expect(find<HTMLDetailsElement>('details').open).toBe(true);
  expect(document.activeElement).toBe(find('#note'));
  expect(find('#note').selectionStart).toBe(4);
});

it('leaves the focus on the button that was pressed in a row of them', () => {
  // The pressed state changes the markup of the row, but isn't part of the key by which a button
  // is found again: that takes its tag, id, value and `data-` attributes.
  const periods = (chosen: string) =>
    html`<div>${['1', '4', '13'].map((weeks) => html`<button data-range value="${weeks}" aria-pressed="${String(weeks === chosen)}">${weeks}</button>`)}</div>`;
  redraw(place, periods('1'));
  find('[value="4"]').focus();
  redraw(place, periods('4'));
  expect(document.activeElement).toBe(find('[value="4"]'));
});

it('keeps the answers of a question apart, which share a name', () => {
  const question = (chosen: string) =>
    html`<form><p>${chosen}</p>${['keep', 'lose', 'gain'].map(
      (value) =>
        html`<input type="radio" name="goal" value="${value}"${value === chosen && html` checked`}>`,
    )}${['milk', 'nuts'].map((value) => html`<input type="checkbox" name="without" value="${value}">`)}</form>`;
  redraw(place, question('keep'));
  find('[value=lose]').checked = true;
  find('[value=lose]').focus();
  find('[value=nuts]').checked = true;
  // The new markup ticks `lose` by itself. Both `keep` and `lose` differ from their old defaults,
  // so both states are carried over, each to the answer with the same value.
  redraw(place, question('lose'));
  const inputs = [...place.querySelectorAll('input')];
  expect(inputs.map(({ value }) => value)).toEqual(['keep', 'lose', 'gain', 'milk', 'nuts']);
  expect(inputs.map(({ checked }) => checked)).toEqual([false, true, false, false, true]);
  expect(document.activeElement).toBe(find('[value=lose]'));
});

it('gives the focus to what came in the place of a button that is gone', () => {
  const list = (names: string[]) =>
    html`<ul>${names.map((name) => html`<li><button data-name="${name}">${name}</button></li>`)}</ul>`;
  redraw(place, list(['a', 'b', 'c']));
  find('[data-name=b]').focus();
  // No button has the key of `b` any more. It was at position 1 among its kind, where `c` stands
  // now.
  redraw(place, list(['a', 'c']));
  expect(document.activeElement).toBe(find('[data-name=c]'));
});

describe('a field that is saved at once', () => {
  // The title decides whether the part changes between two drawings. `note` lacks `data-at-once`,
  // so it keeps what was typed, unlike the three fields before it.
  const set = (kilos: number, done: boolean, title = '') => html`<div>
    <h2>${title}</h2><input name="kg" data-at-once value="${kilos}">
    <input type="checkbox" name="done" data-at-once${done && html` checked`}>
    <select name="side" data-at-once><option>left</option><option selected>right</option></select>
    <input name="note">
  </div>`;
  const kilos = () => find('[name=kg]');
  const type = (text: string) => {
    kilos().focus();
    kilos().value = text;
    // Setting a value by script fires no event, and it is `input` that marks the field as being
    // typed in.
    kilos().dispatchEvent(new Event('input', { bubbles: true }));
  };

  // A new title goes through replacing the part; an empty one leaves the markup as it was, where
  // the fields are set back without drawing.
  it.each([
    ['changed', 'next'],
    ['did not change', ''],
  ])('shows what is stored in a part that %s', (_, title) => {
    redraw(place, set(500, false));
    type('600');
    // A `change` ends the typing, so the 600 gives way to the stored 500 although the field still
    // has the focus.
    kilos().dispatchEvent(new Event('change', { bubbles: true }));
    find('[name=done]').checked = true;
    find<HTMLSelectElement>('select').value = 'left';
    find('[name=note]').value = 'heavy';
    redraw(place, set(500, false, title));
    expect([kilos().value, find('[name=done]').checked]).toEqual(['500', false]);
    expect(find<HTMLSelectElement>('select').value).toBe('right');
    expect(find('[name=note]').value).toBe('heavy');
  });

  it('leaves somebody who is typing alone, and loses nothing of it', () => {
    const saved: string[] = [];
    place.addEventListener('change', ({ target }) =>
      saved.push((target as HTMLInputElement).value),
    );
    redraw(place, set(50, false));
    type('62');
    redraw(place, set(50, true, 'a second later'));
    // The second drawing works only if the first one passed the mark of typing on to the new
    // field, along with the 62.
    redraw(place, set(50, true, 'and another'));
    expect([kilos().value, document.activeElement]).toEqual(['62', kilos()]);
    expect(saved).toEqual([]);
    // Leaving the field compares 62 with its default of 50 and sends the `change` that a browser
    // would not send for a field filled in by script.
    kilos().blur();
    expect(saved).toEqual(['62']);
    redraw(place, set(62, true));
    expect(kilos().value).toBe('62');
  });
});
