import { clock } from '../../ground/clock';
import { say, TavoI18n } from '../../language';
import type { ActiveSport, TrainingClaim } from '../sessions/sessions';
import type { SessionFact } from './attention-core';

const { t } = TavoI18n;
const MINUTE = 60_000;
/** More rest than this is never added. */
const LONGEST_REST = 180_000;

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
  trainingClaims(): readonly Pick<
    TrainingClaim,
    'kind' | 'name' | 'review' | 'restEnd' | 'seconds'
  >[];
  activeSport(): Pick<ActiveSport, 'running' | 'startedAt'> | undefined;
  cooking(): CookingNow | undefined;
}

const until = (moment: number, now: number): string => clock(Math.max(0, moment - now) / MINUTE);

function trainingFact(
  claim: ReturnType<LiveSessions['trainingClaims']>[number],
  live: LiveSessions,
  now: number,
): SessionFact {
  const { kind, review, restEnd = 0, seconds = 0 } = claim;
  const name = t(claim.name);
  if (kind === 'strength') {
    const value =
      restEnd > now ? `${say('Rust', 'Rest')} ${until(restEnd, now)}` : clock(seconds / 60);
    return { kind, name, value, rest: !review && restEnd - now < LONGEST_REST };
  }
  const sport = live.activeSport();
  return { kind, name, value: sport?.running ? until(now, sport.startedAt) : '', rest: false };
}

function cookingFact({ recipe, step, timers }: CookingNow, now: number): SessionFact {
  const running = timers.filter((end) => end > now);
  const value = () => {
    if (running.length > 0) return until(Math.min(...running), now);
    return timers.length > 0
      ? say('Timer klaar', 'Timer done')
      : `${say('Stap', 'Step')} ${step + 1}`;
  };
  return { kind: 'cooking', name: t(recipe), value: value(), rest: false };
}

/** What the action centre tells of the live sessions: at most one training and one dish. */
export function sessionFacts(live: LiveSessions, now: number): SessionFact[] {
  const [training] = live.trainingClaims() ?? [];
  const cooking = live.cooking();
  return [
    ...(training ? [trainingFact(training, live, now)] : []),
    ...(cooking ? [cookingFact(cooking, now)] : []),
  ];
}
