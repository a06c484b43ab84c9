// Looking into every meal and every set of some years takes a slow phone longer than drawing Home. So a
// record is sealed when it is written: with the version whose checks its logbook passed, and a sum of
// the text. A record that was damaged, edited or written by another version has no valid seal, and is
// checked like one from anywhere else.

/** The name of the built file changes with every version; during development nothing is sealed. */
const built = /-([\w-]{8})\.js$/.exec(import.meta.url)?.[1];

const prime = 16_777_619;

/** Four sums beside each other, which a processor works out at the same time. */
function sumOf(text: string, length: number): string {
  let [one, two, three, four] = [1, 2, 3, length];
  let at = 0;
  for (; at + 3 < length; at += 4) {
    one = Math.imul(one ^ text.charCodeAt(at), prime);
    two = Math.imul(two ^ text.charCodeAt(at + 1), prime);
    three = Math.imul(three ^ text.charCodeAt(at + 2), prime);
    four = Math.imul(four ^ text.charCodeAt(at + 3), prime);
  }
  for (; at < length; at++) one = Math.imul(one ^ text.charCodeAt(at), prime);
  return [one, two, three, four].map((sum) => (sum >>> 0).toString(36)).join('.');
}

const field = ',"seal":"';

/** Seals the text of a record, whose logbook was checked. */
export function seal(text: string, version = built): string {
  if (!version) return text;
  const length = text.length - 1;
  return `${text.slice(0, length)}${field}${version} ${sumOf(text, length)}"}`;
}

/** Whether this version wrote exactly this text. */
export function isSealed(text: string, version = built): boolean {
  if (!version) return false;
  const length = text.lastIndexOf(field);
  return length > 0 && text.slice(length) === `${field}${version} ${sumOf(text, length)}"}`;
}
