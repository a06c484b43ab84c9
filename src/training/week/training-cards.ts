import { breakable, lineByLine } from '../../kit/soft-breaks';
import './training-cards.css';
import { type IconName, TavoIcons, type Tone } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import { TavoModules } from '../../modules/registry';
import { isHeld, type WeekItem, weekdays } from './week-items';

const { t } = TavoI18n;

/**
 * All of it may be left out. Without today nothing is marked as today, and without opens a card or
 * row acts as if it starts the training. Only planCard uses the pictures.
 */
export interface CardOptions {
  /** Monday is 0. */
  today?: number;
  /** What opening the training does: start it, only show its exercises, or nothing. */
  opens?: 'start' | 'read' | 'nothing';
  /** Pictures of what is done in it. */
  pictures?: readonly (Markup | undefined)[];
}

/**
 * The label is already in the chosen language, so ask for a category when drawing and don't keep
 * it.
 */
interface Category {
  label: string;
  tone: Tone;
}

/**
 * The keys are what kind returns, after relatives has replaced some of them. Both languages are
 * stored, and category picks one at each call. The running entry must stay, because unknown sports
 * fall back on it.
 */
const categories: Record<string, readonly [dutch: string, english: string, tone: Tone]> = {
  strength: ['KRACHT & ENERGIE', 'STRENGTH & ENERGY', 'strength'],
  running: ['CONDITIE', 'ENDURANCE', 'cardio'],
  yoga: ['HERSTEL & MOBILITEIT', 'RECOVERY & MOBILITY', 'calm'],
  boxing: ['KRACHT & CONDITIE', 'POWER & STAMINA', 'flame'],
  dance: ['PLEZIER & CONDITIE', 'FUN & ENDURANCE', 'calm'],
};

/** The sports that share a category with another one; the rest counts as running. */
const relatives: Record<string, string> = { pilates: 'yoga', kickboxing: 'boxing' };

/**
 * The item's own kind goes first; only without it does the id decide. A single letter A to F is
 * strength, "sport_boxing_1" gives "boxing" from its middle part, and another id, such as "extra",
 * counts as running.
 */
function kind({ id, kind }: Pick<WeekItem, 'id' | 'kind'>): string {
  if (kind) return kind;
  if (/^[A-F]$/.test(id)) return 'strength';
  return id.startsWith('sport_') ? id.split('_')[1]! : 'running';
}

/**
 * Object.hasOwn keeps inherited names such as "constructor" from passing as a sport. Pilates
 * becomes yoga and gets the calm tone; a sport found in neither table gets the label and tone of
 * running.
 */
function category(of: string): Category {
  const key = Object.hasOwn(relatives, of) ? relatives[of]! : of;
  const [dutch, english, tone] = Object.hasOwn(categories, key)
    ? categories[key]!
    : categories.running!;
  return { label: say(dutch, english), tone };
}

/**
 * The icon is asked for by the sport itself and only the tone by its category, so pilates can have
 * its own icon in the colour of yoga.
 */
function tile(item: WeekItem, className?: string): Markup {
  const of = kind(item);
  return TavoIcons.tile(TavoIcons.sport(of), category(of).tone, className ? { className } : {});
}

/**
 * An open session has no fixed duration even if minutes are given, and 0 minutes counts as not
 * given. Rounding comes before the limits: 20.4 becomes 20 and is still short, while 54.6 becomes
 * 55 and reads as about an hour. From 21 to 54 the plain number is shown, and above 70 it is a
 * long session.
 */
function duration(minutes?: number, open?: boolean): { icon: IconName; label: string } {
  if (open || !minutes) return { icon: 'timer', label: say('Vrije duur', 'No fixed duration') };
  const whole = Math.round(minutes);
  const plain = `${whole} min`;
  const label = () => {
    if (whole <= 20) return `${say('Kort', 'Short')} · ${plain}`;
    if (whole < 55) return plain;
    if (whole <= 70) return say('Ongeveer een uur', 'About an hour');
    return `${say('Lange sessie', 'Long session')} · ${plain}`;
  };
  return { icon: 'clock', label: label() };
}

