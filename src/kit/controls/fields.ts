/*
 * Places a button beside each single-choice list, date and time field, and shows validation errors
 * under fields of every kind. The field itself keeps the value; `refresh` copies its state to the
 * button and is run again whenever something may have changed. `enhance` adopts new fields,
 * refreshes known ones and drops those that left the page, with `records` tying each field to its
 * button and error. A press goes through `openPicker` to a sheet, whose choice comes back through
 * `commit`. That checks the value once more, writes it and raises the events a user's own input
 * would.
 */
import { validDate } from '../../ground/days';
import { say } from '../../language';
import { shortDay } from '../dates';
import { later } from '../later';
import { fill, html } from '../markup';
import { alive, closeSheet, closeStaleSheet, type PickerField, sheetOf } from './sheet';
import { symbols } from './symbols';

interface FieldRecord {
  trigger: HTMLButtonElement;
  error: HTMLElement;
  /** The trigger's content as it was last written. */
  markup: string;
  /** A list with exactly one available option has nothing to choose. */
  single: boolean;
}

type AnyField = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

const pickers = 'select:not([multiple]), input[type="date"], input[type="time"]';
/**
 * The page observer skips changes inside these; without that, the writes of `refresh` would set
 * off `enhance` again.
 */
export const ownParts = '#tavo-picker, .tavo-control, .tavo-field-error';

/**
 * This map holds on to its fields, so `enhance` has to delete those that are gone.
 */
const records = new Map<PickerField, FieldRecord>();
let serial = 0;
const sheets = later(() => import('./sheets'));

export const isPicker = (element: unknown): element is PickerField =>
  element instanceof Element && element.matches(pickers) && !element.closest('#tavo-picker');

const isList = (field: PickerField): field is HTMLSelectElement =>
  field instanceof HTMLSelectElement;

/**
 * A field in a disabled fieldset matches `:disabled` as well. A list has no `readOnly` property,
 * hence the look at the attribute.
 */
const locked = (field: PickerField): boolean =>
  field.matches(':disabled') || field.hasAttribute('readonly');

/**
 * An option in a disabled group does not report itself as disabled, so its parent is asked too.
 */
export const canChoose = (option: HTMLOptionElement): boolean =>
  !option.disabled &&
  !(option.parentElement instanceof HTMLOptGroupElement && option.parentElement.disabled);

/** The options a list offers: a required list has no empty one. */
export const offered = (field: HTMLSelectElement): HTMLOptionElement[] =>
  [...field.options].filter((option) => !option.hidden && !(field.required && !option.value));

export function dateText(day: string): string {
  return validDate(day) ? shortDay(day) : say('Kies een datum', 'Choose a date');
}

const tidy = (text: string): string => text.replace(/\s+/g, ' ').trim();

export const textOf = (element: Element | null | undefined): string =>
  tidy(element?.textContent ?? '');

const asides = 'input, select, textarea, button, small, .small, .tavo-field-error';

/** What a label says, without the field itself and what explains it. */
function spoken(node: Node): string {
  // Collects text from the inside out and skips asides with all they contain: a label with the
  // text Start, a small hint and the field gives only Start. Comment nodes give nothing.
  if (node instanceof Text) return node.data;
  const isAside = !(node instanceof Element) || node.matches(asides);
  return isAside ? '' : [...node.childNodes].map(spoken).join('');
}

/** The trimmed texts of the elements that an attribute names by id. */
const namedTexts = (element: Element, attribute: string): string =>
  (element.getAttribute(attribute) ?? '')
    .split(/\s+/)
    .map((id) => (id ? textOf(document.getElementById(id)) : ''))
    .filter(Boolean)
    .join(' ');

/**
 * The first source that yields text wins: the elements named by `aria-labelledby`, then
 * `aria-label`, the first label, and last a general word, so that the button always has a name.
 */
function labelOf(field: PickerField): string {
  const named = namedTexts(field, 'aria-labelledby') || field.getAttribute('aria-label')?.trim();
  if (named) return named;
  const [label] = field.labels ?? [];
  const text = label && tidy(spoken(label));
  if (text) return text;
  if (isList(field)) return say('Maak je keuze', 'Choose an option');
  return field.type === 'date' ? say('Datum', 'Date') : say('Tijd', 'Time');
}

