import { TavoIcons } from '../../kit/icons';
import { html } from '../../kit/markup';
import { say } from '../../language';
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
      <div class="list">
        <button type="button" class="list-row" data-add-weight>${TavoIcons.icon('scale')}<span class="list-text">Meetmoment toevoegen</span>${TavoIcons.icon('chevron-right')}</button>
        <button type="button" class="list-row" data-open-log>${TavoIcons.icon('book')}<span class="list-text" translate="no">${say('Trainings\u00adlogboek', 'Training log')}</span>${TavoIcons.icon('chevron-right')}</button>
      </div>
    </article>`,
} as const satisfies SettingsPart['cards'];
