import { TavoI18n } from '../i18n';
import { TavoControls } from './controls';
import { TavoScrollMemory } from './scroll';
import { PelaSystemBars } from './system-bars';
import { TavoTheme } from './theme';

/**
 * Starts what every screen stands on. The language comes before the controls, which read the texts
 * of the page as people see them.
 */
export function startKit(): void {
  TavoScrollMemory.start();
  TavoTheme.boot();
  TavoI18n.start();
  PelaSystemBars.start();
  TavoControls.start();
}
