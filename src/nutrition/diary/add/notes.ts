/*
 * Draws the parts around an amount form that explain it: a fold for entering the weight of one
 * piece, and the small notes about portion size and origin. Both work from the product they are
 * given and keep no state. Where something does not apply they give `false` in place of markup, so
 * a caller gets a gap rather than an empty paragraph. The notes first look at the occasion and
 * then at the product, because an edited entry or a meal needs no product.
 */
import { html, type Markup } from '../../../kit/markup';
import { numberText } from '../../../kit/numbers';
import { say, TavoI18n } from '../../../language';
import { short } from '../../fields';
import { PelaDiaryFoods } from '../../foods';
import { TavoLocalPortions } from '../../foods/portions';
import type { OwnProduct, Product } from '../../foods/product';

/** Offered where a label tells grams and people count pieces. */
export function pieceEditor(product: Product | undefined, isWanted: boolean): Markup | false {
  // Without a product the unit is undefined, so this also covers that case. A piece weight is in
  // grams, which rules out millilitres, and a composed dish has its own portion. The `in` check is
  // there because not each kind of `Product` has the field.
  if (product?.unit !== 'g' || ('composed' in product && product.composed)) return false;
  const isLabelled = product.source === 'openfoodfacts' || product.source === 'label';
  // Other products, such as those of the built-in list, get no editor.
  if (!product.online && !product.custom && !isLabelled) return false;
  // 'stuk' is the stored value in both languages, so it is compared as it is and never translated.
  // With a piece weight present the fold stays closed, even when it was asked for, and the field
  // starts with that weight.
  const hasPiece = product.portionName === 'stuk';
  return html`
    <details class="fold" id="piece-editor"${isWanted && !hasPiece && html` open`}>
      <summary>${hasPiece ? say('Stukgewicht aanpassen', 'Adjust piece weight') : say('Per stuk toevoegen', 'Add by piece')}</summary>
      <div class="stack is-tight">
        <p class="small">${say('Neem het gewicht van één stuk over van het etiket, of weeg één stuk.', 'Use the weight of one piece from the label, or weigh one piece.')}</p>
        <label class="field">${say('Gewicht van één stuk (gram)', 'Weight of one piece (grams)')}
          <input name="pieceWeight" inputmode="decimal" autocomplete="off" maxlength="8" placeholder="${say('Bijv. 12,5', 'E.g. 12.5')}" value="${hasPiece && numberText(short(product.portion))}"></label>
        <p class="small muted">${say(
          'Weet je alleen het verpakkingsgewicht? Deel dat door het aantal gelijke stuks. We onthouden dit gewicht zodra je het product toevoegt.',
          'Only know the package weight? Divide it by the number of equal pieces. We remember this weight when you add the product.',
        )}</p>
        <button type="button" class="button" data-piece-apply>${say('Gebruik 1 stuk', 'Use 1 piece')}</button>
      </div>
    </details>`;
}

const portionTable = 'https://portie-online.rivm.nl/';
/**
 * Opens in a new tab, so the dialog with what was typed stays as it is; `rel` withholds from that
 * page both a handle on this window and the referring address.
 */
const link = (address: string, text: string): Markup =>
  html`<p class="small"><a href="${address}" target="_blank" rel="noopener noreferrer">${text} ↗</a></p>`;

/** Where the numbers come from and how far they can be trusted. */
export function notes(
  product: Product | undefined,
  about: 'edit' | 'meal' | 'new',
): (Markup | false)[] {
  const small = (text: string) => html`<p class="small muted">${text}</p>`;
  // This and the next case return before `product` is read, so both work when it is undefined.
  if (about === 'edit')
    return [
      small(
        say(
          'Voedingswaarden blijven bewaard zoals bij het toevoegen.',
          'Nutrient values are kept as they were when added.',
        ),
      ),
    ];
  if (about === 'meal')
    return [
      small(
        say(
          'Normaal is één volwassen portie uit het recept. Klein is ¾, half is ½ en groot is 1½ van die portie. Je gezinsgrootte verandert deze maten niet.',
          'Regular is one adult portion of the recipe. Small is ¾, half is ½ and large is 1½ of that portion. Your household size does not change these amounts.',
        ),
      ),
    ];
  // Below this point the product is there, which the functions further down rely on.
  if (!product)
    return [
      small(
        say(
          'Eén stuk of portie zoals aangegeven in het recept.',
          'One piece or portion as specified in the recipe.',
        ),
      ),
    ];
  const profile = TavoLocalPortions.profile(product);
  // Some kinds of `Product` lack these fields; `Partial` lets them be read as possibly undefined.
  const flags = product as Partial<OwnProduct>;
  // The first that applies wins: the help of a portion profile, then the remark that the size is
  // an estimate, then the request for a weight.
  const help = () => {
    if (profile) return TavoLocalPortions.help(product);
    if (flags.portionEstimated)
      return say(
        'Portiegrootte is een schatting. Pas het aantal of de grammen aan aan wat je eet.',
        'Serving size is an estimate. Adjust the number or grams to match what you eat.',
      );
    return flags.portionNeedsWeight
      ? say(
          'Geen betrouwbare portiegrootte beschikbaar. Vul het gegeten gewicht in, of kies bewust de hele verpakking.',
          'No reliable serving size is available. Enter the weight you ate, or explicitly choose the whole package.',
        )
      : '';
  };
  // Stays Dutch here, because a stored note and this fallback both go through `TavoI18n.t` below.
  // The text of `piece` is added after that, since `say` has already chosen its language.
  const note = product.note || 'Eigen product, gebaseerd op jouw etiketwaarden.';
  // Each text begins with a space, as it is joined directly to the note. A weight of the person's
  // own goes before the advice to check the package, and a profile silences that advice.
  const piece = () => {
    if (flags.portionBasis === 'user')
      return say(' Je gebruikt je eigen stukgewicht.', ' Using your own piece weight.');
    return product.portionName === 'stuk' && !profile
      ? say(
          ' Controleer ook het stukgewicht op je verpakking.',
          ' Also check the piece weight on your package.',
        )
      : '';
  };
  // Looked up by id, so a source link appears just for foods of this list that have an address.
  // Whatever is not 'nevo' gets the USDA text; a third source would need its own case here.
  const listed = PelaDiaryFoods.find(({ id }) => id === product.id);
  return [
    help() !== '' && small(help()),
    profile?.options.some(({ reference }) => reference) === true &&
      link(
        portionTable,
        say(
          'Portie-online versie 2026/2.0, RIVM, Bilthoven',
          'Portie-online version 2026/2.0, RIVM, Bilthoven',
        ),
      ),
    small(`${TavoI18n.t(note)}${piece()}`),
    listed?.sourceURL !== undefined &&
      link(
        listed.sourceURL,
        listed.source === 'nevo'
          ? say('Bron: NEVO-online 2025/9.0 · RIVM', 'Source: NEVO online 2025/9.0 · RIVM')
          : say('Bron: USDA FoodData Central', 'Source: USDA FoodData Central'),
      ),
  ];
}