function valueText(field: PickerField): string {
  if (isList(field)) {
    return textOf(field.selectedOptions[0]) || say('Maak je keuze', 'Choose an option');
  }
  return field.type === 'date'
    ? dateText(field.value)
    : field.value || say('Kies een tijd', 'Choose a time');
}

const announce = (field: Element, ...types: string[]): void => {
  for (const type of types) field.dispatchEvent(new Event(type, { bubbles: true }));
};

/** Writes an attribute only when it changes, so that a refresh is not news itself. */
function attribute(element: Element, name: string, value: string | null): void {
  if (element.getAttribute(name) === value) return;
  if (value === null) element.removeAttribute(name);
  else element.setAttribute(name, value);
}

export function refresh(field: PickerField): void {
  const record = records.get(field);
  if (!record) return;
  const { trigger } = record;
  let choosable = true;
  record.single = false;
  if (isList(field)) {
    const options = offered(field).filter(canChoose);
    // When a single option is left it is selected at once. The events wait for a microtask, so
    // that listeners run after this refresh is complete and not halfway. The next refresh finds
    // the value in place and raises nothing.
    const only = options.length === 1 ? options[0] : undefined;
    choosable = options.length > 0;
    record.single = only !== undefined;
    if (only && field.value !== only.value) {
      field.value = only.value;
      queueMicrotask(() => {
        if (field.isConnected) announce(field, 'input', 'change');
      });
    }
  }

  const text = valueText(field);
  const kind = isList(field) ? 'down' : field.type === 'date' ? 'calendar' : 'clock';
  const content = html`<span>${text}</span>${!record.single && symbols[kind]}`;
  if (record.markup !== content.toString()) {
    record.markup = content.toString();
    fill(trigger, content);
  }

  const disabled = locked(field) || !choosable;
  if (trigger.disabled !== disabled) trigger.disabled = disabled;
  trigger.classList.toggle('is-fixed', record.single);
  attribute(trigger, 'aria-label', `${labelOf(field)}: ${text}`);
  attribute(trigger, 'aria-required', String(field.required));
  attribute(trigger, 'aria-expanded', String(sheetOf(field)));
  attribute(trigger, 'aria-haspopup', record.single ? null : 'dialog');
  attribute(trigger, 'role', record.single ? 'note' : null);
  attribute(trigger, 'tabindex', record.single ? '-1' : null);
  describe(trigger, record.error, field);
  // When the page has moved the field to another parent, its button follows.
  if (trigger.parentNode !== field.parentNode) field.after(trigger);
}

/** What describes the hidden field is read with the trigger that stands for it. */
function describe(trigger: Element, error: Element, field: Element): void {
  const ids = (field.getAttribute('aria-describedby') ?? '').split(/\s+/).filter(Boolean);
  // The error's own id is left out while the error is hidden; the others keep their order.
  const shown = ids.filter((id) => id !== error.id || !error.hasAttribute('hidden'));
  attribute(trigger, 'aria-describedby', shown.join(' ') || null);
}

/** Code that fills a date or time field raises no event, so its writes are followed here. */
function followWrites(field: HTMLInputElement): void {
  for (const name of ['value', 'valueAsDate', 'valueAsNumber'] as const) {
    // The accessors on the prototype do the real reading and writing. Those defined on the field
    // hide them and add a refresh after each write, including the one in `commit`.
    const own = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, name)!;
    // Configurable, because a field that left the page and came back is adopted again, and then
    // these properties are defined a second time.
    Object.defineProperty(field, name, {
      configurable: true,
      get: () => own.get!.call(field),
      set(value: unknown) {
        own.set!.call(field, value);
        refresh(field);
      },
    });
  }
}

const newError = (id: string): HTMLElement => {
  const error = document.createElement('p');
  error.id = id;
  error.className = 'tavo-field-error';
  error.setAttribute('role', 'alert');
  error.translate = false;
  error.hidden = true;
  return error;
};

