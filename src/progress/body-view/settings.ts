import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { app } from '../../modules/app';
import type { SettingsPart } from '../../modules/feature';
import { TavoModules } from '../../modules/registry';
import { cardTitle } from '../../modules/settings-card';
import { enableButton, modelField, shownModel, switch3D } from './choices';

function card(): Markup | false {
  const logbook = app.logbook();
  return (
    TavoModules.enabled(logbook, 'progress') &&
    html`
      <section class="card stack" id="body-model-settings" translate="no">
        ${cardTitle(
          ['body', 'brand'],
          say('3D-lichaamsmodel', '3D body model'),
          say(
            'Een illustratief lichaamsmodel bij je meetmomenten op Voortgang. Je metingen werken ook zonder.',
            'An illustrative body model next to your measurements on Progress. Your measurements work without it too.',
          ),
        )}
        ${
          shownModel(logbook)
            ? switch3D(
                say(
                  'Staat aan. Uitzetten bewaart je metingen.',
                  'On. Turning it off keeps your measurements.',
                ),
              )
            : html`<form class="stack" id="body-settings-form">${modelField('body-settings-model', logbook)}<div>${enableButton()}</div></form>`
        }
        <p class="small muted">${say('Het model is een illustratie, geen lichaamsscan.', 'The model is an illustration, not a body scan.')}</p>
      </section>`
  );
}

export const bodySettings = {
  cards: { bodyModel: card },
  synonyms: {
    '#body-model-settings':
      '3d lichaamsmodel lichaam body model figuur figure meetmoment measurement omtrek circumference verbergen hide',
  },
} as const satisfies SettingsPart;
