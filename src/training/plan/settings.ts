import { html } from '../../kit/markup';
import { cardLinks, cardTitle } from '../../kit/settings-card';
import { say } from '../../language';
import { lifeSummary } from '../../life/summary';
import { app } from '../../modules/app';
import type { SettingsPart } from '../../modules/feature';
import { TavoModules } from '../../modules/registry';

export const cards = {
  trainingProfile: () =>
    TavoModules.enabled(app.logbook(), 'training') &&
    html`
    <article class="card stack">
      ${cardTitle(['dumbbell', 'strength'], 'Jouw trainingsprofiel', 'Pas je sportkeuze, beschikbare tijd, materiaal en persoonlijke situatie aan.')}
      ${lifeSummary()}
      ${cardLinks([
        [
          app.logbook().coaching ? 'Profiel aanpassen' : 'Persoonlijk schema maken',
          html`data-coach-intake`,
        ],
        app.logbook().coaching?.complete && ['Mijn trainingsindeling', html`data-strength-layout`],
        ['Meetmoment toevoegen', html`data-add-weight`],
        [
          html`<span translate="no">${say('Trainings\u00adlogboek', 'Training log')}</span>`,
          html`data-open-log`,
        ],
      ])}
    </article>`,
} as const satisfies SettingsPart['cards'];
