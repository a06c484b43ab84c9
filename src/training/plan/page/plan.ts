import { app } from '../../../modules/app';
import type { Screen } from '../../../modules/feature';
import './plan.css';
import { html, type Markup } from '../../../kit/markup';
import { redraw } from '../../../kit/redraw';
import { TavoI18n } from '../../../language';
import { TrainingCore } from '../../../logbook';
import { PelaCoach } from '../coach';
import { fixedPlan } from './fixed-plan';
import { sessionCard } from './session-card';

/** The personal plan as far as its own page is not there to show it. */
const personalSessions = (): Markup =>
  html`${TrainingCore.sessionKeys(app.logbook()).map((letter) => {
    const plan = TrainingCore.planFor(app.logbook(), letter);
    return sessionCard(letter, plan, TavoI18n.t(plan.subtitle));
  })}`;

export const plan: Screen = {
  title: 'Je schema',
  draw(section) {
    const isPersonal = app.logbook().coaching?.complete === true;
    const fallback = html`${PelaCoach.libraryButton()}${isPersonal && personalSessions()}`;
    redraw(section, html`${fallback}${!isPersonal && fixedPlan()}`);
  },
};
