/*
 * Builds the markup for each step of the scanner from one `ScanView`, without keeping state or
 * handling events. `screen` picks the builder, and all steps but the camera are wrapped by
 * `sheet`. Buttons carry `data-scan-…` attributes and forms carry ids, and the scanner finds its
 * actions by these, so a name changed here must change there too. The amount screen leaves its
 * totals empty; the scanner fills them with `totals` whenever the amount changes.
 */
import { type DayString, day } from '../../ground/days';
import { formatDay } from '../../kit/dates';
import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberText } from '../../kit/numbers';
import { say } from '../../language';
import { labelForm } from '../diary/add/label';
import { whenFields } from '../diary/add/when';
import { type DiaryEntry, type MealName, PelaDiaryCore } from '../diary/diary-core';
import { mealName } from '../diary/words';
import { shown } from '../energy/rules';
import { short } from '../fields';
import { foodPicture } from '../foods/pictures';
import type { OwnProduct } from '../foods/product';
import { databaseSite, PelaBarcode } from './barcode-core';

/**
 * What the caller wants from the scanner. With `select` the scanner ends on the select screen and
 * that callback gets the product; without it the amount screen follows, which offers `add` and,
 * for products in grams, `piece`.
 */
export interface ScanOptions {
  /**
   * Today when left out.
   */
  date?: DayString;
  /**
   * Falls back to 'Tussendoor' on both the camera and the amount screen, so that the two agree.
   */
  meal?: MealName;
  /** The products of earlier scans; those of the diary when left out. */
  foods?: () => readonly OwnProduct[];
  /** Takes the product instead of logging it. */
  select?: (product: OwnProduct) => unknown;
  /** Keeps the entry and its product. */
  add?: (product: OwnProduct, entry: DiaryEntry) => void;
  /** Goes on to count the product by the piece. */
  piece?: (product: OwnProduct, date: DayString, meal: MealName) => void;
  /** The person left without a product. */
  dismissed?: () => void;
}

/**
 * The usual path runs from 'camera' or 'start' through 'loading' to 'amount' or 'select'. A saved
 * product skips 'loading', and 'edit' comes in between when the label needs filling in.
 */
export type ScanStep = 'camera' | 'start' | 'loading' | 'edit' | 'amount' | 'select';

/** Everything that a screen of the scanner depends on. */
interface ScanView {
  step: ScanStep;
  options: ScanOptions;
  /**
   * Missing on the start screen; while loading it is a blank product that holds just the code.
   */
  product: OwnProduct | undefined;
  /** The digits that are being looked up. */
  code: string;
  /**
   * A message for this step alone; empty when there is none. The start screen shows it as a
   * warning and the label screen as a plain notice.
   */
  notice: string;
  /**
   * True once there is a camera stream; until then the camera screen says that it is starting.
   */
  isLive: boolean;
  hasTorch: boolean;
  /** The products of earlier scans. */
  foods: readonly OwnProduct[];
}

/** What the round buttons add and take away. */
export const SHORTCUT = 25;

/**
 * The address defaults to the site itself; the source lines pass the page of one product instead.
 */
const databaseLink = (address = databaseSite): Markup =>
  html`<a href="${address}" target="_blank" rel="noopener noreferrer">Open Food Facts</a>`;

/**
 * Shows the product's photo if `imageURL` accepts its address, and a drawn food picture otherwise.
 */
const thumbnail = (food: OwnProduct): Markup => {
  const picture = PelaBarcode.imageURL(food.imageURL);
  return picture
    ? html`<img class="food" src="${picture}" alt="" loading="lazy" referrerpolicy="no-referrer">`
    : foodPicture(food);
};

/**
 * Without a text the paragraph is still in the page, but hidden.
 */
const failure = (text = ''): Markup =>
  html`<p class="notice is-warning" role="alert"${text === '' && html` hidden`}>${text}</p>`;

/**
 * The attribute is written bare, without a value: it is either the name by which the scanner finds
 * the action or the one for leaving the dialog. `more` adds further attributes, such as the
 * pressed state of the torch.
 */
