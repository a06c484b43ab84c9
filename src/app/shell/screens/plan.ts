/*
 * Draws the page of the training plan, whose content depends on whether coaching is complete and
 * whether `features` names a plan page.
 */
import './plan.css';
import { PelaCoach } from '../../../training/coach';
import { TavoI18n } from '../../i18n';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { TrainingCore } from '../../logbook/core';
import { features } from '../features';
import { shell } from '../state';
import type { Screen } from '../views';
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
    // Undefined when no plan page is named; the library button, with the personal sessions if
    // coaching is complete, then takes its place.
    const own = features.planPage?.();
    const fallback = html`${PelaCoach.libraryButton()}${isPersonal && personalSessions()}`;
    // The fixed plan depends on coaching alone, so it also follows a plan page that is named.
    redraw(section, html`${own ?? fallback}${!isPersonal && fixedPlan()}`);
  },
};
