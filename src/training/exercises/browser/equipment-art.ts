/*
 * Builds equipment icons as inline SVG from a few string helpers and pairs them with small image
 * miniatures. The drawings are put together once, as plain strings, when the module loads. `svg`
 * looks one up by id and wraps it in a canvas of 96 by 88 units, and `picture` puts an image
 * before that icon where the id has a miniature. Both are always in the markup, so a failed image
 * needs no redraw: the listener from `start` only sets a class on their shared parent.
 */
import { html, type Markup, raw } from '../../../kit/markup';
import type { EquipmentKey } from '..';

/**
 * Custom properties instead of fixed colours: they resolve where the drawing stands in the page,
 * so one string follows the styles in force there.
 */
const brand = 'var(--brand)';
const ink = 'var(--text)';
const soft = 'var(--line-strong)';
const tint = 'var(--brand-tint)';
const pale = 'var(--surface-soft)';
const lime = 'var(--accent)';

/**
 * An open stroke without a fill. Round caps and joins are not set here but inherited from the root
 * element that `svg` writes.
 */
const line = (d: string, colour = ink, width = 3): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
const shape = (d: string, fill = tint, colour = ink): string =>
  `<path d="${d}" fill="${fill}" stroke="${colour}" stroke-width="3"/>`;
/**
 * The outline is `ink` in every box; a call that wants another radius has to pass the fill as
 * well.
 */
const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill = tint,
  radius = 4,
): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" stroke="${ink}" stroke-width="3"/>`;
const disc = (x: number, y: number, radius: number, fill = tint, colour = ink): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" stroke="${colour}" stroke-width="3"/>`;

/**
 * Drawn lying flat around 48,44, the middle of the canvas, and then turned about that same point,
 * so that the calls with -32 and 32 cross exactly in the centre.
 */
const dumbbell = (degrees: number): string =>
  `<g transform="rotate(${degrees} 48 44)">${line('M30 44H66', soft, 5)}${box(18, 31, 10, 26)}${box(68, 31, 10, 26)}${box(12, 36, 6, 16, lime, 2)}${box(78, 36, 6, 16, lime, 2)}</g>`;
const feet = `${line('M20 60V76M13 76H27M76 60V76M69 76H83', soft)}`;
/** A cable tower with its pulley at this height. */
const tower = (x: number, y: number): string =>
  `${line(`M${x} 10V78M${x - 10} 78H${x + 10}`, ink, 5)}${disc(x + 9, y, 5, lime)}`;
const arrow = (x: number, from: number, to: number): string => {
  // The barbs have to lie behind the tip, and y grows downwards. Going up from 74 to 54 gives 6,
  // so they begin at y 60, below the tip; going down from 52 to 74 gives -6, so they begin at y
  // 68, above it.
  const head = from > to ? 6 : -6;
  return line(`M${x} ${from}V${to}M${x - 6} ${to + head}L${x} ${to}L${x + 6} ${to + head}`, brand);
};

