import { fill, html, type Markup } from '../../../kit/markup';
import { say } from '../../../language';
import { PelaSports } from '../../sports/sports';
import { type Intake, PelaCoachCore } from '../coach-core';
import {
  isTime,
  pressStepper,
  type Reply,
  replies,
  segments,
  sportName,
  stepper,
  times,
  typedNumber,
} from './answers';
import { TavoStrengthSplit } from './split-editor';
import { experienceReplies } from './wizard/sports';
import { followSports } from './wizard/talk-core';

const cycles: readonly Reply[] = [
  { value: '8', title: ['Elke 8 weken', 'Every 8 weeks'] },
  { value: '10', title: ['Elke 10 weken', 'Every 10 weeks'] },
];

function duration(sport: string, intake: Intake, minutes: number): Markup {
  const isClass = PelaSports.byId[sport]?.timing === 'class';
  if (isClass) {
    const choices = [...new Set([30, 45, 60, 75, 90, minutes])].sort((a, b) => a - b);
    return html`<label class="field">${say('Duur per les', 'Length of a class')}
      <select name="time-${sport}">${choices.map((one) => html`<option value="${one}"${one === minutes && html` selected`}>${one} min</option>`)}</select></label>`;
  }
  const open = PelaCoachCore.openTime(intake, sport);
  return html`
    <p class="small muted">${say('Je bouwt de duur zelf op; Tavomi stelt hier geen tijdsdoel. Een vaste duur is alleen handig als je dit moment in je agenda zet.', 'You build up the duration yourself; Tavomi sets no time target here. A fixed duration is only useful if you put this in your calendar.')}</p>
    <label class="check"><input type="checkbox" name="fixed-${sport}"${!open && html` checked`}> ${say('Vaste duur instellen', 'Set a fixed duration')}</label>
    <div data-fixed-time${open && html` hidden`}>${stepper(`time-${sport}`, minutes, sportName(sport))}</div>`;
}

function sportTime(sport: string, sessions: readonly number[], intake: Intake): Markup {
  const minutes = sessions[0] ?? PelaSports.byId[sport]?.defaultMinutes ?? 30;
  return html`
    <fieldset class="sport-time stack is-tight" data-sport-time="${sport}">
      <legend>${sportName(sport)}</legend>
      ${segments(`count-${sport}`, say('Aantal keer per week', 'Times a week'), times, sessions.length)}
      ${duration(sport, intake, minutes)}
    </fieldset>`;
}

function fields(intake: Intake): Markup {
  const strength = intake.minutes.length > 0;
  const others = Object.entries(intake.sports ?? {}).filter(
    ([id, sessions]) => id !== 'strength' && sessions.length > 0,
  );
  return html`
    <div class="stack is-loose" translate="no">
      ${strength && html`<div data-layout-experience>${experienceReplies(intake.experience)}</div>`}
      <div id="strength-layout-picker"></div>
      ${others.length > 0 && html`<section class="stack" data-layout-sports><h3>${say('Andere sporten', 'Other activities')}</h3>${others.map(([id, sessions]) => sportTime(id, sessions, intake))}</section>`}
      ${
        strength &&
        html`<div class="stack is-tight" data-layout-cycle>${replies(['Oefeningen afwisselen', 'Change exercises'], 'cycleWeeks', cycles, String(intake.cycleWeeks), { className: 'is-pair' })}
        <p class="small muted">${say('Maximaal twee oefeningen per training wisselen. Vastgezette oefeningen blijven staan.', 'At most two exercises change in each workout. Pinned exercises stay.')}</p></div>`
      }
    </div>`;
}

/** Other sessions of one sport; a new time counts for all of them. */
function setSportTime(
  intake: Intake,
  sport: string,
  count: number,
  open: boolean,
  minutes: number,
): void {
  const before = intake.sports?.[sport] ?? [];
  const isNew = !open && isTime(minutes) && minutes !== before[0];
  const sessions = Array.from({ length: count }, (_, session) =>
    isNew ? minutes : (before[session] ?? before.at(-1) ?? minutes),
  );
  intake.sports = { ...intake.sports, [sport]: sessions };
  const others = (intake.openTime ?? []).filter((id) => id !== sport && intake.sports?.[id]);
  intake.openTime = open ? [...others, sport] : others;
}

function read(host: Element, intake: Intake): void {
  const value = (name: string): string | undefined =>
    host.querySelector<HTMLInputElement>(`[name="${name}"]:checked, select[name="${name}"]`)?.value;
  intake.experience = (value('experience') as Intake['experience']) ?? intake.experience;
  intake.cycleWeeks = (Number(value('cycleWeeks')) || intake.cycleWeeks) as Intake['cycleWeeks'];
  for (const section of host.querySelectorAll<HTMLElement>('[data-sport-time]')) {
    const sport = section.dataset.sportTime!;
    const fixed = section.querySelector<HTMLInputElement>(`[name="fixed-${sport}"]`);
    const time = section.querySelector<HTMLInputElement>(`[name="time-${sport}"]`)!;
    const open = fixed !== null && !fixed.checked;
    const count = Number(value(`count-${sport}`)) || 1;
    setSportTime(intake, sport, count, open, typedNumber(time.value) ?? 0);
    const place = section.querySelector<HTMLElement>('[data-fixed-time]');
    if (place) place.hidden = open;
  }
  TavoStrengthSplit.read(host.querySelector('#strength-layout-picker')!, intake);
  followSports(intake);
}

/**
 * The fields that decide what the week is made of; they change the intake itself. With `week` the
 * proposed week stands among them.
 */
export function mountLayoutFields(host: HTMLElement, intake: Intake, week: boolean): void {
  fill(host, fields(intake));
  const split = host.querySelector('#strength-layout-picker')!;
  host.addEventListener('change', ({ target }) => {
    if (target === host) return;
    read(host, intake);
    TavoStrengthSplit.feedback(split, intake);
  });
  host.addEventListener('click', ({ target }) => {
    const button = target instanceof Element && target.closest<HTMLElement>('[data-minutes]');
    if (button && !split.contains(button))
      pressStepper(button)?.dispatchEvent(new Event('change', { bubbles: true }));
  });
  TavoStrengthSplit.mount(split, intake, {
    editableSchedule: true,
    week,
    changed: () => host.dispatchEvent(new Event('change', { bubbles: true })),
  });
}
