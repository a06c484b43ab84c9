/*
 * Draws the proposed training week with its warnings, and a form that changes the preferences
 * behind it. `mount` remembers per host element what it was given and draws both parts. A change
 * in the form is caught on the host, read back from all fields at once, written into the same
 * intake object and validated. After that either the caller's callback runs or the host is redrawn
 * here. An intake that is blocked gets the reason and no form.
 */
import './week-view.css';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { type Intake, PelaCoachCore, type Plans } from '../plan/coach-core';
import { dayName, sessionName, weekDays } from '../plan/week-picture';
import { PelaSports } from '../sports/sports';
import {
  type Intensity,
  TavoTrainingWeek,
  type WeekPreferences,
  type WeekProposal,
} from './week-core';

/**
 * Clashes beyond the eighth are left out of the list without a remark.
 */
const MOST_CONFLICTS = 8;

/** The proposal for a week; an empty one while no plan can be made. */
function result(intake: Intake, plans: Plans): WeekProposal {
  // Asked first, so that no proposal is worked out for an intake that may not have one. The empty
  // result has the same shape, and callers can go by its `blocked` flag.
  if (PelaCoachCore.blocked(intake))
    return { sessions: [], conflicts: [], score: 0, blocked: true };
  return TavoTrainingWeek.suggest(intake, plans);
}

/**
 * Gives false when there are no clashes, like the other optional parts of the templates here. A
 * conflict holds only ids, so names are looked up among the placed sessions, and an id not found
 * there is shown as it is.
 */
function clashes({ conflicts, sessions }: WeekProposal): Markup | false {
  const name = (id: string): string => {
    const session = sessions.find((one) => one.id === id);
    return session ? sessionName(session) : id;
  };
  return (
    conflicts.length > 0 &&
    html`
    <div class="notice is-warning">${TavoIcons.icon('sleep')}<div class="stack is-tight">
      <strong>${say('Dit past niet overal ruim', 'Little time to recover')}</strong>
      <p>${say('Deze momenten staan dicht op elkaar en vragen extra aandacht voor herstel:', 'These sessions are close together and need extra attention to recovery:')}</p>
      <ul>${conflicts.slice(0, MOST_CONFLICTS).map(({ first, second }) => html`<li>${name(first)} + ${name(second)}</li>`)}</ul>
      <p>${say('Kies een ander moment, een rustigere sessie of minder trainingen als je nog niet hersteld bent.', 'Choose another day, an easier session or fewer workouts if you have not recovered.')}</p>
    </div></div>`
  );
}

/**
 * `postpartumMonths` is compared with null because 0 months is a real answer that a plain truth
 * test would miss.
 */
const reasons = ({ sleep, pregnant, postpartumMonths }: Intake): Markup => html`
  <details class="fold" id="week-why"><summary>${say('Waarom deze volgorde?', 'Why this order?')}</summary>
    <div class="stack is-tight small">
      <p>${say('We spreiden trainingen die dezelfde spieren belasten. Rustig wandelen kan tussen zwaardere momenten passen.', 'We spread workouts that load the same muscles. Easy walking can fit between harder sessions.')}</p>
      <p>${say('Dit is een startvoorstel. Spierpijn, tempo, slaap en herstel verschillen per persoon. De app kan niet meten of je hersteld bent.', 'This is a starting suggestion. Soreness, pace, sleep and recovery vary. The app cannot measure whether you have recovered.')}</p>
      ${sleep === 'low' && html`<p>${say('Je hebt weinig herstel aangegeven. Het voorstel geeft extra gewicht aan ruimte tussen overlappende trainingen.', 'You reported limited recovery. The suggestion leaves extra time between workouts that use the same muscles.')}</p>`}
      ${(pregnant || postpartumMonths !== null) && html`<p>${say('Tijdens zwangerschap of herstel blijven de oefenbeperkingen uit je profiel gelden. Stem je belasting af met je behandelaar.', 'During pregnancy or recovery, your profile’s exercise restrictions still apply. Discuss how much you can do with your healthcare professional.')}</p>`}
    </div></details>`;

