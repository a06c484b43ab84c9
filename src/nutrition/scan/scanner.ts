/*
 * Runs the scanner dialog as a small state machine: `step` names the screen and `go` moves between
 * screens. A code arrives from the camera loop, the typed form or a recent product and ends up in
 * `lookUp`, which uses a saved product or searches for one; `take` then picks the next screen. The
 * state sits in module variables, so there is one scanner at a time. Asynchronous work holds on to
 * the signal it began with and stops once a change of step has aborted it. Closing the dialog
 * clears the options and the product.
 */
import './scanner.css';
import type { DayString } from '../../ground/days';
import { dialogOf } from '../../kit/dialog';
import { later } from '../../kit/later';
import { html } from '../../kit/markup';
import { numberText, readNumber } from '../../kit/numbers';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import { accountId, app } from '../../modules/app';
import { readLabel, withoutMeasures } from '../diary/add/label';
import { type MealName, PelaDiaryCore } from '../diary/diary-core';
import { shown } from '../energy/rules';
import { short } from '../fields';
import type { OwnProduct } from '../foods/product';
import { PelaBarcode } from './barcode-core';
import { hasTorch, openCamera, release, switchTorch } from './camera';
import { findProduct, savedProduct } from './lookup';
import { type ScanOptions, type ScanStep, SHORTCUT, screen, totals } from './screens';

const detecting = later(() => import('./detector'));
/**
 * Milliseconds between two reads of the picture. At 60 frames a second about 13 frames go by
 * unread.
 */
const BETWEEN = 220;

let options: ScanOptions = {};
let step: ScanStep = 'camera';
let product: OwnProduct | undefined;
let code = '';
let notice = '';
let torch = false;
/** Replaced at every step: what was begun for an earlier one ends without a word. */
let run = new AbortController();
let stream: MediaStream | undefined;
/**
 * Set when the scanner ends with a result, so that `closed` does not report a dismissal.
 */
let finished = false;

const foods = (): readonly OwnProduct[] => (options.foods ?? (() => app.logbook().tracker.foods))();

/**
 * A function, because `dialog` is declared further down and cannot be read yet when this line
 * runs.
 */
const element = (): HTMLElement => dialog.element;
const video = (): HTMLVideoElement => element().querySelector('video')!;

/** Ends whatever runs, the camera too. */
function cancel(): AbortSignal {
  // Code still waiting holds the old signal, so that one must be aborted before a new controller
  // takes its place.
  run.abort();
  run = new AbortController();
  release(stream);
  if (stream) video().srcObject = null;
  stream = undefined;
  torch = false;
  return run.signal;
}

/**
 * Stops the work of the current step first, then sets the state, draws, and moves scroll and focus
 * to the new screen. A notice lasts for one step, since leaving out the message empties it.
 */
function go(next: ScanStep, message = ''): void {
  cancel();
  step = next;
  notice = message;
  if (next === 'start') product = undefined;
  if (next === 'amount' && product) product = PelaBarcode.portionProduct(product);
  draw();
  element().querySelector('.scan-sheet')?.scrollTo(0, 0);
  // The screens give their heading this id and a tabindex of -1, so that it can take focus when
  // the step changes.
  document.getElementById('food-scan-title')?.focus({ preventScroll: true });
}

// ---- The camera

/** The last picture stays, so that what was scanned is still in sight. */
function freeze(): void {
  const source = video();
  const picture = element().querySelector('canvas')!;
  // Setting the size empties a canvas, so it has to come before the drawing.
  picture.width = source.videoWidth;
  picture.height = source.videoHeight;
  picture.getContext('2d')?.drawImage(source, 0, 0);
  element().classList.add('is-frozen');
}

/**
 * Reads one frame at a time until a code turns up or the signal is aborted. Errors from loading or
 * detecting go to `startCamera`, which shows them.
 */