/**
 * The order of the tests matters. A week without trainings also has nothing pending, so count is
 * tested first, or an empty week would be praised as finished. With 2 done and 1 pending the last
 * choice gives the singular sentence.
 */
function status({ done, pending, count }: { done: number; pending: number; count: number }) {
  if (count === 0) return say('Deze week is vrij.', 'This week is free.');
  if (pending === 0)
    return say('Alles afgerond, geniet van je rust.', 'All done, enjoy your rest.');
  if (done === 0)
    return say(
      'Nog niets gedaan deze week, kies een training hieronder.',
      'Nothing done yet this week, pick a session below.',
    );
  return pending === 1
    ? say('Goed bezig! Nog 1 training deze week.', 'Nice work! 1 session to go this week.')
    : say(
        `Goed bezig! Nog ${pending} trainingen deze week.`,
        `Nice work! ${pending} sessions to go this week.`,
      );
}

const pill = (icon: IconName, text: string, good = false): Markup =>
  html`<li class="badge ${good ? 'is-success' : 'is-quiet'}">${TavoIcons.icon(icon, { size: 14 })}${text}</li>`;

/** Complaints can leave a session without exercises: then it waits, and says why. */
function exerciseCount(count: number): string {
  // Zero differs from an unknown number: callers skip this function when exercises is undefined,
  // so only a real 0 says that the session is on hold.
  if (count === 0) return say('Staat stil door je klachten', 'On hold because of your symptoms');
  return `${count} ${count === 1 ? say('oefening', 'exercise') : say('oefeningen', 'exercises')}`;
}
const unplanned = () => say('Ongepland', 'Unplanned');

/**
 * The order of pushing is the order on the card. Strength shows exercises and exact minutes, each
 * only if known, and is the only kind with a chip for today. Other kinds start with a duration
 * chip, so their list is never empty, and name the session only if there are several.
 */
function chips(item: WeekItem, today?: number): Markup[] {
  const { exercises, minutes, open, session, sessions = 1 } = item;
  const list: Markup[] = [];
  if (kind(item) === 'strength') {
    if (exercises !== undefined) list.push(pill('list', exerciseCount(exercises)));
    if (minutes !== undefined) list.push(pill('clock', `${minutes} min`));
    // The test for undefined is needed: an item without a weekday would otherwise equal a missing
    // today and be marked.
    if (today !== undefined && item.weekday === today && !item.done)
      list.push(pill('sun', say('Vandaag', 'Today'), true));
  } else {
    const { icon, label } = duration(minutes, open);
    list.push(pill(icon, label));
    if (sessions > 1) list.push(pill('refresh', `${say('Sessie', 'Session')} ${session}`));
  }
  if (item.unplanned && !item.done) list.push(pill('calendar', unplanned()));
  if (item.done) list.push(pill('check', say('Afgerond', 'Done'), true));
  return list;
}

/**
 * Passed on whole to status, which words the sentence from done, pending and count.
 */
interface HeroFacts {
  /** Of the program, 1 to 52. */
  week: number;
  /** The Monday as it is shown. */
  from: string;
  done: number;
  count: number;
  pending: number;
}

/**
 * The bar's max is at least 1 because a progress element needs a maximum above zero; a free week
 * thus shows an empty bar at 0 of 1, while the figure still reads 0 / 0.
 */
