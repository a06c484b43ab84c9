import { TavoIcons, type Tone } from '../kit/icons';
import { html, type Markup } from '../kit/markup';
import { breakable } from '../kit/soft-breaks';
import { TavoI18n } from '../language';

/** How every card of the settings begins: what it is about at a glance, and a line that says more. */
export const cardTitle = (
  [icon, tone]: readonly [icon: string, tone: Tone],
  title: string,
  text?: string,
): Markup => html`
  <div class="settings-title">
    ${TavoIcons.tile(icon, tone)}
    <div><h3 translate="no">${breakable(TavoI18n.t(title))}</h3>${text && html`<p class="muted">${text}</p>`}</div>
  </div>`;