const icon = (name: string, attribute: string, label: string, more?: Markup | false): Markup =>
  html`<button type="button" class="icon-button" ${attribute} aria-label="${label}" ${more}>${TavoIcons.icon(name, { size: 24, stroke: 2 })}</button>`;

function cameraScreen({ options, isLive, hasTorch }: ScanView): Markup {
  const date = options.date ?? day();
  // Compares with the current day, so a given date that happens to be today also reads as 'Today'.
  const on =
    date === day() ? say('Vandaag', 'Today') : formatDay(date, { day: 'numeric', month: 'short' });
  // The torch button is written as not pressed; after that the scanner changes the attribute on
  // the button itself. With `select` the footer names the recipe instead of a meal and day, since
  // nothing is logged.
  return html`
    <header class="scan-head">
      <div><h2 id="food-scan-title" tabindex="-1">${say('Scan je product', 'Scan your product')}</h2><p class="small">${say('Richt je camera op de barcode of QR-code.', 'Point your camera at the barcode or QR code.')}</p></div>
      ${icon('close', 'data-dialog-leave', say('Scanner sluiten', 'Close scanner'))}
    </header>
    <div class="scan-aim"><svg viewBox="0 0 300 180" aria-hidden="true"><path d="M2 40V26A24 24 0 0 1 26 2h14M260 2h14a24 24 0 0 1 24 24v14M298 140v14a24 24 0 0 1-24 24h-14M40 178H26A24 24 0 0 1 2 154v-14"/></svg></div>
    <p class="scan-hint" role="status">${
      isLive
        ? html`<span class="visually-hidden">${say('Camera actief', 'Camera active')}. </span>${say('Houd de code binnen het kader', 'Keep the code inside the frame')}`
        : say('Camera starten…', 'Starting camera…')
    }</p>
    <footer class="scan-foot">
      ${failure()}
      <p>${
        options.select
          ? say('Voor jouw receptingrediënt', 'For your recipe ingredient')
          : html`${say('Toevoegen aan', 'Add to')} <strong>${mealName(options.meal ?? 'Tussendoor')}</strong> · ${on}`
      }</p>
      <div class="row">
        <button type="button" class="button" data-scan-type>${TavoIcons.icon('keyboard', { size: 22 })}${say('Barcode invullen', 'Enter barcode')}</button>
        ${hasTorch && icon('torch', 'data-scan-torch', say('Zaklamp', 'Torch'), html`aria-pressed="false"`)}
      </div>
      <p class="small">${say('Barcode en product-QR automatisch herkend', 'Barcodes and product QR codes detected automatically')}</p>
    </footer>`;
}

/** Every step but the camera rises over its last picture. */
const sheet = (content: Markup): Markup => html`
  <header class="scan-head">
    ${icon('chevron-left', 'data-scan-camera', say('Terug naar camera', 'Back to camera'))}
    ${icon('close', 'data-dialog-leave', say('Scanner sluiten', 'Close scanner'))}
  </header>
  <section class="scan-sheet amount">${content}</section>`;

function startScreen({ notice, foods }: ScanView): Markup {
  // Takes the last six usable products of the list and turns them round, so the end of the list
  // comes first. Of eight usable products it shows the eighth down to the third. Products without
  // a code are left out because the button looks the product up by its code.
  const recent = foods
    .filter((food) => food.barcode && PelaBarcode.complete(food))
    .slice(-6)
    .reverse();
  return sheet(html`
    <header><h2 id="food-scan-title" tabindex="-1">${say('Barcode invullen', 'Enter barcode')}</h2><p class="muted">${say('Vul de cijfers onder de streepjescode in.', 'Enter the numbers below the barcode.')}</p></header>
    ${failure(notice)}
    <form id="food-scan-code" class="scan-code">
      <label class="visually-hidden" for="scan-code">Barcode</label>
      <input id="scan-code" name="code" inputmode="numeric" autocomplete="off" maxlength="32" required placeholder="${say('Bijv. 871…', 'E.g. 871…')}">
      <button type="submit" class="button is-primary" aria-label="${say('Product opzoeken', 'Look up product')}">${TavoIcons.icon('arrow-right', { size: 24 })}</button>
    </form>
    <button type="button" class="button" data-scan-camera>${TavoIcons.icon('barcode', { size: 22 })}${say('Scan met camera', 'Scan with camera')}</button>
    ${
      recent.length > 0 &&
      html`
      <section>
        <div class="card-head"><h3>${say('Eerder gescand', 'Scanned before')}</h3><span class="badge">${say('Ook offline', 'Also offline')}</span></div>
        <ul class="found">${recent.map(
          (food) =>
            html`<li><button type="button" class="entry" data-scan-recent="${food.barcode}">${thumbnail(food)}<span class="list-text"><strong>${food.name}</strong><small>${shown(food.per100.kcal)} kcal / 100 ${food.unit}</small></span></button></li>`,
        )}</ul>
      </section>`
    }
    <p class="small muted">${say('Productgegevens via', 'Product data from')} ${databaseLink()}. ${say(
      'Alleen de productcode wordt opgezocht. Een gewone QR-link bevat meestal geen voedingswaarden.',
      'Only the product code is looked up. An ordinary QR link usually has no nutrition values.',
    )}</p>`);
}

