import { html, type Markup, raw } from '../../../kit/markup';
import type { Exercise } from '..';

type BodyArea =
  | 'chest'
  | 'back'
  | 'shoulders'
  | 'quads'
  | 'hamstrings'
  | 'glutes'
  | 'calves'
  | 'biceps'
  | 'triceps'
  | 'abs';

/** The main muscles of an exercise and the side of the body on which they are seen. */
export function anatomy(exercise: Exercise): { area: BodyArea; back: boolean } {
  const { group, family, target } = exercise;
  switch (group) {
    case 'thighs': {
      const back = /hamstring/i.test(target) || family === 'hinge' || family === 'legcurl';
      return { area: back ? 'hamstrings' : 'quads', back };
    }
    case 'calves':
      return { area: 'calves', back: !/tibialis/i.test(target) };
    default:
      return { area: group, back: ['back', 'glutes', 'triceps'].includes(group) };
  }
}

/** The right half of each region; the left half is its mirror image. */
const regions: readonly (readonly [front: BodyArea | '', back: BodyArea, path: string])[] = [
  ['shoulders', 'shoulders', 'M76 44.500C85 44.5 91.5 50 92 62C87 61.5 82 58 79.5 51.500Z'],
  ['chest', 'back', 'M61.2 46H74C78 51 80.5 57 80 65C75 71.5 66 71.5 61.2 68Z'],
  ['abs', 'back', 'M61.2 71C66.5 74 74 73.5 79 69C77.5 79 76 87 76.5 94L70.5 106L61.2 110Z'],
  ['', 'glutes', 'M77 97C80.5 104 82 111 82 119L72.5 123L62.5 117L61.2 113Z'],
  [
    'quads',
    'hamstrings',
    'M82 123C82.5 137 80 147 78 155H67.500C66.5 143 64.5 131 63.5 122L72.5 126.500Z',
  ],
  ['calves', 'calves', 'M79 161C81.5 171 79 181 75 191H68.500C67.5 181 66.5 171 67.5 161Z'],
  ['biceps', 'triceps', 'M92.5 65.500L95.5 84.500L87 86L82.5 68C85.5 66 89 65 92.5 65.500Z'],
];
const outline =
  'M60 32H66C66.5 39 71 41.5 79 43C89 45 94.5 53 95 64L98.5 85L103 108C104 115 100.5 121 97 119.500C93.5 118 93.5 112 92.5 107L85.5 86L80.5 70C80 77 78.5 85 79 92C80 100 84.5 107 84.5 118L82 149C84 161 81.5 175 78 188L78.5 197C82 200 82.5 204 76 204H68C66 200 67.5 194 66.5 188L64.5 165C64 157 65.5 150 64.5 142L61.5 121L60 118Z';

const half = (path: string, role: string): string =>
  `<path class="${role}" d="${path}"/><path class="${role}" d="${path}" transform="matrix(-1 0 0 1 120 0)"/>`;
const figure = half(outline, 'body-figure');
const lines = 'M60 47V117';
const ribs = 'M53 80H67M52 90H68M53 100H67';

function drawing(area: BodyArea, back: boolean): Markup {
  const parts = regions.map(([front, rear, path]) =>
    half(path, (back ? rear : front) === area ? 'body-lit' : 'body-part'),
  );
  return raw(
    `<ellipse class="body-shadow" cx="60" cy="205" rx="31" ry="3.5"/>${figure}<ellipse class="body-figure" cx="60" cy="19" rx="11.5" ry="14"/>${parts.join('')}<path class="body-line" d="${back ? lines : lines + ribs}"/>`,
  );
}

const frame = (content: Markup): Markup =>
  html`<svg class="body-map" viewBox="0 0 120 210" aria-hidden="true" focusable="false">${content}</svg>`;

/** A standing body on which the main muscle group is lit. */
export function map(exercise: Exercise): Markup {
  const { area, back } = anatomy(exercise);
  return frame(drawing(area, back));
}

const nameOf = ({ area, back }: ReturnType<typeof anatomy>): string =>
  `body-${area}-${back ? 'back' : 'front'}`;

/** Every different map once, for a list that shows many of them with `mapLink`. */
export function mapSymbols(exercises: readonly Exercise[]): Markup {
  const views = new Map(exercises.map(anatomy).map((view) => [nameOf(view), view]));
  return html`<svg width="0" height="0" class="visually-hidden" aria-hidden="true" focusable="false">${[
    ...views,
  ].map(
    ([id, { area, back }]) =>
      html`<symbol id="${id}" viewBox="0 0 120 210">${drawing(area, back)}</symbol>`,
  )}</svg>`;
}

export const mapLink = (exercise: Exercise): Markup =>
  frame(html`<use href="#${nameOf(anatomy(exercise))}"/>`);
