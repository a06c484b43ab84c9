import { accountId, app } from '../modules/app';

/**
 * Does what a switch asks for and then has it show what holds. The screen may be drawn anew in the
 * meantime, so the switch is looked up again.
 */
export async function throwSwitch(
  selector: string,
  change: (on: boolean) => unknown,
  failed: (error: unknown, sameAccount: boolean) => void,
): Promise<void> {
  const account = accountId();
  const find = () => document.querySelector<HTMLInputElement>(selector);
  const field = find();
  if (!account || !field) return;
  field.disabled = true;
  try {
    await change(field.checked);
  } catch (error) {
    failed(error, accountId() === account);
  }
  if (accountId() !== account) return;
  const shown = find();
  if (shown) {
    shown.disabled = false;
    shown.checked = shown.defaultChecked;
  }
  app.redraw();
}
