import type { User } from '../cloud/client/types';
import type { Logbook } from '../logbook/types';

type Later<T = unknown> = Promise<T>;

/** What the phone needs to ring on time; battery and the like may be unknown. */
export interface TimerReadiness {
  notifications?: boolean;
  channel?: boolean;
  exact?: boolean;
  alarmVolume?: boolean;
  dnd?: boolean;
  battery?: boolean;
  alarmClock?: boolean;
}

/**
 * What the Android and iOS apps put on the page as `PelaNative`. Every operation may be missing:
 * test for it first, and expect a rejection.
 */
export interface NativeShell {
  platform?: 'android' | 'ios';
  version?: string;
  /** Markup of the app's own card in the settings. */
  card?(): string;
  reminderStatusHTML?(): string;
  bridge?: {
    systemTheme?(): { dark?: boolean } | Later<{ dark?: boolean }>;
    systemBars?(surface: { dark: boolean }): Later;
  };

  request?(call: { path: string; method: string; body?: unknown }): Later;
  session?(): Later<User | null | undefined>;
  login?(email: string, password: string): Later<User>;
  logout?(): Later;
  resendConfirmation?(email: string): Later;

  /** Without a user: nobody is signed in any more. */
  setUser?(user?: User): void;
  snapshot?(logbook: Logbook, accountId: string, dirty: boolean): void;
  export?(data: unknown, fileName: string): Later;
  clearExports?(): Later;

  enableReminders?(): Later;
  disableReminders?(): Later;
  retryReminders?(): Later;
  enableAgenda?(): Later;
  agendaTiming?(): Later;
  enableLifeReminder?(): Later;
  enableCookingReminders?(): Later<boolean>;
  enableWorkout?(): Later;
  workout?(snapshot: unknown): Later;
  workoutState?(): Later;
  workoutTiming?(): Later;
  activeSessions?(sessions: unknown): Later;
  timerAlertStatus?(): Later<{ permission: string }>;
  timerReadiness?(): Later<TimerReadiness>;
  openNotificationSettings?(): Later;
  openSoundSettings?(): Later;
  openBatterySettings?(): Later;
  pinWidget?(): Later;

  lookupFood?(code: string): Later;
  searchFoods?(text: string, page: number, language: string): Later;
}

let known: { shell: NativeShell; bound: NativeShell } | undefined;

/** Its operations may be taken apart from it, and still find what is theirs. */
const bind = (shell: NativeShell): NativeShell =>
  new Proxy<NativeShell>(
    {},
    {
      get(_, name) {
        const found: unknown = Reflect.get(shell, name);
        return typeof found === 'function' ? found.bind(shell) : found;
      },
    },
  );

/** The phone app around this page, or nothing in a browser. */
export function nativeShell(): NativeShell | undefined {
  const shell = (globalThis as { PelaNative?: NativeShell }).PelaNative;
  if (!shell) return undefined;
  if (known?.shell !== shell) known = { shell, bound: bind(shell) };
  return known.bound;
}

/** The phone app's version: its own word, or the number on its settings card. */
export function shellVersion(): string | undefined {
  const shell = nativeShell();
  return shell?.version || shell?.card?.().match(/\b\d+\.\d+\.\d+\b/)?.[0];
}
