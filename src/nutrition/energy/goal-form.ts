import { html, type Markup } from '../../kit/markup';
import { cardTitle } from '../../kit/settings-card';
import { say } from '../../language';
import { TavoLifeCore } from '../../life/life-core';
import { careNotice } from '../../life/summary';
import { app } from '../../modules/app';
import { explanation } from '../balance/explain';
import { close, closeCross, failure, show } from '../diary/add/steps';
import type { DailyGoals } from '../diary/diary-core';
import { changeDiary } from '../diary/record';
import { labelledNumber, numberIn } from '../fields';
import { withoutGoal } from './goal';
import { derive } from './known';
import { summary } from './summary';
import { isWithheld, mayCalculate, whyWithheld } from './withheld';

type FormId = 'diary-settings-goals-form' | 'diary-dashboard-goals-form';

/** Where the target comes from, or why there is none. */
function aboutTarget(goals: DailyGoals, isCalculable: boolean): string | false {
  const isTyped = goals.kcal !== null && (goals.kcalSource ?? 'manual') === 'manual';
  if (isWithheld(goals) || !(isCalculable || isTyped)) return whyWithheld();
  if (!isCalculable)
    return say(
      'Dit dagdoel heb je zelf ingesteld. Heb je het niet afgesproken met je zorgverlener of diëtist, laat het dan beoordelen.',
      'You set this daily target yourself. If you did not agree on it with your care provider or dietitian, have it reviewed by them.',
    );
  return (
    goals.kcalSource === 'profile' &&
    say(
      'Dit dagdoel is berekend uit je profiel en verandert mee met je gewicht, streefgewicht en profiel. Typ zelf een getal om het vast te zetten.',
      'This daily target is calculated from your profile and follows your weight, target weight and profile. Type your own number to fix it.',
    )
  );
}

function goalsForm(id: FormId): Markup {
  const logbook = app.logbook();
  const { goals } = logbook.tracker;
  const isCalculable = mayCalculate(logbook);
  // Hardly anybody knows the number by heart: until there is one, working it out comes first.
  const calculatesFirst = isCalculable && goals.kcal === null;
  const about = aboutTarget(goals, isCalculable);
  return html`
    <form id="${id}" class="stack">
      ${isCalculable && html`<button type="button" class="button${calculatesFirst && ' is-primary'}" data-calorie-estimate>${say('Bereken een startdoel', 'Calculate a starting target')}</button>`}
      <div class="fields">
        ${labelledNumber({ name: 'kcal', label: say('Calorieën per dag (kcal)', 'Calories per day (kcal)'), value: goals.kcal, least: 500, most: 6000, whole: true, optional: true })}
        ${labelledNumber({ name: 'water', label: say('Water per dag (ml)', 'Daily water goal (ml)'), value: goals.water, least: 250, most: 6000, whole: true })}
      </div>
      ${about && (careNotice(about) || html`<p class="small">${about}</p>`)}
      ${summary(logbook)}
      <p class="small muted">${say(
        'Dit doel geldt elke dag, ook in de Android-widget na synchronisatie. Je kunt het hier altijd aanpassen. Leeg laten betekent geen calorieëndoel.',
        'This target applies every day, also in the Android widget after syncing. You can always change it here. Leave it empty for no calorie target.',
      )}</p>
      ${explanation()}
      ${id === 'diary-dashboard-goals-form' && failure()}
      <button type="submit" class="button${!calculatesFirst && ' is-primary'}">${say('Dagdoelen bewaren', 'Save daily goals')}</button>
    </form>`;
}

/** A number that equals what the profile gives goes on following it; one left alone stays what it was. */
export function saveGoals(form: HTMLFormElement): void {
  const kcal = numberIn(form, 'kcal');
  const water = numberIn(form, 'water')!;
  const logbook = app.logbook();
  const isDerived =
    kcal !== null && !TavoLifeCore.leftInPeace(logbook) && derive(logbook)?.kcal === kcal;
  changeDiary((tracker) => {
    const { kcalSource, ...goals } = tracker.goals;
    const typed = kcal === null ? undefined : 'manual';
    const source = isDerived ? 'profile' : goals.kcal === kcal ? kcalSource : typed;
    tracker.goals = { ...goals, kcal, water, ...(source && { kcalSource: source }) };
    tracker.goalSetupDone = true;
  });
  app.notify(say('Dagdoelen bewaard.', 'Daily goals saved.'));
}

export const goalsCard = (): Markup => html`
  <article class="card stack" translate="no">
    ${cardTitle(
      ['target', 'flame'],
      say('Je dagelijkse doelen', 'Your daily goals'),
      say(
        'Tavomi vergelijkt je registraties met deze dagdoelen.',
        'Tavomi compares your entries with these daily targets.',
      ),
    )}
    ${goalsForm('diary-settings-goals-form')}
  </article>`;

/** Asks once for a daily goal; going on without one is as good an answer. */
export function askForGoal(): void {
  const skip = (): void => {
    withoutGoal();
    close();
  };
  let isCalculating = false;
  const calculate = (): void => {
    isCalculating = true;
    close();
  };
  show({
    draw: () => html`
      <header class="dialog-head">
        <div><h2 id="diary-dialog-title" tabindex="-1">${say('Wat is jouw dagelijkse caloriedoel?', 'What is your daily calorie goal?')}</h2></div>
        ${closeCross('data-goal-close')}
      </header>
      <div class="dialog-body">
        <p class="muted">${say(
          'Stel je doel één keer in. We gebruiken dit aantal iedere dag. Aanpassen kan later via Instellingen.',
          'Set your goal once and we will use it every day. You can change it later in Settings.',
        )}</p>
        ${goalsForm('diary-dashboard-goals-form')}
        <button type="button" class="button is-plain" data-goal-skip>${say('Doorgaan zonder caloriedoel', 'Continue without a calorie goal')}</button>
      </div>`,
    presses: {
      'data-goal-skip': skip,
      'data-goal-close': close,
      'data-calorie-estimate': calculate,
    },
    submit(form) {
      saveGoals(form);
      close();
    },
    leave: skip,
    // The questions of the calculation come next, and nothing else in between.
    closed: () => isCalculating || app.remind(),
  });
}
