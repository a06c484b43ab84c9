import { TavoMetrics } from '../cloud/telemetry/metrics';
import { nativeShell } from '../device/native';
import { later } from '../kit/later';
import { appleMobile, detect, type InstallPlatform } from './install-platform';

/** The browser's offer to install, which a page may use once. */
interface InstallPrompt extends Event {
  prompt(): Promise<unknown>;
  userChoice: Promise<{ outcome: 'accepted' | 'dismissed' }>;
}

interface Install {
  detect(device: Parameters<typeof detect>[0]): InstallPlatform;
  /** The captured offer, until it is used. */
  pending: InstallPrompt | undefined;
  /** What the user picked in the help, instead of what was detected. */
  selection: InstallPlatform | undefined;
  /** Installed while this page was open. */
  installed: boolean;
  appleMobile(): boolean;
  /** Opened as an app: from the home screen, or inside the phone apps. */
  standalone(): boolean;
  /** Runs when the help closes. */
  closed: (() => void) | undefined;
  /** The installation itself is counted here. */
  configure(hooks: { closed?: () => void }): void;
  showHelp(): void;
}

const help = later(() => import('./install-help'));

export const TavoInstall: Install = {
  detect,
  pending: undefined,
  selection: undefined,
  installed: false,
  appleMobile: () => appleMobile(navigator),
  standalone: () =>
    nativeShell() !== undefined ||
    (navigator as { standalone?: boolean }).standalone === true ||
    matchMedia('(display-mode: standalone)').matches,
  closed: undefined,
  configure(hooks) {
    TavoInstall.closed = hooks.closed;
  },
  showHelp: () => void help.use(({ openHelp }) => openHelp()),
};

/** Kept from the first moment: a browser offers it early and only once. */
function capture(event: Event): void {
  event.preventDefault();
  TavoInstall.pending = event as InstallPrompt;
  help.part?.refreshHelp();
}

function installed(): void {
  TavoInstall.installed = true;
  TavoInstall.pending = undefined;
  TavoMetrics.track('pwa_installed');
  help.part?.tellInstalled();
}

if (typeof window !== 'undefined') {
  window.addEventListener('beforeinstallprompt', capture);
  window.addEventListener('appinstalled', installed);
}
