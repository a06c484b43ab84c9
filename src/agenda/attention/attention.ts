/*
 * Shows the bell with its dot and the dialog that lists the attention items. `configure` supplies
 * the hooks and the listeners; until then, or without an identity, there are no items. `refresh`
 * works the items out anew, updates the bell and, in an open panel, either draws everything again
 * or only writes the clocks. Which of the two depends on `signature`, which `draw` stores for what
 * it last showed. A press in the panel closes it and passes the item and action to the `act` hook.
 */
import { writeText } from '../../kit/dom';
import './attention.css';
import { closeButton, dialogOf } from '../../kit/dialog';
import { type IconName, TavoIcons, type Tone } from '../../kit/icons';
import { fill, html, type Markup } from '../../kit/markup';
import { redraw } from '../../kit/redraw';
import { say, TavoI18n } from '../../language';
import {
  type AttentionFacts,
  type AttentionGroup,
  type AttentionIcon,
  type AttentionItem,
  TavoAttentionCore,
} from './attention-core';

interface AttentionHooks {
  /** The signed-in account. */
  identity(): string | undefined;
  /**
   * Asked anew for every refresh and every draw, and only while there is an identity.
   */
  facts(): AttentionFacts;
  /**
   * Gets the id and the action as `items` made them, for example "measure" and "later".
   */
  act(item: string, action: string): void;
}

const icons: Record<AttentionIcon, readonly [IconName, Tone]> = {
  cook: ['cook', 'food'],
  strength: ['dumbbell', 'strength'],
  sport: ['run', 'cardio'],
  scale: ['scale', 'calm'],
  widget: ['list', 'water'],
  profile: ['user', 'brand'],
  goal: ['target', 'flame'],
  bell: ['bell', 'gold'],
};

const groupNames: Record<AttentionGroup, readonly [dutch: string, english: string]> = {
  now: ['Nu', 'Now'],
  today: ['Vandaag', 'Today'],
  suggest: ['Voorstellen', 'Suggestions'],
};

/**
 * Stays undefined until `configure` runs, hence the optional calls below.
 */
let hooks: AttentionHooks | undefined;
/** Which items the panel shows; their clocks tick on without it being drawn anew. */
let signature = '';

/**
 * Looked up each time, so a button that was replaced in the page is still found.
 */
const bell = (): HTMLElement | null => document.getElementById('attention-button');

const itemsNow = (): AttentionItem[] =>
  hooks?.identity() ? TavoAttentionCore.items(hooks.facts(), TavoI18n.language()) : [];

/**
 * Sums up what would need a new drawing. The clock is left out on purpose: with it, a running
 * session would redraw the panel every second. The second button counts only as present or not, so
 * the rest button can come and go, and the identity makes a change of account count even when the
 * items are equal.
 */
const sign = (items: readonly AttentionItem[]): string =>
  JSON.stringify([
    hooks?.identity(),
    items.map(({ id, title, text, secondary }) => [id, title, text, !!secondary]),
  ]);

function card({ id, live, icon, title, text, clock, primary, secondary }: AttentionItem): Markup {
  const [name, tone] = icons[icon];
  // Packs both parts into one attribute, such as "session-strength:rest", which the click handler
  // splits at the colon.
  const press = (action: string) => `${id}:${action}`;
  const buttons = html`<div class="row is-wrap">
      <button type="button" class="button is-small is-primary" data-attention-act="${press(primary.action)}">${primary.label}${live && ' →'}</button>
      ${secondary && html`<button type="button" class="button is-small is-plain" data-attention-act="${press(secondary.action)}">${secondary.label}</button>`}
    </div>`;
  return live
    ? html`<article class="card is-deep stack is-tight" data-attention-item="${id}">
        <p class="row">${TavoIcons.icon(name)}<span>${text}</span><span class="figure" data-attention-clock="${id}">${clock}</span></p>
        <h4>${title}</h4>
        ${buttons}
      </article>`
    : html`<article class="attention-item" data-attention-item="${id}">
        ${TavoIcons.tile(name, tone)}
        <div class="stack is-tight"><h4>${title}</h4><p class="muted">${text}</p>${buttons}</div>
      </article>`;
}

