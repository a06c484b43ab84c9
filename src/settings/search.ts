import { byId, isLaidOut } from '../kit/dom';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { say } from '../language';
import { app } from '../modules/app';
import { settingsSynonyms } from './synonyms';
import { settingsWordMatch, settingsWords } from './words';

/** The term as it was typed; it stays for as long as the page lives. */
let settingsSearch = '';
let pending: ReturnType<typeof setTimeout> | undefined;
export const isSearching = (): boolean => settingsSearch !== '';
const TYPING_PAUSE = 60;
/** The one section that is shown. */
let filter: string | undefined;

const sections = [
  ['settings-account', 'Account', 'Account'],
  ['settings-modules', 'Onderdelen', 'Features'],
  ['settings-recipes', 'Recepten', 'Recipes'],
  ['settings-profile', 'Profiel', 'Profile'],
  ['settings-nutrition-goals', 'Voeding', 'Nutrition'],
  ['settings-reminders', 'Herinneringen', 'Reminders'],
  ['settings-theme', 'Weergave', 'Appearance'],
  ['settings-language', 'Taal', 'Language'],
  ['settings-data', 'Gegevens', 'Data'],
  ['settings-privacy', 'Privacy', 'Privacy'],
  ['settings-danger', 'Uitloggen', 'Sign out'],
] as const;

/** The search and the sections: the way to one setting among many. */
export const finder = (): Markup => html`
  <div class="settings-finder" translate="no">
    <div class="settings-search" role="search">
      ${TavoIcons.icon('search')}
      <input type="search" id="settings-search" placeholder="${say('Zoek in instellingen…', 'Search settings…')}" aria-label="${say('Zoek in instellingen', 'Search settings')}" aria-describedby="settings-search-status" autocomplete="off" autocorrect="off" autocapitalize="off" spellcheck="false" enterkeyhint="search">
      <button type="button" class="icon-button" data-settings-search-clear aria-label="${say('Zoekopdracht wissen', 'Clear search')}" hidden>${TavoIcons.icon('close')}</button>
    </div>
    <p class="small" id="settings-search-status" role="status"></p>
    <nav class="chips settings-chips" aria-label="${say('Toon een onderdeel', 'Show a section')}">
      <button type="button" class="chip" data-settings-filter="">${say('Alle instellingen', 'All settings')}</button>
      ${sections.map(
        ([id, nl, en]) =>
          html`<button type="button" class="chip" data-settings-filter="${id}">${say(nl, en)}</button>`,
      )}
    </nav>
  </div>`;

const view = (): HTMLElement => byId('view-data');
const field = (): HTMLInputElement | null =>
  view().querySelector<HTMLInputElement>('#settings-search');
const groups = (): HTMLElement[] => [...view().querySelectorAll<HTMLElement>('.settings-group')];
const chips = (): HTMLElement[] => [
  ...view().querySelectorAll<HTMLElement>('[data-settings-filter]'),
];
const cardsOf = (group: HTMLElement): HTMLElement[] =>
  [...group.children].filter(
    (child): child is HTMLElement => child instanceof HTMLElement && child.localName !== 'h2',
  );

/** Everything a card says or is called, in whatever language. */
function settingsCardWords(card: HTMLElement): string[] {
  const title = card.closest('.settings-group')?.querySelector('h2');
  const named = [...card.querySelectorAll('[aria-label], [placeholder], [title]')].flatMap(
    (element) => ['aria-label', 'placeholder', 'title'].map((name) => element.getAttribute(name)),
  );
  const ofRooms = app
    .features()
    .flatMap(({ settings }) => Object.entries(settings?.part?.synonyms ?? {}));
  const synonyms = [...settingsSynonyms, ...ofRooms].flatMap(([address, words]) =>
    card.closest(address) || card.querySelector(address) ? [words] : [],
  );
  return settingsWords([card.textContent, title?.textContent, ...named, ...synonyms].join(' '));
}

