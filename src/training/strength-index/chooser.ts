/*
 * Runs the dialog in which somebody picks one benchmark exercise per muscle group. Opening it
 * fills the picks from the present period; each change updates them and redraws the form from the
 * logbook. Submitting checks the picks and saves them at once if there is no period yet, but
 * otherwise sets them aside as a proposal that has to be confirmed first. The picks and the
 * proposal are shared by the whole module, so openBenchmarks has to reset both before the dialog
 * is opened.
 */
import { TavoMetrics } from '../../cloud/telemetry/metrics';
import { closeButton, dialogOf } from '../../kit/dialog';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import type { Logbook } from '../../logbook/types';
import { app } from '../../modules/app';
import { type Exercise, PelaLibrary } from '../exercises';
import { smallPicture, TavoExercisePresentation } from '../exercises/presentation';
import { PelaCoach } from '../plan/coach';
import { TavoInjuryCore } from '../safety/injury-core';
import { regionName } from '../safety/notices';
import { type BenchmarkGroup, STANDARD, type StrengthAnchor } from './anchors';
import { benchmarkName, isUsable, withBenchmarks } from './automatic';
import { TavoStrengthIndex } from './index';
import { aboutBenchmarks, modeLabel } from './overview';

const { t } = TavoI18n;

const groupNames: Record<BenchmarkGroup, readonly [dutch: string, english: string]> = {
  legs: ['Benen', 'Legs'],
  chest: ['Borst', 'Chest'],
  back: ['Rug', 'Back'],
};

/** What is picked for each group. */
let picked: Partial<Record<BenchmarkGroup, string>> = {};
/** What has to be agreed to: another period begins with these. */
let proposed: readonly StrengthAnchor[] | undefined;

/** The best exercises of a group for this person, and the present one in any case. */
function cards(logbook: Logbook, group: BenchmarkGroup): Exercise[] {
  // Timed exercises are left out because the index counts repetitions.
  const fitting = PelaLibrary.all.filter((one) => !one.timed && isUsable(logbook, one));
  // The assertion holds because openBenchmarks goes no further without complete coaching.
  const best = TavoStrengthIndex.recommend(fitting, logbook.coaching!.intake, group);
  const anchor = TavoStrengthIndex.current(logbook)?.anchors.find(
    ({ id }) => TavoStrengthIndex.group(id) === group,
  );
  const present = anchor && PelaLibrary.byId.get(anchor.id);
  // The present benchmark goes last, so a group can show six cards instead of five. It is added
  // even if it is not usable now, which is why submit checks again.
  return present && !best.includes(present) ? [...best, present] : best;
}

/** Why a group has nothing to choose from. */
function why(logbook: Logbook): string {
  const injuries = TavoInjuryCore.active(logbook);
  // This comes first because an uncleared injury can be ended or cleared by the person, which is
  // more useful to tell than the region.
  if (injuries.some(({ cleared, needsCare }) => !cleared || needsCare))
    return say(
      'Geen passende oefening zolang je blessure nog niet is vrijgegeven om te trainen. Zodra je de blessure beëindigt of vrijgeeft, kiest Tavomi opnieuw een meetoefening voor je.',
      'No suitable exercise while your injury has not been cleared for training. As soon as you end or clear the injury, Tavomi proposes a benchmark again.',
    );
  // Two injuries in the same region name it once; lower case because the name stands in the middle
  // of a sentence.
  const names = [...new Set(injuries.map(({ region }) => regionName(region).toLowerCase()))];
  if (names.length > 0)
    return say(
      `Geen passende oefening voor deze groep zolang ${names.join(' of ')} belast is. Zodra dat voorbij is, kiest Tavomi opnieuw een meetoefening voor je.`,
      `No suitable exercise for this group while ${names.join(' or ')} is affected. Once that is over, Tavomi suggests a benchmark again.`,
    );
  // Reached only without active injuries, so equipment and profile are what is left to mention.
  return say(
    'Geen passende oefening beschikbaar voor deze groep met je huidige materiaal en profiel.',
    'No suitable exercise is available for this group with your current equipment and profile.',
  );
}

/**
 * The group in the name makes each muscle group its own set of radio buttons, so a pick for legs
 * leaves chest alone. The value is the exercise id, from which the change listener works out the
 * group again.
 */
const option = (group: BenchmarkGroup, { id, target }: Exercise): Markup => html`
  <label class="choice benchmark-choice">
    <input type="radio" name="exercise-${group}" value="${id}" data-benchmark="${id}" ${picked[group] === id && html`checked`}>
    <img src="${smallPicture(TavoExercisePresentation.describe(id)?.image ?? '')}" alt="" width="120" height="80" loading="lazy" decoding="async">
    <span><strong>${benchmarkName(id)}</strong><small>${t(target)}</small></span>
  </label>`;

