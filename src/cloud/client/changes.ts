// After a year a glass of water would send a logbook of half a megabyte. The cloud keeps a logbook as the very
// text that was sent, so it is told what changed in that text. Whenever that doesn't fit, the whole goes.

import { storable } from '../../device/digest';
import { md5 } from '../../device/md5';
import type { Logbook } from '../../logbook/types';
import type { CloudFailure, CloudLogbook } from './types';

/** So many bytes from a place on go, and a text comes there. */
export type Change = [place: number, removed: number, added: string];

/** The text of each field of a logbook, with the sign before it, as UTF-8. */
type Fields = ReadonlyMap<string, Uint8Array>;

/** More characters than this, and the whole logbook goes. */
const LARGEST = 20_000;

/** The length of a record without fields. */
const EMPTY = 2;
const COMMA = 0x2c;

const encoder = new TextEncoder();
const decoder = new TextDecoder('utf-8', { ignoreBOM: true });

function fieldsOf(logbook: object): Fields {
  const fields = new Map<string, Uint8Array>();
  for (const [name, value] of Object.entries(logbook)) {
    const text = encoder.encode(storable({ [name]: value }));
    if (text.length === EMPTY) continue;
    // Changed in place: cutting a long text takes a slow phone longer than writing it.
    if (fields.size > 0) text[0] = COMMA;
    fields.set(name, text.subarray(0, -1));
  }
  return fields;
}

function digestOf(fields: Fields): string {
  const parts = [...fields.values(), encoder.encode('}')];
  const whole = new Uint8Array(parts.reduce((size, { length }) => size + length, 0));
  let place = 0;
  for (const part of parts) {
    whole.set(part, place);
    place += part.length;
  }
  return md5(whole);
}

const isInside = (byte = 0): boolean => (byte & 0xc0) === 0x80;

/** The one place where two texts differ, never inside a character; nothing where they are equal. */
function changeIn(old: Uint8Array, now: Uint8Array, place: number): Change | undefined {
  const shortest = Math.min(old.length, now.length);
  let start = 0;
  while (start < shortest && old[start] === now[start]) start++;
  if (start === old.length && start === now.length) return undefined;
  while (isInside(old[start]) || isInside(now[start])) start--;
  let end = 0;
  while (end < shortest - start && old[old.length - 1 - end] === now[now.length - 1 - end]) end++;
  while (isInside(now[now.length - end])) end--;
  return [
    place + start,
    old.length - end - start,
    decoder.decode(now.subarray(start, now.length - end)),
  ];
}

const nothing = new Uint8Array();

/** What changed in each field, the last one first: so every place is the one in the old text. */
export function changesOf(old: Fields, now: Fields): Change[] | undefined {
  const names = [...new Set([...old.keys(), ...now.keys()])];
  // Fields in another order would need another comparison; only a backup may bring that.
  if (names.filter((name) => now.has(name)).join() !== [...now.keys()].join()) return undefined;
  const changes: Change[] = [];
  let place = 0;
  for (const name of names) {
    const before = old.get(name) ?? nothing;
    const change = changeIn(before, now.get(name) ?? nothing, place);
    if (change) changes.unshift(change);
    place += before.length;
  }
  return changes;
}

/** Lets a tap go first that came while a slow phone was busy. A page that closes has no later. */
const pause = (): Promise<void> | undefined =>
  globalThis.document?.hidden === false ? new Promise((next) => setTimeout(next)) : undefined;

type Call = (
  procedure: string,
  parameters: Record<string, unknown>,
  options?: { isNew: boolean },
) => Promise<unknown>;

/** Writes logbooks with two procedures of the service; `account` tells who is signed in. */
export function createWriter(call: Call, account: () => string | undefined = () => undefined) {
  /** A logbook that was sent is compared with the next one. */
  const sent = new WeakMap<object, Fields>();
  /** A hosted project whose database is older has only one of them. */
  let takesChanges = true;

  /** Answers nothing when the whole logbook is needed. */
  async function writeChanges(
    send: Call,
    logbook: Logbook,
    base: object,
    expectedRevision: number,
  ) {
    await pause();
    const old = sent.get(base) ?? fieldsOf(base);
    await pause();
    const now = fieldsOf(logbook);
    sent.set(logbook, now);
    await pause();
    const changes = changesOf(old, now);
    if (!changes || JSON.stringify(changes).length > LARGEST) return null;
    try {
      const parameters = {
        p_changes: changes,
        p_digest: digestOf(now),
        p_expected_revision: expectedRevision,
      };
      return await send('save_morsk_logbook_changes', parameters, { isNew: true });
    } catch (cause) {
      const { conflict, privacy, authentication, status = 0, code } = cause as CloudFailure;
      // The whole logbook would hear the same. What has no code came from no database.
      const isRefused = conflict || privacy || authentication || status === 413 || status === 429;
      if (isRefused || status >= 500 || !code) throw cause;
      if (code === 'PGRST202') takesChanges = false;
      return null;
    }
  }

  return async (logbook: Logbook, expectedRevision: number, known?: CloudLogbook) => {
    const owner = account();
    // Another window may sign in somebody else meanwhile, whose logbook this would replace.
    const send: Call = async (...request) => {
      if (account() !== owner) throw new Error('Je account is gewijzigd. Log opnieuw in.');
      return call(...request);
    };
    const base = known?.payload as object | undefined;
    const isKnown = takesChanges && expectedRevision > 0 && known?.revision === expectedRevision;
    const answer =
      isKnown && base ? await writeChanges(send, logbook, base, expectedRevision) : null;
    if (answer !== null) return answer as number;
    const whole = { p_payload: logbook, p_expected_revision: expectedRevision };
    return (await send('save_morsk_logbook', whole)) as number;
  };
}