/** The week with its trainings, and what to know of it; `brief` where the days stand beside it. */
function view(
  intake: Intake,
  plans: Plans,
  { brief = false, done }: { brief?: boolean; done?: ReadonlySet<string> } = {},
): Markup {
  const proposal = result(intake, plans);
  if (proposal.blocked) {
    // The proposal says only that it is blocked, so the reason is asked for again.
    const reason = PelaCoachCore.blocked(intake);
    return html`${reason && html`<p class="notice is-warning">${TavoI18n.t(reason)}</p>`}`;
  }
  // Both lists may be absent from a proposal, and count as empty then.
  const { flexible, unplanned = [], outsideDays = [] } = proposal;
  // `brief` drops the heading, the days and the closing remark, but keeps the warnings. A flexible
  // week leaves out the explanation of the order too, as it has no fixed days to explain.
  return html`
    ${
      !brief &&
      html`<h2>${flexible ? say('Ik plan per week', 'I plan each week') : say('Je sporten samen in één week', 'All your sports in one week')}</h2>`
    }
    ${flexible && html`<p class="small muted">${say('Je trainingen staan ongepland klaar. Je kiest zelf wanneer je begint.', 'Your sessions are ready without a scheduled day. You choose when to start.')}</p>`}
    ${!brief && weekDays(proposal, plans, done)}
    ${unplanned.length > 0 && html`<p class="notice is-warning">${say('Niet elke training past binnen je beschikbare dagen en tijden. Deze blijft ongepland; pas je tijd of dagen aan.', 'Some sessions do not fit your available days and times. They remain unplanned; adjust your time or days.')}</p>`}
    ${clashes(proposal)}
    ${outsideDays.length > 0 && html`<p class="notice is-warning">${say('Een vaste training valt buiten je beschikbare dagen. Pas de vaste dag of je beschikbaarheid aan.', 'A fixed workout falls outside your available days. Adjust its day or your availability.')}</p>`}
    ${!flexible && reasons(intake)}
    ${!flexible && !brief && html`<p class="small muted">${say('Dagen zijn een voorstel; tijden kies je zelf in je agenda.', 'Days are suggestions; choose times in your calendar.')}</p>`}`;
}

/**
 * The stored value, then its Dutch and its English label, in the order in which the select shows
 * them.
 */
const levels = [
  ['light', 'Rustig', 'Easy'],
  ['normal', 'Gemiddeld', 'Moderate'],
  ['hard', 'Zwaar', 'Hard'],
] as const;
/**
 * Monday is 0. These numbers are the values of the day fields and return as weekdays in the
 * preferences.
 */
const wholeWeek = [0, 1, 2, 3, 4, 5, 6];

/**
 * The field names are a contract with `readSettings`, which finds the fields by their prefixes and
 * takes the sport or task id from what follows. `follow` also ignores any field whose name does
 * not start with "week-", so a new setting needs that prefix and a place in `readSettings`.
 */
function settings(intake: Intake, plans: Plans): Markup {
  const { mode, days, fixed } = intake.weekPreferences ?? TavoTrainingWeek.defaults();
  // Strength gets no choice of intensity here.
  const others = Object.keys(intake.sports ?? {}).filter((sport) => sport !== 'strength');
  // A sport with several sessions has its tasks numbered from 1 by the last character of the id:
  // "sport_running_1" becomes number 2. A sport with one session, and strength, go without a
  // number. The error paragraph starts hidden and is filled by `follow`.
  return html`
    <details class="fold" id="week-settings" data-week-settings>
      <summary>${say('Zelf dagen en zwaarte aanpassen', 'Adjust days and intensity')}</summary>
      <div class="stack">
        <label class="field">${say('Hoe wil je plannen?', 'How would you like to plan?')}
          <select name="week-mode">
            <option value="fixed">${say('Met vaste dagen', 'With regular days')}</option>
            <option value="flexible"${mode === 'flexible' && html` selected`}>${say('Ik plan per week', 'I plan each week')}</option>
          </select></label>
        <fieldset><legend>${say('Op welke dagen kun je sporten?', 'Which days can you exercise?')}</legend>
          <p class="notice is-danger" data-week-error aria-live="assertive" hidden></p>
          <div class="chips">${wholeWeek.map((day) => html`<label class="chip"><input type="checkbox" name="week-available-${day}" value="${day}"${days.includes(day) && html` checked`}>${dayName(day)}</label>`)}</div></fieldset>
        ${
          others.length > 0 &&
          html`<fieldset><legend>${say('Hoe zwaar zijn je andere sporten?', 'How demanding are your other sports?')}</legend>
          <div class="fields">${others.map(
            (
              sport,
            ) => html`<label class="field">${TavoI18n.t(PelaSports.byId[sport]?.name.split(' · ')[0])}
            <select name="week-intensity-${sport}">${levels.map(([value, nl, en]) => html`<option value="${value}"${TavoTrainingWeek.intensity(intake, sport) === value && html` selected`}>${say(nl, en)}</option>`)}</select></label>`,
          )}</div></fieldset>`
        }
        <fieldset><legend>${say('Vaste les of eigen dag?', 'Fixed class or preferred day?')}</legend>
          <div class="fields">${TavoTrainingWeek.tasks(intake, plans).map((task) => {
            const own = fixed.find((one) => one.task === task.id)?.weekday;
            const siblings = intake.sports?.[task.sport]?.length ?? 1;
            const number =
              task.sport !== 'strength' && siblings > 1 && ` ${Number(task.id.slice(-1)) + 1}`;
            return html`<label class="field">${sessionName(task)}${number}
              <select name="week-fixed-${task.id}"><option value="">${say('Tavomi kiest de dag', 'Let Tavomi choose the day')}</option>
              ${wholeWeek.map((day) => html`<option value="${day}"${day === own && html` selected`}>${dayName(day)}</option>`)}</select></label>`;
          })}</div></fieldset>
      </div>
    </details>`;
}