function draw(element: HTMLElement): void {
  const items = itemsNow();
  // Taken from the very items drawn below, so that `refresh` compares with what is really on the
  // screen.
  signature = sign(items);
  const groups = TavoAttentionCore.grouped(items);
  redraw(
    element,
    html`
      <header class="dialog-head">
        <h2 id="attention-title">${say('Acties', 'Actions')}</h2>
        ${closeButton()}
      </header>
      ${groups.map(
        ({ group, items }) => html`
          <section class="stack is-tight" aria-labelledby="attention-${group}">
            <h3 class="kicker" id="attention-${group}">${say(...groupNames[group])}</h3>
            ${items.map(card)}
          </section>`,
      )}
      ${
        groups.length === 0 &&
        html`<div class="empty">
          ${TavoIcons.tile('check', 'mint', { className: 'is-large is-round', size: 28 })}
          <p>${say('Niets dat je aandacht vraagt. Lekker bezig.', 'Nothing needs your attention. Nice work.')}</p>
        </div>`
      }`,
  );
}

const panel = dialogOf({
  id: 'attention-center',
  title: 'attention-title',
  translate: false,
  outside: true,
  focus: '[data-dialog-leave]',
  returnTo: bell,
  draw,
  made(element) {
    // One listener on the dialog itself serves all buttons, also those that a later draw puts in.
    element.addEventListener('click', ({ target }) => {
      const pressed = (target as Element).closest('[data-attention-act]');
      // A click beside a button gives an empty array here, so both parts are undefined and the
      // handler stops.
      const [item, action] = pressed?.getAttribute('data-attention-act')?.split(':') ?? [];
      if (!item || !action) return;
      // Closes before the action runs, so a dialog that the action opens is not shut again from
      // here.
      panel.close();
      hooks?.act(item, action);
    });
  },
});

/** Brings the bell and an open panel in line with the facts; cheap enough for every second. */
function refresh(): void {
  const button = bell();
  // Without a bell in the page nothing is updated, not even an open panel.
  if (!button) return;
  const items = itemsNow();
  const isNew = TavoAttentionCore.dot(items);
  // The icon is put in once; later calls find it and leave it alone.
  if (!button.firstElementChild) fill(button, TavoIcons.icon('bell', { size: 24 }));
  button.hidden = !hooks?.identity();
  button.classList.toggle('has-dot', isNew);
  const label = say('Acties', 'Actions') + (isNew ? ` · ${say('nieuw', 'new')}` : '');
  // Written only when it differs, so frequent calls do not keep changing the attribute.
  if (button.getAttribute('aria-label') !== label) button.setAttribute('aria-label', label);

  if (!panel.isOpen) return;
  // Must come before the clocks are written: a session that has just started gets its clock
  // element from this draw.
  if (sign(items) !== signature) panel.draw();
  for (const { id, clock = '' } of items)
    writeText(panel.element.querySelector(`[data-attention-clock="${id}"]`), clock);
}

/** The bell in the top bar and the panel behind it. */
export const TavoAttention = {
  // Meant to be called once. The click handler is a new function on each call, so a second call
  // would add another one beside it, while `refresh` is the same function and is registered once.
  configure(next: AttentionHooks): void {
    hooks = next;
    document.addEventListener('click', ({ target }) => {
      // The click may land on the icon inside the button, so the button is searched for upwards
      // from there.
      if (!(target instanceof Element && target.closest('#attention-button'))) return;
      panel.open();
    });
    window.addEventListener('pelaro-auth-changed', refresh);
  },
  refresh,
  open: panel.open,
  close: panel.close,
  isOpen: (): boolean => panel.isOpen,
};
