/*
 * Draws the card that leads to the body view. Its text depends on whether anything was measured
 * yet and on whether a 3D model is shown; the button stays the same.
 */
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import type { Logbook } from '../../logbook/types';
import { shownModel } from './choices';

/** The way to the body view. */
export function bodyEntry(logbook: Logbook, isMeasured: boolean): Markup {
  const text = () => {
    // Comes first, so somebody without measurements gets the introduction even when the 3D view is
    // already on.
    if (!isMeasured)
      return say(
        'Volg je gewicht en lichaamsmetingen op één plek, met een optioneel 3D-model.',
        'Follow your weight and body measurements in one place, with an optional 3D model.',
      );
    // A model comes back only if the view is on and a model is known. With either missing, the
    // text presents 3D as optional.
    return shownModel(logbook)
      ? say(
          'Gewicht, omtrekken, vetpercentage en je verandering in 3D.',
          'Weight, circumferences, body fat and your change in 3D.',
        )
      : say(
          'Gewicht, omtrekken en vetpercentage op één plek. 3D is optioneel.',
          'Weight, circumferences and body fat in one place. 3D is optional.',
        );
  };
  return html`
    <section class="card is-tint stack">
      <div class="row">${TavoIcons.tile('body', 'brand')}<div><h2>${say('Mijn ontwikkeling', 'My development')}</h2><p class="muted">${text()}</p></div></div>
      <div><button type="button" class="button is-small is-primary" data-view="body">${say('Open 3D-overzicht', 'Open 3D overview')} →</button></div>
    </section>`;
}