/** The equipment, then the two training places. */
const drawings = {
  db: dumbbell(-32) + dumbbell(32),
  kettlebell: `${line('M34 40C28 12 68 12 62 40', ink, 7)}${disc(48, 54, 23)}${line('M35 50A15 15 0 0 1 45 40', lime, 4)}`,
  bar: `${line('M6 44H90', soft, 4)}${box(18, 24, 8, 40)}${box(28, 30, 7, 28, lime)}${box(70, 24, 8, 40)}${box(61, 30, 7, 28, lime)}`,
  ez: `${line('M6 44H28L36 36L44 50L52 36L60 50L68 44H90', soft, 4)}${box(14, 28, 9, 32)}${box(73, 28, 9, 32)}`,
  plates: `${disc(38, 38, 24)}${disc(38, 38, 5, pale)}${disc(60, 54, 24, pale)}${disc(60, 54, 5, lime)}`,
  bench: `${feet}${box(10, 46, 76, 13)}${line('M18 52H78', lime, 3)}`,
  incline: `${line('M26 62V76M18 76H34M72 62V76M64 76H80M50 56L66 40', soft)}${box(12, 50, 36, 12)}<g transform="rotate(-42 50 54)">${box(50, 47, 44, 12, lime)}</g>`,
  decline: `${line('M26 48V76M18 76H34M70 66V76M62 76H78M14 30V44', soft)}${disc(14, 28, 5, pale)}${box(12, 38, 34, 12)}<g transform="rotate(22 46 44)">${box(47, 38, 42, 12, lime)}</g>`,
  rack: `${line('M22 8V78M74 8V78M22 12H74M14 78H32M64 78H82', ink, 5)}${line('M22 34H32V29M74 34H64V29', brand)}${line('M22 58H42M74 58H54', lime, 5)}`,
  legcurl: `${line('M18 46V76M10 76H26M54 46V76M46 76H62', soft)}${box(8, 34, 54, 12)}${line('M62 42L82 60', ink, 4)}${disc(62, 42, 5, lime)}${disc(82, 60, 8)}${disc(70, 30, 7)}${line('M70 50L62 62', soft, 5)}`,
  legext: `${line('M26 54V76M18 76H34', soft)}${box(14, 44, 42, 12)}<g transform="rotate(-78 18 46)">${box(20, 40, 36, 11)}</g>${line('M56 52L66 70', ink, 4)}${disc(56, 51, 5, lime)}${disc(67, 72, 7)}${line('M76 66Q86 56 84 42M78 48L84 41L89 49', brand)}`,
  high: `${tower(30, 16)}${line('M44 17L62 44', soft)}${box(56, 44, 14, 6, pale, 3)}${arrow(80, 74, 54)}`,
  low: `${tower(30, 70)}${line('M44 69L62 50', soft)}${box(57, 44, 14, 6, pale, 3)}${arrow(80, 40, 18)}`,
  adjustable: `${line('M30 8V78M20 78H40', ink, 5)}${box(22, 34, 16, 20, lime)}${disc(43, 44, 5, pale)}${arrow(62, 36, 14)}${arrow(62, 52, 74)}${line('M58 44H86M79 37L86 44L79 51', brand)}`,
  double: `${line('M16 78V12H80V78M8 78H24M72 78H88', ink, 5)}${disc(24, 26, 5, lime)}${disc(72, 26, 5, lime)}${line('M28 29L42 56M68 29L54 56', soft)}${line('M36 58H46M50 58H60', brand, 5)}`,
  handle: `${line('M48 6V16', soft)}${disc(48, 21, 5, pale)}${line('M48 26L26 62M48 26L70 62', brand, 4)}${box(22, 60, 52, 13, lime, 6)}`,
  rope: `${line('M48 6V14', soft)}${disc(48, 19, 5, pale)}${line('M46 24C42 40 32 52 26 68M50 24C54 40 64 52 70 68', brand, 7)}${disc(25, 71, 7, lime)}${disc(71, 71, 7, lime)}`,
  ankle: `${shape('M36 6C33 26 40 36 38 56L35 72Q35 79 42 79H74Q76 70 63 66L60 56C60 36 66 26 62 6', pale, soft)}${box(32, 42, 36, 18, tint, 6)}${line('M40 51H60', lime, 4)}${line('M68 51H76', ink, 4)}${disc(80, 51, 4, pale)}`,
  band: `${line('M30 14C8 22 12 70 34 74C52 78 50 20 68 16C90 12 88 66 64 72C44 76 52 10 30 14Z', brand, 7)}${line('M23 28C18 42 22 58 30 65', lime, 3)}`,
  pullup: `${line('M12 80V10H84V80', soft, 4)}${line('M12 28H84', ink, 5)}${line('M24 28H38M58 28H72', lime, 9)}`,
  step: `${shape('M18 42H78L86 54H10Z')}${box(10, 54, 76, 10, lime, 3)}${line('M20 64V74M76 64V74', soft, 6)}`,
  ball: `${disc(48, 46, 32)}${line('M18 38C36 48 60 48 78 38M18 56C36 66 60 66 78 56', soft, 2.5)}${line('M32 28A24 24 0 0 1 44 22', lime, 4)}`,
  slider: `<ellipse cx="32" cy="38" rx="23" ry="12" fill="${tint}" stroke="${ink}" stroke-width="3"/><ellipse cx="32" cy="36" rx="11" ry="5" fill="${lime}"/><ellipse cx="64" cy="60" rx="23" ry="12" fill="${tint}" stroke="${ink}" stroke-width="3"/><ellipse cx="64" cy="58" rx="11" ry="5" fill="${lime}"/>`,
  abwheel: `${line('M10 48H86', soft, 5)}${line('M10 48H26M70 48H86', lime, 10)}${disc(48, 48, 24)}${disc(48, 48, 13, pale)}${disc(48, 48, 4, ink)}`,
  landmine: `${box(8, 66, 24, 12)}${line('M20 68L82 22', soft, 5)}${disc(20, 67, 6, lime)}<g transform="rotate(-37 70 31)">${box(64, 13, 9, 36)}</g>`,
  suspension: `${line('M34 8H62', ink, 5)}${line('M48 8V18M48 18L28 62M48 18L68 62', brand, 4)}${line('M28 62L20 74H36ZM68 62L60 74H76Z', soft)}${line('M20 74H36M60 74H76', lime, 6)}`,
  calfmachine: `${line('M16 78H84M24 78V58M70 78V20', soft, 4)}${box(12, 48, 28, 10)}${line('M26 46H54L56 70', ink, 6)}${box(42, 28, 26, 10, lime)}${box(50, 70, 20, 8, pale, 2)}`,
  legpress: `${line('M8 78H88M44 72L84 28', soft, 4)}<g transform="rotate(48 24 58)">${box(4, 54, 38, 11)}</g><g transform="rotate(42 62 40)">${box(56, 18, 10, 42, lime)}</g>${disc(78, 30, 11)}${disc(78, 30, 3, pale)}`,
  home: `${shape('M18 42V78H78V42')}${line('M8 46L48 12L88 46', ink, 5)}${shape('M40 78V56H56V78', lime)}${line('M66 22V14H74V30', soft)}`,
  gym: `${box(10, 26, 76, 52)}${line('M10 38H86', soft)}${shape('M40 78V56H56V78', lime)}${line('M22 50H32M22 60H32M64 50H74M64 60H74', soft, 4)}${line('M36 16H60', ink, 4)}${line('M34 9V23M62 9V23', brand, 5)}`,
} satisfies Record<EquipmentKey | 'home' | 'gym', string>;

