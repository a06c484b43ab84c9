import './plan.css';
import { html, type Markup } from '../../../kit/markup';
import { redraw } from '../../../kit/redraw';
import { TavoI18n } from '../../../language';
import { TrainingCore } from '../../../logbook';
import { features } from '../../../shell/features';
import { shell } from '../../../shell/state';
import type { Screen } from '../../../shell/views';
import { PelaCoach } from '../coach';
import { fixedPlan } from './fixed-plan';
import { sessionCard } from './session-card';

/** The personal plan as far as its own page is not there to show it. */
const personalSessions = (): Markup =>
  html`${TrainingCore.sessionKeys(shell.state).map((letter) => {
    const plan = TrainingCore.planFor(shell.state, letter);
    return sessionCard(letter, plan, TavoI18n.t(plan.subtitle));
  })}`;

export const plan: Screen = {
  title: 'Je schema',
  draw(section) {
    const isPersonal = shell.state.coaching?.complete === true;
    const own = features.planPage?.();
    const fallback = html`${PelaCoach.libraryButton()}${isPersonal && personalSessions()}`;
    redraw(section, html`${own ?? fallback}${!isPersonal && fixedPlan()}`);
  },
};
