import { expect, it } from 'vitest';
import { TavoIcons } from './icons';

const { icon, names, sport, tile } = TavoIcons;
const drawing = (markup: unknown): string => /<path d="([^"]+)"/.exec(String(markup))![1]!;

it('has a drawing of its own for each icon', () => {
  expect(names.length).toBeGreaterThan(70);
  expect(new Set(names.map((name) => drawing(icon(name)))).size).toBe(names.length);
});

it('draws the sparkle for a name it does not know', () => {
  for (const name of ['', 'unicorn', 'constructor']) {
    expect(drawing(icon(name))).toBe(drawing(icon('sparkle')));
  }
});

it('is decoration unless it has a label', () => {
  expect(String(icon('heart', { size: 0, stroke: 0 }))).toMatch(
    /width="20" height="20".*stroke-width="1.8".*aria-hidden="true"/,
  );
  const named = String(icon('heart', { label: 'Bewaar "dit"', className: 'x' }));
  expect(named).toMatch(/class="x" role="img" aria-label="Bewaar &quot;dit&quot;"/);
  expect(named).not.toContain('aria-hidden');
});

it('puts an icon on a tile in the tone of the brand', () => {
  expect(String(tile('bolt'))).toMatch(
    /^<span class="tavo-tile tone-brand" aria-hidden="true"><svg .*width="22".*stroke-width="1.9"/,
  );
  expect(String(tile('bolt', 'gold', { className: 'is-round', size: 30 }))).toMatch(
    /class="tavo-tile tone-gold is-round".*width="30"/,
  );
});

it.each([
  ['kickboxing', 'boxing'],
  ['pilates', 'yoga'],
  ['running', 'run'],
  ['toString', 'bolt'],
  [undefined, 'bolt'],
])('shows %s as %s', (id, name) => expect(sport(id)).toBe(name));
