/** SHA-256 in lower-case hexadecimal; nothing where the browser has no such function. */
export async function sha256(text: string): Promise<string | undefined> {
  try {
    const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
    return Array.from(new Uint8Array(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');
  } catch {
    return undefined;
  }
}

/** A weaker one, for where that is missing. */
export function djb2(text: string): string {
  let hash = 5381;
  for (let index = 0; index < text.length; index++)
    hash = (Math.imul(hash, 33) + text.charCodeAt(index)) >>> 0;
  return hash.toString(16).padStart(8, '0');
}

/** The same for equal records, in whatever order the database keeps their keys. */
export async function fingerprint(record: unknown): Promise<string> {
  const text = JSON.stringify(record, (_, value) =>
    value && typeof value === 'object' && !Array.isArray(value)
      ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1)))
      : value,
  );
  return (await sha256(text)) ?? `${text.length}-${djb2(text)}`;
}
