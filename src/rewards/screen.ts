/*
 * Draws the page with the collection of badges, and the dialog that tells about one of them. Each
 * draw of the page takes one analysis from `earned()` and hands it to the hero, the routine cards
 * and the collection, so their counts agree. Two values are kept between draws: the chosen filter
 * and the id of the badge in the dialog. Choosing a filter asks the app for a redraw; opening a
 * badge stores its id first, and the dialog reads it back when it draws. The buttons only carry
 * data attributes, and the exported functions change the state.
 */
import './screen.css';
import { formatDay } from '../kit/dates';
import { closeButton, dialogOf } from '../kit/dialog';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import { app } from '../modules/app';
import type { Screen } from '../modules/feature';
import type { Analysis, BadgeState, RewardCategory, RewardMetric } from './badges-core';
import { earned, shows } from './earned';
import { medal } from './medal';
import { categoryName, nameOf, progressText, unitOf } from './words';

type Filter = 'all' | 'earned' | RewardCategory;
/**
 * Held by the module and not by the markup, so the choice outlasts a redraw. `forgetScreen` puts
 * it back.
 */
let filter: Filter = 'all';

const isOn = (category: RewardCategory): boolean => shows(app.logbook(), category);
/**
 * Only an explicit false counts as off. Without a record yet the answer is on, which is also what
 * a new record starts with.
 */
const celebrates = (): boolean => app.logbook().rewards?.celebrations !== false;

/**
 * Hidden from screen readers, because the tile's label and the dialog give the state as text.
 */
const bar = ({ progress, target }: BadgeState): Markup =>
  html`<progress max="${target}" value="${progress}" aria-hidden="true"></progress>`;

/** The badge earned last; among those of one day the last of the catalogue. */
const latest = (list: readonly BadgeState[]): BadgeState | undefined =>
  list.reduce<BadgeState | undefined>(
    (best, one) => (best && (best.earnedOn ?? '') > (one.earnedOn ?? '') ? best : one),
    undefined,
  );

function hero({ badges, earned }: Analysis): Markup {
  // With nothing earned yet the first badge takes the place, and its own `earned` flag then draws
  // it locked. The list must hold at least one badge, since `medal` and `nameOf` read its fields.
  const shown = latest(earned) ?? badges[0]!;
  return html`
    <section class="card is-deep rewards-hero">
      <div class="stack is-tight">
        <p class="kicker">${say('KLEINE STAPPEN. ECHTE MIJLPALEN.', 'SMALL STEPS. REAL MILESTONES.')}</p>
        <h2>${say('Dit heb jij opgebouwd.', 'Look what you’re building.')}</h2>
        <p class="muted">${say(
          'Een reeks is mooi. Terugkomen ook. Vier wat lukt en bouw op jouw tempo verder.',
          'A streak is great. Coming back matters too. Celebrate what works and keep building at your own pace.',
        )}</p>
        <p class="rewards-count"><span class="figure is-huge">${earned.length}</span> ${say(`van ${badges.length} beloningen behaald`, `of ${badges.length} rewards earned`)}</p>
      </div>
      <figure class="${earned.length > 0 && 'is-earned'}">${medal(shown, { large: true, earned: shown.earned })}<figcaption>${nameOf(shown)}</figcaption></figure>
    </section>`;
}

/**
 * Each card depends on its own category: when that is off, the condition yields false in place of
 * markup. With both off the wrapper stays, without cards.
 */
function routines({ water, currentWeek }: Analysis): Markup {
  const { done, total, status } = currentWeek;
  return html`
    <div class="rewards-routines">
      ${
        isOn('water') &&
        html`<section class="card">
          ${TavoIcons.tile('drop', 'water')}<h3>Water</h3>
          <p><span class="figure">${water.current}</span> ${water.current === 1 ? say('dag in de flow', 'day in a row') : say('dagen in de flow', 'days in a row')}</p>
          <p class="small muted">${say('Je huidige waterreeks', 'Your current water streak')}</p>
        </section>`
      }
      ${
        isOn('training') &&
        html`<section class="card">
          ${TavoIcons.tile('dumbbell', 'strength')}<h3>${say('Beweging', 'Movement')}</h3>
          <p><span class="figure">${done}/${total}</span> ${say('trainingen deze week', 'sessions this week')}</p>
          <p class="small muted">${status === 'paused' ? say('Ruimte voor rust', 'Room for rest') : say('Alle actieve trainingen', 'All active sessions')}</p>
        </section>`
      }
    </div>`;
}

