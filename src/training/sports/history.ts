import { formatDuration } from '../../agenda/sessions/session-core/durations';
import { shortDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberText } from '../../kit/numbers';
import { say, TavoI18n } from '../../language';
import type { Activity } from '../../logbook/types';
import { app } from '../../modules/app';
import { recent } from './recent';
import { PelaSports } from './sports';

const { t } = TavoI18n;

/** As the form of a sport stores them, and as the strength workout does. */
const efforts: Readonly<Record<string, string>> = {
  Rustig: 'Easy',
  'Goed te doen': 'Manageable',
  Zwaar: 'Hard',
  licht: 'easy',
  goed: 'manageable',
  zwaar: 'hard',
};

function row({ id, sport, date, minutes, effort, distance, notes }: Activity): Markup {
  const name = t(PelaSports.byId[sport]?.name ?? 'Sport');
  const facts = [
    shortDay(date),
    say(effort, efforts[effort] ?? effort),
    distance !== null && `${numberText(distance)} km`,
  ];
  return html`
    <li class="list-row" data-history-activity="${id}" tabindex="-1">
      ${TavoIcons.tile(TavoIcons.sport(sport), 'cardio', { className: 'is-small', size: 18 })}
      <span class="list-text"><strong class="numbers">${name} · ${formatDuration(minutes)} min</strong><small class="numbers">${facts.filter(Boolean).join(' · ')}</small>${notes && html`<small class="log-notes">${notes}</small>`}</span>
      <button type="button" class="icon-button" data-delete-activity="${id}" aria-label="${say('Verwijder', 'Delete')} · ${name} · ${shortDay(date)}">${TavoIcons.icon('close')}</button>
    </li>`;
}

/** Every session of another sport, the newest first. */
export function activityHistory(): Markup {
  const activities = [...(app.logbook().activities ?? [])].sort((one, other) =>
    other.date.localeCompare(one.date),
  );
  return html`
    <section class="stack" translate="no" aria-labelledby="log-activities">
      <h3 id="log-activities">${say('Andere sportmomenten', 'Other activities')}</h3>
      ${
        activities.length > 0
          ? recent(
              'log-activities',
              activities,
              (some) => html`<ul class="list">${some.map(row)}</ul>`,
            )
          : html`<p class="muted">${say(
              'Na afronden van een weektaak verschijnt je activiteit hier.',
              'Your activity appears here after completing a weekly task.',
            )}</p>`
      }
    </section>`;
}
