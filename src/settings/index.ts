import './settings.css';
import { TavoPrivacy } from '../cloud/consent/privacy';
import { TavoContentInfo } from '../kit/content-notes';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say, TavoI18n } from '../language';
import { TavoModulesUI } from '../modules';
import { TavoModules } from '../modules/registry';
import { features, type SettingsCard } from '../shell/features';
import { shell } from '../shell/state';
import type { Screen } from '../shell/views';
import * as cards from './cards';
import { notificationsCard } from './notifications';
import { pushCard } from './push-card';
import { applySettingsSearch, finder, leaveSearch, listenToSearch } from './search';
import { metricsCard } from './usage';

type Card = () => Markup | false | undefined;

const on = (module: string): boolean => TavoModules.enabled(shell.state, module);
const only =
  (condition: () => boolean, card: Card): Card =>
  () =>
    condition() && card();

/** The card of another part of the application, once that part is there. */
const from =
  (name: SettingsCard): Card =>
  () =>
    features.settings?.[name]?.();

const unrestricted = (): boolean => !TavoPrivacy.restricted();

interface Group {
  id: string;
  title: readonly [dutch: string, english: string];
  cards: readonly Card[];
}

const accountGroup = (): Group => ({
  id: 'settings-account',
  title: ['Je account', 'Your account'],
  cards: [cards.account],
});

/** The sections with their cards, in the order of the screen. */
const groups = (): readonly Group[] => [
  {
    id: 'settings-modules',
    title: ['Onderdelen & weergave', 'Features & display'],
    cards: [
      only(unrestricted, TavoModulesUI.settings),
      from('homeRecipes'),
      only(() => TavoModules.allowed(shell.state, 'rewards'), from('rewards')),
      from('bodyModel'),
    ],
  },
  { id: 'settings-recipes', title: ['Recepten', 'Recipes'], cards: [from('recipes')] },
  {
    id: 'settings-profile',
    title: ['Profiel', 'Profile'],
    cards: [
      only(() => on('training'), cards.trainingProfile),
      only(unrestricted, from('situation')),
      only(() => on('training'), from('checkIn')),
      only(() => on('progress'), cards.milestones),
    ],
  },
  {
    id: 'settings-nutrition-goals',
    title: ['Voeding & water', 'Nutrition & water'],
    cards: [only(() => on('diary'), from('dailyGoals')), from('cooking')],
  },
  {
    id: 'settings-reminders',
    title: ['Herinneringen & meldingen', 'Reminders & notifications'],
    cards: [
      notificationsCard,
      only(() => on('agenda') && on('training'), cards.trainingReminders),
      only(() => on('progress'), pushCard),
    ],
  },
  { id: 'settings-theme', title: ['Weergave', 'Appearance'], cards: [cards.theme] },
  { id: 'settings-language', title: ['Taal', 'Language'], cards: [cards.language] },
  {
    id: 'settings-data',
    title: ['App & gegevens', 'App & data'],
    cards: [
      cards.backup,
      cards.unreadable,
      metricsCard,
      cards.native,
      cards.tour,
      TavoContentInfo.settings,
    ],
  },
];

const danger = (): Group => ({
  id: 'settings-danger',
  title: ['Uitloggen & opnieuw beginnen', 'Sign out & start over'],
  cards: [cards.signOut, cards.startOver],
});

function group({ id, title, cards: all }: Group): Markup | false {
  const drawn = all.map((card) => card()).filter(Boolean);
  return (
    drawn.length > 0 &&
    html`
    <section class="settings-group" id="${id}" aria-labelledby="${id}-title">
      <h2 id="${id}-title" translate="no">${say(...title)}</h2>
      ${drawn}
    </section>`
  );
}

const listening = new WeakSet<HTMLElement>();

function draw(section: HTMLElement): void {
  if (!listening.has(section)) {
    listening.add(section);
    listenToSearch(section);
  }
  // What was unfolded stays so while the screen is shown, not until the next visit.
  if (shell.renderedView !== 'data') section.replaceChildren();
  // A section that was asked for by name is a newer wish than the search.
  if (shell.settingsFilter) leaveSearch();
  redraw(
    section,
    html`${group(accountGroup())}${finder()}${groups().map(group)}${TavoPrivacy.settings()}${group(danger())}`,
  );
  TavoModulesUI.prune(section);
  // The search reads the words that people see.
  TavoI18n.apply(section);
  applySettingsSearch();
}

export const settings: Screen = { title: 'Instellingen', draw };

export { saveMilestones } from './milestones';
export { allNotificationsOff, openPhoneSettings, switchNotification } from './notifications';
export { chooseSection, leaveSearch, revealSetting } from './search';
export { shareUsage } from './usage';
