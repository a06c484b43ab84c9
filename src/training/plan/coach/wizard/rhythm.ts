/*
 * Asks first how the week is planned and then how long each session takes, as two questions that
 * work on the same intake. The first stores the mode, the free days and the daily limits in
 * `weekPreferences`; the second offers those days for each session and refuses a duration that
 * goes over the limit of its day. Each `read` takes over unfinished input and holds on to the last
 * usable value where it must, so each `check` looks at the form itself to find what is still
 * wrong. `follow` then shows or hides parts by what the intake says, which means that `read` has
 * to come before it.
 */
import { TavoIcons } from '../../../../kit/icons';
import { fill, html, type Markup } from '../../../../kit/markup';
import { say, TavoI18n } from '../../../../language';
import { beginning } from '../../../sports/running-advice';
import { PelaSports } from '../../../sports/sports';
import { TavoTrainingWeek, type WeekPreferences } from '../../../week/week-core';
import { weekdays } from '../../../week/week-items';
import { type Intake, PelaCoachCore } from '../../coach-core';
import {
  AnswerError,
  chosen,
  extra,
  isTime,
  pressStepper,
  type Reply,
  replies,
  sportName,
  stepper,
  typedNumber,
} from '../answers';
import type { Question } from './question';
import { followSports } from './talk-core';

const modes: readonly Reply[] = [
  {
    value: 'fixed',
    title: ['Met vaste dagen', 'With regular days'],
    text: [
      'Een weekvoorstel dat bij je agenda past.',
      'A weekly suggestion that fits your calendar.',
    ],
    picture: 'calendar',
  },
  {
    value: 'flexible',
    title: ['Ik plan per week', 'I plan each week'],
    text: [
      'Alle trainingen staan ongepland klaar.',
      'All sessions are ready without a scheduled day.',
    ],
    picture: 'list',
  },
];

/**
 * Each entry is the stored value, then the Dutch and the English label. A day marked as
 * `prefer-off` still counts as free; only `unavailable` takes it out of the week.
 */
const chances = [
  ['available', 'Beschikbaar', 'Available'],
  ['prefer-off', 'Liever vrij', 'Rather not'],
  ['unavailable', 'Geen tijd', 'Unavailable'],
] as const;

/**
 * The longest limit equals the longest time a session may have, so a day without a limit can be
 * checked as if it had 120.
 */
const caps = [15, 20, 30, 45, 60, 75, 90, 120];
const dayName = (day: number): string => TavoI18n.t(weekdays[day]);

/**
 * Missing preferences are filled in for reading only; the intake gets its own when an answer is
 * read.
 */
const preferencesOf = ({ weekPreferences }: Intake): WeekPreferences =>
  weekPreferences ?? TavoTrainingWeek.defaults();

function dayRow(day: number, { days, preferredOff = [] }: WeekPreferences): Markup {
  // Being in `days` weighs more than being in `preferredOff`. With days [0, 2] and preferredOff
  // [2, 4], day 0 is available, day 2 is rather not and day 4 is unavailable.
  const wish = preferredOff.includes(day) ? 'prefer-off' : 'available';
  const now = days.includes(day) ? wish : 'unavailable';
  return html`
    <fieldset class="day-choice">
      <legend>${dayName(day)}</legend>
      <div>${chances.map(([value, nl, en]) => html`<label><input type="radio" name="availability-${day}" value="${value}"${value === now && html` checked`}><span>${say(nl, en)}</span></label>`)}</div>
    </fieldset>`;
}

/**
 * The empty value stands for no limit. `read` turns it into 0 and then leaves the day out.
 */
const capRow = (day: number, { dayMinutes = {} }: WeekPreferences): Markup => html`
  <label class="field">${dayName(day)}
    <select name="day-cap-${day}">
      <option value="">${say('Geen maximum', 'No limit')}</option>
      ${caps.map((minutes) => html`<option value="${minutes}"${dayMinutes[day] === minutes && html` selected`}>${minutes} min</option>`)}
    </select>
  </label>`;

