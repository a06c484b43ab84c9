import { fill, type Markup } from './markup';

/** What each part of a drawn container was made from. */
const sources = new WeakMap<Element, string>();

interface Drawing {
  text: string;
  parts: readonly { part: Element; source: string }[];
}
/** What a container was last drawn from, whole and as a top, and what came of it. */
const drawn = { whole: new WeakMap<Element, Drawing>(), top: new WeakMap<Element, Drawing>() };

/** Whether drawing it again would change nothing: the browser then need not read the markup. */
function isAsDrawn({ children }: Element, { parts }: Drawing, isTop: boolean): boolean {
  return (
    (isTop || parts.length === children.length) &&
    parts.every(
      ({ part, source }, place) => part === children[place] && sources.get(part) === source,
    )
  );
}

/** Has the part that holds an element drawn anew next time, because something was taken out of it. */
export function outdate(element: Element): void {
  for (let part: Element | null = element; part; part = part.parentElement) sources.delete(part);
}

const inputs = 'input, select, textarea';
type Input = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

/** What is chosen from: its answers share a name, and only their value tells them apart. */
const isChoice = (element: Element): boolean =>
  element instanceof HTMLButtonElement ||
  (element instanceof HTMLInputElement && ['radio', 'checkbox'].includes(element.type));

/** Finds an element again in new markup; its texts may stand in another language by then. */
function keyOf(element: Element): string {
  const { localName, id, attributes } = element;
  const told = isChoice(element) ? ['name', 'value'] : ['name'];
  const own = [...attributes].filter(({ name }) => name.startsWith('data-') || told.includes(name));
  return JSON.stringify([localName, id, own.map(({ name, value }) => [name, value])]);
}

const again = (part: ParentNode, key: string, selector: string): Element | undefined =>
  [...part.querySelectorAll(selector)].find((element) => keyOf(element) === key);

/** What stands in the place of an element that was drawn anew; nothing when nothing tells it apart. */
export const findAgain = (container: ParentNode, old: Element): HTMLElement | undefined =>
  old.id || [...old.attributes].some(({ name }) => name === 'name' || name.startsWith('data-'))
    ? (again(container, keyOf(old), old.localName) as HTMLElement | undefined)
    : undefined;

const focusable = 'a[href], button:not(:disabled), input, select, textarea, summary, [tabindex]';

/** What an element does, whatever it does it to. */
const kindOf = ({ localName, attributes }: Element): string =>
  [
    localName,
    ...[...attributes].map(({ name }) => name).filter((name) => /^data-/.test(name)),
  ].join();

const alike = (container: Element, kind: string): Element[] =>
  [...container.querySelectorAll(focusable)].filter((element) => kindOf(element) === kind);

interface Caret {
  key: string;
  kind: string;
  /** Among those of its kind. */
  position: number;
  start: number | null;
  end: number | null;
}

const isTyped = (element: Element): element is HTMLInputElement | HTMLTextAreaElement =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;

function caretIn(container: Element): Caret | undefined {
  const { activeElement } = document;
  if (!activeElement || activeElement === container || !container.contains(activeElement))
    return undefined;
  // The button of a picker is made for its field, which passes the focus on to a new one.
  const field = activeElement.matches('.tavo-control') && activeElement.previousElementSibling;
  const focused = field || activeElement;
  const kind = kindOf(focused);
  return {
    key: keyOf(focused),
    kind,
    position: alike(container, kind).indexOf(focused),
    start: isTyped(focused) ? focused.selectionStart : null,
    end: isTyped(focused) ? focused.selectionEnd : null,
  };
}

/** The same element has the focus again, or its neighbour in the list when it is gone. */
function giveFocus(container: Element, { key, kind, position, start, end }: Caret): void {
  if (container.contains(document.activeElement)) return;
  const others = alike(container, kind);
  const target = again(container, key, focusable) ?? others[position] ?? others.at(-1);
  if (!(target instanceof HTMLElement)) return;
  target.focus({ preventScroll: true });
  if (isTyped(target) && start !== null) target.setSelectionRange(start, end);
}

const isChanged = (input: Input): boolean =>
  input instanceof HTMLSelectElement
    ? [...input.options].some(({ selected, defaultSelected }) => selected !== defaultSelected)
    : input.value !== input.defaultValue ||
      (input instanceof HTMLInputElement && input.checked !== input.defaultChecked);

// What was typed wins over what is stored: right in a form with a submit button, wrong in a field
// that is saved by itself. That one carries `data-at-once`.

const savedAtOnce = '[data-at-once]';
/** Fields that are saved at once, with something typed in them of which nothing was told yet. */
const typing = new WeakSet<Element>();
let drawing = false;

const isSavedAtOnce = (target: EventTarget | null): target is Input =>
  target instanceof Element && target.matches(savedAtOnce);

function typed({ target }: Event): void {
  if (isSavedAtOnce(target)) typing.add(target);
}
function told({ target }: Event): void {
  if (isSavedAtOnce(target)) typing.delete(target);
}
/** A browser says nothing of what was typed in a field before it was drawn anew. */
function leftField({ target }: Event): void {
  if (drawing || !isSavedAtOnce(target) || !typing.has(target)) return;
  typing.delete(target);
  if (isChanged(target)) target.dispatchEvent(new Event('change', { bubbles: true }));
}

