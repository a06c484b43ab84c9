export { askForGoal, saveGoals } from './goal-form';
export { openSetup } from './setup';