/** Seven lists are drawn for whoever opens them. */
function showCaps(fold: Element, preferences: WeekPreferences): void {
  const place = fold.querySelector('[data-caps]')!;
  // Drawn only the first time, so closing and opening the fold again keeps what was chosen in the
  // lists.
  if (!place.firstElementChild)
    fill(place, html`${wholeWeek.map((day) => capRow(day, preferences))}`);
}

/**
 * Stands below functions that use it, which works because they run only after the module has
 * loaded.
 */
const wholeWeek = [0, 1, 2, 3, 4, 5, 6];

const planning: Question = {
  title: ['Hoe wil je plannen?', 'How would you like to plan?'],
  label: ['Jouw ritme', 'Your routine'],
  lead: [
    'Een vast ritme of elke week opnieuw kiezen. Jij bepaalt wat werkt.',
    'A regular routine or a fresh choice each week. Pick what works for you.',
  ],
  draw({ intake }) {
    const preferences = preferencesOf(intake);
    const flexible = preferences.mode === 'flexible';
    // In flexible mode the days are hidden but stay in the form. Hidden fields are still read, so
    // switching to flexible and back doesn't lose the chosen days.
    return html`
      ${replies(planning.title, 'planningMode', modes, flexible ? 'flexible' : 'fixed', { asked: true })}
      <section class="stack" data-availability${flexible && html` hidden`}>
        <div><h3>${say('Hoe ziet je week eruit?', 'What does your week look like?')}</h3>
        <p class="small muted">${say('Beschikbaar betekent niet dat je elke dag moet trainen. Je gekozen aantal trainingen blijft leidend.', 'Available does not mean training every day. Your chosen number of sessions stays the same.')}</p></div>
        <div class="day-choices">${wholeWeek.map((day) => dayRow(day, preferences))}</div>
        ${extra(
          'coach-caps',
          ['Maximale tijd per dag', 'Maximum time per day'],
          html`<p class="small muted">${say('Een training wordt alleen voorgesteld op een dag waarop hij past.', 'A session is only suggested on a day with enough time.')}</p><div class="fields" data-caps></div>`,
          Object.keys(preferences.dayMinutes ?? {}).length > 0,
        )}
      </section>
      <div class="notice" data-flex-note${!flexible && html` hidden`}>${TavoIcons.icon('calendar')}<p><strong>${say('Je trainingen. Jouw moment.', 'Your sessions. Your moment.')}</strong><br>${say('Start wanneer het uitkomt, of kies later een datum voor die week. Er worden geen vaste dagen ingevuld.', 'Start when it suits you, or choose a date for that week later. No regular days are assigned.')}</p></div>`;
  },
  read(fields, { intake }) {
    const before = preferencesOf(intake);
    const chance = (day: number) => chosen(fields, `availability-${day}`);
    // Every day is drawn with one option checked, so each gives an answer, and `prefer-off` is
    // kept among the free days.
    const free = wholeWeek.filter((day) => chance(day) !== 'unavailable');
    const dayMinutes = Object.fromEntries(
      wholeWeek.flatMap((day) => {
        // A list that was never drawn gives null and "no limit" gives an empty text. Both become
        // 0, so only real limits get an entry.
        const cap = Number(fields.get(`day-cap-${day}`));
        return cap ? [[day, cap]] : [];
      }),
    );
    // With all days unavailable the earlier days are kept, so the stored week never becomes empty
    // by this; `check` still refuses it. The limits are replaced only if their lists were drawn,
    // for which day 0 stands, as all seven are drawn together. Sessions that were fixed on a day
    // that is no longer free lose that day.
    intake.weekPreferences = {
      ...before,
      mode: chosen(fields, 'planningMode') === 'flexible' ? 'flexible' : 'fixed',
      days: free.length > 0 ? free : before.days,
      preferredOff: wholeWeek.filter((day) => chance(day) === 'prefer-off'),
      dayMinutes: fields.has('day-cap-0') ? dayMinutes : (before.dayMinutes ?? {}),
      fixed: before.fixed.filter(({ weekday }) => free.includes(weekday)),
    };
  },
  follow(form, { intake }, changed) {
    if (!changed) {
      const fold = form.querySelector<HTMLDetailsElement>('#coach-caps')!;
      // The preferences are looked up when the fold opens, not when the listener is added, since
      // `read` replaces the object with each answer.
      const show = () => fold.open && showCaps(fold, preferencesOf(intake));
      fold.addEventListener('toggle', show);
      // The fold is drawn open if there are limits already, so its lists are filled without
      // waiting for somebody to open it.
      show();
    }
    const flexible = intake.weekPreferences?.mode === 'flexible';
    form.querySelector<HTMLElement>('[data-availability]')!.hidden = flexible;
    form.querySelector<HTMLElement>('[data-flex-note]')!.hidden = !flexible;
  },
  check({ intake }, form) {
    // Looks at the form because `read` keeps the old days when none is left free; the intake would
    // still show some.
    const free = form.querySelector('.day-choice :checked:not([value="unavailable"])');
    if (intake.weekPreferences?.mode === 'fixed' && !free)
      throw new AnswerError(
        'Kies minimaal één beschikbare dag, of kies ‘Ik plan per week’.',
        'Choose at least one available day, or choose “I plan each week”.',
      );
  },
};

