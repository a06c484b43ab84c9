/*
 * Reads the current clock and writes its time, its state and its button labels to each marked
 * place in the document. It keeps nothing itself, so a change to the clock shows after the next
 * call.
 */
import { writeText } from '../../kit/dom';
import { TavoIcons } from '../../kit/icons';
import { fill, html } from '../../kit/markup';
import { say } from '../../language';
import { seconds, timeLabel } from './clock-core';
import { currentClock } from './current';

/** Brings everything in line that shows the workout's time. */
export function showClock(): void {
  const clock = currentClock();
  const time = timeLabel(Math.floor(seconds(clock)));
  for (const place of document.querySelectorAll('[data-workout-time]')) writeText(place, time);
  // Taken before rounding: a pause at 0.4 seconds shows second 0, yet counts as begun and offers
  // to resume.
  const begun = seconds(clock) > 0;
  const state = () => {
    if (clock.running) return say('Loopt', 'In progress');
    return begun ? say('Gepauzeerd', 'Paused') : say('Nog niet gestart', 'Not started yet');
  };
  for (const place of document.querySelectorAll('[data-workout-state]')) writeText(place, state());
  const act = () => {
    if (clock.running) return say('Pauzeren', 'Pause');
    return begun ? say('Verder trainen', 'Resume workout') : say('Start training', 'Start workout');
  };
  const label = act();
  for (const button of document.querySelectorAll('[data-workout-clock]')) {
    // The label differs per state, so an equal one means that the icon fits too, and a repeated
    // call leaves the button's content alone.
    if (button.getAttribute('data-label') === label) continue;
    button.setAttribute('data-label', label);
    const icon = TavoIcons.icon(clock.running ? 'pause' : 'play', { size: 24, stroke: 2.4 });
    if (button.hasAttribute('data-workout-sun')) {
      // This button shows the icon alone, so the label becomes its accessible name.
      button.setAttribute('aria-label', label);
      button.classList.toggle('is-running', clock.running);
      fill(button, icon);
    } else fill(button, html`${icon}${label}`);
  }
}
