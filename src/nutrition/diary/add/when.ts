import { day } from '../../../ground/days';
import { html, type Markup } from '../../../kit/markup';
import { say } from '../../../language';
import { type MealName, PelaDiaryCore } from '../diary-core';
import { mealName } from '../words';

/** The day and the meal, filled in already. */
export const whenFields = (date: string, chosen: MealName): Markup => html`
  <div class="when">
    <input type="date" name="date" required max="${day()}" value="${date}" aria-label="${say('Datum', 'Date')}">
    <select name="meal" aria-label="${say('Eetmoment', 'Meal')}">${PelaDiaryCore.meals.map(
      (meal) =>
        html`<option value="${meal}"${meal === chosen && html` selected`}>${mealName(meal)}</option>`,
    )}</select>
  </div>`;
