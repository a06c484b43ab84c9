// Looking into every meal and every set of some years takes a slow phone longer than drawing Home. So a
// record is sealed when it is written: with the version whose checks its logbook passed, and a sum of
// the text. A record that was damaged, edited or written by another version has no valid seal, and is
// checked like one from anywhere else.

/** The name of the built file changes with every version; during development nothing is sealed. */
const built = /-([\w-]{8})\.js$/.exec(import.meta.url)?.[1];

const prime = 16_777_619;

const PIECE = 8192;
const encoder = new TextEncoder();
// A character takes at most three bytes.
const bytes = new Uint8Array(3 * PIECE + 4);
const words = new Int32Array(bytes.buffer);

/** Goes on with a sum over so many words, four characters in each. */
function add(sum: number, count: number): number {
  let next = sum;
  for (let at = 0; at < count; at++) next = Math.imul(next ^ words[at]!, prime);
  return next;
}

/**
 * A sum in which a changed character shows. The start of a page runs it as fresh code, and new memory
 * is dear then: so it takes small pieces, each through the same bytes.
 */
function sumOf(text: string, length: number): string {
  let sum = length;
  let second = 0;
  for (let from = 0; from < length; from += PIECE) {
    const piece = text.slice(from, Math.min(from + PIECE, length));
    const { written } = encoder.encodeInto(piece, bytes);
    bytes.fill(0, written, written + 4);
    sum = add(sum, (written + 3) >> 2);
    second = Math.imul(second ^ sum, 31) + from;
  }
  return `${(sum >>> 0).toString(36)}.${(second >>> 0).toString(36)}`;
}

const field = ',"seal":"';

/** Seals the text of a record, whose logbook was checked. */
export function seal(text: string, version = built): string {
  if (!version) return text;
  const end = text.length - 1;
  return `${text.slice(0, end)}${field}${version} ${sumOf(text, end)}"}`;
}

/** Whether this version wrote exactly this text. */
export function isSealed(text: string, version = built): boolean {
  const end = version ? text.lastIndexOf(field) : -1;
  return end > 0 && text.slice(end) === `${field}${version} ${sumOf(text, end)}"}`;
}
