// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { fill } from '../../kit/markup';
import { TrainingCore } from '../../logbook';
import { bodyFields, readBody } from './body-fields';

/**
 * A real form with the body fields, in which the profile's height is the only thing known
 * beforehand.
 */
function form(height: number | null): HTMLFormElement {
  const made = document.createElement('form');
  const coaching = { intake: { height } } as never;
  fill(made, bodyFields({ ...TrainingCore.fresh(), coaching }, null, false));
  return made;
}
const type = (into: HTMLFormElement, name: string, text: string) => {
  into.querySelector<HTMLInputElement>(`#body-input-${name}`)!.value = text;
};

it('takes back what it filled in itself, also for a plan that knows half a centimetre', () => {
  // The field takes whole centimetres, so 172.5 has to be rounded to 173 before it is filled in,
  // or the untouched form would be refused.
  expect(readBody(form(172.5))).toEqual({ values: {}, height: 173 });
  expect(readBody(form(null))).toEqual({ values: {}, height: null });
});

it.each([
  ['waist', '95,255', 'Vul een geldige omtrek in bij Taille.'],
  ['waist', '9x', 'Vul een geldige omtrek in bij Taille.'],
  ['fat', '20,', 'Vul een geldig vetpercentage in.'],
  ['height', '1.80', 'Vul je lengte in hele centimeters in.'],
])('refuses %s of %s', (name, text, message) => {
  const typed = form(180);
  type(typed, 'chest', '95,25');
  // The form must read well first; this way the error below can only come from the one field typed
  // over.
  expect(readBody(typed).values).toEqual({ chest: 95.25 });
  type(typed, name, text);
  expect(() => readBody(typed)).toThrow(message);
});
