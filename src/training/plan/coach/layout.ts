import { day } from '../../../ground/days';
import { html } from '../../../kit/markup';
import { say, TavoI18n } from '../../../language';
import { accountId, app } from '../../../modules/app';
import { TavoModules } from '../../../modules/registry';
import { unsaved } from '../../../modules/unsaved';
import { type Coaching, type Intake, PelaCoachCore } from '../coach-core';
import { AnswerError } from './answers';
import * as dialog from './dialog';
import { mountLayoutFields } from './layout-fields';
import { saveCoaching } from './plan-store';
import { isHopeless } from './wizard/proposal';
import { seedWeek } from './wizard/talk-core';

interface Arranging {
  account: string | undefined;
  /** The very record that the choices were made for. */
  record: Coaching;
  intake: Intake;
}
let arranging: Arranging | undefined;
const kept = unsaved<Intake>('layout');

/** How the week is divided; a new plan follows from it. */
export function openLayout(): void {
  const { coaching, agenda } = app.logbook();
  if (!coaching || !TavoModules.active('training')) return;
  const stored = structuredClone(PelaCoachCore.asAsked(coaching));
  seedWeek(stored, agenda?.slots);
  const intake = kept.begin(stored) ?? stored;
  arranging = { account: accountId(), record: coaching, intake };
  const element = dialog.show(
    'layout',
    'Mijn trainingsindeling',
    html`
    <form id="coach-layout" class="stack" translate="no" novalidate>
      <p class="small muted">${say('Dit maakt een nieuw schema op basis van je keuzes. Opgeslagen en begonnen trainingen blijven bewaard.', 'This creates a new plan based on your choices. Saved and started workouts are kept.')} ${say('Bestaande agendatijden blijven behouden; dagen volgen je nieuwe indeling.', 'Existing calendar times are kept; days follow your new schedule.')}</p>
      <div data-layout-fields></div>
      ${dialog.alertLine()}
      <footer class="dialog-foot"><button type="button" class="button" data-coach-close>${say('Annuleren', 'Cancel')}</button><button type="submit" class="button is-primary">${say('Wijzigingen opslaan', 'Save changes')}</button></footer>
    </form>`,
    kept.end,
  );
  const fields = element.querySelector<HTMLElement>('[data-layout-fields]')!;
  mountLayoutFields(fields, intake, true);
  fields.addEventListener('change', () => kept.keep(intake));
}

function save(): void {
  const { account, record, intake } = arranging ?? {};
  const stands =
    record !== undefined &&
    account === accountId() &&
    app.logbook().coaching === record &&
    TavoModules.active('training');
  if (!stands || !intake)
    throw new AnswerError(
      'Je profiel is ondertussen gewijzigd. Open je trainingsindeling opnieuw.',
      'Your profile has changed. Reopen your workout split.',
    );
  PelaCoachCore.validateIntake(intake);
  // Without this, somebody who may not train now would lose the plan there is.
  const reason = PelaCoachCore.blocked(intake);
  if (reason) throw new Error(reason);
  const made = PelaCoachCore.propose(intake, day());
  if (isHopeless(made) && intake.pain.length > 0)
    throw new AnswerError(
      'Door je klachten past er nu geen krachttraining. Je huidige schema blijft staan. Zijn je klachten over? Pas ze aan in je profiel.',
      'Your symptoms leave no strength training for now. Your current plan stays. Are they gone? Change them in your profile.',
    );
  if (isHopeless(made))
    throw new AnswerError(
      'Er past nog geen oefening in een training. Controleer je spiergroepen, tijd en materiaal.',
      'No exercise fits in a workout yet. Check your muscle groups, time and equipment.',
    );
  if (!saveCoaching(made.record)) return;
  dialog.close();
  app.navigate('plan');
  app.notify(say('Trainingsindeling bewaard.', 'Workout split saved.'));
}

export const forgetLayout = (): void => {
  arranging = undefined;
};

export const startLayout = (element: HTMLDialogElement): void =>
  element.addEventListener('submit', (event) => {
    if ((event.target as Element).getAttribute('id') !== 'coach-layout') return;
    event.preventDefault();
    try {
      save();
    } catch (error) {
      dialog.showFailure(TavoI18n.t((error as Error).message));
    }
  });
