/*
 * Fills the events table with made-up use by ninety people, so that the figures about use have
 * something to show. One seeded row of numbers decides for each person the platform, the first
 * day, how long they stay and what they do. Everything is gathered in memory and inserted at the
 * end with one query. Because all choices draw from the same row, an extra or moved draw changes
 * everything that comes after it.
 */
import type { RunningServer } from '../../server';
import { addDays, day, weekday } from '../../src/ground/days';

/** The same numbers every time, from 0 up to 1. */
function chance(seed: number): () => number {
  // The seed must not be 0, which would stay 0 for ever. Products stay far below 2^53, so no
  // digits are lost.
  let state = seed;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

/** What people do on a day, each as often as the number says. */
const habits = [
  ['view', 0.95, { view: 'home' }],
  ['view', 0.6, { view: 'diary' }],
  ['view', 0.5, { view: 'tasks' }],
  ['view', 0.3, { view: 'snacks' }],
  ['view', 0.25, { view: 'progress' }],
  ['workout_started', 0.3, {}],
  ['workout_finished', 0.27, {}],
  ['sport_logged', 0.15, { sport: 'running' }],
  ['diary_entry_added', 0.5, {}],
  ['water_added', 0.4, {}],
  ['recipe_opened', 0.3, {}],
  ['cooking_finished', 0.1, {}],
  ['weight_logged', 0.12, {}],
  ['agenda_task_scheduled', 0.08, {}],
  ['checkin_answered', 0.2, {}],
  ['error', 0.02, { kind: 'js' }],
] as const;

/** Half a year in which more and more people use the application, and some leave again. */
export async function sampleUsage(db: RunningServer['db']): Promise<void> {
  const next = chance(7);
  const rows: object[] = [];
  const today = day();
  for (let person = 0; person < 90; person++) {
    // The power pulls draws down: below about 0.50 gives web, below about 0.78 android, and the
    // rest ios.
    const [platform, version] = (
      [
        ['web', 'web'],
        ['android', '1.4.0'],
        ['ios', '1.4.0'],
      ] as const
    )[Math.floor(next() ** 1.6 * 3)]!;
    const since = Math.floor(next() * 180);
    const stays = next() < 0.6 ? since : Math.floor(next() * 20);
    const keen = 0.25 + next() * 0.6;
    // The last argument spreads the times: 25 becomes 09:00:25, since 25 % 12 is 1. It has to stay
    // below 60, as it lands in the seconds.
    const add = (age: number, event: string, props: object, minute: number) =>
      rows.push({
        actor: `sample-${person}`,
        event,
        props,
        platform,
        version,
        at: `${addDays(today, -age)}T${String(8 + (minute % 12)).padStart(2, '0')}:00:${String(minute).padStart(2, '0')}Z`,
        day: addDays(today, -age),
      });
    add(since, 'onboarding_started', { flow: 'training_v2' }, 0);
    // Seven in ten get to step 7 and so write eight steps, 0 to 7; the others stop somewhere from
    // 0 to 6.
    const reached = next() < 0.7 ? 7 : Math.floor(next() * 7);
    for (let step = 0; step <= reached; step++)
      add(since, 'onboarding_step', { flow: 'training_v2', step: String(step) }, step + 1);
    for (let age = since; age >= since - stays; age--) {
      const weekend = weekday(addDays(today, -age)) > 4;
      // The first day always counts and takes no draw. For a `keen` of 0.5 the chance is 0.5 on a
      // weekday and 0.3 at the weekend.
      if (age !== since && next() > keen * (weekend ? 0.6 : 1)) continue;
      for (const [index, [event, often, props]] of habits.entries())
        if (next() < often) add(age, event, props, index + 20);
    }
  }
  // All rows travel as one JSON parameter, which the database unpacks into typed columns.
  await db.query(
    `insert into public.morsk_events (actor, event, props, platform, app_version, at, day)
      select actor, event, props, platform, version, at, day
      from jsonb_to_recordset($1::jsonb) as row (actor text, event text, props jsonb,
        platform text, version text, at timestamptz, day date)`,
    [JSON.stringify(rows)],
  );
}
