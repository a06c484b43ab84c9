import './pictures.css';
import { plain } from '../../ground/text';
import { html, type Markup } from '../../kit/markup';
import { type Depicted, TavoFoodIcons } from './icons';
import files from './pictures.generated.json';

// Pictures of kinds of food, in public/assets/foods. A device keeps what it has seen, so a changed
// picture gets a new name: `files` knows it.

/** How the food on a picture is named in the lists; the first that fits counts. */
const pictures: readonly (readonly [name: RegExp, picture: string])[] = [
  [/^(pindakaas|amandelpasta)/, 'peanut'],
  [/^chocolade-hazelnootpasta/, 'chocolate'],
  [/^(jam|confiture)\b/, 'jam'],
  [/^hummus/, 'hummus'],
  [/^(griekse |magere )*(yoghurt|kwark|skyr).*(vruchten|aardbei|frambo)/, 'berryyoghurt'],
  [/^griekse yoghurt met aardbei/, 'berryyoghurt'],
  [/^((griekse|naturel|magere|volle|halfvolle) )*(vanille)?(yoghurt|kwark|skyr)\b/, 'yoghurt'],
  [/^(havermout|havervlokken|muesli|granola|cruesli|pap havermout)/, 'oats'],
  [/^((halfvolle|volle|magere) )?melk\b/, 'milk'],
  [/^(koffie )?(cappuccino|latte|wiener|verkeerd)/, 'cappuccino'],
  [/^(zwarte )?(koffie|espresso)\b/, 'cup'],
  [/^(groene |zwarte )?thee\b/, 'teacup'],
  [
    /^(30\+ kaas|jonge kaas|kaas (goudse|edammer|leerdammer|maasdammer|\d\d\+( jong| oud| belegen| gem|$)))/,
    'cheese',
  ],
  [/^appel\b(?!-| .*-)/, 'apple'],
  [/^(sperziebonen|bonen sperzie-)/, 'greenbeans'],
  [/^(bloemkool|kool bloem-)/, 'cauliflower'],
  [/^champignons?\b/, 'mushrooms'],
  [/^spinazie\b/, 'spinach'],
  [/^sinaasappelsap/, 'juice'],
  [/^(gekookt ei|ei kippen- .*gekookt)/, 'egg'],
  [/^banaan/, 'banana'],
  [/^aardbei/, 'strawberry'],
  [/^(blauwe bessen|bessen (blauwe|bos-)|bosbes)/, 'berries'],
  [/^avocado/, 'avocado'],
  [/^amandelen/, 'almonds'],
  [/^(witte )?rijst\b.*gekookt/, 'rice'],
  [/^(pasta|spaghetti)\b.*gekookt|^volkoren pasta, gekookt/, 'pasta'],
  [/^(noedels|mie)\b.*gekookt/, 'noodles'],
  [/^aardappel(en)?\b(?! zoete).*gekookt/, 'potato'],
  [/^(kipfilet|kip filet)/, 'chicken'],
  [/^(gerookte )?zalm\b/, 'salmon'],
  [/^(tofu|tahoe)/, 'tofu'],
  [/^(kikkererwten|erwten kikker-)/, 'beans'],
  [/^doperwten/, 'peas'],
  [/^broccoli/, 'broccoli'],
  [/^wortel/, 'carrot'],
  [/^komkommer/, 'cucumber'],
  [/^paprika/, 'peppers'],
  [/^toma(at|ten)\b/, 'tomato'],
  [/^(ijsbergsla|sla )/, 'salad'],
  [/^mais\b/, 'corn'],
  [/^volkoren wrap|^wrap\b/, 'wrap'],
  [/^(?!kokos|stok)[a-z]*brood\b/, 'bread'],
];

/** Made into something else, a food no longer looks like its picture. */
const otherwise =
  /drank|reep|koek|snack|poeder|soep|saus|puree|chips|gevuld|gepaneerd|beslag|zoetzuur|gedroogd|gezeefd|moeder|gecondenseerd|chocolade-? (halfvolle|magere|volle|automaat)|vleeswaar|ijskoffie|\bijs\b/;

/** Which picture shows a food, or nothing when none does it justice. */
export function pictureOf(food: Depicted): string | undefined {
  const name = plain(food.name ?? '');
  return otherwise.test(name) ? undefined : pictures.find(([words]) => words.test(name))?.[1];
}

/** How its file is called, without size and ending. */
export const fileOf = (picture: string): string =>
  (files as Readonly<Record<string, string>>)[picture] ?? picture;

/** A dish is never shown by one of the things in it. */
type Shown = Depicted & { picture?: string | undefined; recipe?: boolean };

/** A food on a table: its picture, or its emoji on a tile. `large` is for the whole width. */
export function foodPicture(food: Shown, large = false): Markup {
  const kind = food.recipe ? undefined : pictureOf(food);
  const address =
    food.picture ?? (kind && `/assets/foods/${fileOf(kind)}${large ? '' : '-small'}.webp`);
  return address
    ? html`<img class="food" src="${address}" alt="" decoding="async">`
    : html`<span class="food is-emoji">${TavoFoodIcons.markup(food)}</span>`;
}
