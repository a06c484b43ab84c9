import './chart.css';
import { fill, html, type Markup } from '../../kit/markup';
import { say } from '../../language';

/** Something on a chart that can be read, in the units of its drawing. */
export interface ChartPoint {
  x: number;
  y: number;
  value: string;
  when: string;
}

interface ChartFrame {
  /** Names the chart on the page. */
  id: string;
  /** What is drawn, for who hears it. */
  label: string;
  /** From left to right; never empty. */
  points: readonly ChartPoint[];
  drawing: Markup;
  height: number;
  /** Of the drawing; a wider one keeps its texts small on a wide place. */
  width?: number;
  /** The point that is told until somebody chooses one; the last one unless given. */
  now?: number;
  /** Stands right under the drawing. */
  note?: Markup | undefined;
  /** In the place of the plain table; false when the values can be read elsewhere on the page. */
  table?: ChartTable | false;
  /** Told below the title of the plain table, and above its rows. */
  about?: string;
  lead?: string;
}

/** All that a chart tells, behind a fold. */
export interface ChartTable {
  title: string;
  /** Stands below the title, also while it is folded. */
  about?: string;
  content(): Markup;
}

export const WIDTH = 350;

/** Where a line is drawn, in a picture low enough to have several on one phone. */
export const BOX = { left: 46, right: 326, top: 16, bottom: 116, height: 146 } as const;

const drawn = new Map<string, { points: readonly ChartPoint[]; at: number; width: number }>();
/** Nothing of an account stays when it is left. */
export function forgetCharts(): void {
  drawn.clear();
  tables.clear();
  unfolded.clear();
}

const spoken = ({ value, when }: ChartPoint): string => `${when}: ${value}`;
const place = ({ x }: ChartPoint): string => `translate(${x.toFixed(1)} 0)`;

const plainTable = (
  label: string,
  points: readonly ChartPoint[],
  about?: string,
  lead?: string,
): ChartTable => ({
  title: say('Bekijk als tabel', 'View as a table'),
  ...(about && { about }),
  content: () => html`
    ${lead && html`<p class="small muted">${lead}</p>`}
    <table>
      <caption class="visually-hidden">${label}</caption>
      <tbody>${points.toReversed().map(({ value, when }) => html`<tr><th scope="row">${when}</th><td>${value}</td></tr>`)}</tbody>
    </table>`,
});

/** Hundreds of rows that hardly anybody looks at are only made for who does. */
const tables = new Map<string, ChartTable>();
const unfolded = new Set<string>();

function tableFold(id: string, table: ChartTable): Markup {
  tables.set(id, table);
  return html`
    <details class="fold chart-table" data-fold="${id}-table" data-chart-table="${id}">
      <summary><span>${table.title}${table.about && html`<small>${table.about}</small>`}</span></summary>
      <div tabindex="0" role="group" aria-label="${table.title}">${unfolded.has(id) && table.content()}</div>
    </details>`;
}

function unfold({ target }: Event): void {
  if (!(target instanceof HTMLDetailsElement)) return;
  const id = target.dataset.chartTable;
  const table = id !== undefined && tables.get(id);
  if (!table) return;
  if (!target.open) unfolded.delete(id);
  else if (!unfolded.has(id)) {
    unfolded.add(id);
    fill(target.lastElementChild!, table.content());
  }
}

/**
 * A drawing that tells its values one by one: under a finger or the mouse, with the arrow keys and
 * aloud. The value stands above it, where no finger covers it.
 */
export function chartFrame({
  id,
  label,
  points,
  drawing,
  height,
  width = WIDTH,
  now = points.length - 1,
  note,
  about,
  lead,
  table = plainTable(label, points, about, lead),
}: ChartFrame): Markup {
  const before = drawn.get(id);
  const isSame =
    before?.points.length === points.length && before.points.at(-1)?.when === points.at(-1)?.when;
  const at = isSame ? before!.at : now;
  drawn.set(id, { points, at, width });
  const point = points[at]!;
  return html`
    <figure class="chart">
      <figcaption class="chart-value" aria-hidden="true"><strong class="figure">${point.value}</strong> <span>${point.when}</span></figcaption>
      <div class="chart-plot" data-chart="${id}" role="slider" tabindex="0" aria-label="${label}" aria-valuemin="1" aria-valuemax="${points.length}" aria-valuenow="${at + 1}" aria-valuetext="${spoken(point)}">
        <svg viewBox="0 0 ${width} ${height}" aria-hidden="true">
          ${drawing}
          <g class="chart-mark" transform="${place(point)}"><path d="M0 8V${height - 24}"/><circle class="chart-halo" cy="${point.y.toFixed(1)}" r="12"/><circle cy="${point.y.toFixed(1)}" r="6"/></g>
        </svg>
      </div>
      ${note}
      ${table && tableFold(id, table)}
    </figure>`;
}

