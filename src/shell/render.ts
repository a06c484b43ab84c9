import { TavoAttention } from '../agenda/attention/attention';
import { TavoLog } from '../cloud/telemetry/log';
import { closeForeignDialogs } from '../kit/dialog';
import { afterFrame, byId, rename } from '../kit/dom';
import { TavoIcons } from '../kit/icons';
import type { Later } from '../kit/later';
import { fill, html } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { TavoScrollMemory } from '../kit/scroll';
import { say, TavoI18n } from '../language';
import { TavoModulesUI } from '../modules';
import type { Screen } from '../modules/feature';
import { screenBanners } from '../modules/places';
import { TavoModules } from '../modules/registry';
import { renderAuth } from './auth-screen';
import { features, pauseTraining } from './room-calls';
import { shell } from './state';
import { status } from './status';
import { addressOf, entryOf, isView, screenOf, showSection } from './views';

/** The modules may have changed since the view was chosen: another one may have to take its place. */
function settleView(): void {
  const allowed = TavoModules.resolve(shell.state, shell.view);
  const view = isView(allowed) ? allowed : 'home';
  const moved = view !== shell.view;
  shell.view = view;
  if (moved) shell.place = {};
  if (shell.user && (moved || history.state?.view !== view))
    history.replaceState(entryOf(view, shell.place), '', addressOf(view, shell.place));
}

/** What several screens show above their own content. */
function banners(): void {
  const { view } = shell;
  redraw(
    byId('banners'),
    html`${screenBanners.map((name) => features().map((room) => room.banners?.[name]?.(view)))}`,
  );
}

/** On the page and in the browser; on Home the page bears the name of the application. */
function nameScreen(title: string): void {
  const { label, isShared } = TavoModulesUI;
  rename(byId('page-title'), isShared(shell.view) ? label('food') : title);
  document.title = `${shell.view === 'home' ? label('home') : title} · Tavomi`;
}

function draw(section: HTMLElement, { title, intro = '', back, draw: content }: Screen): void {
  redraw(
    byId('page-back'),
    html`${back && html`<button type="button" class="button is-plain is-small page-back" data-view="${back[0]}">${TavoIcons.icon('chevron-left', { size: 20 })}${say(back[1], back[2])}</button>`}`,
  );
  nameScreen(TavoI18n.t(title));
  byId('page-intro').textContent = typeof intro === 'string' ? intro : intro();
  safely(banners);
  content(section);
}

/** The page may open with a screen that is still on its way; `switchView` waits for it. */
async function bring(section: HTMLElement, screen: Later<Screen>): Promise<void> {
  const { view } = shell;
  fill(section, html`<span class="spinner"></span>`);
  try {
    await screen.load();
    render();
  } catch {
    const text = say(
      'Dit scherm kon niet worden geladen. Controleer je verbinding.',
      'This screen could not be loaded. Check your connection.',
    );
    fill(
      section,
      html`<div class="notice is-warning" translate="no" role="alert">
        <span>${text}</span>
        <button type="button" class="button is-small" data-view="${view}">${say('Opnieuw proberen', 'Try again')}</button>
      </div>`,
    );
  }
}

/** Draws one part of the page; whatever is wrong in it leaves the rest usable. Answers whether it stands. */
function safely(draw: () => void): boolean {
  try {
    draw();
    return true;
  } catch (error) {
    TavoLog.error('screen', error, { kind: 'js', what: shell.view });
    return false;
  }
}

/** In the place of a screen that can't be drawn: the logbook can still be saved, mended and replaced. */
function drawRescue(section: HTMLElement): void {
  const text = say(
    'Dit scherm kan niet worden getoond. Je logboek is bewaard: download een back-up, of zet een eerdere terug.',
    'This screen cannot be shown. Your logbook is safe: download a backup, or restore an earlier one.',
  );
  fill(
    section,
    html`<div class="card stack" translate="no" role="alert">
      <p>${text}</p>
      <button type="button" class="button" id="export-data">${say('Back-up downloaden', 'Download backup')}</button>
      <button type="button" class="button" id="import-trigger">${say('Back-up terugzetten', 'Restore a backup')}</button>
      <input type="file" id="import-file" accept=".json,application/json" aria-label="${say('Back-upbestand kiezen', 'Choose a backup file')}" hidden>
      ${shell.view !== 'data' && html`<button type="button" class="button is-plain" data-view="data">${say('Naar Instellingen', 'Go to Settings')}</button>`}
    </div>`,
  );
}

/**
 * Brings the page in line with the shell's state. Every change of the logbook ends here, so nothing
 * else has to keep the page up to date. The steps depend on their order.
 */
export function render(): void {
  // Asked before anything changes: afterwards the answer would have to lay out the page. For a page
  // that was never drawn it would do so for nothing.
  if (shell.renderedView) TavoScrollMemory.keep(drawAll);
  else drawAll();
}

function drawAll(): void {
  settleView();
  for (const room of features()) safely(() => room.beforeRedraw?.());
  if (shell.user && !TavoModules.enabled(shell.state, 'training')) pauseTraining();
  document.body.dataset.view = shell.view;
  renderAuth();
  closeForeignDialogs();
  const attention = () => safely(() => TavoAttention.refresh());
  // The bell may follow the first screen, which people wait for.
  if (shell.user && !shell.renderedView) afterFrame(attention);
  else attention();
  if (!shell.user) return;

  const section = showSection(shell.view);
  const screen = screenOf(shell.view);
  const { part } = screen;
  if (!part) void bring(section, screen);
  else if (!safely(() => draw(section, part))) drawRescue(section);
  TavoModulesUI.prune(section);
  TavoModulesUI.navigation(shell.view);
  status();
  for (const room of features()) safely(() => room.afterRedraw?.(shell.view));
  shell.renderedView = shell.view;
}
