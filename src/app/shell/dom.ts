import { shell } from './state';

/** An element of the page's own frame, which is always there. */
export const byId = <E extends HTMLElement = HTMLElement>(id: string): E =>
  document.getElementById(id) as E;

let hide: ReturnType<typeof setTimeout> | undefined;

/** Shows a message; a new one takes the place of the last. */
export function notify(message: string, duration = 5000): void {
  const toast = byId('toast');
  toast.textContent = message;
  toast.hidden = false;
  clearTimeout(hide);
  hide = setTimeout(() => {
    toast.hidden = true;
  }, duration);
}

export const identity = (): string | undefined => shell.user?.id;
