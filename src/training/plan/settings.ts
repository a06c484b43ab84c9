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
      ${cardTitle(['dumbbell', 'strength'], say('Jouw trainingsprofiel', 'Your training profile'), say('Pas je sportkeuze, beschikbare tijd, materiaal en persoonlijke situatie aan.', 'Change your sports, the time you have, your equipment and your personal situation.'))}
      ${lifeSummary()}
      ${cardLinks([
        [
          app.logbook().coaching
            ? say('Profiel aanpassen', 'Edit profile')
            : say('Persoonlijk schema maken', 'Make a personal plan'),
          html`data-coach-intake`,
        ],
        app.logbook().coaching?.complete && [
          say('Mijn trainingsindeling', 'My workout split'),
          html`data-strength-layout`,
        ],
        [say('Meetmoment toevoegen', 'Add a weigh-in'), html`data-add-weight`],
        [
          html`<span translate="no">${say('Trainings\u00adlogboek', 'Training log')}</span>`,
          html`data-open-log`,
        ],
      ])}
    </article>`,
} as const satisfies SettingsPart['cards'];
