/*
 * Records calories under a name without choosing a product. The form is drawn with the day and
 * meal of the session, and its text is kept while typing. On submit it becomes a diary entry with
 * just the energy known, after which the dialog closes and the bar tells that it was added.
 */
import { html } from '../../../kit/markup';
import { say } from '../../../language';
import { typeAgain, typedIn, unsaved } from '../../../modules/unsaved';
import { labelledNumber, numberIn } from '../../fields';
import { type MealName, type NutrientSet, PelaDiaryCore } from '../diary-core';
import { addEntry } from '../record';
import { formDay, session } from '../session';
import { tellAdded } from '../undo-bar';
import { close, failure, head, type Step, sheet, show } from './steps';
import { whenFields } from './when';

const kept = unsaved<Record<string, string>>('quick');
const form = () => sheet().querySelector('form')!;

/**
 * Null means unknown and is not the same as 0: 350 kcal gives `kcal: 350` and null for the other
 * keys, so the day's totals can count them as missing.
 */
const energyOnly = (kcal: number): NutrientSet =>
  Object.fromEntries(
    PelaDiaryCore.keys.map((key) => [key, key === 'kcal' ? kcal : null]),
  ) as unknown as NutrientSet;

const step: Step = {
  draw: () => html`
    ${head(say('Snel calorieën invoeren', 'Quick calorie entry'))}
    <form id="diary-quick-form" class="dialog-body">
      <label class="field">${say('Wat heb je gegeten?', 'What did you eat?')}
        <input name="name" maxlength="120" autocomplete="off" required pattern=".*\\S.*" placeholder="${say('Bijvoorbeeld lunch onderweg', 'For example lunch on the go')}"></label>
      ${labelledNumber({ name: 'kcal', label: say('Calorieën van alles samen', 'Calories for everything together'), least: 0, most: 10_000, whole: true })}
      ${whenFields(formDay(), session().meal)}
      <p class="small muted">${say(
        'Eiwitten, vetten en andere voedingswaarden blijven onbekend bij deze invoer.',
        'Protein, fat and other nutrition values remain unknown for this entry.',
      )}</p>
      <footer class="dialog-foot">${failure()}<button type="submit" class="button is-primary">${say('Toevoegen', 'Add')}</button></footer>
    </form>`,
  input: () => kept.keep(typedIn(form())),
  closed: kept.end,
  // `PelaDiaryCore.entry` refuses a later day by throwing. That happens before `addEntry` and
  // `close`, so nothing is stored then and the form stays open.
  submit(form) {
    const data = new FormData(form);
    const name = String(data.get('name')).trim();
    const perUnit = energyOnly(numberIn(form, 'kcal') ?? 0);
    const entry = PelaDiaryCore.entry(
      { name, perUnit },
      { date: String(data.get('date')), meal: data.get('meal') as MealName },
    );
    // Both languages go along with the entry, while the message below takes the one in use now.
    const label = ['Calorieën toegevoegd.', 'Calories added.'] as const;
    addEntry(entry, 'quick', label);
    close();
    tellAdded(say(...label));
  },
};

/** Calories of something that needs no product. */
export function quick(): void {
  // The form has to be drawn before kept text can be typed back into it.
  show(step);
  const left = kept.begin(formDay());
  if (left) typeAgain(form(), left);
}