/**
 * `satisfies` demands a drawing for each equipment key and both places, yet leaves the object its
 * own exact keys, which this type reads.
 */
type ArtId = keyof typeof drawings;

/**
 * Derived from the drawings, so a new piece of equipment counts as having a miniature at once and
 * needs an image file too. A set of plain strings lets `picture` ask about an id that is not typed
 * as `ArtId`.
 */
const miniatures: ReadonlySet<string> = new Set(
  Object.keys(drawings).filter((id) => id !== 'home' && id !== 'gym'),
);

/** The line icon of a piece of equipment or a training place. */
function svg(id: string): Markup {
  // `hasOwn` also turns away inherited names such as `toString`. The cast to `ArtId` below holds
  // only because of this check.
  if (!Object.hasOwn(drawings, id)) throw new Error(`Unknown equipment illustration: ${id}`);
  return html`<svg viewBox="0 0 96 88" data-equipment-art="${id}" aria-hidden="true" focusable="false" stroke-linecap="round" stroke-linejoin="round">${raw(drawings[id as ArtId])}</svg>`;
}

/** The miniature of a piece of equipment, with its line icon for when it can't be shown. */
function picture(id: string): Markup {
  // Comes first for both outcomes, so an unknown id throws before it can end up in an image path.
  const drawing = svg(id);
  if (!miniatures.has(id)) return drawing;
  return html`<span class="equipment-art" aria-hidden="true"><img src="icons/equipment/3d/${id}.webp" alt="" width="110" height="90" loading="lazy" decoding="async" data-equipment-image="${id}">${drawing}</span>`;
}

export const TavoEquipmentArt = {
  ids: Object.keys(drawings) as readonly ArtId[],
  svg,
  picture,

  /** Shows the line icon where a miniature does not load. */
  start(): void {
    // Error events of images do not bubble, so the document only sees them in the capture phase,
    // which the `true` at the end asks for. One listener then serves pictures that are drawn later
    // too; a failure from before this call goes unnoticed.
    document.addEventListener(
      'error',
      ({ target }) => {
        // Capturing also brings in failures of scripts, styles and other images, so only the
        // attribute that `picture` writes counts.
        if (target instanceof HTMLImageElement && target.hasAttribute('data-equipment-image')) {
          target.parentElement?.classList.add('failed');
        }
      },
      true,
    );
  },
};
