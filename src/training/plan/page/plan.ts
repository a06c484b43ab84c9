import './plan.css';
import { html, type Markup } from '../../../kit/markup';
import { redraw } from '../../../kit/redraw';
import { say } from '../../../language';
import { app } from '../../../modules/app';
import type { Screen } from '../../../modules/feature';
import { fixedPlan } from './fixed-plan';
import { personalPlan, planTools } from './personal-plan';

const invitation = (): Markup => html`
  <section class="card is-tint stack" translate="no">
    <div><h2>${say('Je bestaande schema blijft beschikbaar.', 'Your existing plan stays available.')}</h2>
    <p>${say('Doorloop het profiel om materiaal, sportkeuze en trainingstijden zelf in te stellen. Je eerdere trainingen blijven bewaard.', 'Go through the profile to set your own equipment, activities and training times. Your earlier workouts are kept.')}</p></div>
    ${planTools(false)}
  </section>`;

export const plan: Screen = {
  title: 'Je schema',
  draw(section) {
    const { coaching } = app.logbook();
    redraw(section, coaching?.complete ? personalPlan(coaching) : fixedPlan(invitation()));
  },
};
