import './home.css';
import { TavoPrivacy } from '../cloud/consent/privacy';
import { addDays, type DayString, day, ordinal } from '../ground/days';
import { formatDay } from '../kit/dates';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import type { WeighIn } from '../logbook/types';
import { TavoModulesUI } from '../modules';
import { TavoModules } from '../modules/registry';
import { weightText } from '../progress/measurement/dialog';
import { due } from '../progress/measurement/weigh-in';
import { profileIncomplete } from '../shell/attention';
import { features } from '../shell/features';
import { shell } from '../shell/state';
import { isView, type Screen } from '../shell/views';
import { weeklyCard } from '../training/week/week-card';
import { greetingCard } from './greeting';

/** The places on Home, from top to bottom. */
const order = [
  ...(['profile', 'hero', 'life', 'modules', 'diary', 'actions', 'planned', 'week'] as const),
  ...(['quote', 'recipes', 'weight', 'rewards', 'charts'] as const),
];

const on = (module: string): boolean => TavoModules.enabled(shell.state, module);

/** What stands in each place; a card that has nothing to say draws nothing. */
const cards: Partial<Record<(typeof order)[number], () => Markup | false>> = {
  profile: profileCard,
  hero: greetingCard,
  modules: TavoModulesUI.notice,
  week: () => on('training') && weeklyCard(true),
  weight: () => on('progress') && weightCard(),
  actions: comingCard,
};

/** Says so when nothing of what somebody chose has a screen yet, rather than leaving Home bare. */
function comingCard(): Markup | false {
  const chosen = TavoModules.catalogue.filter(({ id }) => on(id));
  if (chosen.some(({ id, view }) => isView(view) || id === 'progress')) return false;
  const names = chosen.map(({ nl, en }) => say(nl, en)).join(', ');
  return html`
    <section class="card empty">
      ${TavoIcons.tile('sparkle', 'calm')}
      <h2>${say('Nog even geduld', 'Almost there')}</h2>
      <p>${say(`Hier wordt nog aan gewerkt: ${names}.`, `Still in the making: ${names}.`)}</p>
      ${
        !TavoPrivacy.restricted() &&
        html`<p>${say('Trainen staat wel al voor je klaar.', 'Training is ready for you now.')}</p>
        <button type="button" class="button is-primary" data-my-modules>${say('Onderdelen kiezen', 'Choose features')}</button>`
      }
    </section>`;
}

type Questions = 'editing' | 'training' | 'nutrition' | 'recipes';

/** The first questions that were left unfinished, as far as they can be answered here. */
function unfinished(): Questions | undefined {
  const { coaching, onboarding } = shell.state;
  if (profileIncomplete()) return 'training';
  if (features.openIntake && on('training') && coaching?.complete && onboarding?.training)
    return 'editing';
  if (features.calorieQuestions && on('diary') && onboarding?.nutrition) return 'nutrition';
  return features.recipeQuestions?.pending() ? 'recipes' : undefined;
}

const questionTexts: Record<Questions, readonly [dutch: string, english: string]> = {
  editing: [
    'Je huidige trainingsplan blijft actief totdat je je aangepaste plan bewaart.',
    'Your current training plan stays active until you save your updated plan.',
  ],
  training: [
    'Maak de vragen af om je persoonlijke trainingsplan te kunnen gebruiken.',
    'Finish the questions to use your personal training plan.',
  ],
  nutrition: [
    'Je persoonlijke caloriedoel is nog niet ingesteld.',
    'Your personal calorie target is not set yet.',
  ],
  recipes: [
    'Je recepten zijn nog niet afgestemd op je huishouden en eetvoorkeuren.',
    'Your recipes are not yet tailored to your household and food preferences.',
  ],
};

const questionButtons: Record<Questions, string> = {
  editing: 'data-coach-intake',
  training: 'data-coach-intake',
  nutrition: 'data-calorie-estimate',
  recipes: 'data-recipe-onboarding',
};

