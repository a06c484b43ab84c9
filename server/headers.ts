/** Nothing runs or loads but what this application ships; the pictures are those of found products. */
const policy = (services: string[]): string =>
  [
    "default-src 'none'",
    "script-src 'self' 'wasm-unsafe-eval'",
    "style-src 'self'",
    "img-src 'self' data: blob: https://images.openfoodfacts.org",
    "font-src 'self'",
    "media-src 'self' blob:",
    ["connect-src 'self' blob:", ...services.map((address) => new URL(address).origin)].join(' '),
    "worker-src 'self' blob:",
    "manifest-src 'self'",
    "form-action 'self'",
    "base-uri 'none'",
    "frame-ancestors 'none'",
  ].join('; ');

/** What goes with every page; `services` are the addresses elsewhere that it calls. */
export const pageHeaders = (services: string[] = []): Record<string, string> => ({
  'Content-Security-Policy': policy(services),
  'Permissions-Policy': 'camera=(self), microphone=(), geolocation=()',
  'Referrer-Policy': 'no-referrer',
  'X-Content-Type-Options': 'nosniff',
});
