/*
 * Builds the texts and buttons that tell somebody what their injuries do to their training: a way
 * to report one, a banner, the changes in a plan, a note in a workout and a card that replaces
 * one. The state is read from the logbook or from the day plan at each call, and nothing is
 * remembered here. Where there is nothing to tell, the functions for the button, the banner and
 * the note return `false`. Buttons carry data attributes and no handler is attached here.
 * `isBlocked` differs from the rest: it answers a question and also shows a message.
 */
import './notices.css';
import { TavoPrivacy } from '../../cloud/consent/privacy';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { say, TavoI18n } from '../../language';
import { TrainingCore } from '../../logbook';
import type { Logbook, StrengthDraft } from '../../logbook/types';
import { app } from '../../modules/app';
import { TavoModules, type View } from '../../modules/registry';
import type { DayPlan } from '../preparation-core/plan';
import { type InjuryChange, type InjuryRegion, TavoInjuryCore } from './injury-core';

const screens: readonly View[] = ['home', 'tasks', 'training', 'plan', 'data'];

/**
 * The pair holds the Dutch label first, which is also the order in which `say` takes its two
 * texts.
 */
export const regionName = (region: InjuryRegion): string => {
  const [dutch, english] = TavoInjuryCore.regions[region];
  return say(dutch, english);
};
/**
 * Doubles are removed after translation, so a region that occurs twice is named once, at its first
 * place: knee, back, knee reads "Knee, Back" in English.
 */
const regionNames = (regions: readonly InjuryRegion[]): string =>
  [...new Set(regions.map(regionName))].join(', ');

/**
 * An id without an entry in the exercise list falls back to the id itself, so the line still has
 * something to show.
 */
const exerciseName = (id: string): string => TavoI18n.t(TrainingCore.exercises.get(id)?.name ?? id);

const sign = TavoIcons.icon('plus', { stroke: 2.8 });

/**
 * The report button and the banner share this gate: neither appears without a user or while
 * privacy is restricted. The note inside a workout doesn't ask it.
 */
const mayTell = (): boolean => app.user() !== undefined && !TavoPrivacy.restricted();

/** The way to tell about an injury, for as long as there is none. */
export const injuryReport = (): Markup | false =>
  mayTell() &&
  TavoInjuryCore.active(app.logbook()).length === 0 &&
  TavoModules.enabled(app.logbook(), 'training') &&
  html`<button type="button" class="button is-small" translate="no" data-injury-open>${sign}${say('Blessure of klacht doorgeven', 'Report an injury or symptom')}</button>`;

/**
 * The order of the checks decides the text. A logbook without strength sessions gets advice on
 * moving gently, before `paused` is asked at all, as the other two texts speak of strength
 * training that waits or is adapted.
 */
function whatItDoes(logbook: Logbook): string {
  if (TrainingCore.sessionKeys(logbook).length === 0)
    return say(
      'Beweeg rustig en stop als de pijn toeneemt. Deze melding blijft staan tot jij haar beëindigt.',
      'Move gently and stop if the pain gets worse. This stays here until you tell us the injury is over.',
    );
  return TavoInjuryCore.paused(logbook)
    ? say(
        'Krachttraining wacht op afstemming met je behandelaar. Is dat gebeurd? Geef het hier door, dan train je aangepast verder.',
        'Strength training is waiting for discussion with your healthcare professional. Already done? Tell us here and you can continue with an adapted plan.',
      )
    : say(
        'Je krachttraining is aangepast. Deze melding blijft staan tot jij haar beëindigt.',
        'Your strength training stays adapted until you tell us the injury is over.',
      );
}

/** What the active injuries do to the training, above the screens that are about it. */
export function injuryBanner(view: View): Markup | false {
  if (!screens.includes(view) || !mayTell()) return false;
  const logbook = app.logbook();
  const active = TavoInjuryCore.active(logbook);
  // Ending the last active injury is enough to make the banner go at the next render.
  if (active.length === 0) return false;
  return html`
    <section class="notice injury-banner ${TavoInjuryCore.paused(logbook) && 'is-warning'}" translate="no">
      ${sign}
      <div>
        <p><strong>${say('Rekening houden met', 'Adapted for')}: ${regionNames(active.map(({ region }) => region))}</strong></p>
        <p>${whatItDoes(logbook)}</p>
        <button type="button" class="button is-small" data-injury-open>${say('Bekijken / beëindigen', 'View / end')}</button>
      </div>
    </section>`;
}

/**
 * `to` decides two things at once. With a replacement, the line names it and gives less strain on
 * the affected area as the reason; without one, it says that the exercise is skipped for now and
 * that no alternative fitted.
 */
