import './plan.css';
import { PelaLibrary } from '../../../training/library';
import { TavoI18n } from '../../i18n';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { TrainingCore } from '../../logbook/core';
import { features } from '../features';
import { render } from '../render';
import { shell } from '../state';
import type { Screen } from '../views';
import { fixedPlan } from './fixed-plan';
import { sessionCard } from './session-card';

/** The personal plan as far as its own page is not there to show it. */
function personalSessions(): Markup {
  // Exercises of the library are explained in texts that arrive later.
  const waits = PelaLibrary.all.every(({ steps }) => steps.length === 0);
  if (waits) PelaLibrary.texts().then(render, () => {});
  return html`${TrainingCore.sessionKeys(shell.state).map((letter) => {
    const plan = TrainingCore.planFor(shell.state, letter);
    return sessionCard(letter, plan, TavoI18n.t(plan.subtitle));
  })}`;
}

export const plan: Screen = {
  title: 'Je schema',
  draw(section) {
    const personal = features.planPage?.();
    const isPersonal = shell.state.coaching?.complete === true;
    redraw(
      section,
      isPersonal ? (personal ?? personalSessions()) : html`${personal}${fixedPlan()}`,
    );
  },
};
