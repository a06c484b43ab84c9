import { nativeShell } from '../../device/native';
import { watchClock } from '../../ground/set-back';
import { writeText } from '../../kit/dom';
import { say } from '../../language';
import { accountId, app } from '../../modules/app';
import { RecipeBook } from '../../recipes/library/book';
import { isLeftToOthers, ringOnce } from '../alerts/in-turn';
import { type Push, TavoTimerAlerts } from '../alerts/timer-alerts';
import { longClock } from '../sessions/long-clock';
import type { CookingSession, CookingTimer } from '../sessions/session-core/record';
import { TavoSessions } from '../sessions/sessions';
import { timerName, timerTitle } from './texts';

export const isRunning = ({ end }: CookingTimer, now = Date.now()): boolean => end > now;
export const isOver = ({ end }: CookingTimer, now = Date.now()): boolean => end > 0 && end <= now;

const keyOf = (session: CookingSession, timer: CookingTimer): string => `${session.id}.${timer.id}`;

export const recipeOf = (session: CookingSession) => RecipeBook.find(session.recipeId);

const pushOf = (session: CookingSession, timer: CookingTimer): Push => ({
  key: keyOf(session, timer),
  title: timerTitle(),
  body: timerName(timer, recipeOf(session)),
  due: timer.end,
});

/** What has to ring when no page is open. */
export function ringing(): Push[] {
  const session = TavoSessions.current();
  return session
    ? session.timers.filter((timer) => isRunning(timer)).map((timer) => pushOf(session, timer))
    : [];
}

/** Changes one timer of the dish and answers it. */
export function changeTimer(
  id: string,
  change: (timer: CookingTimer) => CookingTimer,
): CookingTimer | undefined {
  const next = TavoSessions.change(
    (session) =>
      session && {
        ...session,
        timers: session.timers.map((timer) => (timer.id === id ? change(timer) : timer)),
      },
  );
  return next?.timers.find((timer) => timer.id === id);
}

/** Tells the server of a timer that was started or stopped. */
export function settlePush(session: CookingSession, timer: CookingTimer): void {
  if (isRunning(timer)) {
    const { key, title, body, due } = pushOf(session, timer);
    void TavoTimerAlerts.schedule(key, title, body, due);
  } else void TavoTimerAlerts.cancel(keyOf(session, timer));
}

/** The phone rings by itself while its page sleeps. */
let tickedAt = Date.now();
function isInFront(now: number): boolean {
  const awake = now - tickedAt < 5000;
  tickedAt = now;
  return !nativeShell() || (awake && !document.hidden);
}

const putBack = watchClock();

/** The device put its clock back: no timer has more left than it lasts. */
function followTime(now: number): void {
  const back = putBack();
  if (!back) return;
  const isLate = ({ end, seconds }: CookingTimer) => end - now > seconds * 1000;
  TavoSessions.change(
    (session) =>
      session && {
        ...session,
        startedAt: Math.min(session.startedAt, now),
        timers: session.timers.map((one) => (isLate(one) ? { ...one, end: one.end - back } : one)),
      },
  );
}

/** Rings for every timer that ended; one tab does it, and only once. */
export function ring(now = Date.now()): void {
  followTime(now);
  const inFront = isInFront(now);
  const due = (timer: CookingTimer) =>
    isOver(timer, now) && !timer.done && !isLeftToOthers(timer.end, now);
  if (!TavoSessions.current()?.timers.some(due)) return;
  let over: CookingTimer[] = [];
  const session = TavoSessions.change((fresh) => {
    over = fresh?.timers.filter(due) ?? [];
    return fresh && over.length > 0
      ? { ...fresh, timers: fresh.timers.map((one) => (due(one) ? { ...one, done: true } : one)) }
      : fresh;
  });
  if (!session || over.length === 0) return;
  if (inFront) ringOnce('cooking', over.map((timer) => keyOf(session, timer) + timer.end).join());
  const names = over.map((timer) => timerName(timer, recipeOf(session)));
  // A message takes the place of the last, so they share one.
  app.notify(`${names.join(' · ')} · ${say('klaar', 'done')}`);
  for (const [index, timer] of over.entries())
    void TavoTimerAlerts.fire(
      keyOf(session, timer),
      timerTitle(),
      names[index]!,
      session.id,
      session.account,
    );
}

/** With the recipes switched off nothing rings; the dish itself waits until they are back. */
export function silence(): void {
  if (!accountId() || TavoSessions.current()) return;
  let silenced = false;
  TavoSessions.change((session) => {
    silenced = session?.timers.some(({ end }) => end > 0) ?? false;
    return session && silenced
      ? { ...session, timers: session.timers.map((one) => ({ ...one, end: 0, done: false })) }
      : session;
  });
  if (silenced) void TavoTimerAlerts.cancel();
}

const timeOf = (timer: CookingTimer, now = Date.now()): string =>
  isOver(timer, now)
    ? say('Klaar', 'Done')
    : longClock(isRunning(timer, now) ? (timer.end - now) / 1000 : timer.seconds);

export const leftOf = (timer: CookingTimer, now = Date.now()): number =>
  isRunning(timer, now) ? Math.min(1, (timer.end - now) / 1000 / timer.seconds) : 0;

export const stateOf = (timer: CookingTimer, now = Date.now()): string =>
  isOver(timer, now) ? 'is-done' : isRunning(timer, now) ? 'is-running' : '';

/** Every clock of the dish that is in sight; nothing else of it is touched. */
export function showTimes(now = Date.now()): void {
  for (const timer of TavoSessions.current()?.timers ?? [])
    for (const place of document.querySelectorAll(`[data-cook-time="${timer.id}"]`)) {
      writeText(place, timeOf(timer, now));
      const card = place.closest<HTMLElement>('[data-cook-state]');
      card?.classList.toggle('is-done', isOver(timer, now));
      card?.classList.toggle('is-running', isRunning(timer, now));
      card?.style.setProperty('--left', String(Math.round(leftOf(timer, now) * 1000) / 1000));
    }
}
