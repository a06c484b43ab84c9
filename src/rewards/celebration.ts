import './celebration.css';
import { TavoIcons } from '../kit/icons';
import { fill, html } from '../kit/markup';
import { say } from '../language';
import type { Badge } from './badges-core';
import { celebrate, clearConfetti } from './confetti';
import { medal } from './medal';
import { nameOf } from './words';

const SHOWN = 6500;

let toast: HTMLElement | undefined;
let end: ReturnType<typeof setTimeout> | undefined;

export function closeToast(): void {
  clearTimeout(end);
  clearConfetti();
  toast?.remove();
  toast = undefined;
}

/** Tells of new badges for a moment: the last of them, and how many there are. */
export function showToast(badge: Badge, count: number): void {
  closeToast();
  toast = document.createElement('div');
  toast.id = 'reward-toast';
  toast.translate = false;
  toast.setAttribute('role', 'status');
  // A reader of the page tells what appears in a status, not what a new one holds.
  document.body.append(toast);
  fill(
    toast,
    html`${medal(badge)}
      <div>
        <p class="small">${count === 1 ? say('Nieuwe beloning', 'New reward') : say(`${count} nieuwe beloningen`, `${count} new rewards`)}</p>
        <strong>${nameOf(badge)}</strong>
        <button type="button" class="button is-plain is-small" data-rewards-open>${say('Bekijk je collectie', 'View your collection')}${TavoIcons.icon('arrow-right', { size: 16 })}</button>
      </div>
      <button type="button" class="icon-button" data-reward-toast aria-label="${say('Sluiten', 'Close')}">${TavoIcons.icon('close')}</button>`,
  );
  celebrate(toast);
  end = setTimeout(closeToast, SHOWN);
}
