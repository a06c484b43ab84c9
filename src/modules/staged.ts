import { afterFrame } from '../kit/dom';
import type { Markup } from '../kit/markup';
import { redraw } from '../kit/redraw';
import { TavoScrollMemory } from '../kit/scroll';
import { accountId, app } from './app';
import type { View } from './registry';

/**
 * A long screen that answers a tap with its top, what fits a window. The rest stays as it was, and is
 * drawn once the top can be seen: nothing above it moves. Who comes for something in it, or left the
 * screen further down, gets all of it at once.
 */
export class Staged {
  #isTop = true;

  constructor(
    readonly view: View,
    readonly whole: () => Markup,
    /** Nothing when the whole has to be drawn at once. */
    readonly top: () => Markup | undefined,
  ) {}

  /** Somebody comes to the screen, perhaps for something in it. */
  enter(focus?: string): void {
    this.#isTop = app.view() !== this.view && !focus && TavoScrollMemory.get(this.view) === 0;
  }

  draw(section: Element): void {
    const top = this.#isTop && this.top();
    this.#isTop = false;
    redraw(section, top || this.whole(), Boolean(top));
    if (!top) return;
    const account = accountId();
    afterFrame(() => {
      if (account && account === accountId() && app.view() === this.view) app.redraw();
    });
  }
}
