/*
 * Reads from the phone shell whether a cooking timer can ring while the app is closed, and turns
 * the worst obstacle into a warning with a settings button. checkAlarms stores the latest reading
 * in readiness; alarmProblem picks the first entry of the problems table that applies, and
 * alarmNote draws it. The button carries only the problem's name, which openTimerSettings looks up
 * again to open the right phone screen. askToRing stands apart: it runs at the start of cooking
 * and doesn't touch the stored reading. Without a shell, or without the method it needs, each of
 * these does nothing.
 */
import { nativeShell, type TimerReadiness } from '../../device/native';
import { TavoControls } from '../../kit/controls';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { accountId, app } from '../../modules/app';
import { wantsAlerts } from '../alerts/preference';
import { TavoTimerAlerts } from '../alerts/timer-alerts';

// Inside the phone app the phone rings. These checks tell what would keep it silent.

type Pair = readonly [dutch: string, english: string];
/**
 * These are method names on the native shell; openTimerSettings uses them as keys, so they must
 * match it exactly.
 */
type Opener =
  'openNotificationSettings' | 'agendaTiming' | 'openSoundSettings' | 'openBatterySettings';

/**
 * The name is the key that travels through the button's data-timer-settings attribute and back, so
 * it must be unique in the table.
 */
interface Problem {
  name: string;
  holds(readiness: TimerReadiness): boolean;
  text: Pair;
  button: Pair;
  open: Opener;
}

const notificationsOn: Pair = ['Meldingen aanzetten', 'Turn on notifications'];
const sound: Pair = ['Geluid instellen', 'Sound settings'];

/** The worst first. */
const problems: readonly Problem[] = [
  {
    name: 'notifications',
    // Anything but a plain true counts as a problem here, so a shell that doesn't report this
    // value gets the warning too.
    holds: ({ notifications }) => notifications !== true,
    text: [
      'Meldingen staan uit: met Tavomi dicht hoor je de kooktimer niet.',
      'Notifications are off: with Tavomi closed you will not hear the cooking timer.',
    ],
    button: notificationsOn,
    open: 'openNotificationSettings',
  },
  {
    name: 'channel',
    holds: ({ channel }) => channel !== true,
    text: [
      'Het meldingskanaal Kooktimer staat op stil.',
      'The Cooking timer notification channel is muted.',
    ],
    button: notificationsOn,
    open: 'openNotificationSettings',
  },
  {
    name: 'exact',
    holds: ({ exact }) => exact !== true,
    text: [
      'Exacte alarmen staan uit: met Tavomi dicht gaat de kookwekker te laat of niet af.',
      'Exact alarms are off: with Tavomi closed the cooking timer rings late or not at all.',
    ],
    button: ['Timing instellen', 'Set timing'],
    open: 'agendaTiming',
  },
  {
    name: 'volume',
    // The other way round from the first three: only an explicit false warns, so a phone that
    // can't tell its volume gives no message.
    holds: ({ alarmVolume }) => alarmVolume === false,
    text: [
      'Je alarmvolume staat op nul. Zet het alarmvolume hoger om de kookwekker te horen.',
      'Your alarm volume is at zero. Turn up the alarm volume to hear the cooking timer.',
    ],
    button: sound,
    open: 'openSoundSettings',
  },
  {
    name: 'dnd',
    holds: ({ dnd }) => dnd === false,
    text: [
      'Niet storen dempt alle geluiden. Sta alarmen toe om de kookwekker te horen.',
      'Do Not Disturb silences all sounds. Allow alarms to hear the cooking timer.',
    ],
    button: sound,
    open: 'openSoundSettings',
  },
  {
    name: 'battery',
    // Battery saving matters only when the alarm isn't set as an alarm clock: battery false with
    // alarmClock true gives no warning, battery false with alarmClock undefined does.
    holds: ({ battery, alarmClock }) => battery === false && alarmClock !== true,
    text: [
      'Batterijbesparing kan de kookwekker ophouden. Zet Tavomi op Onbeperkt.',
      'Battery optimisation can hold back the cooking timer. Set Tavomi to Unrestricted.',
    ],
    button: ['Batterij instellen', 'Battery settings'],
    open: 'openBatterySettings',
  },
];

