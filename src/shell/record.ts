import { isRecord, isWhole } from '../ground/checks';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import { type Folded, fold, noteOf, readRecent } from './folds';
import { seal, sealedNote } from './seal';
import { GUEST_KEY } from './state';

/** What the device keeps of one logbook. */
export interface LocalRecord {
  data: Logbook;
  revision: number;
  dirty: boolean;
  /** Marks of writes that the cloud has not answered; the logbook goes on from them. */
  sent?: readonly string[];
  /** The changes it goes on from; see `sync/index.ts`. Older versions of the application wrote none. */
  edit?: number;
  seen?: readonly number[];
}

/** The largest logbook, as UTF-8 JSON. */
export const LARGEST_LOGBOOK = 1_900_000;
/** The cloud takes no record with more levels in each other; none of ours comes near. */
export const DEEPEST_LOGBOOK = 90;
/** A bare logbook of the first version: read while there is no newer one, never written. */
const FIRST_VERSION_KEY = 'morsk-in-30-v1';

export const accountKey = (accountId: string): string => `morsk-v2-user-${accountId}`;

/** The text on this device makes no logbook. It is kept as it is, for a later recovery. */
export class UnreadableRecord extends Error {
  readonly text: string;
  constructor(text: string, cause: unknown) {
    super(
      'De lokale gegevens konden niet worden gelezen. Exporteer of importeer een back-up via Instellingen; het origineel wordt niet overschreven.',
      { cause },
    );
    this.text = text;
  }
}

/** Reads what is stored of a logbook. Throws when it makes none. */
export function readRecord(text: string): LocalRecord {
  const note = sealedNote(text);
  const record = note === undefined ? JSON.parse(text) : readRecent(text, note);
  if (
    !isRecord(record) ||
    !isWhole(record.revision, 0, Number.MAX_SAFE_INTEGER) ||
    typeof record.dirty !== 'boolean'
  )
    throw new Error('Not a logbook record');
  return {
    data:
      note === undefined ? TrainingCore.migrate(record.data) : TrainingCore.takeOver(record.data),
    revision: record.revision,
    dirty: record.dirty,
    sent: Array.isArray(record.sent) ? record.sent : [],
    ...(typeof record.edit === 'number' && { edit: record.edit }),
    ...(Array.isArray(record.seen) && { seen: record.seen }),
  };
}

/** The record under a key, if there is one; the guest may still have one of the first version. */
export function localRead(storage: Pick<Storage, 'getItem'>, key: string): LocalRecord | undefined {
  let text: string | null = null;
  try {
    text = storage.getItem(key);
    if (text !== null) return readRecord(text);
    if (key === GUEST_KEY) text = storage.getItem(FIRST_VERSION_KEY);
    if (text === null) return undefined;
    return { data: TrainingCore.migrate(JSON.parse(text)), revision: 0, dirty: false };
  } catch (error) {
    throw new UnreadableRecord(text ?? '', error);
  }
}

/** A logbook as text, written once for its size and for this device. */
export interface WrittenLogbook extends Folded {
  /** Bytes as UTF-8. */
  size: number;
  /** Whether it is small enough for the cloud. */
  fits: boolean;
}

/** A text with every character beyond Latin-1 as an escape, and its size in UTF-8. */
function narrowed(text: string): { text: string; bytes: number } {
  let bytes = text.length;
  let narrow = '';
  let from = 0;
  for (const { 0: character, index } of text.matchAll(/[^\0-\x7f]/g)) {
    const code = character.charCodeAt(0);
    // A character outside the basic plane takes four bytes for its two halves.
    bytes += code > 0x7ff && (code < 0xd800 || code > 0xdfff) ? 2 : 1;
    if (code <= 0xff) continue;
    narrow += `${text.slice(from, index)}\\u${code.toString(16).padStart(4, '0')}`;
    from = index + 1;
  }
  return { text: narrow + text.slice(from), bytes };
}

/**
 * One character beyond Latin-1, such as a dash, makes a browser keep and read the whole text at two
 * bytes a character, so those few are written as escapes.
 */
export function writeLogbook(logbook: Logbook): WrittenLogbook {
  const { from, pieces } = fold(logbook);
  const narrow = pieces.map((piece) => ({ ...piece, ...narrowed(piece.text) }));
  const length = (some: Folded['pieces']) => some.reduce((sum, { text }) => sum + text.length, 0);
  // Notes in another script would grow by it.
  const isShorter = length(narrow) < 2 * length(pieces);
  const size = narrow.reduce((sum, { bytes }) => sum + bytes, 0);
  return { from, pieces: isShorter ? narrow : pieces, size, fits: size <= LARGEST_LOGBOOK };
}

const START = '{"data":';

/** What is stored of a logbook that was written already. */
export function recordText(
  written: WrittenLogbook,
  rest: Readonly<Omit<LocalRecord, 'data'>>,
): string {
  // Joined by hand, so that the browser copies the long text once.
  let text = START;
  for (const piece of written.pieces) text += piece.text;
  return seal(`${text},${JSON.stringify(rest).slice(1, -1)}`, noteOf(written, START.length));
}
