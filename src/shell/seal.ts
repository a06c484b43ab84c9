// Looking into every meal and every set of some years takes a slow phone longer than drawing Home. So a
// record is sealed when it is written: with the version whose checks its logbook passed, and its length.
// The browser stores a text whole or not at all; one that was cut, edited or written by another version
// is checked like a record from anywhere else.

/** The name of the built file changes with every version; during development nothing is sealed. */
const built = /-([\w-]{8})\.js$/.exec(import.meta.url)?.[1];

const sealOf = (version: string, length: number, note: string): string =>
  `,"seal":"${version} ${length + note.length}${note && ` ${note}`}"}`;

/** Closes the text of a record, whose logbook was checked, with a seal that holds what helps to read it. */
export const seal = (unclosed: string, note = '', version = built): string =>
  unclosed + (version ? sealOf(version, unclosed.length, note) : '}');

/** The note in the seal; nothing unless this version wrote a record of this length. */
export function sealedNote(text: string, version = built): string | undefined {
  const end = version ? text.lastIndexOf(',"seal":"') : -1;
  if (end <= 0) return undefined;
  const note = /^,"seal":"\S+ \d+ ?([^"]*)"}$/.exec(text.slice(end))?.[1];
  return note !== undefined && text.slice(end) === sealOf(version!, end, note) ? note : undefined;
}