/**
 * The data attributes tie this to the code below: submit looks up the section to scroll to it, and
 * the click listener looks for the button. The heading has a tabindex of -1 so that a script can
 * focus it, and the button is of type button so that it does not submit the form again.
 */
const agreement = (anchors: readonly StrengthAnchor[]): Markup => html`
  <section class="card is-tint stack" data-benchmark-confirmation>
    <h3 tabindex="-1">${say('Nieuwe meetperiode starten?', 'Start a new measurement period?')}</h3>
    <p>${say(
      'Je verandert een meetoefening of uitvoering. Je eerdere voortgang blijft bewaard, maar de nieuwe krachtindex is niet rechtstreeks vergelijkbaar met de vorige. Na je eerste volledige meetweek begint een nieuwe reeks op 100.',
      'You are changing an exercise or variation. Your earlier progress is preserved, but the new index cannot be compared directly with the previous one. A new series starts at 100 after your first complete measurement week.',
    )}</p>
    <ul>${anchors.map(({ id, mode }) => html`<li>${benchmarkName(id)} · ${modeLabel(mode)}</li>`)}</ul>
    <button type="button" class="button is-primary" data-benchmark-confirm>${say('Nieuwe meetperiode starten', 'Start new measurement period')}</button>
  </section>`;

/**
 * While a proposal waits for agreement the footer is left out, so the form cannot be submitted by
 * its button a second time and confirming is the way on.
 */
function form(logbook: Logbook): Markup {
  // Only changes the words of the buttons: someone with a period reviews changes, someone without
  // one pins the first set.
  const hasPeriod = TavoStrengthIndex.current(logbook) !== undefined;
  return html`
    <form id="benchmark-form" class="stack">
      <p>${say(
        'Kies per groep één oefening. Tavomi toont de vijf die het best bij je ervaring en materiaal passen.',
        'Choose one exercise per group. Tavomi shows the five that best fit your experience and equipment.',
      )}</p>
      <details class="fold" data-fold="about">
        <summary>${say('Wat zijn meetoefeningen?', 'What are benchmark exercises?')}</summary>
        <p>${aboutBenchmarks()}</p>
      </details>
      ${TavoStrengthIndex.groups.map((group, index) => {
        const offered = cards(logbook, group);
        return html`
          <fieldset class="stack is-tight benchmark-group">
            <legend>${index + 1} · ${say(...groupNames[group])}</legend>
            ${offered.length > 0 ? offered.map((one) => option(group, one)) : html`<p class="notice is-warning">${why(logbook)}</p>`}
          </fieldset>`;
      })}
      <p class="small muted">${say(
        'De eerste week met alle drie de metingen begint op 100. Alleen afgeronde werksets tellen mee; houd dezelfde uitvoering aan. Begonnen trainingen blijven zoals ze zijn: de meetoefeningen staan in je volgende nieuwe trainingen.',
        'The first week with all three measurements starts at 100. Only completed working sets count; keep your form consistent. Workouts you have already started stay as they are: your benchmarks appear in your next new workouts.',
      )}</p>
      ${proposed && agreement(proposed)}
      <p class="notice is-danger benchmark-error" role="alert" hidden></p>
      ${
        !proposed &&
        html`<footer class="dialog-foot">
          <button type="button" class="button" data-dialog-leave>${hasPeriod ? say('Annuleren', 'Cancel') : say('Later instellen', 'Set up later')}</button>
          <button type="submit" class="button is-primary">${hasPeriod ? say('Wijzigingen bekijken', 'Review changes') : say('Meetoefeningen vastzetten', 'Pin benchmark exercises')}</button>
        </footer>`
      }
    </form>`;
}

