import { nativeShell } from '../../device/native';
import { writeText } from '../../kit/dom';
import { say, TavoI18n } from '../../language';
import { accountId } from '../../modules/app';
import { exerciseOf, type WorkoutContext } from './active-workout';

/** What the phone app is told of the workout; it counts on while the page sleeps. */
interface Snapshot {
  account: string;
  draftId: string;
  plan: string;
  exercise: number;
  nativeRevision: number;
  restEnd: number;
  restDuration: number;
  /** When the workout would have begun, had it run without a break. */
  startedAt: number;
  running: boolean;
  sound: boolean;
  language: string;
}

interface Answer {
  /** The phone's own copy, changed from its notification when its revision is higher. */
  workout?: Partial<Snapshot> | null;
  notifications?: boolean;
  exact?: boolean;
}

const POLL = 1000;

let status: Answer = { notifications: false };
/** The last snapshot that was handed over. */
let sent = '';
let sending: Promise<unknown> = Promise.resolve();
let polling = false;
let polledAt = 0;
const asked = new Set<string>();

export const allowed = (): boolean => status.notifications === true;

/** Nothing while no workout runs or rests. */
function snapshot({ current, hooks }: WorkoutContext): Snapshot | null {
  const workout = current();
  if (!workout || !(workout.clock.running || workout.clock.rest)) return null;
  const { plan, draft, clock } = workout;
  const { start = 0, elapsed = 0, running = false } = clock;
  return {
    account: accountId()!,
    draftId: draft.id,
    plan,
    exercise: exerciseOf(draft, clock),
    nativeRevision: clock.nativeRevision ?? 0,
    restEnd: clock.rest ?? 0,
    restDuration: clock.restDuration ?? 60,
    startedAt: (running ? start : Date.now()) - elapsed * 1000,
    running,
    sound: hooks().sound(),
    language: TavoI18n.language(),
  };
}

/** A paused clock has another start every millisecond, which is no news. */
const sign = (one: Snapshot | null): string =>
  JSON.stringify(one && { ...one, startedAt: one.running ? one.startedAt : 0 });

/** Takes over what was changed from the notification, unless the page changed its rest meanwhile. */
function accept(context: WorkoutContext, answer: Answer['workout'], from: Snapshot | null): void {
  const workout = context.current();
  if (!answer || !workout || answer.account !== accountId()) return;
  const { clock, draft } = workout;
  const known = clock.nativeRevision ?? 0;
  const revision = answer.nativeRevision ?? 0;
  if (answer.draftId !== draft.id || revision <= known) return;
  const changedHere = (clock.rest ?? 0) !== (from?.restEnd ?? 0) && known === from?.nativeRevision;
  clock.nativeRevision = revision;
  if (!changedHere) {
    clock.rest = answer.restEnd || 0;
    clock.restDuration = answer.restDuration || 60;
    clock.restRemaining = Math.max(0, Math.ceil((clock.rest - Date.now()) / 1000));
  }
  context.hooks().persist();
  context.hooks().tick();
  context.refresh();
}

export function send(context: WorkoutContext): void {
  if (!nativeShell()?.workout) return;
  const next = sign(snapshot(context));
  if (next === sent) return;
  sent = next;
  sending = sending.then(async () => {
    // What is true when its turn comes.
    const now = snapshot(context);
    try {
      status = ((await nativeShell()?.workout?.(now)) as Answer | undefined) ?? {};
      accept(context, status.workout, now);
    } catch {
      sent = '';
      status = { notifications: false };
    }
    showNotice();
  });
}

export function sendAgain(context: WorkoutContext): void {
  sent = '';
  send(context);
}

/** Asks the phone for what was changed from its notification; cheap enough for every tick. */
export function follow(context: WorkoutContext): void {
  showNotice();
  const ask = nativeShell()?.workoutState;
  const now = Date.now();
  if (polling || !ask || document.hidden || now - polledAt < POLL) return;
  polling = true;
  polledAt = now;
  const from = snapshot(context);
  Promise.resolve()
    .then(() => ask() as Promise<Answer | undefined>)
    .then((answer) => accept(context, answer?.workout, from))
    .catch(() => {})
    .finally(() => {
      polling = false;
    });
}

export async function ask(context: WorkoutContext): Promise<void> {
  const enable = nativeShell()?.enableWorkout;
  if (!enable) return;
  try {
    await enable();
    sendAgain(context);
  } catch {
    status = { ...status, notifications: false };
    showNotice();
  }
}

/** For the first workout of each account; later ones find the button in the rest panel. */
export function askOnce(context: WorkoutContext): void {
  const account = accountId();
  if (!account || asked.has(account) || !nativeShell()?.enableWorkout) return;
  asked.add(account);
  void ask(context);
}

export async function openTiming(context: WorkoutContext): Promise<void> {
  await Promise.resolve(nativeShell()?.workoutTiming?.()).then(
    () => sendAgain(context),
    () => {},
  );
}

/** Says in the rest panel why the phone may stay silent, with the button that mends it. */
function showNotice(): void {
  const text = !allowed()
    ? say('Meldingen staan uit.', 'Notifications are off.')
    : status.exact
      ? ''
      : say(
          'Buiten de app kan de rustmelding te laat komen.',
          'Outside the app the rest alert can arrive late.',
        );
  for (const line of document.querySelectorAll<HTMLElement>('[data-workout-notice]')) {
    writeText(line, text);
    line.hidden = !text;
  }
  const show = (selector: string, shown: boolean) => {
    for (const button of document.querySelectorAll<HTMLElement>(selector)) button.hidden = !shown;
  };
  show('[data-workout-notifications]', !allowed());
  show('[data-workout-timing]', allowed() && !status.exact);
}
