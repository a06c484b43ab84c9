import type { Language } from '.';

const attributes = ['placeholder', 'aria-label', 'aria-valuetext', 'title', 'alt'] as const;
const untranslated = 'script,style,textarea,[translate="no"]';
const chores = 'option:not([value]),[data-info-page]';

/** What a text or attribute was translated from, and what was written in its place. */
interface Memory {
  source: string;
  output: string;
}

interface PageTranslator {
  /** Translates a part of the page in place. */
  apply(root: Node): void;
  /** Keeps the whole page translated from now on. */
  watch(): void;
}

/** Shows on the language buttons which one is in use. */
function markLanguages(root: Element, language: Language): void {
  const buttons = [...root.querySelectorAll('[data-language]')];
  if (root.hasAttribute('data-language')) buttons.push(root);
  for (const button of buttons) {
    const pressed = String(button.getAttribute('data-language') === language);
    button.setAttribute('aria-pressed', pressed);
  }
}

export function pageTranslator(
  language: () => Language,
  translate: (text: string) => string,
): PageTranslator {
  // Only what differs from its source is remembered; everything else is its own source.
  const texts = new WeakMap<Node, Memory>();
  const values = new WeakMap<Element, Map<string, Memory>>();
  let anyTranslated = false;
  let observer: MutationObserver | undefined;

  /** The new text for what now reads `current`, or nothing when it stays. */
  function renew(
    current: string,
    memory: Memory | undefined,
    remember: (memory: Memory | undefined) => void,
  ): string | undefined {
    const source = memory?.output === current ? memory.source : current;
    const output = translate(source);
    if (output !== source) {
      anyTranslated = true;
      if (output !== memory?.output || source !== memory.source) remember({ source, output });
    } else if (memory) remember(undefined);
    return output === current ? undefined : output;
  }

  function translateText(node: Text): void {
    const output = renew(node.data, texts.get(node), (memory) => {
      if (memory) texts.set(node, memory);
      else texts.delete(node);
    });
    if (output !== undefined) node.data = output;
  }

  function translateAttributes(element: Element): void {
    for (const name of attributes) {
      const current = element.getAttribute(name);
      if (current === null) continue;
      const known = values.get(element);
      const output = renew(current, known?.get(name), (memory) => {
        if (!memory) known?.delete(name);
        else if (known) known.set(name, memory);
        else values.set(element, new Map([[name, memory]]));
      });
      if (output !== undefined) element.setAttribute(name, output);
    }
  }

  function doChores(element: Element): void {
    // The label is the value that forms submit; it has to stay Dutch.
    if (element instanceof HTMLOptionElement && !element.hasAttribute('value')) {
      element.value = element.text;
    }
    const page = element.getAttribute('data-info-page');
    if (page !== null) {
      const anchor = element.getAttribute('data-info-anchor');
      const suffix = language() === 'en' ? '-en' : '';
      element.setAttribute('href', `${page}${suffix}.html${anchor ? `#${anchor}` : ''}`);
    }
  }

  function walk(node: Node): void {
    if (node.nodeType === Node.TEXT_NODE) translateText(node as Text);
    if (node.nodeType !== Node.ELEMENT_NODE) return;
    const element = node as Element;
    if (/^(script|style|textarea)$/.test(element.localName)) return;
    if (element.hasAttributes()) {
      if (element.getAttribute('translate') === 'no') return;
      translateAttributes(element);
    }
    for (let child = node.firstChild; child; child = child.nextSibling) walk(child);
  }

  function pass(root: Node): void {
    const element = root instanceof Element ? root : root.parentElement;
    // The choice of language names itself in both languages, so it may stand where nothing else is
    // touched.
    if (root instanceof Element) markLanguages(root, language());
    if (!element || element.closest(untranslated)) return;
    if (root instanceof Element) {
      if (root.matches(chores)) doChores(root);
      for (const found of root.querySelectorAll(chores)) {
        if (!found.closest(untranslated)) doChores(found);
      }
    }
    // A page that was never English holds nothing to translate or to restore.
    if (language() === 'en' || anyTranslated) walk(root);
  }

  function follow(changes: readonly MutationRecord[]): void {
    const changed = new Set<Node>();
    for (const change of changes) {
      if (change.type !== 'childList') changed.add(change.target);
      else for (const node of change.addedNodes) changed.add(node);
    }
    for (const node of changed) {
      if (!node.isConnected) continue;
      let above = node.parentNode;
      while (above && !changed.has(above)) above = above.parentNode;
      if (!above) pass(node);
    }
  }

  function apply(root: Node): void {
    const reported = observer?.takeRecords() ?? [];
    pass(root);
    follow(reported);
    // What was just written is no news.
    observer?.takeRecords();
  }

  return {
    apply,
    watch() {
      observer ??= new MutationObserver((changes) => {
        follow(changes);
        observer?.takeRecords();
      });
      apply(document.body);
      observer.observe(document.body, {
        subtree: true,
        childList: true,
        characterData: true,
        attributes: true,
        attributeFilter: [...attributes],
      });
    },
  };
}
