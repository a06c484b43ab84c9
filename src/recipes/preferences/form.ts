/*
 * Builds the form for recipe preferences, with one part for who eats along and one for what is
 * left out. All of it is drawn from the logbook as it stands, so after a change the form is simply
 * built again. Nothing listens here: buttons and fields carry data-pref attributes, which the
 * handlers in index.ts act on. The surface is worked into the ids, so that forms in different
 * places on one page do not share them.
 */
import './preferences.css';
import { html, type Markup } from '../../kit/markup';
import { say } from '../../language';
import { app } from '../../modules/app';
import { type LibraryRecipe, RecipeBook } from '../library/book';
import { TavoRecipeDietary } from '../library/dietary';
import { dish, photoOf } from '../library/picture';
import { stepper } from '../library/stepper';
import { affected, current } from './choices';

/** Where a form stands: several may be on the page. */
export type Surface = 'card' | 'settings' | 'dialog' | 'coach';
/**
 * Leaving the part out means both parts, as in the settings; one part alone serves as a single
 * question.
 */
export type Part = 'family' | 'food';

/**
 * One table serves both the kinds of food and the diets, so an id may not mean something different
 * in each.
 */
const icons: Readonly<Record<string, string>> = {
  vis: '🐟',
  varken: '🥓',
  rund: '🥩',
  kip: '🍗',
  all: '🍽️',
  vegetarian: '🥚',
  vegan: '🌱',
};

/**
 * Looks up the name of a kind of food in a list of id, Dutch and English.
 */
const nameIn = (
  list: readonly (readonly [id: string, dutch: string, english: string])[],
  id: string,
): string => {
  // The id must be in the list: for an unknown one find gives undefined, and taking that apart
  // throws.
  const [, dutch, english] = list.find(([one]) => one === id)!;
  return say(dutch, english);
};

/** Another dish on each plate, as soon as there are pictures. */
function served(place: number): LibraryRecipe | undefined {
  // Leaves recipes of type meals that have no value for meal of their own.
  const dinners = RecipeBook.recipes().filter(({ type, meal }) => type === 'meals' && !meal);
  // Steps through the pictured dishes by five, so place 0 takes the first and place 2 the
  // eleventh. Past the end, or while no recipes are loaded, the result is undefined and dish is
  // called without a recipe.
  return dinners.filter(photoOf)[place * 5];
}

/** A plate for everybody who eats along. */
function plates(): Markup {
  // Adults take the first places and children the rest. With 2 adults and 1 child, places 0 and 1
  // get a full plate and place 2 is marked is-half. The row is hidden from screen readers, as the
  // steppers below give the same counts.
  const { adults, children } = app.logbook().mealHousehold;
  return html`<div class="eaters" aria-hidden="true">${Array.from(
    { length: adults + children },
    (_, place) =>
      html`<span class="plate-of">${dish(served(place), place < adults ? undefined : 'is-half')}</span>`,
  )}</div>`;
}

/**
 * A part that stands alone leaves out its heading, because the dialog or coach page around it
 * already asks the same question.
 */
function family(surface: Surface, isAlone: boolean): Markup {
  const { adults, children } = app.logbook().mealHousehold;
  // takeFamily finds both fields by this attribute and reads them in page order, so the stepper
  // for adults must stay before the one for children.
  const field = html`data-pref-family data-at-once`;
  // These bounds match the 0 to 12 to which the data-pref-step handler clamps; change them
  // together, along with the message below.
  const range = { least: 0, most: 12, press: 'data-pref-step', field };
  return html`
    <section class="stack" data-pref-part="family">
      ${!isAlone && html`<h3>${say('Voor wie kook je?', 'Who are you cooking for?')}</h3>`}
      ${plates()}
      <div class="portion-counts">
        ${stepper({
          ...range,
          id: `${surface}-adults`,
          name: 'adults',
          value: adults,
          label: say('Volwassenen', 'Adults'),
          less: say('Eén volwassene minder', 'One fewer adult'),
          more: say('Eén volwassene meer', 'One more adult'),
        })}
        ${stepper({
          ...range,
          id: `${surface}-children`,
          name: 'children',
          value: children,
          label: say('Kinderen', 'Children'),
          less: say('Eén kind minder', 'One fewer child'),
          more: say('Eén kind meer', 'One more child'),
        })}
      </div>
      <p class="problem" role="alert" data-pref-error hidden>${say(
        'Vul het aantal volwassenen en kinderen in (0 tot 12, samen minstens één eter).',
        'Enter the number of adults and children (0 to 12, at least one eater in total).',
      )}</p>
      <p class="small muted">${say(
        'Je standaard bij elk recept en in de agenda. Een kinderportie telt als een halve volwassen portie.',
        'Your default for every recipe and in the calendar. A child portion counts as half an adult portion.',
      )}</p>
    </section>`;
}