function adopt(field: PickerField): FieldRecord {
  const known = records.get(field);
  if (known) return known;
  // Here before anybody can press; otherwise the press asks again.
  sheets.load().catch(() => {});
  const trigger = document.createElement('button');
  trigger.type = 'button';
  trigger.id = `tavo-control-${++serial}`;
  trigger.className = 'tavo-control';
  trigger.translate = false;
  const record = { trigger, error: newError(`${trigger.id}-error`), markup: '', single: false };
  // This has to come before the first refresh, which does nothing for a field without a record.
  records.set(field, record);
  field.classList.add('tavo-control-source');
  field.setAttribute('aria-hidden', 'true');
  field.tabIndex = -1;
  // Code that focuses the field reaches the button instead. The `focusin` handler of the page
  // relies on this when it calls `focus` on a field.
  field.focus = (options) => trigger.focus(options);
  if (!isList(field)) followWrites(field);
  field.after(trigger);
  trigger.addEventListener('click', () => {
    // A property set from code, such as the selected option of a list, need not show up as a
    // change in the page, so the button catches up before the sheet opens.
    refresh(field);
    openPicker(field);
  });
  refresh(field);
  return record;
}

/** A screen that is not shown is brought up to date when it is. */
const isAway = (field: Element): boolean => field.closest('.screen[hidden]') !== null;

export function enhance(): void {
  // Fields that are gone go first, together with their button and error. Deleting from a map while
  // walking through it is allowed.
  for (const [field, { trigger, error }] of records) {
    if (field.isConnected) continue;
    trigger.remove();
    error.remove();
    records.delete(field);
  }
  for (const field of document.querySelectorAll<PickerField>(pickers)) {
    if (isAway(field)) continue;
    if (records.has(field)) refresh(field);
    else if (isPicker(field)) adopt(field);
  }
  closeStaleSheet();
}

export const openPicker = (field: PickerField): void =>
  void sheets.use((part) => open(part, field));

function open(part: typeof import('./sheets'), field: PickerField): void {
  // The sheets are loaded separately, so by now the field may have been locked or removed since
  // the press. `adopt` returns the existing record, or makes one for a field that was opened from
  // code before `enhance` saw it.
  const { single, trigger } = adopt(field);
  if (single || locked(field) || !field.isConnected) return;
  const frame = {
    title: labelOf(field),
    description: namedTexts(field, 'aria-describedby'),
    source: field,
    returnTo: trigger,
    changed: () => refresh(field),
  };
  if (isList(field)) part.openListSheet(field, frame);
  else if (field.type === 'date') part.openDateSheet(field, frame);
  else part.openTimeSheet(field, frame);
}

/** A test of values by the field's own rules, on a copy that can be tried freely. */
export function acceptance(field: HTMLInputElement): (value: string) => boolean {
  // A clone doesn't take over the accessors of `followWrites`, so trying values on it leaves the
  // button alone.
  const copy = field.cloneNode() as HTMLInputElement;
  // A field that is locked has no rules at all.
  copy.disabled = false;
  copy.readOnly = false;
  return (value) => {
    copy.value = value;
    // The browser empties a date input that is given an impossible day: 2024-02-31 reads back as
    // an empty string and so fails the comparison. The validity check covers the limits, the step
    // and whether a value is required.
    return copy.value === value && copy.validity.valid;
  };
}

/** Writes a chosen value into its field and closes the sheet. */
export function commit(field: PickerField, value: string): void {
  // A choice from a sheet that no longer belongs to this field is dropped, and only the closing
  // goes on.
  if (!sheetOf(field) || !alive()) {
    closeSheet();
    return;
  }
  // The rules of the field may have changed since the sheet was drawn, so the value is tested
  // again. An empty date or time passes without a test, as that clears the field. A value that
  // doesn't fit leaves the sheet open.
  const fits = isList(field)
    ? offered(field).some((option) => option.value === value && canChoose(option))
    : !value || acceptance(field)(value);
  if (!fits) return;
  closeSheet();
  // Compared before the write, because choosing the same value again must raise no events. The
  // sheet is closed by then, so listeners are free to open another.
  const changed = field.value !== value;
  field.value = value;
  clearError(field);
  if (changed) announce(field, 'input', 'change');
  // Listeners may have changed the field or taken it off the page, hence the check and one more
  // refresh.
  if (field.isConnected) refresh(field);
}