/**
 * The aria-label replaces the button's content for screen readers, so it has to carry both the
 * name and the state. For an open badge the state is its progress, such as 3/7 with the unit.
 */
function tile(badge: BadgeState): Markup {
  const { id, earned, target, metric, progress } = badge;
  const state = earned ? say('Behaald', 'Earned') : progressText(badge);
  // Both water metrics count in days, so the unit alone cannot tell them apart: a target of 7
  // reads "7 days · in a row" for a streak and "7 days" for a total.
  const inARow = metric === 'waterStreak' || metric === 'weekStreak';
  return html`
    <button type="button" class="card reward-tile" data-reward="${id}" aria-label="${nameOf(badge)} · ${state}">
      <span class="reward-state">${earned ? html`✓ ${state}` : say('Nog te ontdekken', 'Still to discover')}</span>
      ${medal(badge, { earned })}
      <strong>${nameOf(badge)}</strong>
      <small>${target} ${unitOf(badge)}${inARow && say(' · op rij', ' · in a row')}</small>
      ${bar(badge)}
      <small>${earned ? say('Van jou', 'Yours') : `${progress} / ${target}`}</small>
    </button>`;
}

/**
 * Reads the module's filter, so the outcome changes with `chooseFilter` and not with the badge
 * alone.
 */
const passes = ({ earned, category }: BadgeState): boolean => {
  if (filter === 'all') return true;
  // 'earned' cuts across the categories. Any other value here is a category, which lets through
  // its open badges as well as its earned ones.
  return filter === 'earned' ? earned : category === filter;
};

function filters(): Markup {
  // Built anew at each draw, so the names follow the current language and a category that is off
  // gets no chip. The first item of each pair comes back through `data-reward-filter` and must be
  // a value of `Filter`.
  const choices: (readonly [Filter, string])[] = [
    ['all', say('Alles', 'All')],
    ['earned', say('Behaald', 'Earned')],
    ...(['water', 'training', 'goal'] as const)
      .filter(isOn)
      .map((category) => [category, categoryName(category)] as const),
  ];
  return html`
    <div class="chips" role="group" aria-label="${say('Beloningen filteren', 'Filter rewards')}">${choices.map(
      ([id, name]) =>
        html`<button type="button" class="chip" data-reward-filter="${id}" aria-pressed="${String(filter === id)}">${name}</button>`,
    )}</div>`;
}

const collection = ({ badges, earned }: Analysis): Markup => {
  // Only the grid is filtered. The count in the heading keeps to the whole collection: with 4 of
  // 30 earned it says 4 / 30 under every filter.
  const shown = badges.filter(passes);
  return html`
    <div class="card-head rewards-head">
      <div><p class="kicker">${say('JOUW COLLECTIE', 'YOUR COLLECTION')}</p>
        <h2>${say('Iets om naartoe te werken.', 'Something to work towards.')}</h2></div>
      <span class="badge numbers">${earned.length} / ${badges.length}</span>
    </div>
    ${filters()}
    ${
      shown.length > 0
        ? html`<div class="rewards-grid">${shown.map(tile)}</div>`
        : html`<p class="card muted">${say(
            'Je eerste beloning komt eraan. Bekijk wat je kunt verdienen bij Alles.',
            'Your first reward is on its way. See what you can earn under All.',
          )}</p>`
    }`;
};

/**
 * The general paragraphs are always there; those on water and training appear only while their
 * category is on, by the same test as the routine cards and the chips.
 */
