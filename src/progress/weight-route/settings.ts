import { validDate } from '../../ground/days';
import { html, type Markup } from '../../kit/markup';
import { numberField, numberText, readNumber } from '../../kit/numbers';
import { cardTitle } from '../../kit/settings-card';
import { say } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import { careNotice } from '../../life/summary';
import { app } from '../../modules/app';
import { TavoModules } from '../../modules/registry';
import { aimsTooLow, whyTooLow } from '../../nutrition/energy/aim';
import { milestonesOf } from '../../nutrition/energy/known';
import { warnings } from '../../nutrition/energy/warnings';
import { whyWithheld } from '../../nutrition/energy/withheld';
import { TavoWeightGoals } from '../../training/plan/milestone-editor';
import { followMilestones } from './milestones';
import { wayDown } from './summary';

/** Saving milestones changes the aim of a plan for another weight. */
function aboutRoute(): Markup | false {
  const { coaching, tracker } = app.logbook();
  const goal = coaching?.intake.goal;
  if (goal !== 'loss' && goal !== 'muscle') return false;
  const end =
    goal === 'loss'
      ? say(
          'Je laagste mijlpaal is je streefgewicht.',
          'Your lowest milestone is your target weight.',
        )
      : say(
          'Je hoogste mijlpaal is je streefgewicht.',
          'Your highest milestone is your target weight.',
        );
  const { kcal, kcalSource } = tracker.goals;
  const follows =
    TavoModules.enabled(app.logbook(), 'diary') && kcal !== null && kcalSource === 'profile';
  return html`<p class="small muted" translate="no">${end}${
    follows &&
    say(
      ' Je caloriedoel volgt het eerstvolgende doel.',
      ' Your calorie target follows the next goal.',
    )
  }</p>`;
}

/** Why nothing is made of the weight goals of somebody who is left in peace. */
function whyNone(): string {
  const { coaching } = app.logbook();
  const found = coaching ? warnings({ ...coaching.intake, goal: 'loss' }, { route: false }) : [];
  const told = found.find(({ code }) => code === 'pregnant' || code === 'young');
  return told?.text ?? whyWithheld();
}

/** The weight goals with their dates, and where everything started. */
export function milestonesCard(): Markup | false {
  const { profile } = app.logbook();
  if (!TavoModules.active('training') && !TavoModules.active('progress')) return false;
  const { milestones, startDate, startWeight } = profile;
  const aim = wayDown(app.logbook());
  const isLeft = TavoLifeCore.leftInPeace(app.logbook());
  const weight = numberField({
    id: 'start-weight',
    name: 'startWeight',
    value: startWeight,
    least: 20,
    most: 400,
  });
  return html`
    <article class="card">
      <details class="fold" data-fold="milestones">
        <summary>${cardTitle(['scale', 'calm'], say('Gewichtsmijlpalen', 'Weight milestones'), say('Optionele streefgewichten met een datum. Je ziet ze terug bij Voortgang en op Home.', 'Optional target weights with a date. You see them under Progress and on Home.'))}</summary>
        <form class="stack" id="profile-form">
          ${careNotice(whyNone()) || aboutRoute()}
          ${TavoWeightGoals.editor(milestones.map(({ date, kg }) => ({ date, kg: numberText(kg) })))}
          ${!isLeft && aimsTooLow(aim) && html`<p class="notice is-warning" data-calorie-warning="underweight" translate="no">${say(...whyTooLow(aim))}</p>`}
          <details class="fold" data-fold="start">
            <summary>${say('Startgegevens aanpassen', 'Change your starting point')}</summary>
            <p class="small muted">${say('Een nieuwe meting voeg je toe met de knop Meetmoment toevoegen.', 'Log a new weight with the button Add a weigh-in.')}</p>
            <div class="fields">
              <div class="field"${!TavoModules.active('training') && html` hidden`}><label for="start-date">${say('Startdatum', 'Start date')}</label><input type="date" id="start-date" name="startDate" required value="${startDate}"></div>
              <div class="field"><label for="start-weight">${say('Voorlopig startgewicht (kg)', 'Initial weight (kg)')}</label>${weight}</div>
            </div>
          </details>
          <button type="submit" class="button is-primary is-wide">${say('Mijlpalen bewaren', 'Save milestones')}</button>
        </form>
      </details>
    </article>`;
}

export function saveProfile(form: HTMLFormElement): void {
  const fields = new FormData(form);
  const startDate = String(fields.get('startDate'));
  const startWeight = readNumber(fields.get('startWeight')) ?? null;
  if (!validDate(startDate) || (startWeight !== null && !(startWeight >= 20 && startWeight <= 400)))
    throw new Error('Controleer datum en gewicht.');
  const typed = TavoWeightGoals.read(form);
  app.commit(
    (next) => {
      const before = next.profile.milestones;
      const milestones = typed.map((one) => ({
        ...before.find(({ date }) => date === one.date),
        ...one,
      }));
      // Another start leaves the target of the plan as it is.
      const isNewRoute = JSON.stringify(milestones) !== JSON.stringify(before);
      // What was given up, and is left as it was, doesn't become the target again.
      const kept = milestonesOf(next);
      const givenUp = before.filter((one) => !kept.includes(one));
      const route = milestones.filter(
        ({ date, kg }) => !givenUp.some((one) => one.date === date && one.kg === kg),
      );
      next.profile = { ...next.profile, startDate, startWeight, milestones };
      if (isNewRoute) followMilestones(next, route);
    },
    { quiet: true },
  );
  // The rows come back sorted: what was typed in one must not land in another.
  form.reset();
  app.redraw();
  app.notify(say('Mijlpalen opgeslagen.', 'Milestones saved.'));
}
