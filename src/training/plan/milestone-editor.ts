/*
 * Draws and reads a small editor for weights with a date on the way to a goal. The rows in the
 * page are the only state: `editor` draws them, `press` adds or removes one, and `read` collects
 * what is typed and has it validated and sorted by date. The compact form differs only in its
 * words, and a mark on the rows' container lets `press` give new rows the same wording.
 */
import './milestone-editor.css';
import { byDate } from '../../ground/days';
import { TavoIcons } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { readNumber } from '../../kit/numbers';
import { breakable } from '../../kit/soft-breaks';
import { say } from '../../language';
import { TrainingCore } from '../../logbook';
import type { Milestone } from '../../logbook/types';

/** A milestone while it is typed. */
export interface TypedMilestone {
  /**
   * Empty as long as no full date is chosen; a date field otherwise gives year-month-day.
   */
  date: string;
  /**
   * A number when it comes from a stored milestone, text when it is read back from the field.
   */
  kg: string | number;
}

/**
 * Limits adding only: `editor` draws every milestone it is given, even if there are more than
 * this.
 */
const MOST = 30;

const row = ({ date, kg }: TypedMilestone, compact: boolean): Markup => html`
  <div class="milestone-row" data-milestone-row>
    <label class="field">${breakable(compact ? say('Tussendoel (kg)', 'Interim goal (kg)') : say('Streefgewicht (kg)', 'Target weight (kg)'))}
      <input type="text" inputmode="decimal" data-milestone-kg value="${kg}" placeholder="${say('Bijv. 80', 'E.g. 80')}" maxlength="6" autocomplete="off">
    </label>
    <label class="field">${compact ? say('Datum', 'Date') : say('Streefdatum', 'Target date')}
      <input type="date" data-milestone-date value="${date}">
    </label>
    <button type="button" class="icon-button" data-milestone-remove aria-label="${say('Mijlpaal verwijderen', 'Remove milestone')}">${TavoIcons.icon('close', { size: 20 })}</button>
  </div>`;

/** The rows of an editor as they are typed; empty ones are left out. */
function typed(container: Element): TypedMilestone[] {
  // A row with only a date or only a weight stays in, so that validation sees it instead of the
  // half answer vanishing silently.
  return [...container.querySelectorAll('[data-milestone-row]')]
    .map((one) => ({
      date: one.querySelector<HTMLInputElement>('[data-milestone-date]')!.value,
      kg: one.querySelector<HTMLInputElement>('[data-milestone-kg]')!.value.trim(),
    }))
    .filter(({ date, kg }) => date !== '' || kg !== '');
}

/** Typed milestones as they are stored, or the sentence that tells what is wrong with them. */
export const settleMilestones = (rows: readonly TypedMilestone[]): Milestone[] =>
  TrainingCore.validateMilestones(
    rows.map(({ date, kg }) => ({ date, kg: readNumber(kg) ?? Number.NaN })),
  ).sort(byDate);

/** Weights with a date on the way to a goal. */
export const TavoWeightGoals = {
  editor: (milestones: readonly TypedMilestone[] = [], { compact = false } = {}): Markup => html`
    <div class="stack" data-milestone-editor translate="no">
      <div class="stack" data-milestone-rows${compact && html` data-milestone-compact`}>${milestones.map((one) => row(one, compact))}</div>
      <button type="button" class="button is-small" data-milestone-add${milestones.length >= MOST && html` disabled`}>${compact ? say('+ Tussendoel toevoegen', '+ Add interim goal') : say('+ Mijlpaal toevoegen', '+ Add milestone')}</button>
    </div>`,

  // A weight that cannot be read goes to validation as NaN, so it is not dropped on the way. Use
  // `typed` for the raw rows, without that check.
  read: (container: Element): Milestone[] => settleMilestones(typed(container)),
  typed,

  /** Adds or removes a row when that is what the button is for. */
  press(button: Element): void {
    const editor = button.closest('[data-milestone-editor]');
    const rows = editor?.querySelector('[data-milestone-rows]');
    // Buttons outside an editor are ignored, so a caller can pass on any button that is pressed.
    if (!editor || !rows) return;
    const add = editor.querySelector<HTMLButtonElement>('[data-milestone-add]')!;
    // A function and not a number, because the rows are counted both before and after the change.
    const count = () => rows.querySelectorAll('[data-milestone-row]').length;
    let next: HTMLElement | null | undefined;
    if (button.hasAttribute('data-milestone-remove')) {
      const gone = button.closest('[data-milestone-row]')!;
      // The neighbour must be found before the row is removed, since a removed row no longer has
      // siblings. The row below comes first, then the one above.
      next = (gone.nextElementSibling ?? gone.previousElementSibling)?.querySelector('input');
      gone.remove();
    } else if (button === add && count() < MOST) {
      // The markup is parsed in a template so that only the new row is added; redrawing all rows
      // would lose what is typed in them.
      const template = document.createElement('template');
      fill(template, row({ date: '', kg: '' }, rows.hasAttribute('data-milestone-compact')));
      rows.append(template.content);
      next = rows.lastElementChild?.querySelector('input');
    } else return;
    add.disabled = count() >= MOST;
    // Removing a row also removes the button that was pressed, so the focus moves to a
    // neighbouring weight field. When no row is left it goes to the add button.
    (next ?? add).focus();
  },
};
