import { clock } from '../../ground/clock';
import { TavoI18n } from '../../language';
import type { SessionFact } from './attention-core';

const { t } = TavoI18n;
const MINUTE = 60_000;
/** More rest than this is never added. */
const LONGEST_REST = 180_000;

/** A training that runs, rests or waits for its duration to be checked. Moments in milliseconds. */
export interface TrainingClaim {
  kind: 'strength' | 'sport';
  /** Dutch. */
  name: string;
  review: boolean;
  /** Of a strength workout: when its rest ends, 0 without one. */
  restEnd?: number;
  /** Of a strength workout: how long it has lasted. */
  seconds?: number;
}

export interface CookingNow {
  /** Dutch. */
  recipe: string;
  /** From 0. */
  step: number;
  /** When each started timer ends. */
  timers: readonly number[];
}

/** The sessions that are going on for the signed-in account. */
export interface LiveSessions {
  /** Running ones first, then the latest start. */
  trainingClaims(): readonly TrainingClaim[];
  activeSport(): { running: boolean; startedAt: number } | undefined;
  cooking(): CookingNow | undefined;
  addRest(): void;
  resume(kind: SessionFact['kind']): void;
}

const until = (moment: number, now: number): string => clock(Math.max(0, moment - now) / MINUTE);

function trainingFact(claim: TrainingClaim, live: LiveSessions, now: number): SessionFact {
  const { kind, review, restEnd = 0, seconds = 0 } = claim;
  const name = t(claim.name);
  if (kind === 'strength') {
    const value = restEnd > now ? `${t('Rust')} ${until(restEnd, now)}` : clock(seconds / 60);
    return { kind, name, value, rest: !review && restEnd - now < LONGEST_REST };
  }
  const sport = live.activeSport();
  return { kind, name, value: sport?.running ? until(now, sport.startedAt) : '', rest: false };
}

function cookingFact({ recipe, step, timers }: CookingNow, now: number): SessionFact {
  const running = timers.filter((end) => end > now);
  const value = () => {
    if (running.length > 0) return until(Math.min(...running), now);
    return timers.length > 0 ? t('Timer klaar') : `${t('Stap')} ${step + 1}`;
  };
  return { kind: 'cooking', name: t(recipe), value: value(), rest: false };
}

/** What the action centre tells of the live sessions: at most one training and one dish. */
export function sessionFacts(live: LiveSessions | undefined, now: number): SessionFact[] {
  const [training] = live?.trainingClaims() ?? [];
  const cooking = live?.cooking();
  return [
    ...(live && training ? [trainingFact(training, live, now)] : []),
    ...(cooking ? [cookingFact(cooking, now)] : []),
  ];
}