/**
 * The last reading, shared by the whole module. It is undefined before the first check and again
 * after one that failed.
 */
let readiness: TimerReadiness | undefined;
let asking = false;

export const wasChecked = (): boolean => readiness !== undefined;

/**
 * Undefined means either nothing wrong or nothing read; wasChecked tells the two apart. The
 * assertion is needed because TypeScript drops the narrowing of a mutable variable inside the
 * callback.
 */
export const alarmProblem = (): Problem | undefined =>
  readiness && problems.find(({ holds }) => holds(readiness!));

/** The line under a running timer, with the button that mends what is wrong. */
export function alarmNote(): Markup | undefined {
  const problem = alarmProblem();
  return (
    problem &&
    html`<div class="notice is-warning"><p>${say(...problem.text)}</p>
      <button type="button" class="button is-small" data-timer-settings="${problem.name}">${say(...problem.button)}</button></div>`
  );
}

export function openTimerSettings(name: string): void {
  const problem = problems.find((one) => one.name === name);
  // An unknown name, no shell or a shell without this method all leave open undefined, and the
  // press then does nothing.
  const open = problem && nativeShell()?.[problem.open];
  if (open) Promise.resolve(open()).catch(() => {});
}

async function askForExactAlarms(): Promise<void> {
  // The key holds the account, so each account on this phone gets the full question once; after
  // that a short message takes its place.
  const key = `tavomi-exact-asked-v1-${accountId() ?? ''}`;
  if (localStorage.getItem(key) === '1') {
    app.notify(
      say(
        'Sta exacte alarmen toe (Timing instellen), anders gaat de kookwekker met Tavomi dicht te laat of niet af.',
        'Allow exact alarms (Set timing), otherwise the cooking timer rings late or not at all while Tavomi is closed.',
      ),
    );
    return;
  }
  const open = nativeShell()?.agendaTiming;
  // The flag stops a second question while the first is still open, as checks can overlap.
  if (asking || !open) return;
  asking = true;
  try {
    // Stored before the question appears, so closing it or saying no also counts as asked.
    localStorage.setItem(key, '1');
    const yes = await TavoControls.confirm(
      say(
        'Sta exacte alarmen toe voor Tavomi. Anders gaat de kookwekker met de app dicht te laat of niet af. Je gaat zo naar de Android-instelling.',
        'Allow exact alarms for Tavomi. Otherwise the cooking timer rings late or not at all while the app is closed. You will be taken to the Android setting.',
      ),
    );
    if (yes) await open();
  } finally {
    asking = false;
  }
}

/** Looks whether the phone will ring, and asks for what it lacks. */
export async function checkAlarms(): Promise<void> {
  const read = nativeShell()?.timerReadiness;
  if (!read) return;
  // A failed read becomes undefined instead of an error, which wipes the earlier reading: the note
  // then disappears rather than showing old facts.
  readiness = await Promise.resolve(read()).catch(() => undefined);
  const problem = alarmProblem()?.name;
  if (problem === 'exact') await askForExactAlarms().catch(() => {});
  else if (problem === 'notifications' || problem === 'channel')
    app.notify(
      say(
        'Zet meldingen aan zodat je kooktimer ook afgaat als Tavomi dicht is.',
        'Turn notifications on so your cooking timer also rings when Tavomi is closed.',
      ),
    );
}

/** Asks the phone whether it may ring, when cooking starts. */
export async function askToRing(): Promise<void> {
  const shell = nativeShell();
  if (!shell || !wantsAlerts()) return;
  try {
    // Only a plain false is a refusal. A shell without the method gives undefined, which passes
    // without a message.
    if ((await shell.enableCookingReminders?.()) === false)
      app.notify(
        say(
          'Meldingen staan uit. Timers blijven zichtbaar in de app.',
          'Notifications are off. Timers remain visible in the app.',
        ),
      );
  } catch {
    app.notify(
      say(
        'Telefoonmeldingen zijn niet beschikbaar. Je timer loopt in de app.',
        'Phone notifications are unavailable. Your timer runs in the app.',
      ),
    );
  }
  // Runs after a refusal or a failure as well, but not when there is no shell or alerts aren't
  // wanted.
  await TavoTimerAlerts.sync();
}
