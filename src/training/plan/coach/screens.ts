import { TavoExerciseCards } from '../../exercises/browser';
import { TavoEquipmentArt } from '../../exercises/browser/equipment-art';

export { isOpen, showFailure } from './dialog';
export { openLibrary } from './library';

/** Called once, when the coach is first needed. */
export function start(): void {
  TavoExerciseCards.start();
  TavoEquipmentArt.start();
}

/** Closes what lost its ground, such as the exercises of another account. */
export const session = (): void => TavoExerciseCards.session();