/**
 * Offers the label form during the search; choosing it ends the search and goes on with the blank
 * product.
 */
const loadingScreen = ({ code }: ScanView): Markup =>
  sheet(html`
    <header><h2 id="food-scan-title" tabindex="-1">${say('Product opzoeken', 'Looking up product')}</h2><p class="muted numbers">${code}</p></header>
    <span class="spinner scan-busy"></span>
    <button type="button" class="button" data-scan-label>${say('Etiket zelf invoeren', 'Enter the label yourself')}</button>
    ${failure()}`);

/**
 * Serves both a new product and a correction: an empty name gives the heading for a new one. The
 * pattern on the name asks for at least one character that is not a space, which `required` alone
 * would not, and the scanner trims the name afterwards.
 */
function labelScreen(food: OwnProduct, { notice }: ScanView): Markup {
  return sheet(html`
    <header><p class="kicker">${say('Jouw etiket', 'Your label')}</p><h2 id="food-scan-title" tabindex="-1">${food.name ? say('Controleer je product', 'Check your product') : say('Nieuw product', 'New product')}</h2></header>
    ${notice && html`<p class="notice">${notice}</p>`}
    <form id="food-scan-label" class="stack">
      <label class="field">${say('Productnaam', 'Product name')}
        <input name="name" maxlength="120" autocomplete="off" required pattern=".*\\S.*" placeholder="${say('Bijv. Griekse yoghurt 0%', 'E.g. Greek yoghurt 0%')}" value="${food.name}"></label>
      <label class="field"><span>${say('Merk', 'Brand')} <small class="muted">· ${say('optioneel', 'optional')}</small></span>
        <input name="brand" maxlength="80" autocomplete="off" value="${food.brand}"></label>
      ${labelForm(food.unit, food.per100)}
      <p class="small muted">${say(
        'Laat onbekende waarden leeg. Vul 0 alleen in als het op het etiket staat. Gebruik de waarden voor het product zoals verkocht.',
        'Leave unknown values blank. Only enter 0 if the label says so. Use the values for the product as sold.',
      )}</p>
      <footer class="dialog-foot">${failure()}<button type="submit" class="button is-primary">${say('Verder naar hoeveelheid', 'Continue to amount')} →</button></footer>
    </form>`);
}

