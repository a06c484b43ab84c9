// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  closeForeignDialogs,
  type Dialog,
  type DialogOptions,
  dialogOf,
  setDialogContext,
} from './dialog';
import { fill, html } from './markup';

/**
 * The context set below reads these two at each call, so a test switches account or module by
 * assigning to them.
 */
let account: string | undefined;
let isTraining: boolean;
let dialogs: Dialog[] = [];

beforeEach(() => {
  document.body.innerHTML =
    '<h1 id="page-title" tabindex="-1">Home</h1><main><button data-opens="a">Open</button></main>';
  account = 'anna';
  isTraining = true;
  setDialogContext({ account: () => account, isOn: () => isTraining });
});
// Open dialogs are kept in a set that outlives a test. One left open there could take the Escape
// of the next test.
afterEach(() => {
  for (const one of dialogs) one.close();
  dialogs = [];
});

/**
 * The options come last, so a test can replace the `id` or the drawing. The element itself is made
 * only at first use.
 */
function make(options: Partial<DialogOptions> = {}): Dialog {
  const made = dialogOf({
    id: 'mine',
    draw: (element) =>
      fill(
        element,
        html`<h2 id="mine-title" tabindex="-1">Mine</h2><input><button data-dialog-leave>Close</button><p role="alert" hidden></p>`,
      ),
    ...options,
  });
  dialogs.push(made);
  return made;
}

const find = (selector: string) => document.querySelector<HTMLElement>(selector)!;
/**
 * The Escape listener sits on the document, so the key is sent there and needs no focused element.
 */
const press = (key: string) =>
  document.dispatchEvent(new KeyboardEvent('keydown', { key, cancelable: true }));

describe('whose a dialog is', () => {
  // The last value tells whether the dialog is still open after the change.
  const cases: [string, Partial<DialogOptions>, () => void, boolean][] = [
    ['closes for another account', {}, () => (account = 'bert'), false],
    ['closes when nobody is signed in', {}, () => (account = undefined), false],
    ['stays when it is for anyone', { anyone: true }, () => (account = 'bert'), true],
    ['closes with its module', { module: 'training' }, () => (isTraining = false), false],
    ['stays when another module goes off', {}, () => (isTraining = false), true],
    ['closes even if it demands an answer', { leave: false }, () => (account = 'bert'), false],
  ];
  it.each(cases)('%s', (_, options, change, stays) => {
    const closed = vi.fn();
    const dialog = make({ ...options, closed });
    expect(dialog.open()).toBe(true);
    // Runs once before the change too, to show that a dialog that still belongs is left alone.
    closeForeignDialogs();
    expect(dialog.isOpen).toBe(true);
    change();
    closeForeignDialogs();
    // The handle and the element keep their own idea of being open, so both are compared.
    expect([dialog.isOpen, dialog.element.open]).toEqual([stays, stays]);
    expect(closed).toHaveBeenCalledTimes(stays ? 0 : 1);
  });

  it('does not open for nobody, nor for a module that is off', () => {
    isTraining = false;
    expect(make({ module: 'training' }).open()).toBe(false);
    account = undefined;
    expect(make().open()).toBe(false);
    // `anyone` lifts the need for an account, which is still missing here.
    expect(make({ anyone: true }).open()).toBe(true);
  });
});

it('is not open when it could not be drawn', () => {
  let isBroken = true;
  const dialog = make({
    draw() {
      if (isBroken) throw new Error('no record');
    },
  });
  // `open` uses no `this`, so it can be passed on its own. It forgets the failed opening before it
  // throws again, which lets the second try start afresh.
  expect(dialog.open).toThrow('no record');
  expect(dialog.isOpen).toBe(false);
  isBroken = false;
  expect(dialog.open()).toBe(true);
});

