import { later } from '../../kit/later';
import { TavoI18n } from '../../language';
import { app, within } from '../../modules/app';
import type { Feature } from '../../modules/feature';
import { TavoModules } from '../../modules/registry';
import {
  addExtra,
  askToSkip,
  openTask,
  restore,
  revealWeekArchive,
  trainingToday,
} from './tasks-of-the-week';
import { weeklyCard } from './week-card';

const part = later(() => import('./trainings'));

function showWeek(): void {
  if (app.shows('agenda') && TavoModules.enabled(app.logbook(), 'agenda')) app.navigate('agenda');
  else revealWeekArchive();
}

/** The trainings of this week, and the log of those before. */
export const feature = {
  screens: {
    tasks: later(async () => (await part.load()).tasks),
    running: later(async () => (await part.load()).running),
  },
  home: { week: () => TavoModules.enabled(app.logbook(), 'training') && weeklyCard(true) },
  presses: {
    'data-go-plan': openTask,
    'data-todo': openTask,
    'data-pause-week': within(part, ({ openWeekPause }) => openWeekPause()),
    'data-week-archive': revealWeekArchive,
    'data-week-link': showWeek,
    'data-skip': askToSkip,
    'data-restore': restore,
    'data-add-extra': addExtra,
    'data-open-log': within(part, ({ openTrainingLog }) => openTrainingLog()),
    'data-open-task-log': within(part, ({ openTrainingLog }, task) => openTrainingLog(task)),
    'data-delete-session': within(part, ({ deleteSession }, id) => deleteSession(id)),
    'data-delete-activity': within(part, ({ deleteActivity }, id) => deleteActivity(id)),
    'data-delete-run': within(part, ({ deleteRun }, id) => deleteRun(id)),
  },
  forms: {
    'run-form': (form) => part.use(({ saveRun }) => saveRun(form)),
    'run-session-form': (form) => part.use(({ saveRun }) => saveRun(form)),
  },
  leave: () => part.part?.closeWeekPause(),
  attention: {
    trainingToday() {
      const item = trainingToday();
      return item && { name: TavoI18n.t(item.name), detail: '' };
    },
  },
  attentionActions: {
    training() {
      const item = trainingToday();
      if (item) openTask(item.id);
      else app.navigate('tasks');
    },
  },
} as const satisfies Feature;