function choose(plot: HTMLElement, at: number): void {
  const chart = drawn.get(plot.dataset.chart!);
  const point = chart?.points[at];
  if (!chart || !point || chart.at === at) return;
  chart.at = at;
  plot.setAttribute('aria-valuenow', String(at + 1));
  plot.setAttribute('aria-valuetext', spoken(point));
  const [value, when] = plot.previousElementSibling!.children;
  value!.textContent = point.value;
  when!.textContent = point.when;
  const mark = plot.querySelector('.chart-mark')!;
  mark.setAttribute('transform', place(point));
  for (const circle of mark.querySelectorAll('circle')) circle.setAttribute('cy', String(point.y));
}

const plotOf = ({ target }: Event): HTMLElement | null =>
  target instanceof Element ? target.closest<HTMLElement>('[data-chart]') : null;

function follow(event: PointerEvent): void {
  const plot = plotOf(event);
  const chart = plot && drawn.get(plot.dataset.chart!);
  if (!chart) return;
  const { points } = chart;
  const { left, width } = plot.getBoundingClientRect();
  const x = ((event.clientX - left) / width) * chart.width;
  let nearest = 0;
  for (const [index, point] of points.entries())
    if (Math.abs(point.x - x) < Math.abs(points[nearest]!.x - x)) nearest = index;
  choose(plot, nearest);
}

function step(event: KeyboardEvent): void {
  const plot = plotOf(event);
  const chart = plot && drawn.get(plot.dataset.chart!);
  if (!chart) return;
  const last = chart.points.length - 1;
  const aims: Record<string, number> = {
    ArrowLeft: chart.at - 1,
    ArrowDown: chart.at - 1,
    ArrowRight: chart.at + 1,
    ArrowUp: chart.at + 1,
    Home: 0,
    End: last,
  };
  const aim = aims[event.key];
  if (aim === undefined) return;
  event.preventDefault();
  choose(plot, Math.min(last, Math.max(0, aim)));
}

/** Once, for all charts of the page. */
export function startCharts(): void {
  document.addEventListener('pointerdown', follow);
  document.addEventListener('pointermove', follow);
  document.addEventListener('keydown', step);
  // It doesn't bubble.
  document.addEventListener('toggle', unfold, true);
}

const MOST_LINES = 5;
const roundSteps = [0.5, 1, 2, 5, 10, 20, 50, 100, 200, 500, 1000, 2000, 5000];

/** Round values within a scale, as somebody would count them off: 80, 85, 90. What is counted has no halves. */
export function roundValues([low, high]: readonly [number, number], least = 0): number[] {
  const first = (step: number): number => Math.ceil(low / step) * step;
  const step =
    roundSteps.find((each) => each >= least && (high - first(each)) / each < MOST_LINES) ??
    roundSteps.at(-1)!;
  const count = Math.floor((high - first(step)) / step) + 1;
  return Array.from({ length: count }, (_, index) => first(step) + index * step);
}

/** Lines across, with their values. */
export function scaleLines(
  scale: readonly [number, number],
  y: (value: number) => number,
  text: (value: number) => string,
  least?: number,
): Markup[] {
  return roundValues(scale, least).map(
    (value) =>
      html`<path class="chart-grid" d="M42 ${y(value).toFixed(1)}H330"/><text x="35" y="${(y(value) + 4).toFixed(1)}" text-anchor="end">${text(value)}</text>`,
  );
}

/** The days at both ends under a chart; a single one stands under its point. */
export const edgeDays = (first: string, last?: string): Markup =>
  last === undefined
    ? html`<text x="186" y="${BOX.height - 6}" text-anchor="middle">${first}</text>`
    : html`<text x="42" y="${BOX.height - 6}">${first}</text><text x="330" y="${BOX.height - 6}" text-anchor="end">${last}</text>`;

/** What lies under the lines of a chart, from its colour to nothing. */
export function shades(id: string, outlines: readonly string[]): Markup | false {
  if (outlines.length === 0) return false;
  return html`
    <linearGradient id="${id}-shade" x2="0" y2="1"><stop class="chart-shade"/><stop class="chart-shade" offset="1" stop-opacity="0"/></linearGradient>
    <path fill="url(#${id}-shade)" d="${outlines.join('')}"/>`;
}

export const path = (points: readonly Pick<ChartPoint, 'x' | 'y'>[]): string =>
  `M${points.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;
