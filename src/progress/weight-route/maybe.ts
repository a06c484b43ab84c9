import { later } from '../../kit/later';
import { TavoLifeCore } from '../../life/life-core';
import { accountId, app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { renewTarget } from '../../nutrition/energy/follow';
import { noteGoalBadges } from '../../rewards/announce';
import { check, record } from './outcomes';

const card = later(async () => (await import('./outcome-card')).TavoWeightRoute);

/**
 * Tells what became of one goal on the weight route, a reached one first; the others wait for another
 * time. It is noted before it is told, so nothing is told twice. Answers whether there was any.
 */
export function tellOutcome(): boolean {
  if (!app.user() || app.locked() || !TavoModules.enabled(app.logbook(), 'progress')) return false;
  if (app.catchingUp() || app.training() || document.querySelector('dialog[open]')) return false;
  // Nobody who takes a break is told what they missed meanwhile.
  const isPaused = TavoLifeCore.paused(app.logbook());
  const found = check(app.logbook()).filter(({ outcome }) => outcome === 'reached' || !isPaused);
  const outcome = found.find((one) => one.outcome === 'reached') ?? found[0];
  if (!outcome) return false;
  const { part } = card;
  if (!part) {
    const account = accountId();
    card.load().then(
      () => accountId() === account && tellOutcome(),
      // Without a connection the next quiet moment tries again.
      () => {},
    );
    return true;
  }
  const isKept = app.commit((next) => {
    record(next, [outcome]);
    renewTarget(next);
  });
  if (!isKept) return false;
  part.show(outcome);
  if (outcome.outcome === 'reached') noteGoalBadges();
  return true;
}
