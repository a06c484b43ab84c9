/*
 * Builds the wizard question in which somebody ticks sports, sets how often a week for each and
 * tells their experience with strength training. The intake of the talk is the state behind it:
 * `draw` and `rest` turn it into cards, and `read` puts the form's answers back through
 * `chooseSports`, which also keeps the session times. `follow` only shows and hides parts of the
 * form, while `check` refuses a form without a tick and then has the whole intake validated.
 * Because the less common cards may be left out by `draw`, `rest` has to add them before they can
 * be ticked.
 */
import { TavoIcons } from '../../../../kit/icons';
import { fill, html, type Markup } from '../../../../kit/markup';
import { say, TavoI18n } from '../../../../language';
import { PelaSports, type Sport } from '../../../sports/sports';
import { type Experience, type Intake, PelaCoachCore } from '../../coach-core';
import { AnswerError, chosen, type Reply, replies, segments, sportName, times } from '../answers';
import type { Question } from './question';
import { chooseSports } from './talk-core';

/**
 * Each title and text is a pair of Dutch and English. `experienceReplies` falls back on 'beginner'
 * as long as the intake holds no answer.
 */
export const experiences: readonly (Reply & { value: Experience })[] = [
  {
    value: 'beginner',
    title: ['Beginner', 'Beginner'],
    text: ['Of opnieuw beginnen', 'Or starting again'],
  },
  {
    value: 'regular',
    title: ['Regelmatig', 'Regular'],
    text: ['Techniek bekend', 'Familiar with the technique'],
  },
  {
    value: 'experienced',
    title: ['Ervaren', 'Experienced'],
    text: ['Zelfstandig trainen', 'Training independently'],
  },
];

export const experienceReplies = (experience: Experience | undefined): Markup =>
  replies(
    ['Ervaring met krachttraining', 'Experience with strength training'],
    'experience',
    experiences,
    experience ?? 'beginner',
  );

/** How many times a week. */
const countChoice = (sport: string, count: number): Markup =>
  segments(
    `count-${sport}`,
    `${sportName(sport)}: ${say('aantal keer per week', 'times a week')}`,
    times,
    count,
  );

function sportCard({ id, focus, benefit, needs }: Sport, { sports = {} }: Intake): Markup {
  // The number of stored session times is the weekly count, so `[30, 30]` means twice a week and a
  // sport that is absent counts as 0.
  const sessions = sports[id]?.length ?? 0;
  const about = `about-${id}`;
  // A sport without sessions gets a hidden count that is already set: 2 for strength, 1 for
  // another sport. Ticking the card therefore shows a usable number at once.
  return html`
    <div class="sport-choice" data-sport-card="${id}">
      <div class="row">
        <label class="reply">
          <input type="checkbox" name="sport" value="${id}"${sessions > 0 && html` checked`}>
          ${TavoIcons.icon(TavoIcons.sport(id), { size: 26, stroke: 1.9 })}
          <span><strong>${sportName(id)}</strong><small>${TavoI18n.t(focus)}</small></span>
          <i aria-hidden="true">${TavoIcons.icon('check', { size: 16, stroke: 3 })}</i>
        </label>
        <button type="button" class="icon-button" data-info-toggle="${about}" aria-expanded="false" aria-label="${say('Over deze sport', 'About this activity')}: ${sportName(id)}">${TavoIcons.icon('info')}</button>
      </div>
      <div id="${about}" class="small" hidden><p>${TavoI18n.t(benefit)}</p><p class="muted">${TavoI18n.t(needs)}</p></div>
      <div data-count${sessions === 0 && html` hidden`}>${countChoice(id, sessions || (id === 'strength' ? 2 : 1))}</div>
    </div>`;
}

/**
 * This list only decides which cards stand above the fold; their order on the page is that of
 * `PelaSports.all`.
 */
const first = ['strength', 'walk', 'running', 'cycling'];
const others = PelaSports.all.filter(({ id }) => !first.includes(id));
const otherCards = (intake: Intake): Markup =>
  html`${others.map((sport) => sportCard(sport, intake))}`;

export const sports: Question = {
  title: ['Hoe beweeg jij graag?', 'How do you like to move?'],
  label: ['Jouw beweging', 'Your activities'],
  lead: [
    'Kies wat je graag doet en hoe vaak. De tijd geef je hierna per training aan.',
    'Choose your activities and how often. Next, set a duration for each session.',
  ],
  draw({ intake }) {
    // The fold starts open when one of its sports is in the intake, and only then are its cards
    // drawn here. Otherwise its stack stays empty for `rest` to fill.
    const open = others.some(({ id }) => intake.sports?.[id]);
    return html`
      <div class="stack is-tight">${PelaSports.all.filter(({ id }) => first.includes(id)).map((sport) => sportCard(sport, intake))}</div>
      <details class="fold" id="coach-sports"${open && html` open`}><summary>${say('Bekijk alle sporten', 'See all activities')}</summary>
        <div class="stack is-tight">${open && otherCards(intake)}</div></details>
      <div data-experience>${experienceReplies(intake.experience)}</div>`;
  },
  rest(form, { intake }) {
    // `:empty` matches only a stack that `draw` left without cards, so the cards are not added a
    // second time. Whitespace inside that div in the template would stop the match.
    const place = form.querySelector('#coach-sports > .stack:empty');
    if (place) fill(place, otherCards(intake));
  },
  read(fields, { intake }) {
    intake.experience = (chosen(fields, 'experience') as Experience) ?? intake.experience;
    // Only ticked sports are listed, so the hidden counts of the others are ignored. A count that
    // is missing, zero or not a number becomes 1.
    const counts = (fields.getAll('sport') as string[]).map((id) => [
      id,
      Number(fields.get(`count-${id}`)) || 1,
    ]);
    // Until something is ticked again, what was chosen stays in the draft.
    if (counts.length > 0) chooseSports(intake, Object.fromEntries(counts));
  },
  follow(form) {
    // Hiding does not take a field out of the form: `read` still takes the experience when
    // strength is not ticked.
    for (const card of form.querySelectorAll<HTMLElement>('[data-sport-card]'))
      card.querySelector<HTMLElement>('[data-count]')!.hidden =
        !card.querySelector<HTMLInputElement>('[name="sport"]')!.checked;
    form.querySelector<HTMLElement>('[data-experience]')!.hidden =
      !form.querySelector<HTMLInputElement>('[value="strength"]')!.checked;
  },
  check({ intake }, form) {
    // The form is asked and not the intake, because `read` leaves the earlier sports in the draft
    // when nothing is ticked, and those could pass validation.
    if (!form.querySelector('[name="sport"]:checked'))
      throw new AnswerError('Kies minstens één activiteit.', 'Choose at least one activity.');
    PelaCoachCore.validateIntake(intake);
  },
};
