/*
 * Connects the action centre with the shell: attentionFacts gathers what there is to report, and
 * attentionAct carries out what was pressed there. Both work only while somebody is signed in.
 * Features may be absent, so their offers then count as not pending and their actions do nothing.
 * After an action the centre is refreshed, so that it can ask for the facts again.
 */
import { TavoAttention } from '../agenda/attention/attention';
import type { AttentionFacts, SessionFact } from '../agenda/attention/attention-core';
import { sessionFacts } from '../agenda/attention/session-facts';
import { nativeShell } from '../device/native';
import { day, weekday } from '../ground/days';
import { TavoI18n } from '../language';
import { TavoModules } from '../modules/registry';
import { openMeasurement } from '../progress/measurement/dialog';
import { measureDue, snooze } from '../progress/measurement/weigh-in';
import { openTask, thisWeek } from '../training/week/tasks-of-the-week';
import { TavoTrainingWeek } from '../training/week/week-core';
import type { WeekItem } from '../training/week/week-items';
import { features } from './features';
import { shell } from './state';
import { switchView } from './views';

/** The first training that is planned today, unless it is done. */
function trainingToday(): WeekItem | undefined {
  const { coaching } = shell.state;
  if (!TavoModules.enabled(shell.state, 'training') || !coaching?.intake.weekPreferences)
    return undefined;
  const today = weekday(day());
  // Only the first session on today's weekday counts. It is then looked up by id among this week's
  // items, and a done or missing item gives undefined.
  const planned = TavoTrainingWeek.suggest(coaching.intake, coaching.plans).sessions.find(
    (session) => session.weekday === today,
  );
  return thisWeek().items.find(({ id, done }) => id === planned?.id && !done);
}

/** Reminders on this device suit somebody who weighs in and follows a plan. */
const offersPush = (): boolean =>
  TavoModules.enabled(shell.state, 'progress') &&
  Boolean(shell.state.coaching) &&
  !nativeShell() &&
  (features.push?.pending() ?? false);

/** What the action centre is told; nothing while signed out. */
export function attentionFacts(): AttentionFacts {
  if (!shell.user) return {};
  const sessions = sessionFacts(features.sessions, Date.now());
  // A running session other than cooking hides today's training; with only a cooking session it is
  // still offered.
  const training = sessions.some(({ kind }) => kind !== 'cooking') ? undefined : trainingToday();
  return {
    sessions,
    profile: profileIncomplete(),
    goal: features.calorieGoal?.pending() ?? false,
    trainingToday: training && { name: TavoI18n.t(training.name), detail: '' },
    measureDue: measureDue(),
    widget: features.widget?.pending() ?? false,
    push: offersPush(),
  };
}

/** The questions of the personal plan can be answered and were not all. */
export const profileIncomplete = (): boolean =>
  features.openIntake !== undefined &&
  shell.user !== undefined &&
  TavoModules.enabled(shell.state, 'training') &&
  !shell.state.coaching?.complete;

const actions: Record<string, (action: string) => unknown> = {
  profile: () => features.openIntake?.(),
  // The training is looked up again at the press, since it may have been done since it was shown.
  // The tasks view is the fallback.
  training() {
    const item = trainingToday();
    if (item) openTask(item.id);
    else switchView('tasks');
  },
  // Snoozes whatever was pressed, also when the measurement is opened.
  measure(action) {
    snooze();
    if (action === 'open') openMeasurement();
  },
};

/**
 * Links the item names of the action centre to the feature names, such as goal to calorieGoal.
 */
const offers = { goal: 'calorieGoal', widget: 'widget', push: 'push' } as const;

/**
 * Any action but "open" declines the offer. The refresh waits for that, because attentionAct does
 * not await this function and its own refresh can come too early.
 */
async function answer(offer: keyof typeof offers, action: string): Promise<void> {
  const made = features[offers[offer]];
  if (action === 'open') return made?.open();
  await made?.decline();
  TavoAttention.refresh();
}

/** Does what was pressed in the action centre. */
export function attentionAct(item: string, action: string): void {
  if (!shell.user) return;
  // The rest of the name is the kind to resume: "session-cooking" gives "cooking".
  if (item.startsWith('session-')) {
    if (action === 'rest') features.sessions?.addRest();
    else features.sessions?.resume(item.slice('session-'.length) as SessionFact['kind']);
  } else if (Object.hasOwn(offers, item)) void answer(item as keyof typeof offers, action);
  else actions[item]?.(action);
  TavoAttention.refresh();
}