const dialog = dialogOf({
  id: 'strength-benchmarks',
  title: 'benchmark-title',
  className: 'benchmark-dialog',
  translate: false,
  module: 'training',
  fullScreen: true,
  // Takes the logbook afresh on each drawing, so the cards and the reasons follow the present
  // equipment and injuries.
  draw: (element) =>
    redraw(
      element,
      html`
        <header class="dialog-head">
          <h2 id="benchmark-title" tabindex="-1">${say('Jouw drie meetoefeningen', 'Your three benchmark exercises')}</h2>
          ${closeButton()}
        </header>
        <div class="dialog-body">${form(app.logbook())}</div>`,
    ),
  // The listeners hang on the dialog element, above the contents that draw fills in; change,
  // submit and click all bubble up to it.
  made(element) {
    element.addEventListener('change', ({ target }) => {
      if (!(target instanceof HTMLInputElement)) return;
      picked[TavoStrengthIndex.group(target.value)!] = target.value;
      // Another pick makes the proposal out of date. If it stayed, confirming would save the
      // earlier exercises and not the ones now checked.
      proposed = undefined;
      dialog.fail('');
      dialog.draw();
    });
    element.addEventListener('submit', (event) => {
      // Keeps the browser from sending the form and loading a page.
      event.preventDefault();
      event.stopPropagation();
      // Both submit and commit report what is wrong by throwing, so they are run through attempt
      // and not called directly.
      dialog.attempt(submit);
    });
    element.addEventListener('click', ({ target }) => {
      // The click may land on something inside the button, hence closest. The proposal is set
      // whenever this button is drawn.
      if (target instanceof Element && target.closest('[data-benchmark-confirm]'))
        dialog.attempt(() => commit(proposed!));
    });
  },
});

function submit(): void {
  const logbook = app.logbook();
  // A group without a pick adds no anchor, so the validation gets a list shorter than three. The
  // order is that of the groups, not that in which they were picked.
  const anchors = TavoStrengthIndex.validateAnchors(
    TavoStrengthIndex.groups.flatMap((group) => {
      const id = picked[group];
      return id ? [{ id, mode: TavoStrengthIndex.autoMode(id), variant: STANDARD }] : [];
    }),
  );
  const period = TavoStrengthIndex.current(logbook);
  const { signature } = TavoStrengthIndex;
  // The same benchmarks close the dialog without saving, so no new period begins. This comes
  // before the check on usability, so somebody can keep a benchmark that does not fit at the
  // moment.
  if (period && signature(period.anchors) === signature(anchors)) {
    dialog.close();
    return;
  }
  if (!anchors.every(({ id }) => isUsable(logbook, PelaLibrary.byId.get(id)!)))
    throw new Error(
      say(
        'Een gekozen oefening past niet bij je huidige materiaal of beperkingen. Kies een beschikbare oefening.',
        'A selected exercise does not fit your current equipment or limitations. Choose an available exercise.',
      ),
    );
  // What can't be done is told before anything is asked.
  withBenchmarks(logbook, anchors);
  // The call above is a trial whose result is dropped; commit does the work again. A first period
  // has no earlier series to become incomparable with, so it needs no agreement.
  if (!period) {
    commit(anchors);
    return;
  }
  // Has to be set before drawing, since the form shows the question only when there is a proposal,
  // and the lookup below needs it on the page.
  proposed = anchors;
  dialog.draw();
  const question = dialog.element.querySelector('[data-benchmark-confirmation]');
  question?.scrollIntoView({ block: 'nearest' });
  // The scrolling has been done already; without preventScroll the focus could move the page a
  // second time.
  question?.querySelector('h3')?.focus({ preventScroll: true });
}

/**
 * Works out the benchmarks from the record that is being saved, not from the one submit looked at.
 * If saving throws, the lines after it are skipped: nothing is tracked, the dialog stays open and
 * no success is announced.
 */
function commit(anchors: readonly StrengthAnchor[]): void {
  app.commit((next) => void Object.assign(next, withBenchmarks(next, anchors)), {
    unless: ['conflict', 'unreadable'],
  });
  TavoMetrics.track('benchmarks_set', { auto: false });
  dialog.close();
  app.notify(
    say('Je drie meetoefeningen zijn vastgezet.', 'Your three benchmark exercises are pinned.'),
  );
}

/** Lets somebody choose the exercises that their strength is measured by. */
export function openBenchmarks(): void {
  const logbook = app.logbook();
  if (app.locked()) return;
  const { coaching } = logbook;
  // Benchmarks are pinned in plans, so without complete coaching and at least one plan there is
  // nowhere to put them; the wizard opens instead.
  if (!coaching?.complete || Object.keys(coaching.plans).length === 0) {
    app.notify(
      say(
        'Stel eerst je persoonlijke krachttrainingen in.',
        'Set up your personal strength workouts first.',
      ),
    );
    PelaCoach.openWizard();
    return;
  }
  const anchors = TavoStrengthIndex.current(logbook)?.anchors ?? [];
  // Without a period this gives an empty object, and no card starts out checked.
  picked = Object.fromEntries(anchors.map(({ id }) => [TavoStrengthIndex.group(id), id]));
  // Drops a question left from an earlier opening, which would otherwise show up at once and hide
  // the footer.
  proposed = undefined;
  dialog.open();
}
