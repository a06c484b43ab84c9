import './updates.css';
import { TavoLog } from '../cloud/telemetry/log';
import { nativeShell } from '../device/native';
import { TavoIcons } from '../kit/icons';
import { fill, html } from '../kit/markup';
import { say } from '../language';

const BETWEEN_CHECKS = 60_000;

let registration: ServiceWorkerRegistration | undefined;
let banner: HTMLElement | undefined;
let applying = false;
/** Another tab took the new version: this one runs on with the one before until it is reloaded. */
let outdated = false;

function draw(): void {
  if (!banner) return;
  fill(
    banner,
    html`
      ${TavoIcons.tile('refresh', 'mint')}
      <p>
        <strong>${say('Er staat een update klaar', 'An update is ready')}</strong>
        <small>${say('Rond je invoer af en herlaad voor de nieuwste Tavomi.', 'Finish your entry, then reload for the latest Tavomi.')}</small>
      </p>
      <button type="button" class="button is-primary is-small"${applying && html` disabled`}>${say('Bijwerken', 'Update')}</button>`,
  );
}

/** The first version of a device waits for a moment too, but for nobody. */
const isUpdate = (): boolean => Boolean(registration?.waiting && registration.active);

function offer(): void {
  if (banner || !(isUpdate() || outdated)) return;
  banner = document.createElement('div');
  banner.id = 'browser-update';
  banner.translate = false;
  banner.role = 'status';
  banner.ariaLive = 'polite';
  banner.addEventListener('click', ({ target }) => {
    if ((target as Element).closest('button')) apply();
  });
  document.body.append(banner);
  document.body.classList.add('has-update');
  draw();
}

function apply(): void {
  const waiting = registration?.waiting;
  if (!waiting) {
    location.reload();
    return;
  }
  applying = true;
  draw();
  waiting.postMessage({ type: 'ACTIVATE_UPDATE' });
}

/** Offers a version as soon as it is complete; the first one of a device is no update. */
function follow(installing: ServiceWorker | null): void {
  installing?.addEventListener('statechange', () => {
    if (installing.state === 'installed' && navigator.serviceWorker.controller) offer();
  });
}

function lookAgain(found: ServiceWorkerRegistration): void {
  let checked = Date.now();
  document.addEventListener('visibilitychange', () => {
    if (document.hidden || Date.now() - checked <= BETWEEN_CHECKS) return;
    checked = Date.now();
    found.update().catch(() => {});
    offer();
  });
}

/** Lets the application work offline, and tells when a new version waits. */
export async function startUpdates(): Promise<void> {
  if (nativeShell() || !('serviceWorker' in navigator)) return;
  let controlled = navigator.serviceWorker.controller !== null;
  navigator.serviceWorker.addEventListener('controllerchange', () => {
    if (applying) return location.reload();
    outdated = controlled;
    controlled = true;
    offer();
  });
  window.addEventListener('tavomi-language', draw);
  try {
    registration = await navigator.serviceWorker.register('/service-worker.js', {
      updateViaCache: 'none',
    });
    registration.addEventListener('updatefound', () => follow(registration!.installing));
    follow(registration.installing);
    lookAgain(registration);
    offer();
  } catch (error) {
    TavoLog.error('service-worker', error, { kind: 'sw' });
  }
}