describe('leaving', () => {
  it('leaves the dialog that was opened last, whatever their order on the page', () => {
    const [first, second] = [make({ id: 'first' }), make({ id: 'second' })];
    second.open();
    second.close();
    first.open();
    second.open();
    first.close();
    // Reopening puts `first` at the end of the set of open dialogs: `[first, second]` became
    // `[second]` and is now `[second, first]`. Escape therefore reaches `first`.
    first.open();
    press('Escape');
    expect([first.isOpen, second.isOpen]).toEqual([false, true]);
  });

  it('does what the dialog says, also when the browser closed it by force', () => {
    const leave = vi.fn();
    const dialog = make({ leave });
    dialog.open();
    press('Escape');
    find('[data-dialog-leave]').click();
    // The handle knows nothing of this, so the `close` listener shows the dialog again and then
    // calls `leave`. As this `leave` closes nothing, the dialog is still open after all three ways
    // out.
    dialog.element.close();
    expect(leave).toHaveBeenCalledTimes(3);
    expect(dialog.element.open).toBe(true);

    const strict = make({ id: 'strict', leave: false });
    strict.open();
    press('Escape');
    strict.element.close();
    expect(strict.element.open).toBe(true);
  });
});

describe('an action', () => {
  const explain = (error: unknown) => (error as Error).message;

  it('can be neither left nor started twice while it runs, and tells how it failed', async () => {
    const dialog = make();
    dialog.open();
    // Replaced by the reject function of the promise. `during` starts the action before its first
    // wait, so `fail` is ready once that call returns.
    let fail = (_: Error) => {};
    const running = dialog.during(() => new Promise((_, no) => (fail = no)), explain);
    const again = vi.fn();
    // Refused because the first action is still busy; the second one is never called.
    expect(await dialog.during(again, explain)).toBe(false);
    expect(again).not.toHaveBeenCalled();
    press('Escape');
    expect(dialog.isOpen).toBe(true);
    // This draws a new input while the action runs, which has to be switched off as well and freed
    // again at the end.
    dialog.draw();
    expect(dialog.element.querySelector('input')!.disabled).toBe(true);
    fail(new Error('No connection'));
    expect(await running).toBe(false);
    // Looked up anew, because a failure is put in a fresh copy of the line.
    expect(find('#mine [role=alert]').textContent).toBe('No connection');
    expect(dialog.element.querySelector('input')!.disabled).toBe(false);
    expect(await dialog.during(async () => {}, explain)).toBe(true);
    expect(find('#mine [role=alert]').hidden).toBe(true);
  });

  it('says nothing to the next person', async () => {
    const dialog = make();
    dialog.open();
    let fail = (_: Error) => {};
    const running = dialog.during(() => new Promise((_, no) => (fail = no)), explain);
    account = 'bert';
    closeForeignDialogs();
    // Closing ended the busy state and this opening is a new one. The late failure finds that its
    // own opening is gone, so `during` answers false and leaves the line empty.
    dialog.open();
    expect(dialog.isBusy).toBe(false);
    fail(new Error('of Anna'));
    expect(await running).toBe(false);
    expect(find('#mine [role=alert]').textContent).toBe('');
  });
});

it('gives the focus to its heading and back to what opened it, also when that was drawn anew', () => {
  // Searches at each call, since the button is replaced halfway through the test.
  const opener = () => find('[data-opens]');
  const dialog = make();
  opener().focus();
  dialog.open();
  expect(document.activeElement?.id).toBe('mine-title');
  dialog.close();
  expect(document.activeElement).toBe(opener());

  dialog.open();
  // The new button has another place and another text; `data-opens` is what it shares with the old
  // one.
  find('main').innerHTML = '<button>Other</button><button data-opens="a">Openen</button>';
  dialog.close();
  expect(document.activeElement).toBe(opener());

  dialog.open();
  // With no counterpart left, the focus falls back to the page heading, which can take it thanks
  // to its `tabindex`.
  find('main').innerHTML = '<button>Other</button>';
  dialog.close();
  expect(document.activeElement?.id).toBe('page-title');
});