function hero(facts: HeroFacts): Markup {
  const { week, from, done, count } = facts;
  return html`
    <section class="card is-deep week-hero" translate="no">
      <div class="row">
        ${TavoIcons.tile('chart', 'glass')}
        <div>
          <p class="kicker">${say(`WEEK ${week} VAN 52`, `WEEK ${week} OF 52`)}</p>
          <p>${say('Vanaf', 'From')} ${from}</p>
        </div>
        <p class="week-hero-score"><span class="figure">${done} / ${count}</span> <small>${say('afgerond', 'done')}</small></p>
      </div>
      <progress value="${done}" max="${Math.max(1, count)}" aria-label="${say('Afgeronde weektaken', 'Completed week sessions')}"></progress>
      <button type="button" class="week-hero-status" data-week-archive>${status(facts)}${TavoIcons.icon('chevron-right')}</button>
    </section>`;
}

/** What is seldom done with a training, behind three dots. */
function more(item: WeekItem): Markup {
  // Scheduling is offered only for an unplanned item while the agenda module is active; skipping
  // is offered for every item that gets this menu.
  const { id, unplanned } = item;
  const name = t(item.name);
  return html`
    <details class="session-more" data-fold="more-${id}">
      <summary class="icon-button" aria-label="${say('Meer over', 'More about')} ${name}"><span aria-hidden="true">•••</span></summary>
      <div class="session-more-list">
        ${
          unplanned &&
          TavoModules.active('agenda') &&
          html`<button type="button" class="button is-small" data-agenda-plan-task="${id}">${TavoIcons.icon('calendar')}${say('Plan in', 'Schedule')}</button>`
        }
        <button type="button" class="button is-small" data-skip="${id}" aria-label="${name} ${say('deze week overslaan', 'skip this week')}">${say('Deze week overslaan', 'Skip this week')}</button>
      </div>
    </details>`;
}

/**
 * The large card for one training. The options default as a whole and one by one, so a call with
 * only an item gives a card that starts the training.
 */
function planCard(
  item: WeekItem,
  { today, opens = 'start', pictures = [] }: CardOptions = {},
): Markup {
  const { id, resumed } = item;
  const name = t(item.name);
  const { label, tone } = category(kind(item));
  // Resuming outranks the extra label: an extra training that was begun says to pick it up again.
  const eyebrow = () => {
    if (resumed) return say('VERDER WAAR JE BLEEF', 'PICK UP WHERE YOU LEFT OFF');
    return id === 'extra' ? say('EXTRA · OPTIONEEL', 'EXTRA · OPTIONAL') : label;
  };
  const canOpen = opens !== 'nothing';
  // What opening does comes first, then a hold, and only then whether it was begun. A held
  // training therefore never shows "Start training", and its button also misses the primary style.
  const start = () => {
    if (opens === 'read') return say('Bekijk de oefeningen', 'See the exercises');
    if (isHeld(item)) return say('Bekijk waarom', 'See why');
    return resumed ? say('Verder gaan', 'Continue') : say('Training starten', 'Start training');
  };
  // The spoken name is followed by the training's name, so a resumed start gets words that lead
  // into it. In other cases it equals the visible text.
  const startName = resumed && opens === 'start' ? say('Ga verder met', 'Continue') : start();
  // Kept in a variable because the card looks at its length: without chips, as for a strength item
  // with nothing known about it, the item's detail takes their place.
  const pills = chips(item, today);
  return html`
    <article class="card plan-card" data-plan-card="${id}" data-tone="${tone}" translate="no">
      <div class="row">
        ${tile(item)}
        <div class="plan-card-title">
          <p class="kicker">${eyebrow()}</p>
          <h3>${lineByLine(name)}</h3>
        </div>
        ${more(item)}
      </div>
      ${pictures.length > 0 && html`<div class="plan-card-pictures">${pictures}</div>`}
      ${pills.length > 0 ? html`<ul class="pills">${pills}</ul>` : html`<p class="muted">${t(item.detail)}</p>`}
      ${canOpen && html`<button type="button" class="button is-wide ${opens === 'start' && !isHeld(item) && 'is-primary'}" data-todo="${id}" aria-label="${startName} · ${name}">${start()}${TavoIcons.icon('arrow-right')}</button>`}
      ${resumed && html`<p class="small muted">${say('Je invoer is bewaard', 'Your entries are saved')}</p>`}
    </article>`;
}