const isField = (target: unknown): target is AnyField =>
  target instanceof HTMLInputElement ||
  target instanceof HTMLSelectElement ||
  target instanceof HTMLTextAreaElement;

function errorOf(field: AnyField): HTMLElement {
  if (isPicker(field)) return adopt(field).error;
  // Other fields remember their error by its id. One that has disappeared from the page is made
  // anew; `showError` gives it its place.
  const known = document.getElementById(field.getAttribute('data-tavo-error') ?? '');
  if (known) return known;
  const error = newError(`tavo-error-${++serial}`);
  field.setAttribute('data-tavo-error', error.id);
  return error;
}

/** Radio buttons are one question together: the first of them speaks for all. */
function speaker(field: AnyField): AnyField {
  // The first button of the same name that takes part in validation is chosen. Without a form
  // there is no group to search, and each button speaks for itself.
  if (field.type !== 'radio') return field;
  const buttons = field.form?.querySelectorAll<HTMLInputElement>('input[type="radio"]') ?? [];
  return (
    [...buttons].find(({ name, willValidate }) => willValidate && name === field.name) ?? field
  );
}

const standIn = (field: AnyField): HTMLElement =>
  records.get(field as PickerField)?.trigger ?? field;

const missing = ['Vul dit veld in.', 'Please complete this field.'] as const;
const wrong = ['Controleer deze waarde.', 'Please check this value.'] as const;

/** Puts what stands under the fields into the language of the moment. */
export function translateErrors(): void {
  // Calling `say` with its arguments swapped gives the text of the other language, which is what
  // an error still shows after a switch. A message set by the page itself matches neither pair and
  // stays as it is.
  for (const error of document.querySelectorAll('.tavo-field-error'))
    for (const [dutch, english] of [missing, wrong])
      if (error.textContent === say(english, dutch)) error.textContent = say(dutch, english);
}

/** Says under the field what is wrong, in place of the browser's bubble. */
export function showError(event: Event): void {
  const field = event.target;
  if (!isField(field)) return;
  // This comes before the check on radio buttons, so that the browser's bubble stays away for the
  // silent ones of a group too.
  event.preventDefault();
  if (speaker(field) !== field) return;
  const error = errorOf(field);
  const shown = standIn(field);
  const { customError, valueMissing } = field.validity;
  error.textContent = valueMissing
    ? say(...missing)
    : customError
      ? field.validationMessage
      : say(...wrong);
  error.hidden = false;
  const group = field.type === 'radio' && field.closest('fieldset');
  if (group) group.append(error);
  else shown.after(error);
  // A set, because the same field can be refused again and its error must be named only once.
  const described = new Set((field.getAttribute('aria-describedby') ?? '').split(/\s+/));
  described.add(error.id);
  field.setAttribute('aria-describedby', [...described].filter(Boolean).join(' '));
  field.setAttribute('aria-invalid', 'true');
  // The button takes its description from the field, and only while the error is visible, so both
  // have to be set by now.
  if (isPicker(field)) {
    shown.setAttribute('aria-invalid', 'true');
    describe(shown, error, field);
  }

  // Each refused field raises its own event, but only the first in the form may take the focus;
  // otherwise it would end up at the last.
  const first = [...(field.form?.elements ?? [])].find(
    (element) => isField(element) && element.willValidate && !element.validity.valid,
  );
  if (field.form && first !== field) return;
  // Nothing inside a closed fold can take the focus, so it is opened first.
  const fold = shown.closest('details');
  if (fold) fold.open = true;
  shown.focus();
}

export function clearError(changed: unknown): void {
  if (!isField(changed)) return;
  const field = speaker(changed);
  // Stops here for fields without an error, so that `errorOf` doesn't make one for every input
  // event.
  if (!field.hasAttribute('aria-invalid')) return;
  const error = errorOf(field);
  error.hidden = true;
  // A description is read aloud even when it is hidden.
  const described = (field.getAttribute('aria-describedby') ?? '').split(/\s+/);
  const others = described.filter((id) => id !== error.id).join(' ');
  attribute(field, 'aria-describedby', others || null);
  field.removeAttribute('aria-invalid');
  standIn(field).removeAttribute('aria-invalid');
}
