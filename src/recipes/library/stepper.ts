import { TavoIcons } from '../../kit/icons';
import { html, type Markup } from '../../kit/markup';
import { numberField } from '../../kit/numbers';

export interface Stepper {
  id: string;
  name: string;
  label: string;
  less: string;
  more: string;
  least: number;
  most: number;
  /** What stands in it; left out when it is filled in later. */
  value?: number;
  /** The attribute that its buttons carry, with the name of the field. */
  press: string;
  /** Further attributes of the field. */
  field: Markup;
}

/** A small number between two buttons, which can also be typed. */
export const stepper = (options: Stepper): Markup => {
  const { id, name, label, less, more, least, most, value, press, field } = options;
  const button = (icon: string, by: number, says: string, end: number) =>
    html`<button type="button" ${press}="${name}" data-by="${by}" aria-label="${says}"${value === end && html` disabled`}>${TavoIcons.icon(icon, { stroke: 2.4 })}</button>`;
  return html`
    <div class="portion-count"><label for="${id}">${label}</label>
      <div>${button('minus', -1, less, least)}${numberField({ id, name, value, least, most, whole: true, more: field })}${button('plus', 1, more, most)}</div>
    </div>`;
};

/** Whoever works with the keys stays at a number that can go no further, when its button switches off. */
export function keepPlace(button: HTMLElement, field: string, change: () => void): void {
  const usesKeys = button.matches(':focus-visible');
  change();
  const input = document.getElementById(field);
  const same = input?.parentElement?.querySelector<HTMLButtonElement>(
    `[data-by="${button.dataset.by}"]`,
  );
  if (usesKeys && same?.disabled) input!.focus({ preventScroll: true });
}
