// @vitest-environment happy-dom
import { beforeEach, expect, it } from 'vitest';
import { html, type Markup } from './markup';
import { redraw } from './redraw';

let place: HTMLElement;
beforeEach(() => {
  document.body.innerHTML = '<main></main>';
  place = document.querySelector('main')!;
});

const find = <E extends HTMLElement = HTMLInputElement>(selector: string): E =>
  place.querySelector<E>(selector)!;

const card = (id: string, text: string): Markup => html`<section id="${id}">${text}</section>`;

it('keeps the elements whose markup did not change, in the new order', () => {
  redraw(place, html`${card('a', '1')}${card('b', '1')}${card('c', '1')}`);
  const [a, b, c] = place.children;
  redraw(place, html`${card('c', '1')}${card('new', '1')}${card('a', '2')}${card('b', '1')}`);
  expect([...place.children].map(({ id }) => id)).toEqual(['c', 'new', 'a', 'b']);
  expect([place.children[0], place.children[3]]).toEqual([c, b]);
  expect(place.children[2]).not.toBe(a);
  expect(find('#a').textContent).toBe('2');
});

it('returns what was typed, ticked and unfolded, with the caret, to a part that changed', () => {
  const form = (title: string) => html`<form>
    <h2>${title}</h2><input id="note" value=""><input type="checkbox" name="pain">
    <details data-fold="more"><summary>More</summary></details>
  </form>`;
  redraw(place, form('one'));
  find('#note').value = 'went well';
  find('[name=pain]').checked = true;
  find<HTMLDetailsElement>('details').open = true;
  find('#note').focus();
  find('#note').setSelectionRange(4, 4);
  redraw(place, form('two'));
  expect(find('h2').textContent).toBe('two');
  expect([find('#note').value, find('[name=pain]').checked]).toEqual(['went well', true]);
  expect(find<HTMLDetailsElement>('details').open).toBe(true);
  expect(document.activeElement).toBe(find('#note'));
  expect(find('#note').selectionStart).toBe(4);
});

it('gives the focus to what came in the place of a button that is gone', () => {
  const list = (names: string[]) =>
    html`<ul>${names.map((name) => html`<li><button data-name="${name}">${name}</button></li>`)}</ul>`;
  redraw(place, list(['a', 'b', 'c']));
  find('[data-name=b]').focus();
  redraw(place, list(['a', 'c']));
  expect(document.activeElement).toBe(find('[data-name=c]'));
});
