import { say } from '../../language';
import { leaveOutside } from '../dialog';
import { fill, html, type Markup } from '../markup';
import { showModally } from '../modal';
import { symbols } from './symbols';

export type PickerField = HTMLSelectElement | HTMLInputElement;

interface Sheet {
  title: string;
  /** Marks the dialog. */
  className?: string;
  description?: string;
  /** The field the sheet chooses for; a question has none. */
  source?: PickerField;
  /** Gets the focus back when the sheet closes. */
  returnTo: Element | null;
  answer?: (yes: boolean) => void;
  /** After opening and after closing. */
  changed?: () => void;
  /** Fills the body and answers the element that starts with the focus. */
  draw(body: HTMLElement): HTMLElement | null;
}

interface OpenSheet extends Sheet {
  dialog: HTMLDialogElement;
  parent: HTMLDialogElement | null;
  origin: Element | null;
  snapshot: readonly unknown[];
}

let context: () => readonly unknown[] = () => [];
let open: OpenSheet | undefined;

export const setContext = (next: () => readonly unknown[]): void => {
  context = next;
};

export const isSheetOpen = (): boolean => open !== undefined;
export const sheetOf = (field: PickerField): boolean => open?.source === field;

/** Whether the sheet still belongs to the account, logbook, screen and field it was opened for. */
export function alive(): boolean {
  if (!open) return false;
  const { snapshot, source, parent, origin } = open;
  const now = context();
  return (
    snapshot.every((value, index) => value === now[index]) &&
    (!source ||
      (source.isConnected && !source.matches(':disabled') && !source.closest('[hidden]'))) &&
    (!parent || (parent.isConnected && parent.open)) &&
    (!origin || origin.isConnected)
  );
}

/** The answer is yes only when it was given on a sheet that is still alive. */
export function closeSheet(yes = false): void {
  if (!open) return;
  const answer = yes && alive();
  const { dialog, returnTo, changed, answer: tell } = open;
  open = undefined;
  dialog.close();
  dialog.remove();
  changed?.();
  if (
    returnTo instanceof HTMLElement &&
    returnTo.isConnected &&
    !returnTo.closest('[hidden], dialog:not([open])')
  ) {
    returnTo.focus({ preventScroll: true });
  }
  tell?.(answer);
}

export const closeStaleSheet = (): void => {
  if (open && !alive()) closeSheet();
};

const head = (title: string, description?: string): Markup => html`
  <span class="tavo-grip" aria-hidden="true"></span>
  <header class="tavo-picker-head">
    <div>
      <p class="tavo-eyebrow">TAVOMI</p>
      <h2 id="tavo-picker-title">${title}</h2>
    </div>
    <button type="button" class="icon-button is-filled" aria-label="${say('Sluiten', 'Close')}">${symbols.cross}</button>
  </header>
  ${description && html`<p class="tavo-picker-description" id="tavo-picker-description">${description}</p>`}
  <div class="tavo-picker-body"></div>`;

export function openSheet(sheet: Sheet): void {
  closeSheet();
  const dialog = document.createElement('dialog');
  dialog.id = 'tavo-picker';
  dialog.className = sheet.className ?? '';
  dialog.translate = false;
  dialog.setAttribute('aria-labelledby', 'tavo-picker-title');
  if (sheet.description) dialog.setAttribute('aria-describedby', 'tavo-picker-description');
  fill(dialog, head(sheet.title, sheet.description));

  const cancel = () => {
    if (open?.dialog === dialog) closeSheet();
  };
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    cancel();
  });
  dialog.addEventListener('close', cancel);
  dialog.querySelector('.tavo-picker-head button')!.addEventListener('click', cancel);
  leaveOutside(dialog, cancel);

  const origin = sheet.source ? null : sheet.returnTo;
  open = {
    ...sheet,
    dialog,
    parent: (sheet.source ?? sheet.returnTo)?.closest<HTMLDialogElement>('dialog[open]') ?? null,
    origin: origin instanceof HTMLButtonElement ? origin : null,
    snapshot: context(),
  };
  document.body.append(dialog);
  showModally(dialog);
  const first = sheet.draw(dialog.querySelector<HTMLElement>('.tavo-picker-body')!);
  first?.focus({ preventScroll: true });
  sheet.changed?.();
}

/** Moves the focus among the buttons of a list; answers the button that now has it. */
export function moveFocus(
  rows: readonly HTMLButtonElement[],
  key: string,
): HTMLButtonElement | undefined {
  const current = rows.indexOf(document.activeElement as HTMLButtonElement);
  const target = {
    ArrowDown: (current + 1) % rows.length,
    ArrowUp: (Math.max(current, 0) - 1 + rows.length) % rows.length,
    Home: 0,
    End: rows.length - 1,
  }[key];
  const row = target === undefined ? undefined : rows[target];
  row?.focus();
  return row;
}
