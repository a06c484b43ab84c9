/*
 * Fills the Home screen with a greeting and, below it, a card that lists the enabled modules.
 * `draw` reads the clock and the shell's state anew each time, so the date, the greeting and the
 * list change only when the screen is drawn again.
 */
import { TavoModules } from '../../../life/modules-core';
import { say, TavoI18n } from '../../i18n';
import { type IconName, TavoIcons, type Tone } from '../../kit/icons';
import { fill, html } from '../../kit/markup';
import { shell } from '../state';
import type { Screen } from '../views';

/**
 * Needs an entry for each module that can be enabled: `draw` destructures it without a check, so a
 * missing one would throw there.
 */
const signs: Record<string, [IconName, Tone]> = {
  recipes: ['bowl', 'food'],
  training: ['dumbbell', 'strength'],
  diary: ['book', 'flame'],
  agenda: ['calendar', 'cardio'],
  progress: ['trend', 'mint'],
};

/**
 * Each limit belongs to the part of the day that begins: hour 5 is still night, 6 is morning, 12
 * is afternoon and 18 is evening.
 */
function greeting(hour: number): string {
  if (hour < 6) return say('Goedenacht.', 'Good night.');
  if (hour < 12) return say('Goedemorgen.', 'Good morning.');
  return hour < 18 ? say('Goedemiddag.', 'Good afternoon.') : say('Goedenavond.', 'Good evening.');
}

function draw(section: HTMLElement): void {
  const now = new Date();
  const today = now.toLocaleDateString(TavoI18n.locale(), {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
  });
  const modules = TavoModules.catalogue.filter(({ id }) => TavoModules.enabled(shell.state, id));
  section.translate = false;
  fill(
    section,
    html`
      <div class="card is-deep stack is-tight">
        <p class="kicker">${today}</p>
        <h2>${greeting(now.getHours())}</h2>
      </div>
      ${
        modules.length > 0 &&
        html`<div class="card">
          <h3>${say('Jouw Tavomi', 'Your Tavomi')}</h3>
          <ul class="list">
            ${modules.map(({ id, nl, en, description }) => {
              const [icon, tone] = signs[id]!;
              return html`<li class="list-row">
                ${TavoIcons.tile(icon, tone)}
                <span class="list-text"><strong>${say(nl, en)}</strong><small>${say(...description)}</small></span>
              </li>`;
            })}
          </ul>
        </div>`
      }`,
  );
}

export const home: Screen = { title: 'Tavomi.', draw };
