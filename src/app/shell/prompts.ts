import { shell } from './state';

/**
 * What may still be asked after signing in, in order. Each answers whether it opened something, so
 * that one run opens at most one.
 */
const prompts: readonly (() => boolean)[] = [];

/** Asks the first thing that is still open, unless the user is busy with something else. */
export function remind(): void {
  if (!shell.user || document.hidden || document.querySelector('dialog[open]')) return;
  prompts.some((prompt) => prompt());
}
