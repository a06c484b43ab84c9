/*
 * Draws the settings card of the 3D body model from the logbook, as `shownModel` finds it. With a
 * model it is a switch, without one a folded form that asks for a model first; both reach the
 * choices through the names listed in the feature.
 */
import { html, type Markup } from '../../kit/markup';
import { cardSwitch, cardTitle } from '../../kit/settings-card';
import { say } from '../../language';
import { app } from '../../modules/app';
import type { SettingsPart } from '../../modules/feature';
import { TavoModules } from '../../modules/registry';
import { enableButton, modelField, shownModel } from './choices';

function card(): Markup | false {
  const logbook = app.logbook();
  // Without the progress part the card stays away altogether.
  if (!TavoModules.enabled(logbook, 'progress')) return false;
  const isOn = shownModel(logbook) !== undefined;
  const text = say(
    'Een illustratief lichaamsmodel bij je meetmomenten op Voortgang. Je metingen werken ook zonder.',
    'An illustrative body model next to your measurements on Progress. Your measurements work without it too.',
  );
  const about = isOn
    ? `${text} ${say('Uitzetten bewaart je metingen.', 'Turning it off keeps your measurements.')}`
    : text;
  // The switch is there only while the view is on, so it starts checked and serves to turn off.
  // Turning on needs a model, which the form below collects.
  const title = cardTitle(
    ['body', 'brand'],
    say('3D-lichaamsmodel', '3D body model'),
    about,
    isOn
      ? cardSwitch(say('3D-weergave', '3D view'), html`checked data-body-switch data-at-once`)
      : undefined,
  );
  const note = html`<p class="small muted">${say('Het model is een illustratie, geen lichaamsscan.', 'The model is an illustration, not a body scan.')}</p>`;
  return html`
    <section class="card" id="body-model-settings" translate="no">
      ${
        isOn
          ? html`${title}${note}`
          : html`
            <details class="fold" data-fold="body-model">
              <summary>${title}</summary>
              <form class="settings-line" id="body-settings-form">${modelField('body-settings-model', logbook)}${enableButton()}</form>
              ${note}
            </details>`
      }
    </section>`;
}

/**
 * The key under `synonyms` repeats the id of the section in `card`; change the two together.
 */
export const bodySettings = {
  cards: { bodyModel: card },
  synonyms: {
    '#body-model-settings':
      '3d lichaamsmodel lichaam body model figuur figure meetmoment measurement omtrek circumference verbergen hide',
  },
} as const satisfies SettingsPart;
