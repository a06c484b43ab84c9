import { TavoI18n } from '../language';
import { TavoControls } from './controls';
import { askAgain } from './later';
import { startNumbers } from './numbers';
import { startPictures } from './pictures';
import { TavoScrollMemory } from './scroll';
import { PelaSystemBars } from './system-bars';
import { TavoTheme } from './theme';

/**
 * Starts what every screen stands on. The language comes before the controls, which read the texts
 * of the page as people see them.
 */
export async function startKit(): Promise<void> {
  await TavoI18n.ready();
  TavoScrollMemory.start();
  TavoTheme.boot();
  TavoI18n.start(askAgain);
  PelaSystemBars.start();
  startPictures();
  startNumbers();
  TavoControls.start();
}
