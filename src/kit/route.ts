import './route.css';
import { TavoIcons } from './icons';
import { html, type Markup } from './markup';

export interface Stop {
  /** Where it lies on the way, 0 to 1. */
  at: number;
  /** `reached` is where we are, and done: the way draws itself up to it. */
  state: 'done' | 'here' | 'reached' | 'ahead' | 'new' | 'free';
  label?: string;
  /** What waits there; the stop is large enough to show it. */
  icon?: string;
}

function radius({ state, icon }: Stop): number {
  if (state === 'reached') return 16;
  if (icon) return 13;
  if (state === 'free') return 4;
  return state === 'here' ? 9 : 6;
}

const percent = (share: number): string => `${(share * 100).toFixed(2)}%`;

const STEPS = 60;

function path(top: (at: number) => number, end = 1): string {
  const steps = Math.ceil(STEPS * end);
  const points = Array.from({ length: steps + 1 }, (_, step) => {
    const at = Math.min(step / STEPS, end);
    return `${(at * 100).toFixed(2)} ${top(at).toFixed(1)}`;
  });
  return `M${points.join(' L')}`;
}

/**
 * A way over a hill, as wide as the place it gets and `height` pixels high: only the hill stretches,
 * its stops keep their shape. `top` gives the pixels above the hill at every point of the way, and
 * `walked` how much of it lies behind.
 */
export function route(
  height: number,
  top: (at: number) => number,
  stops: readonly Stop[],
  { sky, walked = 0 }: { sky?: Markup; walked?: number } = {},
): Markup {
  const line = path(top);
  return html`
    <svg class="route" width="100%" height="${height}" aria-hidden="true">
      ${sky}
      <svg width="100%" height="${height}" viewBox="0 0 100 ${height}" preserveAspectRatio="none">
        <path class="route-hill" d="${line} L100 ${height} L0 ${height}Z"/>
        <path class="route-line" d="${line}" vector-effect="non-scaling-stroke"/>
        ${walked > 0 && html`<path class="route-walked${stops.some(({ state }) => state === 'reached') && ' is-drawn'}" d="${path(top, walked)}" vector-effect="non-scaling-stroke"/>`}
      </svg>
      ${stops.map((stop) => {
        const { at, state, label, icon } = stop;
        const y = top(at);
        return html`
          <circle class="route-stop is-${state}" cx="${percent(at)}" cy="${y.toFixed(1)}" r="${radius(stop)}"/>
          ${icon && html`<svg class="route-mark is-${state}" x="${percent(at)}" y="${(y - 8).toFixed(1)}" overflow="visible"><g transform="translate(-8 0)">${TavoIcons.icon(icon, { size: 16, stroke: 2.4 })}</g></svg>`}
          ${label && html`<text class="route-label is-${state}" x="${percent(at)}" y="${(y + 30).toFixed(1)}" text-anchor="middle">${label}</text>`}`;
      })}
    </svg>`;
}