async function watch(signal: AbortSignal): Promise<void> {
  const detector = await (await detecting.load()).createDetector();
  let last = 0;
  while (!signal.aborted) {
    const now = await new Promise<number>(requestAnimationFrame);
    // A ready state below 2 means that the video has no current frame to read. An aborted signal
    // also continues, and the loop condition then ends the loop.
    if (signal.aborted || now - last < BETWEEN || video().readyState < 2) continue;
    last = now;
    const [found] = await detector.detect(video());
    if (signal.aborted) return;
    if (!found) continue;
    // Must come before `lookUp`, because that leads to `cancel`, which takes the stream off the
    // video.
    freeze();
    navigator.vibrate?.(40);
    // Not awaited: `lookUp` reaches `go` before it first waits, which aborts this signal, so the
    // loop ends after one code.
    lookUp(found.rawValue);
  }
}

async function startCamera(): Promise<void> {
  go('camera');
  element().classList.remove('is-frozen');
  // Read after `go`, which replaces `run`; a signal taken earlier would already be aborted.
  const { signal } = run;
  const fail = (dutchText: string, english: string): void => {
    if (!signal.aborted) go('start', say(dutchText, english));
  };
  if (!navigator.mediaDevices?.getUserMedia)
    return fail(
      'Je browser ondersteunt deze camera-scanner niet. Vul de barcode in.',
      'Your browser does not support this camera scanner. Enter the barcode.',
    );
  // The decoder is on its way while somebody allows the camera.
  detecting.load().catch(() => {});
  try {
    // The stream is stored as soon as it is offered, so that `cancel` can release it while the
    // opening still goes on. When the step has already changed, `cancel` has been and gone, and
    // the stream is released here.
    const opened = await openCamera((next) => {
      if (signal.aborted) release(next);
      else stream = next;
      return !signal.aborted;
    });
    if (!opened) return;
    const screen = video();
    screen.srcObject = opened;
    await screen.play();
    if (signal.aborted) return;
    const [track] = opened.getVideoTracks();
    // Covers a camera that is ended from outside. Stopping a track from the page itself fires no
    // `ended` event.
    track?.addEventListener(
      'ended',
      () =>
        fail(
          'De camera is gestopt. Probeer opnieuw of vul de barcode in.',
          'The camera stopped. Try again or enter the barcode.',
        ),
      { once: true },
    );
    torch = track !== undefined && hasTorch(track);
    element().classList.add('is-live');
    // The step was first drawn without a stream; drawing again shows it as live and adds the torch
    // button where there is a torch.
    draw();
  } catch {
    fail(
      'Geen cameratoegang. Sta de camera toe in je browser of appinstellingen, of vul de barcode in.',
      'No camera access. Allow the camera in your browser or app settings, or enter the barcode.',
    );
    return;
  }
  // Kept outside the `try`, so that trouble with reading gets its own message instead of the one
  // about camera access.
  await watch(signal).catch(() =>
    fail(
      'De camera kan de code niet lezen. Probeer opnieuw of vul de cijfers in.',
      'The camera cannot read the code. Try again or enter the numbers.',
    ),
  );
}

async function toggleTorch(button: HTMLButtonElement): Promise<void> {
  const [track] = stream?.getVideoTracks() ?? [];
  const { signal } = run;
  if (!track) return;
  // The pressed state of the button is the record of whether the torch is on, so it changes only
  // after the switch has worked.
  const on = button.getAttribute('aria-pressed') !== 'true';
  button.disabled = true;
  try {
    await switchTorch(track, on);
    if (!signal.aborted) button.setAttribute('aria-pressed', String(on));
  } catch {
    if (!signal.aborted)
      dialog.fail(
        say(
          'De zaklamp kon niet worden ingeschakeld. Je kunt blijven scannen.',
          'The torch could not be switched on. You can keep scanning.',
        ),
      );
  }
  if (!signal.aborted) button.disabled = false;
}

// ---- From a code to a product

/** A product that is complete goes on to its amount; otherwise the label fills it in. */
function take(found: OwnProduct, message?: string): void {
  product = found;
  // The test is for `undefined`: an empty message would still lead to the label.
  if (message === undefined) go(options.select ? 'select' : 'amount');
  else go('edit', message);
}

