import type { Feature } from '../modules/feature';
import { TavoInstall } from './install';

/** The application as an app of its own on a device. */
export const feature = {
  presses: { '#install-app': () => TavoInstall.showHelp() },
} as const satisfies Feature;
