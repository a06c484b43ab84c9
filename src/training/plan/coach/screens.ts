import { TavoExerciseCards } from '../../exercises/browser';
import { TavoEquipmentArt } from '../../exercises/browser/equipment-art';
import { element } from './dialog';
import { forgetEditing, startEditor } from './editor';
import { forgetLayout, startLayout } from './layout';
import { forgetTalk, startWizard } from './wizard';

export { close, isOpen, leave, showFailure, wasReminded } from './dialog';
export { backToEditor, moveUp, openEditor, pick, remove } from './editor';
export { openLayout } from './layout';
export { browse } from './library';
export { adjust, back, beginHealthEdit, fetchPages, later, openWizard } from './wizard';

/** Called once, when the coach is first needed. */
export function start(): void {
  TavoExerciseCards.start();
  TavoEquipmentArt.start();
  for (const begin of [startWizard, startEditor, startLayout]) begin(element());
}

/** Closes what lost its ground, such as the exercises of another account. */
export const session = (): void => TavoExerciseCards.session();

/** The account is left: its answers and plans go from memory. */
export function forget(): void {
  for (const one of [forgetTalk, forgetEditing, forgetLayout]) one();
}
