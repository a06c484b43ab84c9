import { monday } from '../../ground/days';
import { TavoControls } from '../../kit/controls';
import type { PlanLetter, WeekChoices } from '../../logbook/types';
import { TavoModules } from '../../modules/registry';
import { features } from '../../shell/features';
import { save } from '../../shell/logbook';
import { render } from '../../shell/render';
import { shell } from '../../shell/state';
import { isView, revealTarget, switchView } from '../../shell/views';
import type { CardOptions } from './training-cards';
import { choicesOf, type WeekItem, weekOf } from './week-items';

const isLetter = (id: string): id is PlanLetter => /^[A-F]$/.test(id);

const canShow = (view: 'training' | 'running'): boolean =>
  isView(view) && TavoModules.allowed(shell.state, view);

/** What opening a training of the week does for this person now. */
export function opens({ id }: Pick<WeekItem, 'id'>): NonNullable<CardOptions['opens']> {
  if (isLetter(id)) return canShow('training') ? 'start' : 'read';
  if (features.openSport) return 'start';
  return !id.startsWith('sport_') && canShow('running') ? 'start' : 'nothing';
}

/** Opens a training of the week: the workout, or the clock or form of a sport. */
export function openTask(id: string): void {
  if (!TavoModules.enabled(shell.state, 'training')) return;
  const way = opens({ id });
  if (way === 'read') switchView('plan', true, `plan-${id}`);
  else if (isLetter(id)) {
    shell.activePlan = id;
    switchView('training');
  } else if (!features.openSport) switchView(way === 'start' ? 'running' : 'tasks');
  else if (id.startsWith('sport_')) features.openSport(id);
  else features.openSport(id === 'extra' ? 'sport_running_1' : 'sport_running_0');
}

/** Changes what was chosen for the current week. */
export function alterWeek(change: (choices: WeekChoices) => void): void {
  change(choicesOf(shell.state, monday()));
  save();
  render();
}

export const skip = (ids: readonly string[]): void =>
  alterWeek((choices) => {
    choices.skipped = [...new Set([...choices.skipped, ...ids])];
  });

export const restore = (id: string): void =>
  alterWeek((choices) => {
    choices.skipped = choices.skipped.filter((other) => other !== id);
  });

export const addExtra = (): void =>
  alterWeek((choices) => {
    choices.extra = true;
  });

export async function askToSkip(id: string): Promise<void> {
  const question = 'Deze training alleen voor deze week uit je to-do’s halen?';
  if (await TavoControls.confirm(question)) skip([id]);
}

/** Shows what is done this week, or the open trainings while nothing is. */
export function revealWeekArchive(): void {
  const archive = document.querySelector<HTMLDetailsElement>('#week-archive-done');
  if (archive) archive.open = true;
  const target = archive ?? document.getElementById('week-plan-list');
  if (target) revealTarget(target, false);
}

export const thisWeek = () => weekOf(shell.state);