const rules = (): Markup => html`
  <details class="card fold" data-fold="reward-rules">
    <summary>${say('Hoe verdien je beloningen?', 'How do you earn rewards?')}</summary>
    <div class="stack is-tight">
      <p>${say(
        'Je opgeslagen registraties bepalen je badges. Een gemiste dag reset alleen de lopende reeks; eerdere mijlpalen en je totale inzet blijven meetellen. Corrigeer je oude invoer, dan berekenen we je badges opnieuw.',
        'Your saved entries determine your badges. A missed day resets only the current streak; past milestones and total effort still count. If you correct an old entry, we recalculate your badges.',
      )}</p>
      ${
        isOn('water') &&
        html`<p>${say(
          'Water telt zodra je je dagdoel haalt. Meer drinken levert geen extra beloning op.',
          'Water counts when you reach your daily target. Drinking more earns no extra reward.',
        )}</p>`
      }
      ${
        isOn('training') &&
        html`<p>${say(
          'Geplande pauzeweken zijn neutraal. Extra sets zijn niet nodig voor een beloning.',
          'Planned pause weeks are neutral. Extra sets are not needed for rewards.',
        )}</p>`
      }
      <p>${say(
        'Je ziet alleen beloningen voor je actieve modules. Opgeslagen registraties blijven bewaard.',
        'You only see rewards for the features you use. Your saved entries are kept.',
      )}</p>
    </div>
  </details>`;

/**
 * The button itself says no more than on or off, so aria-describedby ties it to the sentence
 * beside it. That id has to stay the same in both places.
 */
const setting = (): Markup => html`
  <div class="card row is-apart">
    <span id="rewards-setting">${say('Een kort feestelijk moment bij een nieuwe badge', 'A brief celebration for each new badge')}</span>
    <button type="button" class="chip" data-reward-celebrations aria-pressed="${String(celebrates())}" aria-describedby="rewards-setting">${celebrates() ? say('Aan', 'On') : say('Uit', 'Off')}</button>
  </div>`;

export const rewards: Screen = {
  title: 'Beloningen',
  back: ['home', 'Terug naar Home', 'Back to Home'],
  draw(section) {
    // The texts are already picked by `say`, so the browser's own translation is kept off. It is
    // set on the section itself because `redraw` is given only what goes inside.
    section.translate = false;
    const result = earned();
    redraw(
      section,
      html`
        <div class="stack columns">${hero(result)}${routines(result)}</div>
        ${collection(result)}
        <div class="stack columns rewards-end">${rules()}${setting()}</div>`,
    );
  },
};

/**
 * The cast checks nothing: `next` has to be one of the values the chips carry. An unknown word
 * would match no category and leave the grid empty. The filter is set before the redraw, which
 * reads it.
 */
export function chooseFilter(next: string): void {
  filter = next as Filter;
  app.redraw();
}

// ---- One badge.

let opened = '';

/**
 * The dialog holds no badge, only the id in `opened`, and looks the badge up again at each draw.
 * So it shows the state as it is then, not as it was when the tile was pressed.
 */
const detail = dialogOf({
  id: 'reward-detail',
  translate: false,
  outside: true,
  // The badge can be gone by the time of a later draw, as badges are worked out anew from the
  // logbook; empty markup is drawn then.
  draw: (element) => redraw(element, about(opened) ?? html``),
  closed() {
    opened = '';
  },
});

/**
 * Functions and not ready texts, so `say` picks the language when the dialog is drawn. The record
 * type demands a sentence for each metric. `comeback` and `variety` ignore the target, because
 * their thresholds are written out in the text: changing those conditions means changing the words
 * too.
 */