function profileCard(): Markup | false {
  const questions = unfinished();
  if (!questions) return false;
  const editing = questions === 'editing';
  const saved = questions !== 'training' || shell.state.onboarding?.training !== undefined;
  return html`
    <section class="card is-tint stack" data-pending="profile">
      <div>
        <p class="kicker">${
          editing
            ? say('Je profiel · wijzigingen bewaard', 'Your profile · changes saved')
            : say('Jouw start · nog niet afgerond', 'Your setup · not finished')
        }</p>
        <h2>${
          editing
            ? say('Ga verder met je profiel', 'Continue editing your profile')
            : say('Maak je start af', 'Finish your setup')
        }</h2>
      </div>
      <p>${saved && say('Je antwoorden en je plek zijn bewaard. ', 'Your answers and your place are saved. ')}${say(...questionTexts[questions])}</p>
      <button type="button" class="button is-primary" ${questionButtons[questions]}>${
        saved
          ? say('Verder met vragenlijst', 'Continue your questions')
          : say('Startvragen invullen', 'Start your setup')
      } →</button>
    </section>`;
}

/** The weigh-ins of the last twelve weeks as a line; nothing before there are two. */
function weightLine(past: readonly WeighIn[], today: DayString): Markup | false {
  const first = addDays(today, -84);
  const recent = past.filter(({ date }) => date >= first);
  if (recent.length < 2) return false;
  const weights = recent.map(({ kg }) => kg);
  const middle = (Math.min(...weights) + Math.max(...weights)) / 2;
  // Small changes stay small: the picture never spans less than two kilos.
  const span = Math.max(2, Math.max(...weights) - Math.min(...weights));
  const start = ordinal(recent[0]!.date);
  const days = ordinal(recent.at(-1)!.date) - start;
  const points = recent.map(({ date, kg }) => {
    const x = (100 * (ordinal(date) - start)) / days;
    return `${x.toFixed(1)},${(26 - (36 * (kg - middle)) / span).toFixed(1)}`;
  });
  return html`<svg class="weight-line" viewBox="0 0 100 52" preserveAspectRatio="none" aria-hidden="true">
      <polygon points="0,52 ${points.join(' ')} 100,52"/>
      <polyline points="${points.join(' ')}" vector-effect="non-scaling-stroke"/>
    </svg>`;
}

function weightCard(): Markup {
  const today = day();
  const past = shell.state.weights
    .filter(({ date }) => date <= today)
    .sort((one, other) => ordinal(one.date) - ordinal(other.date));
  const latest = past.at(-1);
  const state = () => {
    if (due(shell.state, today))
      return say('Tijd voor je wekelijkse meting?', 'Time for your weekly weigh-in?');
    return latest
      ? `${say('Laatst gemeten: ', 'Last measured: ')}${formatDay(latest.date, { day: 'numeric', month: 'long' })}`
      : say('Nog geen meting', 'No measurement yet');
  };
  return html`
    <section class="card stack home-weight" aria-labelledby="home-weight-title">
      <div class="card-head">
        <h2 id="home-weight-title">${say('Voortgang', 'Progress')}</h2>
        ${isView('progress') && html`<button type="button" class="button is-plain is-small" data-view="progress">${say('Bekijk je voortgang', 'See your progress')}</button>`}
        ${latest && html`<span class="figure">${weightText(latest.kg)}</span>`}
      </div>
      ${weightLine(past, today)}
      <div class="row is-wrap">
        ${TavoIcons.tile('scale', 'calm')}
        <span class="list-text"><strong>${say('Meetmoment', 'Weigh-in')}</strong><small>${state()}</small></span>
        <button type="button" class="button is-small" id="dashboard-measure" aria-label="${say('Meetmoment toevoegen', 'Add a weigh-in')}">${TavoIcons.icon('plus')}${say('Toevoegen', 'Add')}</button>
      </div>
    </section>`;
}

export const home: Screen = {
  title: 'Tavomi.',
  draw(section) {
    section.translate = false;
    redraw(section, html`${order.map((place) => cards[place]?.())}`);
  },
};
