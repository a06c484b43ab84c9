export type InstallPlatform = 'chrome' | 'edge' | 'safari' | 'ios' | 'android' | 'other';

/** The browser's offer to install, which a page may use once. */
export interface InstallPrompt extends Event {
  prompt(): Promise<unknown>;
  userChoice: Promise<{ outcome: 'accepted' | 'dismissed' }>;
}

export interface InstallGuide {
  title: string;
  intro: string;
  steps: readonly [string, string, string];
  note: string;
  /** Help page of the browser's maker. */
  source: string;
}

interface Device {
  userAgent?: string;
  platform?: string;
  maxTouchPoints?: number;
}

interface Install {
  detect(device: Device): InstallPlatform;
  guide(platform: InstallPlatform, english: boolean): InstallGuide;
  /** The captured offer, until it is used. */
  pending: InstallPrompt | undefined;
  /** What the user picked in the help, instead of what was detected. */
  selection: InstallPlatform | undefined;
  /** iPhone, iPad or iPod. */
  appleMobile(): boolean;
  /** Opened as an app: from the home screen, or inside the phone apps. */
  standalone(): boolean;
  /** `closed` runs when the help closes. Also counts the installation itself. */
  configure(hooks: { closed?: () => void }): void;
  /** Opens the help with its install button. */
  showHelp(): void;
}

const soon = (): never => {
  throw new Error('Being built.');
};

export const TavoInstall: Install = {
  detect: soon,
  guide: soon,
  pending: undefined,
  selection: undefined,
  appleMobile: soon,
  standalone: soon,
  configure: soon,
  showHelp: soon,
};