/** What an amount of a product gives; a dash for what the label does not tell. */
export function totals(food: OwnProduct, quantity: number): Markup {
  // The same range that the scanner uses to enable its submit button; keep the two equal, or the
  // button and the totals will disagree. NaN, from a field that cannot be read, is not valid
  // either.
  const isValid = quantity > 0 && quantity <= 10_000;
  // An invalid quantity scales by 0, which keeps NaN out of the sums; those zeros are not shown,
  // as dashes take their place. For 200 g the factor is 2, so 2.6 g of protein becomes 5.2 g.
  const values = PelaDiaryCore.scale(food.per100, (isValid ? quantity : 0) / 100);
  // A null is a value that the label does not give and gets a dash with 'unknown', whatever the
  // quantity. A known value gets a bare dash while the quantity is invalid. A real 0 is shown as a
  // number.
  const cell = (label: string, value: number | null) =>
    html`<div><dt>${label}</dt><dd>${
      isValid && value !== null
        ? `${shown(value, 1)} g`
        : html`—${value === null && html` <small>${say('onbekend', 'unknown')}</small>`}`
    }</dd></div>`;
  return html`
    <div class="sum"><span>${say('Deze hoeveelheid', 'This amount')}</span><strong>${isValid ? shown(values.kcal) : '—'} <small>kcal</small></strong></div>
    <dl class="scan-totals">
      ${cell(say('Eiwitten', 'Protein'), values.protein)}
      ${cell(say('Koolhydraten', 'Carbs'), values.carbs)}
      ${cell(say('Vetten', 'Fat'), values.fat)}
    </dl>`;
}

/**
 * Says where the values come from, with the credit and licence that go with data and photos of
 * Open Food Facts.
 */
function sourceNote(food: OwnProduct): Markup {
  const kept = say(
    'Dit product bewaren we voor je volgende scan.',
    'We’ll remember this product for your next scan.',
  );
  // Any other source counts as the person's own label.
  if (food.source !== 'openfoodfacts')
    return html`${say('Voedingswaarden van jouw etiket.', 'Nutrition values from your label.')} ${kept}`;
  // The photo is credited only when there is an address that can be shown. A product edited by the
  // person keeps its source, so the credit stays and the edit is mentioned next to it.
  return html`${say('Gegevens:', 'Data:')} ${databaseLink(`${databaseSite}/product/${food.barcode}`)} (ODbL). ${
    PelaBarcode.imageURL(food.imageURL) &&
    say('Foto: bijdragers · CC BY-SA. ', 'Photo: contributors · CC BY-SA. ')
  }${food.labelEdited && say('Door jou aangepast. ', 'Edited by you. ')}${say('Controleer je etiket; producten kunnen veranderen.', 'Check your label; products can change.')} ${kept}`;
}

