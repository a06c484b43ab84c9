import { html, type Markup } from '../kit/markup';

export interface Stop {
  /** Where it lies on the way, 0 to 1. */
  at: number;
  state: 'done' | 'here' | 'ahead';
  label?: string;
}

const percent = (share: number): string => `${(share * 100).toFixed(2)}%`;

/**
 * A way over a hill, as wide as the place it gets and `height` pixels high: only the hill stretches,
 * its stops keep their shape. `top` gives the pixels above the hill at every point of the way.
 */
export function route(
  height: number,
  top: (at: number) => number,
  stops: readonly Stop[],
  sky?: Markup,
): Markup {
  const steps = 60;
  const points = Array.from({ length: steps + 1 }, (_, step) => {
    const at = step / steps;
    return `${(at * 100).toFixed(2)} ${top(at).toFixed(1)}`;
  });
  const line = `M${points.join(' L')}`;
  return html`
    <svg class="route" width="100%" height="${height}" aria-hidden="true">
      ${sky}
      <svg width="100%" height="${height}" viewBox="0 0 100 ${height}" preserveAspectRatio="none">
        <path class="route-hill" d="${line} L100 ${height} L0 ${height}Z"/>
        <path class="route-line" d="${line}" vector-effect="non-scaling-stroke"/>
      </svg>
      ${stops.map(({ at, state, label }) => {
        const y = top(at);
        return html`
          <circle class="route-stop is-${state}" cx="${percent(at)}" cy="${y.toFixed(1)}" r="${state === 'here' ? 9 : 6}"/>
          ${label && html`<text class="route-label is-${state}" x="${percent(at)}" y="${(y + 30).toFixed(1)}" text-anchor="middle">${label}</text>`}`;
      })}
    </svg>`;
}