function changeLine({ from, to, regions }: InjuryChange): Markup {
  const why = to
    ? say('minder betrokken belasting', 'less involvement of the affected area')
    : say(
        'geen passend alternatief binnen je beperkingen en materiaal',
        'no suitable alternative within your restrictions and equipment',
      );
  return html`
    <li>
      <strong>${exerciseName(from)}</strong>
      <span>→ ${to ? exerciseName(to) : say('Tijdelijk overgeslagen', 'Temporarily skipped')}</span>
      <small>${regionNames(regions)} · ${why}</small>
    </li>`;
}

/** What the injuries changed in a plan, one by one. */
export const injuryChanges = ({ injuryChanges = [] }: Pick<DayPlan, 'injuryChanges'>): Markup =>
  html`${
    injuryChanges.length > 0 &&
    html`<details class="fold injury-changes" translate="no" data-fold="injuries">
      <summary>${say('Wat is er aangepast?', 'What changed?')} · ${injuryChanges.length}</summary>
      <ul>${injuryChanges.map(changeLine)}</ul>
    </details>`
  }`;

/** What to mind in a workout because of an injury, now or not long ago. */
export function workoutNote(plan: DayPlan, { sets }: StrengthDraft): Markup | false {
  const logbook = app.logbook();
  // Puts a test to the exercise of each set and stops at the first that passes; a draft without
  // sets gives false.
  const some = (test: (id: string) => boolean) => sets.some(({ exercise }) => test(exercise));
  // With no active injury left, the note is about building up again. It appears when at least one
  // exercise in the sets still counts as `cautious`, and is `false` otherwise. The changes in the
  // plan are not listed here.
  if (TavoInjuryCore.active(logbook).length === 0)
    return (
      some((id) => TavoInjuryCore.cautious(logbook, id)) &&
      html`<p>${say(
        'Je blessuremelding is beëindigd. Bouw rustig opnieuw op binnen je herstelafspraken. Invoer uit een eerder begonnen training blijft bewaard: beoordeel die gewichten opnieuw voordat je verdergaat.',
        'You told us your injury is over. Build up gradually within your recovery advice. Entries from an earlier workout are preserved: reassess those weights before continuing.',
      )}</p>`
    );
  // One exercise that conflicts with an active injury is enough to choose the text about a workout
  // that was already started; the general advice is for sets without any conflict.
  const text = some((id) => TavoInjuryCore.conflicts(logbook, id).length > 0)
    ? say(
        'Dit is een eerder begonnen training. Betrokken oefeningen staan stil; je ingevulde sets blijven bewaard. Rond je registratie af of maak een nieuwe, aangepaste training.',
        'This workout was already started. Affected exercises are on hold; your entered sets are preserved. Finish logging it or create a new, adapted workout.',
      )
    : say(
        'Controleer of elke oefening pijnvrij uitvoerbaar is, ook het klaarzetten en opstaan. Begin licht; je eerdere gewichten worden niet vooraf ingevuld.',
        'Check that each exercise is pain-free, including setup and standing up. Start light; previous weights are not prefilled.',
      );
  // The text is judged by the sets of the draft, the list comes from the plan. The two can differ,
  // as a workout begun earlier may hold exercises that the plan has since replaced.
  return html`<p>${text}</p>${injuryChanges(plan)}`;
}

/** Stands in the place of a workout of which the injuries leave nothing. */
export const onHoldCard = (plan: DayPlan): Markup => html`
  <section class="card stack" translate="no">
    <h2>${say('Deze krachttraining staat even stil', 'This strength workout is on hold')}</h2>
    <p>${
      plan.injuryPaused
        ? say(
            'Bespreek eerst welke belasting mogelijk is. Je schema en logboek blijven bewaard. Is het besproken? Geef dat door bij je blessure, dan train je aangepast verder.',
            'First discuss which loading is appropriate. Your plan and logbook remain saved. Already discussed? Tell us under your injury and you can continue with an adapted plan.',
          )
        : say(
            'Er is binnen dit schema en je huidige beperkingen geen passend alternatief. Er worden geen extra oefeningen voor andere spiergroepen toegevoegd om de training op te vullen.',
            'This plan has no suitable alternative within your current restrictions. Extra exercises for other muscle groups are not added just to fill the workout.',
          )
    }</p>
    ${!plan.injuryPaused && injuryChanges(plan)}
    <div class="row is-wrap">
      <button type="button" class="button is-primary" data-injury-open>${say('Blessure bekijken', 'View injury')}</button>
      <button type="button" class="button" data-view="tasks">${say('Terug naar Trainen', 'Back to Training')}</button>
    </div>
  </section>`;

/** Whether an injury rules an exercise out, which is then told. */
export function isBlocked(exercise: string): boolean {
  if (TavoInjuryCore.conflicts(app.logbook(), exercise).length === 0) return false;
  // The message belongs to the answer, so each call for a blocked exercise shows it again. Code
  // that only wants to know should ask `conflicts`.
  app.notify(
    say(
      'Deze oefening staat tijdelijk stil vanwege je blessure. Bekijk je aangepaste schema.',
      'This exercise is on hold because of your injury. Review your adapted plan.',
    ),
  );
  return true;
}