/**
 * The name under which a day is fixed for a session. Strength takes the key at that position, so
 * it can't have more sessions than there are keys; the second run becomes `sport_running_1`, as
 * sessions count from 0.
 */
const taskOf = (sport: string, session: number): string =>
  sport === 'strength' ? PelaCoachCore.keys[session]! : `sport_${sport}_${session}`;

function sessionRow(sport: string, session: number, minutes: number, intake: Intake): Markup {
  const task = taskOf(sport, session);
  const { mode, days, fixed } = preferencesOf(intake);
  // Undefined when no day was fixed, and then the empty first option stays selected.
  const day = fixed.find((one) => one.task === task)?.weekday;
  const open = PelaCoachCore.openTime(intake, sport);
  const name = `${sportName(sport)} ${session + 1}`;
  // Flexible weeks get a badge instead of a list, so there is no day to read. The days are copied
  // before sorting, because sorting in place would reorder the stored preferences.
  return html`
    <div class="session-time" data-session="${task}">
      <strong>${say('Training', 'Session')} ${session + 1}</strong>
      ${stepper(`session-${sport}-${session}`, minutes, name, open)}
      ${
        mode === 'flexible'
          ? html`<span class="badge">${say('Ongepland', 'Unplanned')}</span>`
          : html`<select name="session-day-${task}" aria-label="${say('Dag', 'Day')}: ${name}">
            <option value="">${say('Tavomi kiest een dag', 'Let Tavomi choose')}</option>
            ${[...days].sort().map((weekday) => html`<option value="${weekday}"${weekday === day && html` selected`}>${dayName(weekday)}</option>`)}
          </select>`
      }
    </div>`;
}

