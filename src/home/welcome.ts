/*
 * Greets somebody with a training plan in a full-screen dialog and then takes them to the home
 * screen. The caller asks maybeWelcome, which checks the conditions and reports whether the dialog
 * opened. Leaving it runs finishWelcome, which records that the welcome was seen, so later calls
 * stop at that check.
 */
import { app } from '../modules/app';
import './welcome.css';
import { TavoAttention } from '../agenda/attention/attention';
import { dialogOf } from '../kit/dialog';
import { TavoIcons } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { say } from '../language';
import { TavoLifeCore } from '../life/life-core';
import { TavoModules } from '../modules/registry';

/**
 * A function and not a constant, so that language and logbook are read at each draw. The line
 * about losing weight is left out when leftInPeace holds for the logbook. Neither button has a
 * click handler here: both carry data-dialog-leave, and the dialog receives finishWelcome as its
 * leave.
 */
const content = (): Markup => html`
  <button type="button" class="button is-plain is-small welcome-skip" data-dialog-leave>${say('Direct naar mijn taken →', 'Straight to my tasks →')}</button>
  <div class="welcome-words stack">
    <img src="/icons/tavomi-mark.png" alt="" width="72" height="72">
    <p class="kicker">${say('WELKOM BIJ TAVOMI', 'WELCOME TO TAVOMI')}</p>
    <h2 id="welcome-title" tabindex="-1">${say('Hier begint', 'This is where')} <span>${say('jouw verandering.', 'your change begins.')}</span></h2>
    ${!TavoLifeCore.leftInPeace(app.logbook()) && html`<p class="lead">${say('Afvallen, sterker worden en je fit voelen. Stap voor stap, op jouw tempo.', 'Lose weight, get stronger and feel fit. Step by step, at your own pace.')}</p>`}
    <div class="welcome-promise">
      <span class="figure" aria-hidden="true">01</span>
      <p>${say('Maak tijd voor je trainingen.', 'Make time for your workouts.')} <strong>${say('Blijf terugkomen, ook na een pauze.', 'Keep coming back, even after a break.')}</strong></p>
    </div>
    <p class="small muted">${say('Je hoeft het niet perfect te doen. Regelmaat en ruimte voor herstel horen bij elkaar.', 'It does not have to be perfect. Regular training and room to recover belong together.')}</p>
  </div>
  <button type="button" class="button is-primary is-wide" data-dialog-leave>${say('Bekijk mijn week', 'See my week')}${TavoIcons.icon('arrow-right')}</button>`;

/**
 * The welcome is marked as seen first, so that the navigation and refresh that follow already find
 * it done.
 */
function finishWelcome(): void {
  app.markSeen('welcome');
  dialog.close();
  app.navigate('home');
  TavoAttention.refresh();
}

const dialog = dialogOf({
  id: 'welcome-screen',
  title: 'welcome-title',
  translate: false,
  fullScreen: true,
  leave: finishWelcome,
  draw: (element) => redraw(element, content()),
});

/**
 * Either sign is enough: a window of 720 pixels passes without touch, and a wide laptop passes if
 * it has a touch screen.
 */
const phoneLike = (): boolean => window.innerWidth <= 720 || navigator.maxTouchPoints > 0;

/** Welcomes somebody on a phone who has a training plan and nothing else yet, once. */
export function maybeWelcome(): boolean {
  // Needs both the module switched on and a coaching entry in the logbook; a plan that is still
  // stored while training is off doesn't count.
  const planned = TavoModules.enabled(app.logbook(), 'training') && app.logbook().coaching;
  if (!planned || !app.user() || !phoneLike() || app.hasSeen('welcome')) return false;
  return dialog.open();
}