async function lookUp(value: string): Promise<void> {
  let read: ReturnType<typeof PelaBarcode.barcode>;
  try {
    read = PelaBarcode.barcode(value);
  } catch (error) {
    // The thrown message, translated, becomes the notice on the start screen.
    go('start', TavoI18n.t((error as Error).message));
    return;
  }
  const saved = savedProduct(foods(), read);
  if (saved) {
    take(saved.product, saved.notice);
    return;
  }
  code = read.code;
  // A blank product with this code is ready before the search, so that somebody who chooses to
  // enter the label while waiting gets an empty form. Without a product `screen` would fall back
  // to the start screen.
  product = PelaBarcode.blank(read.code);
  go('loading');
  const { signal } = run;
  const found = await findProduct(read, signal);
  // If the person went on to the label or closed the scanner meanwhile, the result is dropped and
  // does not overwrite their product.
  if (!signal.aborted) take(found.product, found.notice);
}

// ---- What is shown

const quantityOf = (): number =>
  readNumber(element().querySelector<HTMLInputElement>('[name=quantity]')?.value) ?? Number.NaN;

/**
 * Runs after each drawing and each input, and fills the totals and the energy in the button, which
 * the amount screen leaves empty. On other steps there is no totals box and it returns.
 */
function preview(): void {
  const totalsBox = element().querySelector('#scan-totals');
  if (!totalsBox || !product) return;
  const quantity = quantityOf();
  redraw(totalsBox, totals(product, quantity));
  // An unreadable quantity is NaN, which fails both comparisons. With 525 kcal per 100 g, 200 g
  // gives 525 × 200 / 100 = 1050 kcal.
  const isValid = quantity > 0 && quantity <= 10_000;
  const button = element().querySelector<HTMLButtonElement>('#food-scan-amount [type=submit]')!;
  button.disabled = !isValid;
  const energy = isValid ? `${shown((product.per100.kcal * quantity) / 100)} kcal` : '';
  button.querySelector('span')!.textContent = energy;
  for (const chip of element().querySelectorAll('[data-scan-quantity]'))
    chip.setAttribute(
      'aria-pressed',
      String(Number(chip.getAttribute('data-scan-quantity')) === quantity),
    );
}

function draw(): void {
  if (!dialog.isOpen) return;
  dialog.draw();
}

// ---- What is done

function done(): void {
  finished = true;
  dialog.close();
}

function takeLabel(form: HTMLFormElement): void {
  const data = new FormData(form);
  const before = product!;
  const label = readLabel(form, before.per100);
  // Measures belong to a unit, so they are not carried over when the label changes from g to ml or
  // back.
  const base = before.unit === label.unit ? before : withoutMeasures(before);
  const next: OwnProduct = {
    ...base,
    ...label,
    name: String(data.get('name')).trim(),
    brand: String(data.get('brand')).trim(),
    labelEdited: true,
  };
  if (PelaBarcode.complete(next)) take(next);
  else
    dialog.fail(
      say(
        'Vul een naam en geldige calorieën per 100 g of ml in.',
        'Enter a name and valid calories per 100 g or ml.',
      ),
    );
}

const chosenWhen = (form: HTMLFormElement): { date: DayString; meal: MealName } => {
  const data = new FormData(form);
  return { date: String(data.get('date')), meal: data.get('meal') as MealName };
};

/**
 * Does not test the quantity itself; it relies on `preview`, which disables the submit button
 * outside the range.
 */
function log(form: HTMLFormElement): void {
  const food = structuredClone(product!);
  const { unit, per100, name } = food;
  // Values per single g or ml: 525 kcal per 100 becomes 5.25.
  const perUnit = PelaDiaryCore.scale(per100, 0.01);
  const amount = { ...chosenWhen(form), quantity: quantityOf(), unit, perUnit };
  options.add?.(food, PelaDiaryCore.entry({ name }, amount));
  done();
}