function amountScreen(food: OwnProduct, { options }: ScanView): Markup {
  const { unit, portion, packQuantity, portionNeedsWeight } = food;
  // Starts with the known portion. Without one it starts at 100, unless the product needs a
  // weight: then no amount is filled in, so that 100 is not logged unnoticed.
  const quantity = portion ?? (portionNeedsWeight ? undefined : 100);
  // The amount goes into the attribute as a plain number, because the scanner reads it back with
  // `Number` and compares it with the field to mark the chip as pressed.
  const chip = (amount: number, text: string) =>
    html`<button type="button" class="chip" data-scan-quantity="${amount}">${text}</button>`;
  // At most one hint is given; an estimated portion comes before a missing weight.
  const help = () => {
    if (food.portionEstimated)
      return say(
        'Portiegrootte is een schatting. Pas het aantal of de grammen aan aan wat je eet.',
        'Serving size is an estimate. Adjust the number or grams to match what you eat.',
      );
    return portionNeedsWeight
      ? say(
          'Geen betrouwbare portiegrootte beschikbaar. Vul het gegeten gewicht in, of kies bewust de hele verpakking.',
          'No reliable serving size is available. Enter the weight you ate, or explicitly choose the whole package.',
        )
      : '';
  };
  // Decides between eating and drinking in the texts, and leaves adding by the piece to products
  // in grams.
  const isSolid = unit === 'g';
  // The barcode loses a leading 0 only if exactly 13 digits follow: 08710400311140 is shown as
  // 8710400311140, while a code of 13 digits that starts with 0 stays whole. The step buttons
  // carry -1 and 1, which the scanner multiplies by `SHORTCUT`. The empty totals box and the empty
  // span in the submit button are filled by its preview after drawing.
  return sheet(html`
    <header class="scan-product">${thumbnail(food)}
      <div><p class="kicker">${food.brand || say('Gescand product', 'Scanned product')}</p><h2 id="food-scan-title" tabindex="-1">${food.name}</h2><p class="small muted">${say('Per', 'Per')} 100 ${unit} · ${shown(food.per100.kcal)} kcal</p><p class="small muted numbers">${food.barcode?.replace(/^0(?=\d{13}$)/, '')}</p></div>
      ${icon('pencil', 'data-scan-label', say('Etiket aanpassen', 'Edit label'))}
    </header>
    <form id="food-scan-amount" class="stack" novalidate>
      <h3>${isSolid ? say('Hoeveel heb je gegeten?', 'How much did you eat?') : say('Hoeveel heb je gedronken?', 'How much did you drink?')}</h3>
      <div class="amount-stepper">
        <button type="button" class="icon-button is-filled" data-scan-step="-1" aria-label="${say(`${SHORTCUT} ${unit} minder`, `${SHORTCUT} ${unit} less`)}">${TavoIcons.icon('minus', { size: 26 })}</button>
        <label><input name="quantity" inputmode="decimal" autocomplete="off" maxlength="8" placeholder="0" aria-label="${say('Hoeveelheid', 'Quantity')}" value="${numberText(short(quantity))}"><span>${isSolid ? say('gram', 'grams') : 'ml'}</span></label>
        <button type="button" class="icon-button is-filled" data-scan-step="1" aria-label="${say(`${SHORTCUT} ${unit} meer`, `${SHORTCUT} ${unit} more`)}">${TavoIcons.icon('plus', { size: 26 })}</button>
      </div>
      <div class="chips scan-amounts">
        ${portion && chip(portion, `1 ${say('portie', 'portion')} · ${shown(portion, 1)} ${unit}`)}
        ${chip(100, `100 ${unit}`)}
        ${packQuantity && chip(packQuantity, `${say('Verpakking', 'Package')} · ${shown(packQuantity, 1)} ${unit}`)}
        ${isSolid && options.piece && html`<button type="button" class="chip" data-scan-piece>${say('Per stuk toevoegen', 'Add by piece')}</button>`}
      </div>
      ${help() !== '' && html`<p class="small muted">${help()}</p>`}
      <div id="scan-totals" aria-live="polite"></div>
      ${whenFields(options.date ?? day(), options.meal ?? 'Tussendoor')}
      <p class="small muted">${sourceNote(food)}</p>
      <footer class="dialog-foot">${failure()}<button type="submit" class="button is-primary">${say('Toevoegen aan dagboek', 'Add to diary')} <span></span></button></footer>
    </form>`);
}

/**
 * Asks for no amount, meal or day. The form has no fields; it is there so that the button submits
 * under an id that the scanner knows.
 */
const selectScreen = (food: OwnProduct): Markup =>
  sheet(html`
    <header class="scan-product">${thumbnail(food)}<div><h2 id="food-scan-title" tabindex="-1">${food.name}</h2><p class="small muted">${food.brand && `${food.brand} · `}${shown(food.per100.kcal)} kcal / 100 ${food.unit}</p></div></header>
    <p>${say('Controleer het etiket. Deze waarden worden gebruikt voor je receptingrediënt.', 'Check the label. These values will be used for your recipe ingredient.')}</p>
    <button type="button" class="button" data-scan-label>${say('Etiket aanpassen', 'Edit label')}</button>
    <p class="small muted">${food.source === 'openfoodfacts' ? html`${databaseLink(`${databaseSite}/product/${food.barcode}`)} · ODbL` : say('Jouw etiketwaarden', 'Your label values')}</p>
    <form id="food-scan-select"><footer class="dialog-foot">${failure()}<button type="submit" class="button is-primary">${say('Gebruik als vervanging', 'Use as replacement')}</button></footer></form>`);

/** The screen of one step. */
export function screen(view: ScanView): Markup {
  const { step, product } = view;
  if (step === 'camera') return cameraScreen(view);
  if (step === 'loading') return loadingScreen(view);
  // Comes after the camera and loading steps, which need no product, and before the ones that do.
  // So 'edit', 'amount' or 'select' without a product shows the start screen instead of failing.
  if (!product) return startScreen(view);
  if (step === 'edit') return labelScreen(product, view);
  return step === 'select' ? selectScreen(product) : amountScreen(product, view);
}
