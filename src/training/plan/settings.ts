import { html } from '../../kit/markup';
import { lifeSummary } from '../../life/summary';
import { app } from '../../modules/app';
import type { SettingsPart } from '../../modules/feature';
import { TavoModules } from '../../modules/registry';
import { cardTitle } from '../../modules/settings-card';

export const cards = {
  trainingProfile: () =>
    TavoModules.enabled(app.logbook(), 'training') &&
    html`
    <article class="card stack">
      ${cardTitle(['dumbbell', 'strength'], 'Jouw trainingsprofiel', 'Pas je sportkeuze, beschikbare tijd, materiaal en persoonlijke situatie aan.')}
      ${lifeSummary()}
      <div class="stack is-tight">
        <button type="button" class="button is-wide" data-coach-intake>${app.logbook().coaching ? 'Profiel aanpassen' : 'Persoonlijk schema maken'}</button>
        ${app.logbook().coaching?.complete && html`<button type="button" class="button is-wide" data-strength-layout>Mijn trainingsindeling</button>`}
      </div>
      <div class="row is-wrap">
        <button type="button" class="button is-plain is-small" data-add-weight>Meetmoment toevoegen</button>
        <button type="button" class="button is-plain is-small" data-open-log>Trainingslogboek</button>
      </div>
    </article>`,
} as const satisfies SettingsPart['cards'];
