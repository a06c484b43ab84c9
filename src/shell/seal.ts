// Looking into every meal and every set of some years takes a slow phone longer than drawing Home. So a
// record is sealed when it is written: with the version whose checks its logbook passed, and its length.
// The browser stores a text whole or not at all; one that was cut, edited or written by another version
// is checked like a record from anywhere else.

/** The name of the built file changes with every version; during development nothing is sealed. */
const built = /-([\w-]{8})\.js$/.exec(import.meta.url)?.[1];

const sealOf = (version: string, length: number): string => `,"seal":"${version} ${length}"}`;

/** Seals the text of a record, whose logbook was checked. */
export function seal(text: string, version = built): string {
  const end = text.length - 1;
  return version ? text.slice(0, end) + sealOf(version, end) : text;
}

/** Whether this version wrote a record of this length. */
export function isSealed(text: string, version = built): boolean {
  const end = version ? text.lastIndexOf(',"seal":"') : -1;
  return end > 0 && text.slice(end) === sealOf(version!, end);
}
