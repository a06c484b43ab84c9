import { TavoI18n } from '../language';
import { TavoIcons, type Tone } from './icons';
import { html, type Markup } from './markup';
import { breakable } from './soft-breaks';

/**
 * How every card of the settings begins: what it is about at a glance, and below it a line that says
 * more. A card with one switch or one way onward has that at the end of its title, and is no more than
 * this.
 */
export const cardTitle = (
  [icon, tone]: readonly [icon: string, tone: Tone],
  title: string,
  text?: string | Markup,
  control?: Markup,
): Markup => html`
  <div class="settings-title">
    ${TavoIcons.tile(icon, tone, { className: 'is-small', size: 19 })}
    <h3 translate="no">${breakable(TavoI18n.t(title))}</h3>
    ${control}
    ${text && html`<p class="muted">${text}</p>`}
  </div>`;

/** The switch of a card; its name is for who hears it, the title tells the others. */
export const cardSwitch = (name: string, attributes: Markup): Markup => html`
  <label class="switch settings-control"><span class="visually-hidden">${name}</span><input type="checkbox" role="switch" ${attributes}></label>`;

/** The way onward from a card, which can be pressed anywhere on its title. */
export const cardLink = (name: string, attributes: Markup): Markup => html`
  <button type="button" class="settings-control" ${attributes}><span class="visually-hidden">${name}</span>${TavoIcons.icon('chevron-right', { size: 20 })}</button>`;

/** Several ways onward, one below the other. */
export const cardLinks = (
  links: readonly (readonly [name: string | Markup, attributes: Markup] | false | undefined)[],
): Markup => html`
  <div class="list settings-links">${links.map(
    (link) =>
      link &&
      html`<button type="button" class="list-row" ${link[1]}><span class="list-text">${link[0]}</span>${TavoIcons.icon('chevron-right', { size: 20 })}</button>`,
  )}</div>`;
