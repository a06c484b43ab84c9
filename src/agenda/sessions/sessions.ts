import { later } from '../../kit/later';
import { say } from '../../language';
import type { PlanLetter } from '../../logbook/types';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { changeCooking, cookingOf, followCooking } from './cooking-store';
import type { CookingSession } from './session-core/record';
import { tellPhone } from './sessions-on-phone';

/** A training that runs, rests, is paused or waits for its duration to be checked. */
export interface TrainingClaim {
  kind: 'strength' | 'sport';
  /** Of the strength draft, or of the sport's clock. */
  id: string;
  account: string;
  /** Dutch. */
  name: string;
  /** Its clock runs. */
  running: boolean;
  /** It was stopped and its duration waits to be checked. */
  review: boolean;
  /** The moment it was last started, 0 when unknown. */
  startedAt: number;
  /** The rest of a strength workout: the moment it ends (0 without one), and whether it just did. */
  restEnd?: number;
  ready?: boolean;
  /** Of a strength workout: how long it has lasted. */
  seconds?: number;
  plan?: PlanLetter;
}

/** The sport whose clock runs or waits to be checked. */
export interface ActiveSport {
  kind: 'sport';
  id: string;
  account: string;
  name: string;
  /** Moved back by what was counted before, so that a clock can run from it. */
  startedAt: number;
  running: boolean;
  timers: readonly [];
}

/** What the registry asks of the strength workout; `TavoActiveWorkout` answers it. */
interface StrengthSessions {
  descriptors(): readonly TrainingClaim[];
  /** Stops the clock; the duration then waits to be checked, at once when `show` is on. */
  stop(id: string, show: boolean): void;
  /** Shows that workout, or the present one. */
  resume(id?: string): void;
  /** One more minute of rest. */
  addRest(): void;
  /** The screen shows this very workout. */
  onScreen(claim: TrainingClaim): boolean;
  /** Closes its screens, the check-in before it and the questions about the plan included. */
  close(): void;
}

/** What the registry asks of the clocks of other sports; `PelaCoach` answers it. */
export interface SportSessions {
  sessionDescriptors(): readonly TrainingClaim[];
  activeSession(): ActiveSport | undefined;
  stopSession(id: string, show: boolean): void;
  resumeSession(id?: string): void;
  /** Closes the screen with its clock, which runs on. */
  close(): void;
}

export type SessionKind = TrainingClaim['kind'] | 'cooking';

let strength: StrengthSessions | undefined;
let sport: SportSessions | undefined;

/** Everything that only matters while something is live. */
export const live = later(() => import('./live'));

const trains = (): boolean =>
  accountId() !== undefined && TavoModules.enabled(app.logbook(), 'training');

/** All trainings of the account: running ones first, then the latest start. */
function trainingClaims(): TrainingClaim[] {
  if (!trains()) return [];
  const claims = [...(strength?.descriptors() ?? []), ...(sport?.sessionDescriptors() ?? [])];
  return claims.sort((a, b) => Number(b.running) - Number(a.running) || b.startedAt - a.startedAt);
}

/** What the account is cooking on this device. */
function current(): CookingSession | undefined {
  const account = accountId();
  return account !== undefined && TavoModules.enabled(app.logbook(), 'recipes')
    ? cookingOf(account)
    : undefined;
}

const isTheSame = (one: TrainingClaim, kind: string, id: string): boolean =>
  one.kind === kind && one.id === id;

const find = (kind: string, id: string): TrainingClaim | undefined =>
  trainingClaims().find((claim) => isTheSame(claim, kind, id));

function stop({ kind, id }: TrainingClaim, show: boolean): void {
  if (show) closeTrainings();
  if (kind === 'strength') strength?.stop(id, show);
  else sport?.stopSession(id, show);
}

function closeTrainings(): void {
  strength?.close();
  sport?.close();
}

let repairing = false;

/** Only one body trains: when two clocks run, as after an old mistake, the first one keeps going. */
function stopDoubles(): void {
  if (repairing) return;
  const now = Date.now();
  const [, ...doubles] = trainingClaims().filter(
    ({ running, restEnd = 0 }) => running || restEnd > now,
  );
  if (doubles.length === 0) return;
  repairing = true;
  try {
    for (const claim of doubles) stop(claim, false);
  } finally {
    repairing = false;
  }
  app.notify(
    say(
      'Er liepen meerdere trainingen. De eerdere trainingen zijn gepauzeerd; je invoer blijft bewaard.',
      'Several workouts were running. Earlier workouts have been paused; your entries are preserved.',
    ),
  );
}

/**
 * Whether this training may start its clock now. When another one still runs, rests, is paused or
 * waits to be checked, the answer is no and the user is asked what to do with that one.
 */
function allowTraining(kind: TrainingClaim['kind'], id: string): boolean {
  if (!trains()) return false;
  stopDoubles();
  const claims = trainingClaims();
  if (claims.some((claim) => claim.running && isTheSame(claim, kind, id))) return true;
  const other = claims.find((claim) => !isTheSame(claim, kind, id));
  if (!other) return true;
  const account = accountId();
  void live.use(({ askAboutTraining }) => {
    if (accountId() === account) askAboutTraining(other);
  });
  return false;
}

/** Goes back to what is live. */
function resume(kind: SessionKind, id?: string): void {
  if (kind === 'strength') strength?.resume(id);
  else if (kind === 'sport') sport?.resumeSession(id);
  else void live.use(({ openCooking }) => openCooking());
}

/** Brings every live display in line; cheap enough for a few times a second. */
function refresh(): void {
  // Whoever is about to be here may have left something going on.
  if (app.opening()) return;
  if (accountId()) stopDoubles();
  if (live.part) live.part.refresh();
  else if (trainingClaims().length > 0 || current()) live.load().then(refresh, () => {});
  else tellPhone(() => []);
}

/**
 * Knows every session that is going on for the signed-in account, and lets one training run at a
 * time. How a training takes part:
 *
 * - The strength workout hands its clocks to `TavoActiveWorkout.configure`, which connects itself.
 *   Other sports call `TavoSessions.connectSport(PelaCoach)`. Both do so when the application starts
 *   (`feature.start`), not when their screen arrives, because a clock may run since the last visit.
 * - Before any clock starts, rest included: `if (!TavoSessions.allowTraining('sport', id)) return;`
 *   On `false` a dialog tells about the other training; whoever asked does nothing more.
 * - After a clock started, stopped or was thrown away: `TavoSessions.refresh()`.
 *
 * The bar, the notifications and the action centre follow by themselves.
 */
export const TavoSessions = {
  connectStrength(sessions: StrengthSessions): void {
    strength = sessions;
  },
  connectSport(sessions: SportSessions): void {
    sport = sessions;
  },

  trainingClaims,
  activeSport: (): ActiveSport | undefined => (trains() ? sport?.activeSession() : undefined),
  allowTraining,
  /** A training by its kind and id, as it is now. */
  find,
  stop,
  resume,
  addRest: (): void => strength?.addRest(),
  onScreen: (claim: TrainingClaim): boolean =>
    claim.kind === 'strength' && strength?.onScreen(claim) === true,
  closeTrainings,

  current,
  /** Changes what the account is cooking; nothing while nobody is signed in. */
  change(
    change: (session: CookingSession | undefined) => CookingSession | undefined,
  ): CookingSession | undefined {
    const account = accountId();
    return account === undefined ? undefined : changeCooking(account, change);
  },
  followCooking,

  refresh,
  /** The device keeps nothing of this account any more. */
  forget(account: string): void {
    changeCooking(account, () => undefined);
    refresh();
  },
};
