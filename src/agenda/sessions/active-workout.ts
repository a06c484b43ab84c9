import { nativeShell } from '../../device/native';
import { later } from '../../kit/later';
import { TrainingCore } from '../../logbook';
import type { PlanLetter, StrengthDraft } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { TavoSessions, type TrainingClaim } from './sessions';
import { tellPhoneAgain } from './sessions-on-phone';

/** The clock of one strength draft. Moments in milliseconds, lengths in seconds. */
export interface WorkoutClock {
  running?: boolean;
  /** When it was last started. */
  start?: number;
  /** Counted before that. */
  elapsed?: number;
  /** When the rest ends, 0 without one. */
  rest?: number;
  /** 0 once the rest ran out. */
  restRemaining?: number;
  restDuration?: number;
  /** Started and not finished yet. */
  sessionActive?: boolean;
  /** Stopped; its duration waits to be checked. */
  review?: boolean;
  /** The last start or change. */
  touched?: number;
  /** Which exercise is in focus. */
  exercise?: number;
  /** The last change taken over from the phone's notification. */
  nativeRevision?: number;
}

/** What the strength workout hands over when the application starts. */
export interface WorkoutHooks {
  /** By draft id; changed in place and then kept with `persist`. */
  clocks(): Record<string, WorkoutClock>;
  /** Keeps the clocks on the device, and calls `TavoActiveWorkout.changed` after it. */
  persist(): void;
  /** How long the workout has lasted. */
  seconds(clock: WorkoutClock): number;
  /** The sounds of timers are on. */
  sound(): boolean;
  /** Closes the workout and asks how long it lasted. */
  review(plan: PlanLetter): void;
  /** Shows the workout at an exercise. */
  open(plan: PlanLetter, exercise: number): void;
  /** Adds one minute of rest, up to three in all. */
  extend(plan: PlanLetter): void;
  /** The screen shows the workout of this draft. */
  onScreen(draftId: string): boolean;
  /** Closes the workout's dialogs, a check-in that is going on and the questions about the plan. */
  close(): void;
  /** Rewrites the clocks of the workout's own screen. */
  tick(): void;
}

interface LiveWorkout {
  plan: PlanLetter;
  draft: StrengthDraft;
  clock: WorkoutClock;
}

/** What the phone shows of the workout, outside the application. */
const phone = later(() => import('./workout-on-phone'));

let hooks: WorkoutHooks | undefined;

/** Every workout that was started and not finished: running ones first, then the last touched. */
function workouts(): LiveWorkout[] {
  if (!hooks || !accountId() || !TavoModules.enabled(app.logbook(), 'training')) return [];
  const clocks = hooks.clocks();
  const when = ({ clock }: LiveWorkout) => clock.touched || clock.start || 0;
  return Object.entries(app.logbook().drafts)
    .flatMap(([plan, draft]): LiveWorkout[] => {
      const clock = draft && clocks[draft.id];
      return clock && (clock.running || clock.rest || clock.sessionActive || clock.review)
        ? [{ plan: plan as PlanLetter, draft, clock }]
        : [];
    })
    .sort((a, b) => Number(!!b.clock.running) - Number(!!a.clock.running) || when(b) - when(a));
}

const current = (): LiveWorkout | undefined => workouts()[0];

const workoutOf = (id?: string): LiveWorkout | undefined =>
  id === undefined ? current() : workouts().find(({ draft }) => draft.id === id);

const descriptors = (): TrainingClaim[] =>
  workouts().map(({ plan, draft, clock }) => ({
    kind: 'strength',
    id: draft.id,
    account: accountId()!,
    name: TrainingCore.planFor(app.logbook(), plan)?.title || 'Actieve training',
    running: clock.running === true,
    review: clock.review === true,
    startedAt: clock.start || clock.touched || 0,
    restEnd: clock.rest || 0,
    ready: clock.restRemaining === 0,
    seconds: hooks!.seconds(clock),
    plan,
  }));

/** Stops a workout, so that its duration can be checked. */
function stop(id: string, show = true): void {
  const workout = workoutOf(id);
  if (!hooks || !workout) return;
  const { clock, plan } = workout;
  if (clock.running) clock.elapsed = hooks.seconds(clock);
  Object.assign(clock, {
    running: false,
    rest: 0,
    restRemaining: 0,
    review: true,
    sessionActive: true,
  });
  hooks.persist();
  if (show) hooks.review(plan);
}

function resume(id?: string): void {
  const workout = workoutOf(id);
  if (!hooks || !workout) return;
  const { plan, draft, clock } = workout;
  if (clock.review) hooks.review(plan);
  else hooks.open(plan, exerciseOf(draft, clock));
  TavoSessions.refresh();
}

/** The exercise in focus, as far as the draft still has it. */
export const exerciseOf = ({ sets }: StrengthDraft, { exercise = 0 }: WorkoutClock): number =>
  Math.max(0, Math.min(exercise, sets.length - 1));

/** Does something with the part for the phone's own notification, inside the phone app only. */
function onPhone(action: (part: typeof import('./workout-on-phone')) => unknown): void {
  if (hooks && nativeShell())
    phone.load().then(
      (part) => !app.opening() && action(part),
      () => {},
    );
}

const context = { current, hooks: () => hooks!, refresh };
export type WorkoutContext = typeof context;

function refresh(): void {
  if (hooks && current()) onPhone(({ follow }) => follow(context));
  TavoSessions.refresh();
}

function changed(): void {
  if (!hooks) return;
  refresh();
  onPhone(({ send }) => send(context));
}

function addRest(): void {
  const workout = current();
  if (!hooks || !workout) return;
  hooks.extend(workout.plan);
  changed();
}

/**
 * Connects the strength workout to everything else that is live. The workout hands its clocks to
 * `configure` when the application starts, and calls:
 *
 * - `started` when a clock starts, `changed` after every other change of a clock and of the sound;
 * - `refresh` with its own ticks;
 * - `nativeAlerts` when a rest ends: on `true` the phone rings itself and the page stays silent.
 *
 * In the rest panel `[data-workout-notice]`, `[data-workout-notifications]` and
 * `[data-workout-timing]` are filled from here.
 */
export const TavoActiveWorkout = {
  configure(next: WorkoutHooks): void {
    hooks = next;
    TavoSessions.connectStrength({
      descriptors,
      stop,
      resume,
      addRest,
      onScreen: ({ id }) => next.onScreen(id),
      close: next.close,
    });
  },
  refresh,
  changed,
  started(): void {
    onPhone(({ askOnce }) => askOnce(context));
    changed();
  },
  /** The page is drawn anew: the phone hears what is going on by now, also when that is nothing. */
  drawn(): void {
    onPhone(({ send }) => send(context));
    // Signed in, every second does.
    if (!accountId()) TavoSessions.refresh();
  },
  current,
  descriptors,
  resume,
  stop,
  nativeAlerts: (): boolean => phone.part?.allowed() ?? false,

  /** The buttons of the rest panel. */
  allowNotifications: (): void => onPhone(({ ask }) => ask(context)),
  allowTiming: (): void => onPhone(({ openTiming }) => openTiming(context)),
  /** The phone may have missed what changed meanwhile. */
  sendAgain(): void {
    onPhone(({ sendAgain }) => {
      sendAgain(context);
      tellPhoneAgain();
    });
  },
};
