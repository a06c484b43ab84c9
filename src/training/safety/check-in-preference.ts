import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';

export const hasTraining = (): boolean => TavoModules.enabled(app.logbook(), 'training');

/** Whether somebody wants to be asked how they feel before a training. */
export const asksBefore = (): boolean =>
  hasTraining() && app.logbook().trainingPreferences?.checkIn !== false;

export function askBefore(checkIn: boolean): void {
  if (!hasTraining()) return;
  app.commit((next) => {
    next.trainingPreferences = { ...next.trainingPreferences, checkIn };
  });
}
