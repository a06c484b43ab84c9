import { nativeShell } from '../../device/native';
import { TavoI18n } from '../../language';
import { accountId } from '../../modules/app';
import { RecipeBook } from '../../recipes/library/book';
import { TavoChime } from '../alerts/chime';
import { wantsAlerts } from '../alerts/preference';
import type { LiveSession } from '../alerts/session-notifications';
import { TavoTimerAlerts } from '../alerts/timer-alerts';
import { followDish, openCooking, start } from '../cooking/cooking-mode';
import { timerName } from '../cooking/texts';
import { recipeOf, ring, ringing, showTimes, silence } from '../cooking/timers';
import { askAboutTraining, settleGuard } from './guard';
import { drawBar } from './session-bar';
import { TavoSessions } from './sessions';
import { tellPhone } from './sessions-on-phone';

// Everything that only matters while something is live: it arrives with the first session.

export const dismissTimerNote = TavoChime.dismissNote;
export const forgetDevice = TavoTimerAlerts.forgetDevice;
export { askAboutTraining, openCooking, start };

TavoTimerAlerts.configure(ringing);

/** What notifications and the phone app are told, the dish first. */
function sessions(): (LiveSession & { account: string; language: string })[] {
  const language = TavoI18n.language();
  const dish = TavoSessions.current();
  const sport = TavoSessions.trainingClaims()[0]?.kind === 'sport' && TavoSessions.activeSport();
  const timers = (wantsAlerts() && dish?.timers) || [];
  return [
    ...(dish
      ? [
          {
            kind: 'cooking' as const,
            account: dish.account,
            id: dish.id,
            startedAt: dish.startedAt,
            running: true,
            timers: timers
              .filter(({ end }) => end > 0)
              .map((timer) => ({
                id: timer.id,
                end: timer.end,
                name: timerName(timer, recipeOf(dish)),
              })),
            language,
          },
        ]
      : []),
    ...(sport ? [{ ...sport, language }] : []),
  ];
}

/** The strength workout while it runs or rests; a paused one needs no notification. */
const workout = (): LiveSession[] =>
  TavoSessions.trainingClaims()
    .filter(({ kind, running, restEnd }) => kind === 'strength' && (running || restEnd))
    .slice(0, 1)
    .map((claim) => ({ ...claim, name: TavoI18n.t(claim.name) }));

/** A dish whose recipe is no more can't be cooked on. */
function dropLostDish(): void {
  const dish = TavoSessions.current();
  if (dish && RecipeBook.recipes().length > 0 && !recipeOf(dish))
    TavoSessions.change(() => undefined);
}

let fetching = false;
/** Timers are called after the steps of their recipe: what rings waits until that came, or can't. */
let hasNames = false;

function fetchRecipes(): void {
  if (fetching || !TavoSessions.current()) return;
  fetching = true;
  RecipeBook.load()
    .catch(() => {
      fetching = false;
    })
    .then(() => {
      hasNames = true;
      TavoSessions.refresh();
    });
}

let account = accountId();

/** Who comes back in the same page finds the timers running, and hears them with the page closed too. */
function followAccount(): void {
  if (account === accountId()) return;
  account = accountId();
  void TavoTimerAlerts.catchUp();
}

/** Brings every display of what is live in line. */
export function refresh(): void {
  followAccount();
  if (account) {
    fetchRecipes();
    silence();
    dropLostDish();
    if (hasNames) ring();
  }
  settleGuard();
  followDish();
  showTimes();
  drawBar();
  if (nativeShell()) {
    if (hasNames || !TavoSessions.current()) tellPhone(sessions);
  } else {
    void TavoTimerAlerts.sessions('sessions', sessions());
    void TavoTimerAlerts.sessions('workout', workout());
  }
}
