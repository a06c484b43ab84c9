/*
 * Gives the settings screen its calendar parts: a card that leads to the calendar, a switch for
 * workout reminders, and extra words to find the card by. Card and switch hang on the same test,
 * so they come and go together. The switch reads its state from the logbook and writes it back in
 * a commit, after the native shell has had its turn.
 */
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { nativeShell } from '../../device/native';
import { html } from '../../kit/markup';
import { cardLink, cardTitle } from '../../kit/settings-card';
import { say } from '../../language';
import { accountId, app } from '../../modules/app';
import type { Card, Reminder, SettingsPart } from '../../modules/feature';
import { TavoModules } from '../../modules/registry';
import { PelaAgendaCore } from './agenda-core';

const plansTraining = (): boolean =>
  TavoModules.active('agenda') && TavoModules.active('training') && app.shows('agenda');

const trainingReminders: Card = () =>
  plansTraining() &&
  html`
    <article class="card">
      ${cardTitle(
        ['calendar', 'cardio'],
        say('Trainingsherinneringen', 'Training reminders'),
        say(
          'Trainingsherinneringen beheer je in Agenda.',
          'You manage training reminders in the Calendar.',
        ),
        cardLink('Open Agenda', html`data-view="agenda"`),
      )}
    </article>`;

const agenda: Reminder = {
  title: ['Agenda-herinneringen', 'Calendar reminders'],
  text: () => [
    'Een halfuur voor elk gepland sportmoment, via de app op je telefoon.',
    'Half an hour before each planned workout, via the app on your phone.',
  ],
  shown: plansTraining,
  // Without an agenda in the logbook the switch stands off.
  on: () => app.logbook().agenda?.reminders ?? false,
  async set(on) {
    const account = accountId();
    if (on) await nativeShell()?.enableAgenda?.();
    // The wait above can outlast a change of account; going on would write this choice into
    // someone else's logbook.
    if (accountId() !== account) return;
    app.commit((next) => {
      // Starts from a fresh agenda when there is none yet, so the switch works before anything is
      // planned.
      next.agenda = { ...(next.agenda ?? PelaAgendaCore.fresh()), reminders: on };
    });
    if (on) TavoMetrics.track('notifications_enabled', { kind: 'agenda' });
  },
};

export const calendarSettings = {
  cards: { trainingReminders },
  reminders: { agenda },
  synonyms: {
    '[data-view="agenda"]':
      'trainingsherinneringen training reminders agenda calendar sportmoment workout halfuur half hour meldingen notifications',
  },
} as const satisfies SettingsPart;
