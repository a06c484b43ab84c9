/** The screens and dialogs about the week's trainings, which arrive together. */
export { plan } from '../plan/page/plan';
export { running } from './running';
export { tasks } from './tasks';
export {
  deleteActivity,
  deleteRun,
  deleteSession,
  openTrainingLog,
  saveRun,
} from './training-log';
export { closeWeekPause, openWeekPause } from './week-pause';
