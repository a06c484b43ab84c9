/** SHA-256 in lower-case hexadecimal; nothing where the browser has no such function. */
export async function sha256(text: string): Promise<string | undefined> {
  try {
    const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
    return Array.from(new Uint8Array(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');
  } catch {
    return undefined;
  }
}

/** The same for equal records, in whatever order the database keeps their keys. */
export async function fingerprint(record: unknown): Promise<string> {
  const text = JSON.stringify(record, (_, value) =>
    value && typeof value === 'object' && !Array.isArray(value)
      ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1)))
      : value,
  );
  return (await sha256(text)) ?? text;
}
