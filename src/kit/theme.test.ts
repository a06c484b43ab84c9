/*
 * Reads the colours straight from the stylesheet and checks that each listed pair has enough
 * contrast in both themes. It also pins the two page grounds and tests how `PelaSystemBars` tells
 * dark from light.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { PelaSystemBars } from './system-bars';

const css = readFileSync(new URL('./theme.css', import.meta.url), 'utf8');

function tokens(selector: string): Record<string, string> {
  // Takes the first block with exactly this selector, up to the first closing brace, so nothing
  // may be nested in it.
  const block = css.split(`${selector} {`)[1]!.split('}')[0]!;
  return Object.fromEntries(
    [...block.matchAll(/--([\w-]+):\s*([^;]+);/g)].map((m) => [m[1], m[2]]),
  );
}
const light = tokens(':root');
/**
 * Dark lies over light, as in the page: a token the dark block leaves out keeps its light value.
 */
const themes = { light, dark: { ...light, ...tokens(':root[data-theme="dark"]') } };

function luminance(colour: string): number {
  // Expects `#rrggbb`, with pairs at 1, 3 and 5. For `#fff` the last pair is empty and gives NaN.
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const part = Number.parseInt(colour.slice(at, at + 2), 16) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
}
/**
 * Runs from 1 for equal colours to 21 for black on white (1.05 / 0.05), in whichever order they
 * are given.
 */
function contrast(one: string, other: string): number {
  const [dark, bright] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (bright! + 0.05) / (dark! + 0.05);
}

const grounds = ['ground', 'surface', 'surface-float', 'surface-soft'];
const tones = ['flame', 'water', 'strength', 'cardio', 'food', 'calm', 'gold', 'mint'];
/** What is read on what. */
const texts: [string, string[]][] = [
  ['text', [...grounds, 'surface-press', 'brand-tint']],
  ['text-soft', [...grounds, 'brand-tint']],
  ['brand', [...grounds, 'surface-press', 'brand-tint']],
  ['surface', ['brand']],
  ['on-action', ['action', 'action-press']],
  ['on-accent', ['accent', 'accent-press']],
  ['on-deep', ['deep', 'deep-soft']],
  ['on-deep-soft', ['deep']],
  ['on-deep-danger', ['deep', 'deep-soft']],
  ['deep', ['on-deep-danger']],
  ['on-danger', ['danger']],
  ['danger', ['danger-tint', 'surface', 'surface-float', 'ground']],
  ['success', ['success-tint', 'surface']],
  ['warning', ['warning-tint', 'surface']],
  ...tones.map((tone): [string, string[]] => [tone, [`${tone}-tint`, 'surface']]),
];
/** What only has to be seen: the edges of fields and the ring of the focus. */
const edges: [string, string[]][] = [
  ['line-strong', ['surface', 'surface-float', 'ground']],
  ['focus', grounds],
];

it.each(Object.entries(themes))('reads well in the %s theme', (_, theme) => {
  const poor = [
    ...texts.map(([text, on]) => ({ text, on, least: 4.5 })),
    ...edges.map(([text, on]) => ({ text, on, least: 3 })),
  ].flatMap(({ text, on, least }) =>
    on
      .map((ground) => ({
        pair: `${text} on ${ground}`,
        found: contrast(theme[text]!, theme[ground]!),
        least,
      }))
      // Written this way round, a colour that can't be read fails too.
      .filter(({ found }) => !(found >= least)),
  );
  // Comparing with an empty list makes a failure print every poor pair with its contrast.
  expect(poor).toEqual([]);
});

it('keeps the page grounds that the phone apps draw around it', () => {
  expect([themes.light.ground, themes.dark.ground]).toEqual(['#f4f8f8', '#0b1a1e']);
});

// The first two are the page grounds, weighing about 23 and 247 against the limit of 140. Half
// transparent black still counts as dark; only alpha 0 gives no answer.
it.each([
  ['rgb(11, 26, 30)', true],
  ['rgb(244, 248, 248)', false],
  ['rgba(0, 0, 0, 0)', undefined],
  ['rgba(0, 0, 0, 0.5)', true],
  ['transparent', undefined],
])('tells whether %s is dark: %s', (colour, dark) => {
  expect(PelaSystemBars.isDark(colour)).toBe(dark);
});