/** What the settings say now; nothing when no day is left. */
function readSettings(host: Element, intake: Intake): WeekPreferences | undefined {
  // Spread into the result below, so that preferences without a field in the form, such as
  // `preferredOff` and `dayMinutes`, survive a change.
  const before = intake.weekPreferences ?? TavoTrainingWeek.defaults();
  // Splits the field name from its prefix: "week-intensity-running" set to "hard" gives the pair
  // "running" and "hard".
  const named = (start: string) =>
    [...host.querySelectorAll<HTMLSelectElement>(`select[name^="${start}"]`)].map(
      ({ name, value }) => [name.slice(start.length), value] as const,
    );
  const days = [...host.querySelectorAll<HTMLInputElement>('[name^="week-available-"]')]
    .filter(({ checked }) => checked)
    .map(({ value }) => Number(value));
  if (days.length === 0) return undefined;
  // A fixed day is kept when its value is not empty. Monday passes that test because it is still
  // the text "0" here, which is truthy, and becomes a number only afterwards; converting it
  // earlier would lose every training fixed on Monday.
  return {
    ...before,
    mode: named('week-mode')[0]?.[1] === 'flexible' ? 'flexible' : 'fixed',
    days,
    intensities: Object.fromEntries(named('week-intensity-')) as Record<string, Intensity>,
    fixed: named('week-fixed-').flatMap(([task, day]) =>
      day ? [{ task, weekday: Number(day) }] : [],
    ),
  };
}

interface Mounted {
  intake: Intake;
  plans: Plans;
  /**
   * When given, it is called after each accepted change, and showing the new week is then up to
   * the caller.
   */
  changed: (() => void) | undefined;
  brief: boolean;
}
/**
 * Keeps the latest arguments per host and also tells whether its listeners are attached. The weak
 * keys let an element that has left the page be cleaned up along with its entry.
 */
const mounted = new WeakMap<Element, Mounted>();

function follow(event: Event): void {
  const field = event.target as HTMLInputElement;
  const host = event.currentTarget as HTMLElement;
  const now = mounted.get(host);
  // Events from other fields in the host pass on untouched.
  if (!now || !field.name?.startsWith('week-')) return;
  // Whoever shows the week hears of it through `changed` alone.
  event.stopPropagation();
  // Ticking a box fires both `input` and `change`. Both are kept from the surroundings, but only
  // the second is acted on, so that one choice is handled once.
  if (event.type === 'input') return;
  const next = readSettings(host, now.intake);
  if (!next) {
    // Without a day left, the field that changed is the day box just cleared, so ticking it again
    // restores the last valid state. The intake is not touched, and nothing is redrawn, since the
    // drawn form has its message hidden.
    field.checked = true;
    const error = host.querySelector<HTMLElement>('[data-week-error]')!;
    error.textContent = say(
      'Kies minstens één beschikbare dag.',
      'Choose at least one available day.',
    );
    error.hidden = false;
    return;
  }
  // Written into the object that the caller passed in, so the caller's intake changes along. It
  // has to happen before `validate`, which is given the whole intake.
  now.intake.weekPreferences = next;
  TavoTrainingWeek.validate(now.intake);
  if (now.changed) now.changed();
  else draw(host, now);
}

/**
 * `done` is not passed on, so a mounted week does not mark finished trainings.
 */
function draw(host: Element, { intake, plans, brief }: Mounted): void {
  redraw(
    host,
    html`<div class="stack" translate="no">${view(intake, plans, { brief })}</div>
    <div translate="no">${!PelaCoachCore.blocked(intake) && settings(intake, plans)}</div>`,
  );
}

/** The training week, to look at and to change. */
export const TavoTrainingWeekUI = {
  result,
  // Without `done` the options are undefined, and the defaults of the inner `view` apply. This
  // form is never brief.
  view: (intake: Intake, plans: Plans, done?: ReadonlySet<string>): Markup =>
    view(intake, plans, done && { done }),

  /** Shows it in an element, with settings that change the intake itself. */
  mount(
    host: Element | null,
    intake: Intake,
    plans: Plans,
    changed?: () => void,
    brief = false,
  ): void {
    // A host that is not on the page may be passed as null; nothing happens then.
    if (!host) return;
    // Mounting again in the same host only replaces the remembered arguments. The check must come
    // before `set`, or the listeners would never be attached.
    if (!mounted.has(host))
      for (const type of ['input', 'change']) host.addEventListener(type, follow);
    const now = { intake, plans, changed, brief };
    mounted.set(host, now);
    draw(host, now);
  },
};