function found(count: number): string {
  if (count === 0)
    return say(
      'Geen resultaten. Probeer: meldingen, taal, wachtwoord, exporteren',
      'No results. Try: notifications, language, password, export',
    );
  if (count === 1) return say('1 onderdeel gevonden', '1 item found');
  return `${count} ${say('onderdelen gevonden', 'items found')}`;
}

/** Shows what the search or else the chosen section leaves; answers the first card that was found. */
export function applySettingsSearch(): HTMLElement | undefined {
  const input = field();
  if (!input) return undefined;
  const query = settingsWords(settingsSearch);
  const active = query.length > 0;
  if (active || !document.getElementById(filter ?? '')) filter = undefined;

  const results: HTMLElement[] = [];
  const empty = new Set<string>();
  for (const group of groups()) {
    let shown = 0;
    for (const card of cardsOf(group)) {
      if ('unfound' in card.dataset) {
        delete card.dataset.unfound;
        card.hidden = false;
      }
      if (!active || card.hidden) continue;
      const words = settingsCardWords(card);
      if (query.every((word) => settingsWordMatch(word, words))) {
        shown++;
        results.push(card);
      } else {
        card.dataset.unfound = '';
        card.hidden = true;
      }
    }
    if (active && shown === 0) empty.add(group.id);
    group.hidden = active ? shown === 0 : filter !== undefined && filter !== group.id;
  }

  for (const chip of chips()) {
    const id = chip.dataset.settingsFilter ?? '';
    chip.hidden = id !== '' && !document.getElementById(id);
    chip.setAttribute('aria-pressed', String(id === (filter ?? '')));
    chip.classList.toggle('is-dimmed', empty.has(id));
  }
  if (input.value !== settingsSearch) input.value = settingsSearch;
  view().querySelector<HTMLElement>('[data-settings-search-clear]')!.hidden = !settingsSearch;
  byId('settings-search-status').textContent = active ? found(results.length) : '';
  return results[0];
}

/** Takes a term; `atOnce` searches without waiting for the typing to pause. */
function setSettingsSearch(term: string, atOnce = false): HTMLElement | undefined {
  settingsSearch = term;
  clearTimeout(pending);
  if (atOnce) return applySettingsSearch();
  // A redraw in between must not take the section for a newer wish than the term.
  if (settingsWords(term).length > 0) filter = undefined;
  pending = setTimeout(applySettingsSearch, TYPING_PAUSE);
  return undefined;
}

/** Somebody comes here, perhaps for one section: a newer wish than an earlier search. */
export function enterSettings(focus: string | undefined): void {
  if (focus) leaveSearch();
  filter = focus?.startsWith('settings-') ? focus : undefined;
}

/** Forgets the search, for somebody who asks for one section. */
function leaveSearch(): void {
  clearTimeout(pending);
  settingsSearch = '';
}

/** Shows one section, or all. */
export function chooseSection(id: string): void {
  leaveSearch();
  filter = id || undefined;
  applySettingsSearch();
  window.scrollTo({ top: 0 });
  chips()
    .find(({ dataset }) => dataset.settingsFilter === id)
    ?.scrollIntoView({ block: 'nearest', inline: 'center' });
}

/** Scrolls to a part of the settings, also when the search or another section hides it. */
export function revealSetting(id: string): void {
  const found = document.getElementById(id);
  if (!found || !isLaidOut(found)) chooseSection('');
  app.reveal(id, false);
}

export function listenToSearch(section: HTMLElement): void {
  const isField = (target: EventTarget | null): target is HTMLInputElement =>
    target instanceof HTMLInputElement && target.id === 'settings-search';
  section.addEventListener('input', ({ target }) => {
    if (isField(target)) setSettingsSearch(target.value);
  });
  section.addEventListener('keydown', (event) => {
    if (event.key !== 'Enter' || !isField(event.target)) return;
    event.preventDefault();
    const first = setSettingsSearch(event.target.value, true);
    if (first) app.reveal(first);
  });
  section.addEventListener('click', ({ target }) => {
    if (!(target instanceof Element) || !target.closest('[data-settings-search-clear]')) return;
    setSettingsSearch('', true);
    field()?.focus({ preventScroll: true });
  });
}
