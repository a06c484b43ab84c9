import './medal.css';
import { html, type Markup, raw } from '../kit/markup';
import type { Badge } from './badges-core';

/** The eight sides of the rim by how much light falls on them; it comes from the top left. */
const sides = [
  'M50 50 4 50 17 17ZM50 50 17 17 50 4Z',
  'M50 50 50 4 83 17ZM50 50 17 83 4 50Z',
  'M50 50 83 17 96 50ZM50 50 50 96 17 83Z',
  'M50 50 96 50 83 83ZM50 50 83 83 50 96Z',
] as const;

const drop = raw(
  '<path d="M50 27c8 10 14 17 14 25a14 14 0 0 1-28 0c0-8 6-15 14-25Z"/><path d="M43 53a7 7 0 0 0 6 7"/>',
);
const dumbbell = raw(
  '<path d="M41 50h18M36 38v24M29 43v14M64 38v24M71 43v14M25 50h4M71 50h4M41 42v16M59 42v16"/>',
);
const target = raw(
  '<circle cx="50" cy="50" r="22"/><circle cx="50" cy="50" r="11"/><path d="m45 50 4 4 7-8"/>',
);
const again = raw('<path d="M67 40a20 20 0 1 0 3 14M69 28v13H56"/>');
const star = raw(
  '<path d="M50 30 55.9 42.9 70 44.5 59.5 54.1 62.3 68 50 61 37.7 68 40.5 54.1 30 44.5 44.1 42.9Z"/>',
);

function glyph({ category, metric }: Badge): Markup {
  if (category === 'water') return drop;
  if (category === 'goal') return target;
  if (metric === 'comeback') return again;
  return metric === 'variety' ? star : dumbbell;
}

/** The count that was asked for stands under the picture: three medals may carry the same name. */
const hasNumber = ({ metric, target }: Badge): boolean => target > 1 && metric !== 'variety';

/** Drawn from tokens, without names of its own inside: any number of them can stand on a page. */
export function medal(badge: Badge, { earned = true, large = false } = {}): Markup {
  const { tier } = badge;
  const numbered = hasNumber(badge);
  return html`
    <svg class="medal tier-${tier}${large && ' is-large'}${!earned && ' is-locked'}" viewBox="0 0 100 112" aria-hidden="true">
      <path class="medal-ribbon" d="M31 78v29l19-10 19 10V78Z"/>
      <path class="medal-fold" d="M31 78h38v13q-19 8-38 0Z"/>
      ${sides.map((side, light) => html`<path class="medal-side light-${light}" d="${side}"/>`)}
      <circle class="medal-face" cx="50" cy="50" r="37"/>
      <circle class="medal-ring" cx="50" cy="50" r="31"/>
      <g class="medal-glyph"${numbered && html` transform="translate(15 5) scale(.7)"`}>${glyph(badge)}</g>
      ${numbered && html`<text class="medal-number" x="50" y="72" text-anchor="middle">${badge.target}</text>`}
      ${tier > 0 && html`<path class="medal-star" d="M50 5 52.1 10.1 57.6 10.5 53.4 14.1 54.7 19.5 50 16.6 45.3 19.5 46.6 14.1 42.4 10.5 47.9 10.1Z"/>`}
    </svg>`;
}
