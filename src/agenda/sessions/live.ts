import { askAboutTraining } from './guard';
import { drawBar } from './session-bar';

export { askAboutTraining };

/** Every display of what is live. */
export function refresh(): void {
  drawBar();
}
