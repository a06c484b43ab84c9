/*
 * Renders the week's trainings as markup, either as a short card or as a whole page. weeklyCard
 * first checks whether the coaching intake holds training back; if not, it takes one Week from the
 * logbook and hands it to compact or full. Both put the open items in the order of inTurn and
 * leave the drawing of a single training to TavoTrainingCards. Only compact draws the seven days
 * as a route, and only full adds pictures, choices and archives. Nothing here writes to the
 * logbook; the buttons merely carry data attributes.
 */
import { addDays, day, weekday } from '../../ground/days';
import { since } from '../../ground/unread';
import { formatDay } from '../../kit/dates';
import { type IconName, TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { route, type Stop } from '../../kit/route';
import { say, TavoI18n } from '../../language';
import { TrainingCore } from '../../logbook';
import type { PlanLetter } from '../../logbook/types';
import { app } from '../../modules/app';
import { PelaCoachCore } from '../plan/coach-core';
import { endPose } from '../plan/page/exercise-picture';
import { isBegun, isUnderWay, opens } from './tasks-of-the-week';
import { TavoTrainingCards } from './training-cards';
import { isHeld, type Week, type WeekItem, weekOf } from './week-items';

/**
 * Worked out at each drawing, so a card drawn after midnight gets the new weekday. Every kind of
 * row and the large card take the same two values.
 */
const options = (item: WeekItem) => ({ today: weekday(day()), opens: opens(item) });

/** The week climbs towards Sunday. */
const slope = (at: number): number => 72 - 40 * at + 6 * Math.sin(at * 11);

/**
 * The days as stops on a way: where something was trained, where we are, what is still to come. A tick is
 * for what the week asked; other movement leaves a plain dot.
 */
function way({ monday, pending, done }: Week): Markup {
  const logbook = app.logbook();
  const { runs, activities = [] } = logbook;
  // Runs and activities are not cut off at Monday as sessions are. That does no harm, because the
  // sets below are only asked about the seven dates of this week.
  const moves = [
    ...since(logbook, 'sessions', monday).map(({ date, plan }) => ({ date, task: plan })),
    ...runs.map(({ date }) => ({ date, task: 'run' })),
    ...activities,
  ];
  const trained = new Set(moves.map(({ date }) => date));
  // The ids of finished items decide what earns a tick. If "run" is among them, a date with a run
  // is ticked; a date with only some other activity is in trained but not in ticked.
  const asked = new Set(done.map(({ id }) => id));
  const ticked = new Set(moves.filter(({ task }) => asked.has(task)).map(({ date }) => date));
  const today = day();
  const stops = Array.from({ length: 7 }, (_, index): Stop => {
    const date = addDays(monday, index);
    // Only the first pending item of a weekday can lend its icon to the stop.
    const planned = pending.find((item) => item.weekday === index);
    // A planned icon needs a day that is today or later and on which nothing was trained. A
    // planned day that went by unused therefore gets no icon and falls back to "free".
    const icon = ticked.has(date)
      ? 'check'
      : !trained.has(date) && planned && date >= today && TavoTrainingCards.iconOf(planned);
    // Only read for days other than today without any training, so an icon here is that of a
    // planned item and not the tick.
    const ahead = icon ? 'ahead' : 'free';
    // Each stop sits in the middle of its seventh of the way: Monday at 0.5 / 7, about 0.07, and
    // Sunday at 6.5 / 7, about 0.93.
    return {
      at: (index + 0.5) / 7,
      state:
        date === today
          ? ticked.has(date)
            ? 'reached'
            : 'here'
          : trained.has(date)
            ? 'done'
            : ahead,
      label: formatDay(date, { weekday: 'short' }),
      ...(icon && { icon }),
    };
  });
  // The walked part ends exactly on today's stop, since it uses the same half step: on Wednesday,
  // weekday 2, that is 2.5 / 7, about 0.36.
  return route(124, slope, stops, { walked: (weekday(today) + 0.5) / 7 });
}

/**
 * What is open, with first the one to do now: what is going on, what was begun, or what today is for.
 * What complaints hold up comes last.
 */
function inTurn({ pending }: Week): WeekItem[] {
  const today = weekday(day());
  // The items are copied to add resumed, so the pending list of the week itself stays as it was.
  const all = pending.map((item) => ({ ...item, resumed: isBegun(item) }));
  // Two filters keep the given order within each group, with the held items behind the rest.
  const open = [...all.filter((item) => !isHeld(item)), ...all.filter(isHeld)];
  // Held items are not left out here: one that was already begun can still come first. Only the
  // choice by weekday below passes them over.
  const begun = open.filter(({ resumed }) => resumed);
  const now =
    begun.find(isUnderWay) ??
    begun[0] ??
    open.find((item) => item.weekday === today && !isHeld(item));
  // Comparing by identity works because now was picked from open itself. It moves to the front
  // without appearing twice, and the others keep their order.
  return now ? [now, ...open.filter((item) => item !== now)] : open;
}

function compact(week: Week): Markup {
  const { done, pending, count } = week;
  // The number is added only when the list above cannot show everything. With 5 pending the list
  // has 3 rows and the button ends in "· 5"; with 3 or fewer the rows speak for themselves.
  const link = () => {
    if (pending.length === 0) return say('Bekijk je week', 'See your week');
    const text = say('Open trainingen', 'Sessions to go');
    return pending.length > 3 ? `${text} · ${pending.length}` : text;
  };
  return html`
    <section class="card is-deep home-week" id="home-week" translate="no" aria-labelledby="home-week-title">
      <div class="card-head">
        <h2 id="home-week-title">${say('Deze week', 'This week')}</h2>
        <span class="badge">${done.length} / ${count} ${say('afgerond', 'done')}</span>
      </div>
      ${way(week)}
      <div class="home-week-list">
        ${
          pending.length > 0
            ? html`<ul class="list">${inTurn(week)
                .slice(0, 3)
                .map((item) => TavoTrainingCards.compactRow(item, options(item)))}</ul>`
            : html`<p class="muted">${say('Geen openstaande trainingen deze week.', 'No sessions to go this week.')}</p>`
        }
        <button type="button" class="button is-wide" data-view="tasks">${link()}${TavoIcons.icon('arrow-right')}</button>
      </div>
    </section>`;
}

const mostPictures = 5;

/** The first exercises of a strength session. */
function pictures({ id }: WeekItem): (Markup | undefined)[] {
  // Only a single letter A to F has a strength plan. The test also justifies the cast to
  // PlanLetter below; for other ids the card gets an empty list.
  if (!/^[A-F]$/.test(id)) return [];
  const { exercises } = TrainingCore.planFor(app.logbook(), id as PlanLetter);
  return exercises.slice(0, mostPictures).map((exercise) => endPose(exercise.id));
}

/**
 * Used when nothing is pending. One finished training is enough for the trophy, even if the others
 * were skipped; without any, the text takes it that all were skipped.
 */
const emptyList = (anyDone: boolean): Markup => html`
  <div class="card empty">
    ${TavoIcons.tile(anyDone ? 'trophy' : 'sun', anyDone ? 'gold' : 'mint', { className: 'is-large is-round', size: 30 })}
    ${
      anyDone
        ? html`<h3>${say('Je weeklijst is rond.', 'Your week is complete.')}</h3>
          <p>${say('Mooi gedaan. Geef jezelf ook tijd om te herstellen.', 'Well done. Give yourself time to recover too.')}</p>`
        : html`<h3>${say('Deze week is vrij.', 'This week is free.')}</h3>
          <p>${say('Je hebt je trainingen overgeslagen. Volgende week staan ze weer klaar.', 'You skipped your sessions. They will be ready again next week.')}</p>`
    }
  </div>`;

/**
 * The attribute goes into the tag as a bare name, such as data-pause-week, and is what tells one
 * choice from another.
 */
const choice = (attribute: string, icon: IconName, title: string, text: string): Markup => html`
  <button type="button" class="list-row" ${attribute}>
    ${TavoIcons.tile(icon, 'calm')}
    <span class="list-text"><strong>${title}</strong><small>${text}</small></span>
    ${TavoIcons.icon('chevron-right')}
  </button>`;

/**
 * Gives false instead of an empty fold when there are no items, like the other optional parts of
 * the page. Only the skipped list passes restore as true.
 */
const archive = (id: string, title: string, items: readonly WeekItem[], restore: boolean) =>
  items.length > 0 &&
  html`
    <details class="card fold week-archive" id="${id}">
      <summary><span class="row">${title}<span class="badge">${items.length}</span></span></summary>
      <ul class="list">${items.map((item) => TavoTrainingCards.archiveRow(item, { restore }))}</ul>
    </details>`;

function full(week: Week): Markup {
  const { monday, settings, done, pending, skipped, count } = week;
  // With nothing pending next is undefined and others is empty, which leads to the empty card
  // below.
  const [next, ...others] = inTurn(week);
  // Skipping is offered only while something is pending. The extra run is offered only without
  // coaching and while settings.extra is not set; with neither choice the list is left out.
  const choices = [
    ...(pending.length > 0
      ? [
          choice(
            'data-pause-week',
            'calendar',
            say('Deze week verhinderd?', 'Busy this week?'),
            say('Kies welke trainingen je wilt overslaan', 'Choose which sessions to skip'),
          ),
        ]
      : []),
    ...(app.logbook().coaching || settings.extra
      ? []
      : [
          choice(
            'data-add-extra',
            'run',
            say('Extra loopmoment toevoegen', 'Add an extra run'),
            say('optioneel', 'optional'),
          ),
        ]),
  ];
  return html`
    ${TavoTrainingCards.hero({
      week: TrainingCore.week(app.logbook()),
      from: formatDay(monday, { day: 'numeric', month: 'long' }),
      done: done.length,
      count,
      pending: pending.length,
    })}
    <div class="card-head">
      <h2>${say('Voor jou klaar', 'Ready for you')}</h2>
      <button type="button" class="button is-plain is-small" data-week-link>${say('Deze week', 'This week')}</button>
    </div>
    <div class="stack columns" id="week-plan-list">
      ${
        next
          ? TavoTrainingCards.planCard(next, { ...options(next), pictures: pictures(next) })
          : emptyList(done.length > 0)
      }
      <div class="stack">
        ${others.length > 0 && html`<div class="card">${others.map((item) => TavoTrainingCards.planRow(item, options(item)))}</div>`}
        ${choices.length > 0 && html`<div class="card list">${choices}</div>`}
        ${archive('week-archive-done', say('Afgerond deze week', 'Completed this week'), done, false)}
        ${archive('week-archive-skipped', say('Overgeslagen deze week', 'Skipped this week'), skipped, true)}
      </div>
    </div>
    <p class="small muted">${say('Je kiest zelf wanneer je traint. Houd voldoende herstel tussen krachttrainingen.', 'You choose when to train. Keep enough recovery between strength sessions.')}</p>`;
}

/** The trainings of this week: the first open ones on Home, everything on the training screen. */
export function weeklyCard(isCompact = false): Markup {
  // Without coaching there is no intake to judge, so reason stays falsy and the week is drawn.
  const { coaching } = app.logbook();
  const reason = coaching && PelaCoachCore.blocked(coaching.intake);
  // This comes before weekOf, so a blocked intake shows its reason in both sizes and no training
  // at all. The button to the profile depends on app.asks.
  if (reason) {
    return html`
      <section class="card stack" translate="no">
        <h2>${say('Stem je schema eerst af', 'Talk your plan through first')}</h2>
        <p>${TavoI18n.t(reason)}</p>
        ${app.asks('training') && html`<button type="button" class="button" data-coach-intake>${say('Profiel bekijken', 'View profile')}</button>`}
      </section>`;
  }
  const week = weekOf(app.logbook());
  return isCompact ? compact(week) : full(week);
}
