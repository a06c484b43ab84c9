import type { Target } from './notifications';

declare const self: ServiceWorkerGlobalScope;

/** The information pages are windows too, but hold no logbook. */
const isApplication = ({ url }: Client): boolean =>
  /^\/(index\.html)?$/.test(new URL(url).pathname);

/** Brings the person back to what a notification was about. */
export async function open({ url, message }: Target): Promise<void> {
  const windows = await self.clients.matchAll({ type: 'window', includeUncontrolled: true });
  const window = windows.find(isApplication);
  if (!window) {
    await self.clients.openWindow(url);
    return;
  }
  if (message) window.postMessage(message);
  else await window.navigate(url);
  await window.focus();
}