/**
 * One row for two lists. With restore it shows the detail and a button to put the training back;
 * without it, a done badge and a button that leads to the log.
 */
function archiveRow(item: WeekItem, { restore = false }: { restore?: boolean } = {}): Markup {
  const name = t(item.name);
  return html`
    <li class="list-row" translate="no">
      ${tile(item, 'is-small')}
      <span class="list-text"><strong>${breakable(name)}</strong>${
        restore
          ? html`<small>${t(item.detail)}</small>`
          : html`<span class="badge is-success">${TavoIcons.icon('check', { size: 14 })}${say('Afgerond', 'Done')}</span>`
      }</span>
      ${
        restore
          ? html`<button type="button" class="button is-plain is-small" data-restore="${item.id}" aria-label="${say('Terugzetten', 'Restore')} · ${name}">${say('Terugzetten', 'Restore')}</button>`
          : html`<button type="button" class="button is-plain is-small" data-open-task-log="${item.id}" aria-label="${say('Bekijken', 'View')} · ${name}">${say('Bekijken', 'View')}</button>`
      }
    </li>`;
}

/** The day, and how much there is to do. */
function summary(item: WeekItem): string {
  // Tests the weekday by type, because Monday is 0 and would fail a plain truth test. An unplanned
  // item shows that instead of its day.
  const { exercises, minutes, open, session, sessions = 1 } = item;
  const parts: string[] = [];
  if (item.unplanned) parts.push(unplanned());
  else if (typeof item.weekday === 'number') parts.push(t(weekdays[item.weekday]));
  // The last two branches look at the item's own kind, not the derived one: an item without a kind
  // may only have been guessed from its id, so its detail is shown rather than a duration.
  if (kind(item) === 'strength' && exercises !== undefined) {
    parts.push(exerciseCount(exercises));
    if (minutes !== undefined) parts.push(`${minutes} min`);
  } else if (item.kind) {
    parts.push(duration(minutes, open).label);
    if (sessions > 1) parts.push(`${say('sessie', 'session')} ${session}`);
  } else parts.push(t(item.detail));
  // Empty parts are dropped so that no loose dots remain; if nothing is left, the category label
  // fills the line.
  return lineByLine(parts.filter(Boolean).join(' · ')) || category(kind(item)).label;
}

/**
 * A row has room for one badge, and having been started goes before being today.
 */
function compactRow(item: WeekItem, { today, opens = 'start' }: CardOptions = {}): Markup {
  const isToday = today !== undefined && item.weekday === today;
  const content = html`
    ${tile(item)}
    <span class="list-text"><strong>${lineByLine(breakable(t(item.name)))}</strong><small>${summary(item)}</small></span>
    ${
      item.resumed
        ? html`<span class="badge is-accent">${say('begonnen', 'started')}</span>`
        : isToday && html`<span class="badge is-accent">${say('vandaag', 'today')}</span>`
    }`;
  return opens !== 'nothing'
    ? html`<li><button type="button" class="list-row" data-todo="${item.id}" translate="no">${content}${TavoIcons.icon('chevron-right')}</button></li>`
    : html`<li class="list-row" translate="no">${content}</li>`;
}

/** A training that is not the next one: opening it, and what else can be done with it. */
const planRow = (item: WeekItem, options?: CardOptions): Markup =>
  html`<div class="plan-row" data-plan-card="${item.id}" translate="no"><ul>${compactRow(item, options)}</ul>${more(item)}</div>`;

/** The cards and rows of this week's trainings. */
export const TavoTrainingCards = {
  kind,
  category,
  duration,
  status,
  chips,
  hero,
  planCard,
  archiveRow,
  compactRow,
  planRow,
  tile,
  summary,
  iconOf: (item: WeekItem): IconName => TavoIcons.sport(kind(item)),
};
