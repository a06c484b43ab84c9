/*
 * Shows the rest between two sets and counts it down. restScreen makes the markup with an empty
 * time and an empty way, and tickRest fills them from the current clock without building the
 * screen again. The large digits are hidden from screen readers, so tellRest speaks the time in a
 * sentence when a rest begins or grows.
 */
import { TavoChime } from '../../agenda/alerts/chime';
import { tell, writeText } from '../../kit/dom';
import { TavoIcons } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { route } from '../../kit/route';
import { say } from '../../language';
import type { ExerciseSet } from '../../logbook/types';
import { LONGEST_REST, restLeft, timeLabel } from './clock-core';
import { currentClock, previous } from './current';
import { isComplete, openRow } from './draft-core';
import { nextTime } from './next-time';
import { symbols } from './symbols';
import { nameOf, resultOf, setOf } from './words';

const HEIGHT = 190;
/** For once the way goes down, to the next set. */
const slope = (at: number): number => 24 + 54 / (1 + Math.exp(-9 * (at - 0.55)));

const told = (name: string, value: string | Markup): Markup =>
  html`<div><dt>${name}</dt><dd class="numbers">${value}</dd></div>`;

/** A slip shows when it stands there in large, and can be mended while the rest goes on. */
const mendable = (result: string): Markup =>
  html`<button type="button" data-all-sets aria-label="${result}, ${say('wijzigen', 'change')}">${result}${TavoIcons.icon('pencil', { size: 16 })}</button>`;

/** The whole screen rests, to be seen from across the gym. */
export function restScreen(set: ExerciseSet): Markup {
  const { rows, timed } = set;
  // The last finished set by place, not by time: with the first and third done this is 2, shown as
  // set 3. With none done it is -1, which gives a dash for the result and takes the first set of
  // last time to compare with.
  const last = rows.findLastIndex(({ done }) => done);
  const before = previous(set)?.exercise.rows[Math.max(0, last)];
  const sound = TavoChime.enabled();
  // The way is a meter: a progress bar is read aloud again and again, in per cent.
  return html`
    <div class="rest-head row">
      <div><p class="kicker">${nameOf(set)}</p><h3>${say('RUST', 'REST')}</h3></div>
      <button type="button" class="icon-button is-filled" data-restart-rest aria-label="${say('Rust opnieuw starten', 'Restart the rest')}" title="${say('Herstart', 'Restart')}">${symbols.restart()}</button>
      <button type="button" class="icon-button is-filled" data-workout-sound aria-pressed="${String(sound)}" aria-label="${say('Geluid bij einde rust', 'Rest timer sound')}">${sound ? symbols.sound() : symbols.mute()}</button>
    </div>
    <p class="rest-time numbers" aria-hidden="true"><span></span><b></b></p>
    ${isComplete(set) && nextTime(set)}
    <div class="rest-land">
      <div class="rest-way" role="meter" aria-label="${say('Resterende rust', 'Remaining rest')}" aria-valuemin="0"></div>
      <dl class="rest-told">
        ${told(last < 0 ? say('Zojuist', 'Just now') : say(`Set ${last + 1} gedaan`, `Set ${last + 1} done`), last < 0 ? '—' : mendable(resultOf(rows[last], timed)))}
        ${told(say('Vorige keer', 'Last time'), resultOf(before?.done ? before : undefined, timed))}
        ${told(say('Straks', 'Next up'), isComplete(set) ? say('Alle sets gedaan', 'All sets done') : setOf(openRow(set), rows.length))}
      </dl>
      <div class="rest-phone">
        <p class="small" data-workout-notice hidden></p>
        <button type="button" class="button is-small" data-workout-notifications hidden>${say('Meldingen aanzetten', 'Enable notifications')}</button>
        <button type="button" class="button is-small" data-workout-timing hidden>${say('Timers instellen', 'Set up timers')}</button>
      </div>
    </div>`;
}

/**
 * Rounds up, so 0.4 still reads as 1 second and zero appears only when no time is left.
 */
const secondsOf = (left: number): string => {
  const whole = Math.ceil(left);
  return `${whole} ${whole === 1 ? say('seconde', 'second') : say('seconden', 'seconds')}`;
};

/** Tells how long the rest is that just began or grew. */
export const tellRest = (): void =>
  tell(`${say('Rust', 'Rest')}: ${secondsOf(restLeft(currentClock()))}.`);

/** Counts down, in what stands there. */
export function tickRest(element: Element): void {
  const [zeros, time] = element.querySelectorAll('.rest-time > *');
  const way = element.querySelector('.rest-way');
  const more = element.querySelector<HTMLButtonElement>('[data-add-rest]');
  // restScreen doesn't make the button for more rest, so the element must be a container that
  // holds both. If one of the four parts isn't found, nothing is updated.
  if (!zeros || !time || !way || !more) return;
  const clock = currentClock();
  const left = restLeft(clock);
  const label = timeLabel(left);
  // Minutes that are not there step back.
  const begins = label.startsWith('00:') ? 3 : 0;
  // A label of 00:45 splits into 00: and 45, while 01:30 goes whole into the second part and
  // empties the first.
  writeText(zeros, label.slice(0, begins));
  writeText(time, label.slice(begins));

  const duration = clock.restDuration ?? 60;
  way.setAttribute('aria-valuemax', String(duration));
  way.setAttribute('aria-valuenow', String(Math.ceil(left)));
  way.setAttribute('aria-valuetext', secondsOf(left));
  // Runs from 0.12 with the full rest left to 0.88 with none; 45 of 90 seconds left gives 0.5. The
  // cap at 1 keeps the person at the first stop when more is left than the duration.
  const at = 0.12 + 0.76 * (1 - Math.min(1, left / duration));
  const stops = [
    { at: 0.12, state: 'done' as const },
    { at: 0.88, state: 'ahead' as const },
    { at, state: 'here' as const },
  ];
  fill(way, route(HEIGHT, slope, stops, { walked: at }));

  // Set on each tick in both directions, so the button comes back by itself once the time left
  // drops below the longest rest.
  const full = left >= LONGEST_REST;
  more.disabled = full;
  writeText(more, full ? 'Max. 3 min' : say('+1 minuut', '+1 minute'));
}
