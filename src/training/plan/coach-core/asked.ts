import type { WeekPreferences } from '../../week/week-core';
import { type Asked, type Coaching, type Intake, planLetters } from './types';

type ChosenDays = WeekPreferences['fixed'];

/** Where in the week a strength session stands; -1 for another sport. */
const placeOf = (task: string): number => (planLetters as readonly string[]).indexOf(task);

/** The chosen days, with the strength sessions at another place in the week; those without one go. */
const moved = (days: ChosenDays, to: (place: number) => number | undefined): ChosenDays =>
  days.flatMap((one) => {
    const place = placeOf(one.task);
    if (place < 0) return [one];
    const task = planLetters[to(place) ?? -1];
    return task ? [{ ...one, task }] : [];
  });

const withSessions = (intake: Intake, minutes: number[], fixed: ChosenDays): Intake => ({
  ...intake,
  minutes,
  ...(intake.sports && { sports: { ...intake.sports, strength: [...minutes] } }),
  ...(intake.weekPreferences && { weekPreferences: { ...intake.weekPreferences, fixed } }),
});

const chosenDays = ({ weekPreferences }: Intake): ChosenDays => weekPreferences?.fixed ?? [];

/** The answers with only these sessions, by their place; the rest of the week stays. */
export function withOnly(intake: Intake, kept: readonly number[]): Intake {
  const { strengthLayout } = intake;
  const minutes = kept.map((place) => intake.minutes[place]!);
  const fixed = moved(chosenDays(intake), (place) => kept.indexOf(place));
  return {
    ...withSessions(intake, minutes, fixed),
    ...(strengthLayout && {
      strengthLayout: {
        ...strengthLayout,
        sessions: kept.map((place) => strengthLayout.sessions[place]!),
      },
    }),
  };
}

/** What has to be known to ask for the same week again, when only these sessions are in it. */
export function askedFor(intake: Intake, kept: number[]): Asked {
  const { minutes, strengthLayout } = intake;
  const isLeftOut = (place: number) => place >= 0 && !kept.includes(place);
  return {
    minutes,
    kept,
    fixed: chosenDays(intake).filter(({ task }) => isLeftOut(placeOf(task))),
    ...(strengthLayout?.mode === 'custom' && { strengthLayout }),
  };
}

/**
 * The answers as they were given, before the week was changed; what changed since stays. A plan that is kept
 * knows what was `asked`.
 */
export function asAsked(
  { intake, plans }: Pick<Coaching, 'intake' | 'plans'>,
  asked = plans.A?.asked,
): Intake {
  if (!asked) return intake;
  const { strengthLayout: _, ...others } = intake;
  const { kept, strengthLayout } = asked;
  const minutes = asked.minutes.map((one, place) => intake.minutes[kept.indexOf(place)] ?? one);
  const fixed = [...moved(chosenDays(intake), (place) => kept[place]), ...asked.fixed];
  return { ...withSessions(others, minutes, fixed), ...(strengthLayout && { strengthLayout }) };
}
