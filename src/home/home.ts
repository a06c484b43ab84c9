/*
 * Composes the home screen from cards that the features supply, each for a named place. A narrow
 * screen gets the places in their fixed order, a wide one gets two columns with the rest above and
 * below. `unfinished` decides which questions are still open, and both the profile card and the
 * length of the first part follow from it. Drawing goes through `staged`, which is given the full
 * content and that shorter first part.
 */
import { app } from '../modules/app';
import type { Screen } from '../modules/feature';
import './home.css';
import { TavoIcons } from '../kit/icons';
import { type Content, html, type Markup } from '../kit/markup';
import { say } from '../language';
import { type HomePlace, homePlaces } from '../modules/places';
import { TavoModules } from '../modules/registry';
import { Staged } from '../modules/staged';
import { questionsWait } from '../nutrition/energy/goal';

const on = (module: string): boolean => TavoModules.enabled(app.logbook(), module);

/** The questions of the personal plan can be answered and were not all. */
export const profileIncomplete = (): boolean =>
  app.asks('training') &&
  app.user() !== undefined &&
  on('training') &&
  !app.logbook().coaching?.complete;

type Questions = 'editing' | 'training' | 'nutrition' | 'recipes';

/** The first questions that were left unfinished, as far as they can be answered here. */
function unfinished(): Questions | undefined {
  const { coaching, onboarding } = app.logbook();
  // The first match wins, as the card has room for one matter: whoever has open training questions
  // hears nothing of the calorie target until those are done.
  if (profileIncomplete()) return 'training';
  // The plan is complete, yet there are answers under `onboarding`: a finished profile is being
  // changed.
  if (app.asks('training') && on('training') && coaching?.complete && onboarding?.training)
    return 'editing';
  if (app.asks('nutrition') && questionsWait(app.logbook())) return 'nutrition';
  // The recipe questions are found by the `recipes` prompt of a feature, so home need not import
  // that feature. If none has the prompt, or it has no `halfway`, nothing is open.
  const recipes = app.features().find(({ prompts }) => prompts && 'recipes' in prompts);
  return recipes?.halfway?.() ? 'recipes' : undefined;
}

/**
 * `profileCard` spreads a pair into `say`, so Dutch comes first. With a new kind of question the
 * `Record` type makes the compiler ask for a text here and a button below.
 */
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

export function profileCard(): Markup | false {
  const questions = unfinished();
  if (!questions) return false;
  const editing = questions === 'editing';
  // The other kinds count as saved. Training questions without an entry in `onboarding` drop the
  // sentence about saved answers, and the button then says to start instead of to continue.
  const saved = questions !== 'training' || app.logbook().onboarding?.training !== undefined;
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
      }${TavoIcons.icon('arrow-right')}</button>
    </section>`;
}

/** Beside each other on a wide screen; a phone shows them in their own order. */
const columns: readonly (readonly HomePlace[])[] = [
  ['diary', 'week', 'weight'],
  ['planned', 'actions', 'quote', 'recipes', 'rewards'],
];
/**
 * Where `matchMedia` does not exist this is undefined, and the screen counts as narrow.
 */
const isWide = globalThis.matchMedia?.('(min-width: 900px)');

/**
 * It has to stay one named function: `draw` adds it each time, and the same listener is registered
 * once.
 */
function followWidth(): void {
  if (app.view() === 'home') app.redraw();
}

const cards = (place: HomePlace): Content => app.features().map((room) => room.home?.[place]?.());

/** What a phone shows without scrolling; unfinished questions take the room of the ways in. */
const firstScreenful = (): readonly HomePlace[] =>
  homePlaces.slice(0, homePlaces.indexOf(unfinished() ? 'diary' : 'actions') + 1);

function content(): Markup {
  if (!isWide?.matches) return html`${homePlaces.map(cards)}`;
  const beside = columns.flat();
  // Places outside the columns are split at this index: in an order x, diary, y, rewards, z, both
  // x and y go above the columns and z goes below.
  const last = homePlaces.findLastIndex((place) => beside.includes(place));
  const alone = (place: HomePlace) => !beside.includes(place);
  return html`
    ${homePlaces.slice(0, last).filter(alone).map(cards)}
    <div class="home-columns">${columns.map((places) => html`<div>${places.map(cards)}</div>`)}</div>
    ${homePlaces.slice(last).filter(alone).map(cards)}`;
}

/**
 * The first part follows the order of a phone, which the columns do not keep, so on a wide screen
 * this gives undefined.
 */
const staged = new Staged('home', content, () =>
  isWide?.matches ? undefined : html`${firstScreenful().map(cards)}`,
);

export const home: Screen = {
  title: 'Tavomi.',
  enter: (focus) => staged.enter(focus),
  draw(section) {
    // Not before: pages without the application load this file too.
    isWide?.addEventListener('change', followWidth);
    // Keeps browser translation off the section, whose words already go through `say`.
    section.translate = false;
    staged.draw(section);
  },
};