const rule: Record<RewardMetric, (target: number) => string> = {
  waterStreak: (n) =>
    say(
      `${n} ${n === 1 ? 'dag' : 'dagen'} op rij je waterdoel gehaald. Meer drinken dan je doel levert niets extra’s op.`,
      `${n} consecutive ${n === 1 ? 'day' : 'days'} meeting your water target. Drinking beyond your target earns nothing extra.`,
    ),
  waterTotal: (n) =>
    say(
      `${n} dagen je waterdoel gehaald. Deze dagen hoeven niet achter elkaar te liggen.`,
      `${n} days meeting your water target. They do not need to be consecutive.`,
    ),
  trainingTotal: (n) =>
    say(
      `${n} opgeslagen, afgeronde ${n === 1 ? 'training' : 'trainingen'}. Bij kracht moeten alle sets van die sessie afgerond zijn; een bewust verkorte training telt ook.`,
      `${n} saved, completed ${n === 1 ? 'session' : 'sessions'}. For strength training, all sets in that session must be complete; a deliberately lighter session counts too.`,
    ),
  // A target of 1 drops "in a row", which would make no sense for a single week; 4 gives "4
  // training weeks in a row".
  weekStreak: (n) =>
    say(
      `${n === 1 ? '1 trainingsweek' : `${n} trainingsweken op rij`} alle actieve trainingen afgerond. Geplande skips tellen niet als training. Een volledige pauzeweek onderbreekt je reeks niet en telt ook niet erbij.`,
      `${n === 1 ? '1 training week' : `${n} training weeks in a row`} completing all active sessions. Planned skips are not workouts. A fully paused week neither breaks nor adds to your streak.`,
    ),
  comeback: () =>
    say(
      'Een training afgerond na minstens 7 dagen zonder geregistreerde training. Terugkomen telt.',
      'Complete a session after at least 7 days without a logged workout. Coming back counts.',
    ),
  variety: () =>
    say(
      'Minstens drie verschillende sporten geregistreerd. Krachttraining telt als één sport.',
      'Log at least three different sports. Strength training counts as one sport.',
    ),
  goalsReached: (n) =>
    say(
      `${n === 1 ? '1 doel' : `${n} doelen`} op je gewichtsroute bereikt, uiterlijk op de streefdatum. Heb je een datum verzet, dan telt de nieuwe.`,
      `${n === 1 ? '1 goal' : `${n} goals`} on your weight route reached by the target date. If you moved a date, the new one counts.`,
    ),
};

/**
 * Gives undefined for an id that is not among the current badges. `openBadge` uses that as its
 * test, and the dialog draws nothing for it.
 */
function about(id: string): Markup | undefined {
  const badge = earned().badges.find((one) => one.id === id);
  if (!badge) return undefined;
  const { category, earnedOn, metric, target, progress } = badge;
  const state = badge.earned
    ? say('BEHAALD', 'EARNED')
    : say('JOUW VOLGENDE STAP', 'YOUR NEXT STEP');
  // Stays falsy without a date, and the small line below then speaks of progress instead of a day.
  const on = earnedOn && formatDay(earnedOn, { day: 'numeric', month: 'long', year: 'numeric' });
  return html`
    <header class="dialog-head"><span></span>${closeButton()}</header>
    <div class="dialog-body reward-about">
      ${medal(badge, { large: true, earned: badge.earned })}
      <p class="kicker">${categoryName(category)} · ${state}</p>
      <h2 id="reward-detail-title" tabindex="-1">${nameOf(badge)}</h2>
      <p>${rule[metric](target)}</p>
      <div class="reward-progress"><strong class="numbers">${progress} / ${target} ${unitOf(badge)}</strong>${bar(badge)}</div>
      <p class="small muted">${
        on
          ? say(`Behaald op ${on}`, `Earned on ${on}`)
          : say(
              'Je voortgang wordt automatisch bijgewerkt.',
              'Your progress updates automatically.',
            )
      }</p>
    </div>
    <footer class="dialog-foot"><button type="button" class="button is-primary" data-dialog-leave>${
      badge.earned
        ? say('Mooi meegenomen.', 'Well earned.')
        : say('Op mijn tempo verder', 'Keep going at my pace')
    }</button></footer>`;
}

export function openBadge(id: string): void {
  // An id without a badge stops here, so no empty dialog opens.
  if (!about(id)) return;
  // Must come before `open`, since drawing the dialog reads this id.
  opened = id;
  detail.open();
}

/**
 * Brings the screen back to its starting state: the filter would otherwise outlive the visit, and
 * the dialog could stay open. It does not redraw the page itself.
 */
export function forgetScreen(): void {
  filter = 'all';
  detail.close();
}
