/*
 * Builds the diary card for Home as markup, without changing the diary itself. It takes the goals
 * from the logbook and the sums for the shown day from the diary core, and passes both to the
 * summary. When the shown day lies before today, a notice and a short list of what was eaten are
 * put in between. The buttons carry data attributes and no handlers, so their clicks are dealt
 * with elsewhere.
 */
import './home-card.css';
import { day } from '../../ground/days';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { bar, summary } from '../balance/overview';
import { week } from '../balance/week';
import { shown } from '../energy/rules';
import { type DayTotals, PelaDiaryCore } from './diary-core';
import { shownDay } from './session';
import { undoBar } from './undo-bar';
import { entryName, longDay } from './words';

/**
 * Limits the rows in the list of a past day: 11 entries give 8 rows and a last one that says + 3.
 */
const MOST = 8;

/** What was eaten on a past day. */
function dayLog({ entries }: DayTotals): Markup {
  if (entries.length === 0)
    return html`<p class="muted">${say('Geen voeding geregistreerd op deze dag.', 'No food logged on this day.')}</p>`;
  // Zero or negative when all entries fit, and then the closing row is left out.
  const rest = entries.length - MOST;
  return html`
    <ul class="food-day-log" aria-label="${say('Geregistreerd op deze dag', 'Logged on this day')}">
      ${entries
        .slice(0, MOST)
        .map(
          (entry) =>
            html`<li><span>${entryName(entry)}</span><span class="numbers">${shown(entry.quantity * entry.perUnit.kcal)} kcal</span></li>`,
        )}
      ${rest > 0 && html`<li>+ ${rest} ${say('meer in je dagboek', 'more in your diary')}</li>`}
    </ul>`;
}

/** Food and water of today on Home, or of the past day that somebody went back to. */
export function diaryCard(): Markup | false {
  // Leaves before the logbook is read when nobody is signed in or the diary is switched off.
  if (!app.user() || !TavoModules.active('diary')) return false;
  const logbook = app.logbook();
  const { goals } = logbook.tracker;
  // Two days play a part: the sums belong to the shown date, while the week at the bottom is built
  // from today.
  const today = day();
  const date = shownDay();
  const totals = PelaDiaryCore.totals(logbook.tracker, date);
  const drunk = `${shown(totals.water)} / ${shown(goals.water)} ml`;
  // The meter value stops at the goal, because it may not exceed aria-valuemax, but the spoken
  // text keeps the real amount. With 2500 ml drunk of 2000 the value is 2000 and the text still
  // tells 2500.
  return html`
    <section class="card food-day" aria-label="${say('Voeding en water vandaag', 'Food and water today')}">
      ${summary(totals, goals, date, today)}
      ${
        date < today &&
        html`
        <p class="small">${say(`Je bekijkt ${longDay(date)}. Nieuwe invoer gaat naar vandaag.`, `You are viewing ${longDay(date)}. New entries go to today.`)}</p>
        ${dayLog(totals)}`
      }
      <div class="food-day-add">
        <button type="button" class="food-day-food" data-diary-add>${TavoIcons.icon('plus', { stroke: 2.2 })}<strong>${say('Eten toevoegen', 'Add food')}</strong></button>
        <div class="food-day-water">
          <span role="meter" aria-label="Water" aria-valuemin="0" aria-valuemax="${goals.water}" aria-valuenow="${Math.min(totals.water, goals.water)}" aria-valuetext="${drunk}">${bar((100 * totals.water) / goals.water, 'water-level')}</span>
          <button type="button" data-dashboard-water>${TavoIcons.icon('drop')}<span><strong>${say('Water toevoegen', 'Add water')}</strong><small class="numbers">${drunk}</small></span></button>
        </div>
      </div>
      ${undoBar()}
      <div class="food-day-foot">
        <button type="button" data-diary-history>${say('Dagboek bekijken', 'View food diary')} ${TavoIcons.icon('arrow-right', { size: 16 })}</button>
        ${week(logbook, today)}
      </div>
    </section>`;
}
