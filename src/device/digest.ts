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

/** Sums of what stands in a list. What is frozen keeps its own: history is looked at once. */
const sums = new WeakMap<object, string>();

function sumOf(item: unknown): string {
  if (typeof item !== 'object' || item === null) return plain(item);
  const known = sums.get(item);
  if (known) return known;
  const text = plain(item);
  const sum = `#${text.length}.${djb2(text)}.${fnv(text)}`;
  if (Object.isFrozen(item)) sums.set(item, sum);
  return sum;
}

function fnv(text: string): string {
  let hash = 0x811c9dc5;
  for (let index = 0; index < text.length; index++)
    hash = Math.imul(hash ^ text.charCodeAt(index), 0x01000193);
  return (hash >>> 0).toString(16);
}

/**
 * The database takes no zero characters and no half ones, which cutting a text inside an emoji
 * leaves; one of them would keep a whole logbook from ever being saved.
 */
export function storable(body: unknown): string {
  const text = JSON.stringify(body);
  if (!text.includes('\\ud') && !text.includes('\\u0000')) return text;
  return text.replace(/(?<!\\)((?:\\\\)*)\\u(?:d[89a-f]..|0000)/g, '$1\ufffd');
}

/** A text that doesn't depend on the order of keys. */
function plain(value: unknown): string {
  if (typeof value !== 'object' || value === null) return storable(value ?? null);
  if (Array.isArray(value)) return `[${value.map(sumOf).join()}]`;
  const record = value as Readonly<Record<string, unknown>>;
  let text = '{';
  for (const key of Object.keys(record).sort())
    if (record[key] !== undefined) text += `${key}:${plain(record[key])},`;
  return `${text}}`;
}

/** The same for equal records, in whatever order the database keeps their keys. */
export const fingerprint = (record: unknown): string => sumOf(record);