/**
 * A browser reports a field that is taken out while somebody types in it as changed. Saving that would
 * draw the page in the middle of drawing it; what was typed goes on in the new field instead.
 */
function holdBack(event: Event): void {
  if (drawing) event.stopImmediatePropagation();
}

function watchTyping(): void {
  window.addEventListener('change', holdBack, true);
  document.addEventListener('input', typed, true);
  document.addEventListener('change', told, true);
  document.addEventListener('focusout', leftField, true);
}

function showStored(field: Input): void {
  if (field instanceof HTMLSelectElement) {
    const options = [...field.options];
    field.value =
      (options.find((option) => option.hasAttribute('selected')) ?? options[0])?.value ?? '';
    return;
  }
  field.value = field.defaultValue;
  if (field instanceof HTMLInputElement) field.checked = field.defaultChecked;
}

/** What was typed, ticked and unfolded in a part that is about to be replaced. */
function takeOver(old: readonly Element[], container: Element): void {
  for (const part of old) {
    for (const fold of [part, ...part.querySelectorAll('details')]) {
      if (!(fold instanceof HTMLDetailsElement) || !(fold.id || fold.dataset.fold)) continue;
      const next = fold.open && again(container, keyOf(fold), 'details');
      if (next) (next as HTMLDetailsElement).open = true;
    }
    for (const input of part.querySelectorAll<Input>(inputs)) {
      if (!isChanged(input) || (isSavedAtOnce(input) && !typing.has(input))) continue;
      const next = again(container, keyOf(input), inputs) as Input | undefined;
      if (!next) continue;
      next.value = input.value;
      if (typing.has(input)) typing.add(next);
      if (input instanceof HTMLInputElement) (next as HTMLInputElement).checked = input.checked;
    }
  }
}

/**
 * Draws a container anew and leaves alone what did not change: a part with the same markup stays the
 * same element, with everything typed, unfolded or moving in it. In the parts that did change, the
 * focus and the caret return, and so does what stood open when it has an id or `data-fold`.
 *
 * What was typed, ticked or chosen stays too, for a form that is sent later. A field whose `change`
 * is saved at once (a set's kilos, a switch) gets `data-at-once`: it shows what is stored, unless
 * somebody is typing in it.
 *
 * With `isTop` the content is only the first parts of a long screen, and what stands below them stays.
 */
export function redraw(container: Element, content: Markup, isTop = false): void {
  watchTyping();
  drawing = true;
  try {
    replace(container, content, isTop);
  } finally {
    drawing = false;
  }
}

/**
 * A screen reader tells what changes inside a live region that it knows, and passes over a new one. So
 * the old one stays, with the new text in it.
 */
function keepLive(container: Element, wanted: Element[]): void {
  const old = [...container.children].filter((part) => !wanted.includes(part));
  const shell = (part: Element) => (part.cloneNode() as Element).outerHTML;
  for (const [place, part] of wanted.entries()) {
    if (part.parentNode === container || !part.matches('[role="status"], [aria-live]')) continue;
    const known = old.findIndex((other) => shell(other) === shell(part));
    if (known < 0 || part.querySelector(inputs)) continue;
    const [live] = old.splice(known, 1);
    live!.replaceChildren(...part.childNodes);
    sources.set(live!, sources.get(part)!);
    wanted[place] = live!;
  }
}

/** Fields that nobody types in show what is stored. */
function showAllStored(container: Element): void {
  for (const field of container.querySelectorAll<Input>(savedAtOnce))
    if (!typing.has(field) && isChanged(field)) showStored(field);
}

function replace(container: Element, content: Markup, isTop: boolean): void {
  const text = content.toString();
  const drawings = isTop ? drawn.top : drawn.whole;
  const last = drawings.get(container) ?? { text: '', parts: [] };
  if (text === last.text && isAsDrawn(container, last, isTop)) {
    showAllStored(container);
    return;
  }
  const template = document.createElement('template');
  fill(template, content);
  const known = new Map<string, Element[]>();
  for (const part of container.children) {
    const source = sources.get(part);
    if (source !== undefined) known.set(source, [...(known.get(source) ?? []), part]);
  }
  const wanted = [...template.content.children].map((part) => {
    const source = part.outerHTML;
    const same = known.get(source)?.shift();
    if (same) return same;
    sources.set(part, source);
    return part;
  });

  const caret = caretIn(container);
  keepLive(container, wanted);
  const old = [...container.children]
    .slice(0, isTop ? wanted.length : undefined)
    .filter((part) => !wanted.includes(part));
  for (const part of old) part.remove();
  let place = container.firstElementChild;
  for (const part of wanted) {
    if (part === place) place = place.nextElementSibling;
    else container.insertBefore(part, place);
  }
  const parts = wanted.map((part) => ({ part, source: sources.get(part)! }));
  drawings.set(container, { text, parts });
  showAllStored(container);
  takeOver(old, container);
  if (caret) giveFocus(container, caret);
}
