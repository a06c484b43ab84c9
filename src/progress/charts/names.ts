/*
 * Turns chart ids and sport metrics into the titles, units and colour classes that charts are
 * shown with. An id without a fixed title is looked up among the sports, so both kinds can be
 * passed to the same functions. The label for hiding a chart takes its name from that same lookup.
 */
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import { PelaSports } from '../../training/sports/sports';
import type { SportMetric } from './series';

type Pair = readonly [dutch: string, english: string];

const titles: Record<string, Pair> = {
  calories: ['Calorieën', 'Calories'],
  water: ['Water', 'Water'],
  weight: ['Gewicht', 'Weight'],
  strength: ['Kracht', 'Strength'],
};

export function titleOf(id: string): string {
  const pair = titles[id];
  if (pair) return say(...pair);
  // Only the part before the first ' · ' is kept and then translated. An id that no sport has
  // gives an empty name here, not an error.
  const [name = ''] = (PelaSports.all.find((sport) => sport.id === id)?.name ?? '').split(' · ');
  return TavoI18n.t(name);
}

/** What a sport is followed by, with its unit. */
export function metricOf(sport: string, metric: SportMetric): { label: string; unit: string } {
  const isSwimming = sport === 'swimming';
  // The pairs are all built before `metric` picks one. Swimming differs only in distance and pace;
  // no number is converted here, so callers must supply values in these units.
  const [label, unit] = {
    distance: [
      say('Gem. afstand per sessie', 'Average distance per session'),
      isSwimming ? 'm' : 'km',
    ],
    minutes: [say('Gem. duur per sessie', 'Average session duration'), 'min'],
    count: [say('Sessies per week', 'Sessions per week'), say('sessies', 'sessions')],
    totalMinutes: [say('Totale tijd per week', 'Total time per week'), 'min'],
    speed: [say('Gem. snelheid', 'Average speed'), say('km/u', 'km/h')],
    pace: isSwimming
      ? [say('Tempo per 100 meter', 'Pace per 100 metres'), 'min/100 m']
      : [say('Tempo per kilometer', 'Pace per kilometre'), 'min/km'],
  }[metric] as [string, string];
  return { label, unit };
}

/** Lets the colour of a chart follow what it is about. */
export const toneOf = (id: string): string =>
  `chart-tone-${['calories', 'water', 'strength', 'weight'].includes(id) ? id : 'sport'}`;

/** A way out for whoever would rather not see a chart. */
export const hideLabel = (id: string): Markup =>
  html`data-chart-hide="${id}" aria-label="${say(`${titleOf(id)} verbergen`, `Hide ${titleOf(id)}`)}"`;
