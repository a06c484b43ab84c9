/*
 * Builds the card that greets: the date, a greeting, and the seven days of this week as stops on a
 * hill under a sky. `greetingCard` derives all of it from one moment, so the date, the words and
 * the sky agree. `route` asks `slope` both for the line and for the height of each stop, which
 * keeps the stops on the hill.
 */
import { addDays, type DayString, day, monday, weekday } from '../ground/days';
import { formatDay } from '../kit/dates';
import { html, type Markup } from '../kit/markup';
import { route, type Stop } from '../kit/route';
import { say } from '../language';
import type { Logbook } from '../logbook/types';
import { app } from '../modules/app';
import { TavoModules } from '../modules/registry';

const HEIGHT = 148;

/** The week climbs towards Sunday. */
const slope = (at: number): number => 92 - 52 * at + 7 * Math.sin(at * 11);

function greeting(hour: number): string {
  if (hour < 6) return say('Goedenacht.', 'Good night.');
  if (hour < 12) return say('Goedemorgen.', 'Good morning.');
  return hour < 18 ? say('Goedemiddag.', 'Good afternoon.') : say('Goedenavond.', 'Good evening.');
}

/** Beside the greeting the sun rises at six and sets at nine in the evening; then comes the moon. */
function sky(hour: number): Markup {
  const light = (hour - 6) / 15;
  if (light >= 0 && light <= 1) {
    // Half a sine wave: at 6:00 and at 21:00 y is 58.0, and halfway, at 13:30, it is 8.0, the
    // highest point.
    const height = Math.sin(light * Math.PI);
    const y = (58 - 50 * height).toFixed(1);
    return html`<circle class="sky-glow" cx="86%" cy="${y}" r="32"/><circle class="sky-sun" cx="86%" cy="${y}" r="16"/>`;
  }
  const stars = [
    [12, 34, 1.6],
    [27, 12, 1.2],
    [41, 40, 1.4],
    [55, 18, 1.8],
    [69, 30, 1.2],
    [93, 10, 1.5],
  ] as const;
  return html`${stars.map(([x, y, r]) => html`<circle class="sky-star" cx="${x}%" cy="${y}" r="${r}"/>`)}
    <circle class="sky-moon" cx="82%" cy="26" r="14"/><circle class="sky-shade" cx="84.5%" cy="21" r="12"/>`;
}

/**
 * A day with both a run and a session counts once. A logbook may lack `activities`.
 */
const trainedOn = ({ sessions, runs, activities = [] }: Logbook): Set<DayString> =>
  new Set([...sessions, ...runs, ...activities].map(({ date }) => date));

/** The day, a greeting, and the days of this week with those on which something was trained. */
export function greetingCard(now = new Date()): Markup {
  const today = day(now);
  const hour = now.getHours() + now.getMinutes() / 60;
  const first = monday(today);
  const trained = TavoModules.enabled(app.logbook(), 'training')
    ? trainedOn(app.logbook())
    : new Set<DayString>();
  const days = Array.from({ length: 7 }, (_, index) => addDays(first, index));
  const stops = days.map((date, index): Stop => {
    // Today stays `here` even when something was trained; the hidden sentence goes by `trained`
    // alone and does name it.
    const state = date === today ? 'here' : trained.has(date) ? 'done' : 'ahead';
    // A stop sits in the middle of its seventh of the width: Monday at 0.5 / 7 = 0.07, Sunday at
    // 6.5 / 7 = 0.93.
    return { at: (index + 0.5) / 7, state, label: formatDay(date, { weekday: 'short' }) };
  });
  const active = days.filter((date) => trained.has(date));
  // The drawing is hidden from screen readers, so the trained days are told in words as well.
  const told = active.map((date) => formatDay(date, { weekday: 'long' })).join(', ');
  return html`
    <section class="card is-deep greeting" data-weekday="${weekday(today)}">
      <p class="kicker">${formatDay(today, { weekday: 'long', day: 'numeric', month: 'long' })}</p>
      <h2>${greeting(now.getHours())}</h2>
      ${active.length > 0 && html`<p class="visually-hidden">${say('Deze week getraind op', 'Trained this week on')} ${told}.</p>`}
      ${route(HEIGHT, slope, stops, { sky: sky(hour) })}
    </section>`;
}
