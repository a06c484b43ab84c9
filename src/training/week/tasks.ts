/*
 * Draws the week's training page around the weekly card, with the plan and injury report above it
 * and the library and log below. The plan and log buttons carry only data attributes and no
 * handler of their own.
 */
import { TavoIcons } from '../../kit/icons';
import { html } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say } from '../../language';
import type { Screen } from '../../modules/feature';
import { PelaCoach } from '../plan/coach';
import { injuryReport } from '../safety/notices';
import { weeklyCard } from './week-card';

/** The trainings of this week. */
export const tasks: Screen = {
  title: 'Trainen',
  intro: 'Jouw plan. Jouw vooruitgang.',
  draw(section) {
    // Asks the browser's translator to leave this section alone; its labels already come through
    // say in the chosen language.
    section.translate = false;
    redraw(
      section,
      html`
        <div class="training-tools">
          <button type="button" class="button is-small" data-view="plan">${TavoIcons.icon('list')}${say('Bekijk je plan', 'See your plan')}</button>
          ${injuryReport()}
        </div>
        ${weeklyCard()}
        <div class="training-more">
          ${PelaCoach.libraryButton()}
          <button type="button" class="button is-small" data-open-log>${TavoIcons.icon('book')}${say('Trainingslogboek', 'Training log')}</button>
        </div>`,
    );
  },
};