const forms: Readonly<Record<string, (form: HTMLFormElement) => unknown>> = {
  'food-scan-code': (form) => lookUp(String(new FormData(form).get('code'))),
  'food-scan-label': takeLabel,
  'food-scan-amount': log,
  'food-scan-select'() {
    // Callback and product are taken before `done`, because closing empties both variables.
    const { select } = options;
    const food = structuredClone(product!);
    done();
    select?.(food);
  },
};

/**
 * Keeps the amount between 0.01 and 10,000. Taking 25 from 10 gives -15, which becomes 0.01.
 */
function setQuantity(value: number): void {
  const field = element().querySelector<HTMLInputElement>('[name=quantity]')!;
  field.value = numberText(short(Math.min(10_000, Math.max(0.01, value))));
  preview();
}

/**
 * Maps a data attribute of a button to its action, which receives the attribute's value and the
 * button.
 */
const presses: Readonly<Record<string, (value: string, button: HTMLButtonElement) => unknown>> = {
  'data-scan-type': () => go('start'),
  'data-scan-camera': startCamera,
  'data-scan-label': () => go('edit'),
  'data-scan-torch': (_, button) => toggleTorch(button),
  'data-scan-recent': lookUp,
  'data-scan-quantity': (amount) => setQuantity(Number(amount)),
  'data-scan-step': (direction) => setQuantity((quantityOf() || 0) + Number(direction) * SHORTCUT),
  'data-scan-piece'() {
    const { piece } = options;
    const { date, meal } = chosenWhen(element().querySelector('form')!);
    const food = structuredClone(product!);
    done();
    piece?.(food, date, meal);
  },
};

/** A camera in a page that nobody sees is switched off. */
function pause(): void {
  if (dialog.isOpen && step === 'camera' && document.hidden)
    go(
      'start',
      say(
        'Camera gepauzeerd. Tik op scannen om verder te gaan.',
        'Camera paused. Tap scan to continue.',
      ),
    );
}

const dialog = dialogOf({
  id: 'food-scan-dialog',
  className: 'food-scanner',
  title: 'food-scan-title',
  translate: false,
  draw(dialogElement) {
    // Puts the step in a data attribute on the dialog; the video and canvas are the same in the
    // markup of every step.
    dialogElement.dataset.step = step;
    redraw(
      dialogElement,
      html`
      <div class="scan-view"><video playsinline muted aria-label="${say('Camerabeeld', 'Camera view')}"></video><canvas aria-hidden="true"></canvas></div>
      <div class="scan-step">${screen({ step, options, product, code, notice, isLive: stream !== undefined, hasTorch: torch, foods: foods() })}</div>`,
    );
    preview();
  },
  made(dialogElement) {
    dialogElement.addEventListener('click', ({ target }) => {
      const button = target instanceof Element && target.closest('button');
      if (!button) return;
      const found = Object.entries(presses).find(([name]) => button.hasAttribute(name));
      if (found) dialog.attempt(() => found[1](button.getAttribute(found[0])!, button));
    });
    dialogElement.addEventListener('input', preview);
    dialogElement.addEventListener('submit', (event) => {
      event.preventDefault();
      const form = event.target as HTMLFormElement;
      dialog.attempt(() => forms[form.id]?.(form));
    });
    document.addEventListener('visibilitychange', pause);
  },
  closed() {
    cancel();
    // Held back before the options are emptied. It is called only if no result was given and the
    // account is still the one that opened the scanner.
    const { dismissed } = options;
    const isMine = owner === accountId();
    options = {};
    product = undefined;
    if (!finished && isMine) dismissed?.();
  },
});

let owner: string | undefined;

/**
 * Reads the code of a package, finds the product and logs an amount of it; with `select` the product is
 * handed back instead.
 */
export function openScanner(given: ScanOptions = {}): void {
  if (!accountId()) return;
  // Comes before the new options are set, since `closed` would otherwise empty those.
  if (dialog.isOpen) dialog.close();
  options = given;
  owner = accountId();
  finished = false;
  step = 'camera';
  product = undefined;
  if (dialog.open()) void startCamera();
}
