// What may leave the device in an error record: no credentials, addresses, ids or long tokens.

const MARKS: readonly (readonly [RegExp, string])[] = [
  [/\b(bearer)\s+[\w.~+/=-]+/gi, '$1 [redacted]'],
  [
    /([?&#;](?:access_token|refresh_token|id_token|token|apikey|api_key|key|password|code|provider_token)=)[^&#\s]+/gi,
    '$1[redacted]',
  ],
  [/[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,}/gi, '[email]'],
  [/\b[0-9a-f]{8}-(?:[0-9a-f]{4}-){3}[0-9a-f]{12}\b/gi, '[uuid]'],
  [/\b[\w-]{40,}\b|\b[0-9a-f]{32,}\b/g, '[token]'],
];

export function scrub(value: unknown, limit = 500): string {
  // Far more than is kept is read, but never so much that a huge text stalls the page.
  let text = String(value ?? '').slice(0, limit * 10);
  for (const [pattern, mark] of MARKS) text = text.replace(pattern, mark);
  return text.length > limit ? `${text.slice(0, limit - 1)}…` : text;
}

const HERE = 'https://here.invalid';

/** An address without its query and fragment; a relative one becomes its path. */
export function scrubUrl(address: string): string {
  try {
    const { protocol, host, pathname, origin } = new URL(address, HERE);
    return scrub(origin === HERE ? pathname : `${protocol}//${host}${pathname}`, 200);
  } catch {
    return scrub(address, 200);
  }
}

export interface Frame {
  function: string;
  filename: string;
  lineno: number;
  colno: number;
}

const FRAMES = 20;
/** "at name (file:1:2)", and "name@file:1:2" of other browsers. */
const FORMS = [/^\s*at (?:(.*?) \()?(.*):(\d+):(\d+)\)?\s*$/, /^([^@]*)@(.*):(\d+):(\d+)$/];

export function frames(stack: unknown): Frame[] {
  const found: Frame[] = [];
  for (const line of String(stack ?? '').split('\n')) {
    const short = line.slice(0, 1000);
    const match = FORMS[0]!.exec(short) ?? FORMS[1]!.exec(short);
    if (!match) continue;
    const [, name, file = '', lineno, colno] = match;
    found.push({
      function: scrub(name || '?', 120),
      filename: scrubUrl(file),
      lineno: Number(lineno),
      colno: Number(colno),
    });
    if (found.length === FRAMES) break;
  }
  return found;
}
