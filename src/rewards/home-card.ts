import './home-card.css';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import { app } from '../modules/app';
import { TavoModules } from '../modules/registry';
import type { BadgeState } from './badges-core';
import { lastKnown } from './earned';
import { medal } from './medal';
import { nameOf, progressText } from './words';

/** The badge that is nearest; among equals the smaller one. Nobody takes a break for a comeback. */
function nearest(badges: readonly BadgeState[]): BadgeState | undefined {
  const share = ({ progress, target }: BadgeState) => progress / target;
  return badges
    .filter(({ earned, metric }) => !earned && metric !== 'comeback')
    .sort((one, other) => share(other) - share(one) || one.target - other.target)[0];
}

/** Its place on Home, which this room fills by itself: Home is never drawn again for it. */
export const rewardsPlace = (): Markup | false =>
  TavoModules.allowed(app.logbook(), 'rewards') && html`<div id="home-rewards"></div>`;

export function drawRewardsCard(): void {
  const place = document.getElementById('home-rewards');
  if (place) redraw(place, card());
}

/** How many badges there are, and the one that is nearest. */
function card(): Markup {
  const result = lastKnown();
  // What was worked out before the first module was chosen holds no badge at all.
  if (!result?.badges.length)
    return html`<section class="card is-coming" aria-hidden="true"></section>`;
  const { badges, earned } = result;
  const next = nearest(badges);
  const shown = next ?? earned.at(-1) ?? badges[0]!;
  const count = earned.length;
  const title = () => {
    if (count === 0)
      return say('Elke stap mag gevierd worden.', 'Every step deserves a little celebration.');
    return count === 1
      ? say('1 moment om trots op te zijn', '1 moment to be proud of')
      : say(`${count} momenten om trots op te zijn`, `${count} moments to be proud of`);
  };
  return html`
    <section class="card home-rewards" aria-labelledby="home-rewards-title" translate="no">
      ${medal(shown, { earned: shown.earned })}
      <div class="stack is-tight">
        <p class="kicker">${say('JOUW BELONINGEN', 'YOUR REWARDS')}</p>
        <h2 id="home-rewards-title">${title()}</h2>
        <p class="small muted">${
          next
            ? `${say('Volgende mijlpaal', 'Next milestone')}: ${nameOf(next)} · ${progressText(next)}`
            : say(
                'Je collectie is compleet. Je routine gaat verder.',
                'Your collection is complete. Your routine continues.',
              )
        }</p>
        <button type="button" class="button is-small" data-rewards-open>${say('Mijn beloningen', 'My rewards')}${TavoIcons.icon('arrow-right', { size: 16 })}</button>
      </div>
    </section>`;
}
