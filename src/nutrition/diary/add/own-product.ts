/*
 * Lets a person make or change a food of their own. A new one starts at a choice between typing
 * over a label and composing a dish; an existing one opens directly in the form that suits it. The
 * label form reads its values, merges them with the stored product, saves the result and moves on
 * to the amount. What is typed is kept on the way, so it can be put back when the form opens
 * again.
 */
import { TavoIcons } from '../../../kit/icons';
import { html, type Markup } from '../../../kit/markup';
import { say } from '../../../language';
import { app } from '../../../modules/app';
import { typeAgain, typedIn, unsaved } from '../../../modules/unsaved';
import { dishOf, type OwnProduct } from '../../foods/product';
import { PelaDiaryCore } from '../diary-core';
import { composer, keepOwn, removeOwn } from './dish';
import { setDraft } from './draft';
import { labelForm, readLabel, withoutMeasures } from './label';
import { failure, head, type Step, sheet, show, steps } from './steps';

/**
 * Follows one cycle: `begin` when the form opens, `keep` at each input and `end` when the step
 * closes.
 */
const kept = unsaved<Record<string, string>>('product');

/**
 * Searches again at each call, so a drawing or a save works with the product as it is at that
 * moment. Without an id it finds nothing, which means a new product.
 */
const stored = (id: string | undefined): OwnProduct | undefined =>
  app.logbook().tracker.foods.find((food) => food.id === id);

function keep(form: HTMLFormElement, id: string | undefined): void {
  const name = String(new FormData(form).get('name')).trim();
  const before = stored(id);
  // Needs the old values to see which fields were left alone: a stored 0.123456 is shown as 0.1235
  // and, untouched, is saved as 0.123456 again.
  const label = readLabel(form, before?.per100);
  // Portion and pack sizes belong to the old unit. Kept after a change from g to ml, a portion of
  // 30 grams would be read as 30 millilitres.
  const base = before && before.unit !== label.unit ? withoutMeasures(before) : before;
  // The order of the spreads matters: old fields first, then the id, name and label over them.
  // `per100` is merged once more because `label` would otherwise replace it whole and lose
  // nutrients that the form does not show. `labelEdited` marks a changed product, which
  // `fromOutside` then prefers to what comes from outside.
  const food: OwnProduct = {
    ...base,
    id: before?.id ?? PelaDiaryCore.uid(),
    name,
    ...label,
    per100: { ...base?.per100, ...label.per100 },
    ...(before && { labelEdited: true }),
    ...(before?.barcode && { note: `Etiketwaarden per 100 ${label.unit} · door jou bewerkt.` }),
  };
  // Saving goes first: if it throws, the move to the amount is not reached and the form stays open
  // with its text.
  keepOwn(food);
  // `custom` is set on the copy that is handed on; the food saved above does not get it.
  steps.amount({ ...food, custom: true }, { source: 'product' });
  app.notify(say('Eigen product bewaard.', 'Food saved.'));
}

/** The values of a label, for a new product or one that is there. */
function label(id?: string): void {
  // Looked up when needed, because the form exists only after the step was drawn.
  const form = () => sheet().querySelector('form')!;
  const step: Step = {
    draw() {
      const food = stored(id);
      return html`
        ${head(food ? say('Product bewerken', 'Edit product') : say('Eigen product', 'My food'))}
        <form id="diary-custom-form" class="dialog-body">
          <label class="field">${say('Naam (inclusief merk)', 'Name (including brand)')}
            <input name="name" maxlength="120" autocomplete="off" required pattern=".*\\S.*" placeholder="${say('Bijvoorbeeld mijn volkorenbrood', 'For example my wholemeal bread')}" value="${food?.name}"></label>
          ${labelForm(food?.unit ?? 'g', food?.per100)}
          <p class="small muted">${say(
            'Laat onbekende waarden leeg. Vul 0 alleen in als het etiket daadwerkelijk 0 aangeeft. Eerdere dagboekregels veranderen niet als je dit product aanpast.',
            'Leave unknown values blank. Only enter 0 if the label says 0. Editing this product does not change previous diary entries.',
          )}</p>
          ${food && html`<button type="button" class="button is-plain" data-custom-remove="${food.id}">${say('Product uit eigen lijst verwijderen', 'Remove product from my foods')}</button>`}
          <footer class="dialog-foot">${failure()}<button type="submit" class="button is-primary">${say('Product bewaren', 'Save product')}</button></footer>
        </form>`;
    },
    presses: { 'data-custom-remove': removeOwn },
    input: () => kept.keep(typedIn(form())),
    submit: (form) => keep(form, id),
    closed: kept.end,
  };
  // Showing goes before `begin`: it closes the previous step, and if that was also a label form,
  // its `closed` ends the kept text. The form must be drawn as well before text can be typed back
  // into it.
  show(step);
  const left = kept.begin([id, stored(id)]);
  if (left) typeAgain(form(), left);
}

const way = (attribute: string, icon: string, title: string, text: string): Markup => html`
  <button type="button" class="card is-tint row" ${attribute}>${TavoIcons.tile(icon, 'food')}<span class="list-text"><strong>${title}</strong><small>${text}</small></span></button>`;

/**
 * The actions are wrapped because a press passes on the value of its attribute, which `label` and
 * `composer` would otherwise take for an id.
 */
const choice: Step = {
  draw: () => html`
    ${head(say('Eigen product', 'My food'), undefined, say('Hoe wil je het toevoegen?', 'How do you want to add it?'))}
    <div class="dialog-body">
      ${way(
        'data-custom-label',
        'note',
        say('Voedingswaarden zelf invullen', 'Enter nutrition yourself'),
        say(
          'Neem de waarden per 100 g of 100 ml over van het etiket.',
          'Copy the values per 100 g or 100 ml from the label.',
        ),
      )}
      ${way(
        'data-custom-compose',
        'cook',
        say('Samenstellen uit producten', 'Create from products'),
        say(
          'Kies de producten en hoeveelheden van je eigen gerecht, zeg voor hoeveel porties het is en Tavomi rekent één portie uit.',
          'Pick the products and amounts of your own dish, say how many portions it makes and Tavomi works out one portion.',
        ),
      )}
      <button type="button" class="button is-plain" data-dialog-leave>${say('Annuleren', 'Cancel')}</button>
    </div>`,
  presses: {
    'data-custom-label': () => label(),
    'data-custom-compose': () => composer(),
  },
};

export function newProduct(): void {
  // Moving between steps does not clear the draft, only closing the dialog does, so a dish begun
  // earlier would turn up in the new one.
  setDraft(undefined);
  show(choice);
}

/** Opens an own product the way it was made. */
export function ownProduct(id?: string): void {
  // An id that is no longer stored opens an empty label form, and saving that makes a new product
  // with a new id.
  const food = stored(id);
  if (food && dishOf(food)) composer(food.id);
  else label(id);
}
