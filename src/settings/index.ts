import './settings.css';
import { afterFrame, byId } from '../kit/dom';
import { html, type Markup } from '../kit/markup';
import { say, TavoI18n } from '../language';
import { TavoModulesUI } from '../modules';
import { app } from '../modules/app';
import type { Screen } from '../modules/feature';
import { settingsGroups } from '../modules/places';
import { Staged } from '../modules/staged';
import {
  applySettingsSearch,
  enterSettings,
  finder,
  isSearching,
  listenToSearch,
  revealSetting,
} from './search';

type Group = (typeof settingsGroups)[number];

function group({ id, title, cards }: Group): Markup | false {
  const drawn = cards
    .flatMap((name) => app.features().map(({ settings }) => settings?.part?.cards?.[name]?.()))
    .filter(Boolean);
  return (
    drawn.length > 0 &&
    html`
    <section class="settings-group" id="${id}" aria-labelledby="${id}-title">
      <h2 id="${id}-title" translate="no">${say(title[0], title[1])}</h2>
      ${drawn}
    </section>`
  );
}

const whole = (): Markup => {
  const [own, ...others] = settingsGroups;
  return html`${group(own)}${finder()}${others.map(group)}`;
};

/** The groups below have their place already: the finder names them. */
const top = (): Markup => {
  const [own, second, ...others] = settingsGroups;
  return html`${group(own)}${finder()}${group(second)}${others.map(({ id }) => html`<section class="settings-group" id="${id}" hidden></section>`)}`;
};

const staged = new Staged('data', whole, () => (isSearching() ? undefined : top()));

const listening = new WeakSet<HTMLElement>();

/** What was unfolded or typed stays so only while the screen is shown. */
export const leaveSettings = (): void =>
  afterFrame(() => {
    if (app.view() !== 'data') byId('view-data').replaceChildren();
  });

function draw(section: HTMLElement): void {
  if (!listening.has(section)) {
    listening.add(section);
    listenToSearch(section);
  }
  staged.draw(section);
  TavoModulesUI.prune(section);
  // The search reads the words that people see.
  TavoI18n.apply(section);
  applySettingsSearch();
}

const screen: Screen = {
  title: 'Instellingen',
  enter(focus) {
    enterSettings(focus);
    staged.enter(focus);
  },
  reveal: revealSetting,
  draw,
};

/** The settings screen, once the cards of all rooms are there. */
export async function settingsScreen(): Promise<Screen> {
  await Promise.all(app.features().map(({ settings }) => settings?.load()));
  return screen;
}
