import type { Page } from 'playwright-core';

/** The narrowest phone, and the two most common widths. */
export const phoneWidths = [320, 360, 390] as const;

/** Words that the browser broke in the middle, and texts that run off the screen or out of their box. */
export const brokenWords = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const found = new Set<string>();
    const range = document.createRange();
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const isHidden = (element: Element): boolean =>
      !element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) ||
      element.closest('script, style, [inert], .sr-only') !== null;
    /** What hides the part of a text that sticks out; a list that scrolls sideways hides nothing. */
    const clipping = (element: Element | null): Element | undefined => {
      for (let box = element; box && box !== document.body; box = box.parentElement) {
        const { overflowX, textOverflow } = getComputedStyle(box);
        // A summary that ends in three dots says itself that there is more.
        if (overflowX === 'auto' || overflowX === 'scroll' || textOverflow === 'ellipsis') return;
        if (overflowX === 'hidden' || overflowX === 'clip') return box;
      }
      return document.documentElement;
    };
    for (let node = walker.nextNode(); node; node = walker.nextNode()) {
      const element = node.parentElement!;
      const text = node.nodeValue!;
      if (!text.trim() || isHidden(element)) continue;
      const edge = clipping(element);
      const box = edge?.getBoundingClientRect();
      // A browser may break after these signs, and there it reads well.
      for (const { 0: word, index } of text.matchAll(/[^\s\u00ad\u200b/–—-]+[/–—-]?/g)) {
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        // After a soft hyphen the hyphen itself counts too: a narrow box on the line before.
        const isRest = text[index - 1] === '\u00ad';
        const parts = [...range.getClientRects()].filter(
          ({ width, height }) => width > (isRest ? height / 2 : 0.5),
        );
        const [first] = parts;
        if (!first || (box && box.width < 2)) continue;
        const at = element.closest('[id], [class]');
        const place = `${at?.id ? `#${at.id}` : `.${at?.className}`}`;
        const tall = first.height / 2;
        if (parts.some(({ top }) => Math.abs(top - first.top) > tall))
          found.add(`broken: ${word} (${place})`);
        else if (
          box &&
          parts.some(({ right, left }) => right > box.right + 1 || left < box.left - 1)
        )
          found.add(`cut off: ${word} (${place})`);
      }
    }
    return [...found];
  });
