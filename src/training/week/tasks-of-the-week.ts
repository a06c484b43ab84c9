import { TavoSessions } from '../../agenda/sessions/sessions';
import { day, monday } from '../../ground/days';
import { TavoControls } from '../../kit/controls';
import { say } from '../../language';
import { TrainingCore } from '../../logbook';
import type { PlanLetter, SportTaskId, WeekChoices } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { PelaCoach } from '../plan/coach';
import { isSportBegun, sportClock } from '../sports/clocks';
import type { CardOptions } from './training-cards';
import { choicesOf, plannedOn, type WeekItem } from './week-items';

const isLetter = (id: string): id is PlanLetter => /^[A-F]$/.test(id);

/** What opening a training of the week does for this person now. */
export function opens({ id }: Pick<WeekItem, 'id'>): NonNullable<CardOptions['opens']> {
  if (isLetter(id)) return TavoModules.allowed(app.logbook(), 'training') ? 'start' : 'read';
  return TavoModules.enabled(app.logbook(), 'training') ? 'start' : 'nothing';
}

/** The sport session that a task of the week opens. */
function sportTask(id: string): SportTaskId {
  if (id.startsWith('sport_')) return id;
  return id === 'extra' ? 'sport_running_1' : 'sport_running_0';
}

/** Something was entered or timed in a training, which waits to be continued. */
export function isBegun({ id }: Pick<WeekItem, 'id'>): boolean {
  if (!isLetter(id)) return isSportBegun(sportTask(id));
  const draft = app.logbook().drafts[id];
  return draft !== undefined && TrainingCore.hasDraftInput(draft);
}

/** It is being trained now, or waits for its duration to be checked. */
export const isUnderWay = ({ id }: Pick<WeekItem, 'id'>): boolean =>
  TavoSessions.trainingClaims().some((claim) =>
    isLetter(id) ? claim.plan === id : claim.id === sportClock(sportTask(id))?.id,
  );

/** Opens a training of the week: the workout, or the clock or form of a sport. */
export function openTask(id: string): void {
  if (!TavoModules.enabled(app.logbook(), 'training')) return;
  if (opens({ id }) === 'read') app.navigate('plan', { focus: `plan-${id}` });
  else if (isLetter(id)) {
    app.choosePlan(id);
    app.navigate('training');
  } else PelaCoach.openSport(sportTask(id));
}

/** Changes what was chosen for the current week. */
const alterWeek = (change: (choices: WeekChoices) => void): boolean =>
  app.commit((next) => change(choicesOf(next, monday())));

export const skip = (ids: readonly string[]): boolean =>
  alterWeek((choices) => {
    choices.skipped = [...new Set([...choices.skipped, ...ids])];
  });

export const restore = (id: string): boolean =>
  alterWeek((choices) => {
    choices.skipped = choices.skipped.filter((other) => other !== id);
  });

export const addExtra = (): boolean =>
  alterWeek((choices) => {
    choices.extra = true;
  });

export async function askToSkip(id: string): Promise<void> {
  const question = say(
    'Deze training alleen voor deze week uit je to-do’s halen?',
    'Take this workout off your list for this week only?',
  );
  if (await TavoControls.confirm(question)) skip([id]);
}

/** Shows what is done this week, or the open trainings while nothing is. */
export function revealWeekArchive(): void {
  const archive = document.querySelector<HTMLDetailsElement>('#week-archive-done');
  if (archive) archive.open = true;
  const target = archive ?? document.getElementById('week-plan-list');
  if (target) app.reveal(target, false);
}

/** What the plan has for today: first what is still open. */
export const trainingsToday = (): WeekItem[] =>
  TavoModules.enabled(app.logbook(), 'training') ? plannedOn(app.logbook(), day()) : [];

/** The first training that today still asks for. */
export const trainingToday = (): WeekItem | undefined => trainingsToday().find(({ done }) => !done);