const times: Question = {
  title: ['Hoeveel tijd heb je?', 'How much time do you have?'],
  label: ['Jouw tijd', 'Your time'],
  lead: [
    'De ene keer een uur, de andere keer twintig minuten. Geef elke training zijn eigen tijd.',
    'An hour one day, twenty minutes another. Give each session its own duration.',
  ],
  draw: ({ intake }) => html`
    ${Object.entries(intake.sports ?? {}).map(
      ([sport, sessions]) => html`
      <section class="sport-times" data-sport="${sport}">
        <div class="row sport-times-head"><h3>${sportName(sport)}</h3>
          ${PelaSports.byId[sport]?.timing === 'open' && html`<label class="check"><input type="checkbox" name="session-free-${sport}"${PelaCoachCore.openTime(intake, sport) && html` checked`}> ${say('Geen vaste duur', 'No fixed duration')}</label>`}</div>
        ${sport === 'running' && html`<p class="small muted">${beginning()}</p>`}
        ${sessions.map((minutes, session) => sessionRow(sport, session, minutes, intake))}
      </section>`,
    )}
    <p class="small muted">${say('Je kunt je tijden en dagen later altijd aanpassen.', 'You can always change times and days later.')}</p>`,
  read(fields, { intake }) {
    const preferences = preferencesOf(intake);
    const sports = intake.sports ?? {};
    // A checkbox is in the form data only while it is checked, so a sport that is missing here has
    // a fixed duration again.
    const open = Object.keys(sports).filter((sport) => fields.has(`session-free-${sport}`));
    intake.openTime = open;
    for (const [sport, sessions] of Object.entries(sports)) {
      // A time that can't be used yet leaves the last good one in place: with 45 stored and 5
      // typed, 45 remains until the field is right. The number of sessions stays the same.
      sports[sport] = sessions.map((before, session) => {
        const typed = typedNumber(fields.get(`session-${sport}-${session}`));
        return isTime(typed) ? typed : before;
      });
    }
    // A flexible week has no day lists, and reading them anyway would erase the days that were
    // fixed before. Now they are back when somebody returns to regular days.
    if (preferences.mode !== 'flexible') {
      const tasks = Object.entries(sports).flatMap(([sport, sessions]) =>
        sessions.map((_, session) => taskOf(sport, session)),
      );
      // Built from the sessions that exist now, so days of removed sessions disappear. The day is
      // still text at this point, which makes "0" a valid choice and leaves out only the empty
      // option.
      const fixed = tasks.flatMap((task) => {
        const day = chosen(fields, `session-day-${task}`);
        return day ? [{ task, weekday: Number(day) }] : [];
      });
      intake.weekPreferences = { ...preferences, fixed };
    }
    // Comes last, once the durations and open times are both in the intake.
    followSports(intake);
  },
  follow(form, { intake }) {
    for (const section of form.querySelectorAll<HTMLElement>('[data-sport]')) {
      const open = PelaCoachCore.openTime(intake, section.dataset.sport!);
      // Besides making the row shorter, hiding takes the field out of `check`, which skips hidden
      // steppers.
      for (const stepper of section.querySelectorAll<HTMLElement>('.stepper'))
        stepper.hidden = open;
    }
  },
  press: (button) => void pressStepper(button),
  check({ intake }, form) {
    const { mode, dayMinutes = {}, fixed } = preferencesOf(intake);
    for (const field of form.querySelectorAll<HTMLInputElement>('.stepper:not([hidden]) input')) {
      const minutes = typedNumber(field.value);
      // Tests what stands in the field, as the intake may still hold an earlier time that was
      // fine. The field's name goes with the error to show where it is.
      if (!isTime(minutes))
        throw new AnswerError(
          'Kies per training een tijd tussen 15 en 120 minuten.',
          'Choose between 15 and 120 minutes for each session.',
          field.name,
        );
      const task = field.closest<HTMLElement>('[data-session]')!.dataset.session;
      // Days that were fixed earlier are still stored in a flexible week, but they don't limit
      // anything there.
      const day = mode === 'flexible' ? undefined : fixed.find((one) => one.task === task)?.weekday;
      // Compared with undefined because 0 is a day as well. A session of 60 minutes on a day with
      // a limit of 45 is refused; without a limit 120 applies, and a session without a chosen day
      // isn't tested.
      if (day !== undefined && minutes > (dayMinutes[day] ?? 120))
        throw new AnswerError(
          `Deze training is langer dan je beschikbare tijd op ${dayName(day)}. Kies een andere dag of een kortere training.`,
          `This session exceeds your available time on ${dayName(day)}. Choose another day or a shorter session.`,
          field.name,
        );
    }
  },
};

export const rhythm = { '4': planning, '5': times };