/** What falls under the choices and was chosen before: it stays, but out of sight. */
function affectedNote(): Markup | false {
  // Both counts are 0 when nothing is hidden, and then no note is drawn at all.
  const { favourites, meals } = affected();
  // A count of 0 leaves false in the list, which the filter removes. Two favourites and one meal
  // become "2 favourites, 1 planned meal", while no meals leaves just "2 favourites" without a
  // stray comma.
  const items = [
    favourites > 0 &&
      `${favourites} ${favourites === 1 ? say('favoriet', 'favourite') : say('favorieten', 'favourites')}`,
    meals > 0 &&
      `${meals} ${meals === 1 ? say('geplande maaltijd', 'planned meal') : say('geplande maaltijden', 'planned meals')}`,
  ]
    .filter(Boolean)
    .join(', ');
  // The verb follows the total and not the number of items: one favourite alone "falls", but one
  // favourite and one planned meal together "fall".
  return (
    items !== '' &&
    html`<p class="notice" role="status">${
      favourites + meals === 1
        ? say(
            `${items} valt onder je uitsluitingen. Die blijft bewaard en kun je nog steeds openen.`,
            `${items} falls under your exclusions. It stays saved and you can still open it.`,
          )
        : say(
            `${items} vallen onder je uitsluitingen. Ze blijven bewaard en kun je nog steeds openen.`,
            `${items} fall under your exclusions. They stay saved and you can still open them.`,
          )
    }</p>`
  );
}

/**
 * Kinds of food and allergens share the one exclude list, and their buttons the same
 * data-pref-chip value, so one handler toggles both.
 */
function food(surface: Surface): Markup {
  const { diet, exclude } = current();
  // Widened to plain strings, so that any id from the lists below can be looked up without a cast.
  const chosen: readonly string[] = exclude;
  // Counts only allergens, since exclude may hold kinds of food too. With two allergens avoided
  // the fold starts open and its summary ends in (2); with none it is closed and bare.
  const avoided = TavoRecipeDietary.allergens.filter(([id]) => chosen.includes(id)).length;
  // String writes out "false" as well: without the attribute a screen reader would hear an
  // ordinary button instead of a toggle that is off. The leading space parts it from the attribute
  // before it.
  const pressed = (is: boolean): Markup => html` aria-pressed="${String(is)}"`;
  return html`
    <section class="stack" data-pref-part="food">
      <h3>${say('Wat eet je niet?', 'What don’t you eat?')}</h3>
      <div class="food-kinds is-excluding" role="group" aria-label="${say('Wat eet je niet?', 'What don’t you eat?')}">${[
        'vis',
        'varken',
        'rund',
        'kip',
      ].map(
        (id) =>
          html`<button type="button" data-pref-chip="exclude" data-value="${id}"${pressed(chosen.includes(id))}><span aria-hidden="true">${icons[id]}</span>${nameIn(TavoRecipeDietary.sources, id)}</button>`,
      )}</div>
      <p class="small muted">${say(
        'Gerechten hiermee blijven verborgen tot je het hier weer uitzet.',
        'Dishes with these stay hidden until you switch this off again here.',
      )}</p>
      <div class="diet"><strong id="${surface}-diet">${say('Eetvoorkeur', 'Diet preference')}</strong><div class="segments" role="group" aria-labelledby="${surface}-diet">${(
        [
          ['all', 'Alles', 'All'],
          ['vegetarian', 'Vega', 'Vegetarian'],
          ['vegan', 'Vegan', 'Vegan'],
        ] as const
      ).map(
        ([id, dutch, english]) =>
          html`<button type="button" data-pref-chip="diet" data-value="${id}"${pressed(diet === id)}><span aria-hidden="true">${icons[id]}</span> ${say(dutch, english)}</button>`,
      )}</div></div>
      <details class="fold" id="${surface}-allergens"${avoided > 0 && html` open`}>
        <summary>${say('Allergenen vermijden', 'Avoid allergens')}${avoided > 0 && ` (${avoided})`}</summary>
        <div class="stack is-tight">
          <div class="chips is-avoiding">${TavoRecipeDietary.allergens.map(
            ([id, dutch, english]) =>
              html`<button type="button" class="chip" data-pref-chip="exclude" data-value="${id}"${pressed(chosen.includes(id))}>${say(dutch, english)}</button>`,
          )}</div>
          <p class="small muted">${TavoRecipeDietary.notes.hidden}</p>
          <p class="small muted">${TavoRecipeDietary.notes.warning}</p>
        </div>
      </details>
      <p class="small muted">${say(
        'Geldt alleen voor recepten, niet voor de productzoeker of het dagboek.',
        'Applies to recipes only, not to the product search or the diary.',
      )}</p>
      ${affectedNote()}
    </section>`;
}

/**
 * Each half is left out only when the other one is asked for, so no part gives both. It is
 * separate from form because a redraw fills the existing host and must not nest a second one
 * inside it.
 */
export const formContent = (surface: Surface, part?: Part): Markup =>
  html`${part !== 'food' && family(surface, part !== undefined)}${part !== 'family' && food(surface)}`;

/** For whom is cooked and what is never shown; every change is kept at once. */
export const form = (surface: Surface, part?: Part): Markup =>
  html`<div class="preferences-form" translate="no" data-pref-form="${surface}"${part && html` data-pref-only="${part}"`}>${formContent(surface, part)}</div>`;
