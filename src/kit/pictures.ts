import { html, type Markup } from './markup';

/** One of the wide pictures, in the size that the screen needs. */
export const widePicture = (name: string, sizes: string, first = false): Markup =>
  html`<img src="/assets/hero/${name}.webp" srcset="/assets/hero/${name}-small.webp 768w, /assets/hero/${name}.webp 1536w" sizes="${sizes}" width="1536" height="1024" alt="" decoding="async" ${first ? html`fetchpriority="high"` : html`loading="lazy"`}>`;

const missing = new WeakSet<HTMLImageElement>();

/** The picture that an event tells of, when it only adorns what is written beside it. */
const adornment = ({ target }: Event): HTMLImageElement | undefined =>
  target instanceof HTMLImageElement && target.alt === '' ? target : undefined;

/**
 * Without a connection a picture that was never seen here can't come. Its place stays empty, without
 * the broken frame of a browser, and is filled once there is a connection.
 */
export function startPictures(): void {
  const failed = (event: Event) => {
    const picture = adornment(event);
    if (!picture) return;
    picture.style.visibility = 'hidden';
    missing.add(picture);
  };
  const loaded = (event: Event) => {
    const picture = adornment(event);
    if (picture && missing.delete(picture)) picture.style.visibility = '';
  };
  document.addEventListener('error', failed, true);
  document.addEventListener('load', loaded, true);
  window.addEventListener('online', () => {
    for (const picture of document.querySelectorAll('img'))
      if (missing.has(picture)) picture.setAttribute('src', picture.getAttribute('src') ?? '');
  });
}
