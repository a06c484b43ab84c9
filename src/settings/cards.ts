/*
 * Draws the settings cards for appearance, app language and the phone app. The first two build a
 * row of buttons from a small table and mark the current choice with aria-pressed; the third
 * passes on what the native shell supplies.
 */
import { nativeShell } from '../device/native';
import { html, type Markup, raw } from '../kit/markup';
import { cardTitle } from '../kit/settings-card';
import { TavoTheme } from '../kit/theme';
import { say, TavoI18n } from '../language';

const themes = [
  ['system', 'Systeem', 'System'],
  ['light', 'Licht', 'Light'],
  ['dark', 'Donker', 'Dark'],
] as const;

export const theme = (): Markup => html`
  <article class="card stack">
    ${cardTitle(['palette', 'calm'], say('Licht of donker', 'Light or dark'), say('Standaard volgt Tavomi. de instelling van je telefoon.', "By default Tavomi. follows your phone's setting."))}
    <div class="segments" role="group" translate="no" aria-label="${say('Weergave', 'Appearance')}">
      ${themes.map(
        ([choice, nl, en]) =>
          html`<button type="button" data-theme-choice="${choice}" aria-pressed="${String(TavoTheme.setting() === choice)}">${say(nl, en)}</button>`,
      )}
    </div>
  </article>`;

/**
 * Each language is named in its own words and does not go through `say`, so readers can find
 * theirs whatever language is on.
 */
const languages = [
  ['nl', 'Nederlands'],
  ['en', 'English'],
] as const;

export const language = (): Markup => html`
  <article class="card stack">
    ${cardTitle(['language', 'cardio'], say('Apptaal', 'App language'), say('Kies de taal waarin je Tavomi. gebruikt.', 'Choose your language for Tavomi.'))}
    <div class="segments" role="group" translate="no" aria-label="${say('Apptaal', 'App language')}">
      ${languages.map(
        ([code, name]) =>
          html`<button type="button" data-language="${code}" aria-pressed="${String(TavoI18n.language() === code)}">${name}</button>`,
      )}
    </div>
  </article>`;

/** The phone app writes its own card; it is as much ours as this page. */
export function phone(): Markup | false {
  // Both the shell and its card may be absent; either way the result is false and no card appears.
  // `raw` inserts the text as markup.
  const card = nativeShell()?.card?.();
  return card ? raw(card) : false;
}
