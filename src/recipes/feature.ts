import { later } from '../kit/later';
import { app, within } from '../modules/app';
import type { Feature } from '../modules/feature';
import { type DiaryRecipe, provideRecipes } from '../nutrition/diary/recipes';
import { pictureOf } from './catalogue/pictures';
import { type LibraryRecipe, RecipeBook } from './library/book';

/** The screens of the library; they come with the recipes. */
const library = later(async () => {
  const [part] = await Promise.all([import('./library/screen'), RecipeBook.load()]);
  return part;
});
const finder = later(() => import('./library/finder'));

const buttons = [
  ...(['back', 'kind', 'favourites', 'favourite', 'filters', 'chip', 'unfilter', 'clear'] as const),
  ...(['reset', 'more', 'step', 'yield', 'usual'] as const),
].map((name) => `data-recipe-${name}`);

const presses = Object.fromEntries(
  ['data-snack', ...buttons].map((name) => [
    name,
    within(library, (part, value, button) => part.presses[name]?.(value, button)),
  ]),
);

const forDiary = (recipe: LibraryRecipe): DiaryRecipe => ({
  id: recipe.id,
  name: recipe.name,
  nameEn: recipe.nameEn,
  type: recipe.type,
  picture: pictureOf(recipe)?.thumb,
  perServing: () => finder.part!.perServing(recipe),
});

let offered: { from: readonly LibraryRecipe[]; list: readonly DiaryRecipe[] } = {
  from: [],
  list: [],
};

/** What the diary offers; nothing until the nutrients can be worked out. */
function diaryRecipes(): readonly DiaryRecipe[] {
  const from = finder.part ? RecipeBook.recipes() : [];
  if (offered.from !== from) offered = { from, list: from.map(forDiary) };
  return offered.list;
}

/** The cookbook: what there is to eat, for whom it is cooked and what is never shown. */
export const feature = {
  screens: { snacks: later(async () => (await library.load()).recipesScreen) },
  presses,
  changes: {
    'data-recipe-order': within(library, ({ changes }, value, field) =>
      changes['data-recipe-order']!(value, field),
    ),
  },
  travel(place) {
    if (app.view() === 'snacks') library.part?.follow(place);
  },
  parameters: ['snack', 'recipeKind'],
  afterRedraw(view) {
    // The page was opened with the address of a recipe.
    if (view !== 'snacks' || !library.part) return;
    const [snack, recipeKind] = [app.takeParameter('snack'), app.takeParameter('recipeKind')];
    if (!snack && !recipeKind) return;
    const place = { ...(snack && { snack }), ...(recipeKind && { recipeKind }) };
    app.navigate('snacks', { place, replace: true });
  },
  forget() {
    RecipeBook.households.clear();
    library.part?.forgetView();
  },
  start: {
    PelaSnacks: () =>
      provideRecipes({
        load: () => Promise.all([RecipeBook.load(), finder.load()]),
        all: diaryRecipes,
      }),
  },
} as const satisfies Feature;
