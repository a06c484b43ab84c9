/*
 * Shows an online product search inside a host element that another screen supplies. A click leads
 * to `search`, which takes an answer from memory or fetches it, filters it into `items`, and
 * redraws the panel; choosing a row hands the product to the mounted screen. The state lives in
 * this module, so there is one panel and at most one current search. `running` marks that search:
 * whoever replaces or clears it makes the late answer unwanted. Call `mount` first; `queryChanged`
 * and `reset` drop the results.
 */
import { isRecord } from '../../ground/checks';
import { html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { accountId } from '../../modules/app';
import { shown } from '../energy/rules';
import { foodPicture } from '../foods/pictures';
import type { Product } from '../foods/product';
import { databaseSite, PelaBarcode } from './barcode-core';
import { report, ServiceError, searchProducts } from './services';

/** The same search for another screen: its own place, field and use of what was chosen. */
interface Mount {
  host: HTMLElement;
  input: HTMLInputElement;
  select(product: Product): void;
}

interface Answer {
  products: unknown[];
  hasMore?: unknown;
}

const PAGE = 10;
const LAST_PAGE = 20;
const MOST_ANSWERS = 31;
/**
 * Milliseconds between requests; answers from memory do not wait.
 */
const SPACING = 6500;

let mounted: Mount | undefined;
/** Aborted by whatever makes its answer unwanted. */
let running: AbortController | undefined;
let items: readonly Product[] = [];
let query = '';
let page = 1;
let hasMore = false;
let status = '';
/** No search leaves this page before this moment. */
let notBefore = 0;
/** Kept for the page's life; the one stored first goes first. */
const answers = new Map<string, Answer>();

const text = (): string => mounted?.input.value.trim() ?? '';

const emptyHint = (): string =>
  say('Typ eerst wat je zoekt.', 'Type what you’re looking for first.');

/**
 * `place` is the index in `items`, which `press` reads back, so rows and `items` must be drawn
 * from the same list.
 */
const itemRow = (item: Product, place: number): Markup => html`
  <li><button type="button" class="entry" data-online-product="${place}">${foodPicture(item)}<span class="list-text"><strong>${TavoI18n.foodName(item)}</strong><small>${
    ('brand' in item && item.brand) || say('Merk niet vermeld', 'Brand not given')
  } · ${shown(item.per100.kcal)} kcal / 100 ${item.unit}</small></span></button></li>`;

function draw(): void {
  if (!mounted?.host.isConnected) return;
  const isBusy = running !== undefined;
  redraw(
    mounted.host,
    html`
    <div class="online-results" translate="no">
      ${items.length > 0 && html`<ul class="found">${items.map(itemRow)}</ul>`}
      ${hasMore && html`<button type="button" class="button is-wide" data-online-more${isBusy && html` disabled`}>${say('Meer online resultaten', 'More online results')} →</button>`}
      <p class="small" role="status">${status}</p>
    </div>
    <div class="dialog-foot online" translate="no">
      <p><strong>${say('Zoek ook supermarkt\u00adproducten', 'Search supermarket products too')}</strong><small>${say('Productgegevens:', 'Product data:')} <a href="${databaseSite}" target="_blank" rel="noopener noreferrer">Open Food Facts</a> · ODbL</small></p>
      <button type="button" class="button is-small${text() === '' && ' is-idle'}" data-online-search${isBusy && html` aria-busy="true" disabled`}>${say('Online zoeken', 'Search online')}</button>
    </div>`,
  );
}

function tell(message: string): void {
  status = message;
  draw();
}

/**
 * Leaves `answers` and `notBefore` alone, so clearing the panel neither loses stored answers nor
 * shortens the wait. It does not redraw; callers do that where needed.
 */
function clear(): void {
  running?.abort();
  running = undefined;
  items = [];
  query = '';
  page = 1;
  hasMore = false;
  status = '';
}

/** Asks for something to look for, where it is typed. */
function prompt(): void {
  tell(
    text()
      ? say(
          'Typ minimaal twee letters in het zoekveld.',
          'Type at least two letters in the search field.',
        )
      : emptyHint(),
  );
  mounted?.input.focus({ preventScroll: true });
  mounted?.input.scrollIntoView({ block: 'center' });
}

const faults = (error: unknown): string => {
  const fault = error instanceof ServiceError ? error.fault : 'failed';
  if (fault === 'busy')
    return say(
      'De productzoeker is druk. Probeer het over een minuut opnieuw.',
      'The product search is busy. Try again in a minute.',
    );
  return fault === 'slow'
    ? say(
        'De productzoeker reageert te langzaam. Probeer het opnieuw.',
        'The product search is taking too long. Try again.',
      )
    : say(
        'Open Food Facts is tijdelijk niet bereikbaar. Probeer het later opnieuw; lokaal zoeken blijft werken.',
        'Open Food Facts is temporarily unavailable. Try again later; local search still works.',
      );
};

function keep(key: string, answer: Answer): void {
  // Makes room before adding, so the map never holds more than 31 answers. A Map lists its keys in
  // order of insertion, which makes the first key the oldest.
  if (answers.size >= MOST_ANSWERS) answers.delete(answers.keys().next().value!);
  answers.set(key, answer);
}

async function fetchAnswer(key: string, wanted: string, at: number): Promise<Answer> {
  // Set before the request goes out, so a failed or aborted search also counts towards the
  // spacing.
  notBefore = Date.now() + SPACING;
  const signal = running!.signal;
  const answer = await searchProducts(wanted, at, TavoI18n.language(), signal);
  if (!isRecord(answer) || !Array.isArray(answer.products)) throw new ServiceError('failed');
  // Stored before `search` checks whether the answer is still wanted. The key holds no account, so
  // a later search can use it even if the account changed meanwhile.
  keep(key, answer as unknown as Answer);
  return answer as unknown as Answer;
}

/** Only what can be logged; whatever else an answer holds is left out. */
function readable(products: readonly unknown[]): Product[] {
  return products.flatMap((one) => {
    try {
      // Each result is checked against its own code, so one without a valid code throws and is
      // skipped, and the rest of the page survives.
      const product = isRecord(one) && PelaBarcode.product({ product: one }, one.code);
      return product && PelaBarcode.complete(product) ? [product] : [];
    } catch {
      return [];
    }
  });
}

async function search(more: boolean): Promise<void> {
  if (!mounted?.host.isConnected || running) return;
  const wanted = text();
  if (wanted.length < 2) return prompt();
  if (!navigator.onLine)
    return tell(
      say(
        'Je bent offline. De standaardproducten en je bewaarde producten blijven beschikbaar.',
        'You are offline. The standard products and your saved products remain available.',
      ),
    );
  // `query` is the text last answered. If the field has changed since, "more" starts again at page
  // 1 instead of asking for page 3 of something new.
  const next = more && wanted === query ? page + 1 : 1;
  // Language and page are part of the key, and case is not: "Kaas" and "kaas" share an answer.
  const key = [TavoI18n.language(), wanted.toLowerCase(), next].join('|');
  const known = answers.get(key);
  if (!known && Date.now() < notBefore)
    return tell(
      say('Wacht een paar seconden en zoek opnieuw.', 'Wait a few seconds and search again.'),
    );

  const account = accountId();
  const mine = new AbortController();
  // Set before `tell`, so that this first redraw already disables the buttons.
  running = mine;
  tell(say('Producten zoeken…', 'Searching products…'));
  // Checked again after the wait, because the panel may have been cleared, the account switched or
  // the host removed in the meantime.
  const isWanted = () =>
    running === mine && account === accountId() && mounted?.host.isConnected === true;
  try {
    const answer = known ?? (await fetchAnswer(key, wanted, next));
    if (!isWanted()) return;
    query = wanted;
    page = next;
    // A next page replaces the shown items; it is not added to them.
    items = readable(answer.products.slice(0, PAGE));
    // Counts the raw answer, not the readable items: ten results of which four are usable still
    // suggest another page when `hasMore` is not given.
    const count = answer.products.length;
    hasMore = page < LAST_PAGE && Boolean(answer.hasMore ?? count === PAGE);
    status = items.length
      ? say(
          'Controleer bij merkproducten altijd het etiket.',
          'Always check the label of branded products.',
        )
      : say(
          'Geen producten met caloriegegevens gevonden. Probeer een andere naam of voeg het zelf toe.',
          'No products with calorie data found. Try another name or add it yourself.',
        );
  } catch (error) {
    if (!mine.signal.aborted) report('food-search', error);
    if (isWanted()) status = faults(error);
  } finally {
    // A search that was cleared must not reset the state of a newer one. `running` is emptied
    // before `draw`, otherwise the buttons would stay disabled.
    if (running === mine) {
      running = undefined;
      draw();
    }
  }
}

/**
 * One listener on the host serves all buttons, so redrawn content needs no new listeners.
 */
function press({ target }: Event): void {
  const part = target instanceof Element ? target : undefined;
  if (part?.closest('[data-online-search]')) void search(false);
  else if (part?.closest('[data-online-more]')) void search(true);
  else {
    const place = part?.closest('[data-online-product]')?.getAttribute('data-online-product');
    // The attribute is text, so "0" counts as present and the first row works.
    const item = place ? items[Number(place)] : undefined;
    if (item) mounted?.select({ ...item, online: true });
    else if (part?.closest('.online') && !part.closest('a') && text() === '') prompt();
  }
}

function typed(): void {
  // The hint appears only in an idle, empty panel, and goes once there is text; other messages
  // stay.
  if (text() === '' && items.length === 0 && !running) status = emptyHint();
  else if (status === emptyHint()) status = '';
  draw();
}

/**
 * Remembers hosts across `reset`, since a second listener would handle each click twice. Being
 * weak, it does not keep removed hosts in memory.
 */
const listening = new WeakSet<HTMLElement>();

/**
 * Searches the product database when somebody asks for it, never while they type. One panel exists
 * at a time.
 */
export const PelaFoodSearch = {
  mount(options: Mount): void {
    // Mounting the same host again keeps its results, and also the earlier `input` and `select`;
    // new ones take effect only after `reset`.
    if (mounted?.host === options.host) return;
    clear();
    mounted = options;
    if (!listening.has(options.host)) {
      listening.add(options.host);
      options.host.addEventListener('click', press);
    }
    draw();
  },
  /** What was found belongs to another text now. */
  queryChanged(): void {
    clear();
    typed();
  },
  reset(): void {
    clear();
    mounted = undefined;
  },
};
