import { addDays, type DayString, day } from '../ground/days';
import { putOff } from '../ground/unread';
import type { Logbook } from '../logbook/types';

// Most of a large logbook are the older records of a few lists. They are written together, and a note
// tells where in the text: with it, a logbook can be read without them. The text itself is plain JSON.

/** What the first screen looks back on, and some days in which the application stayed closed. */
const RECENT_DAYS = 14;

type Dated = { date: DayString };

/** The lists that grow for years, and what holds them. */
const longLists = (logbook: Logbook): readonly [owner: Record<string, Dated[]>, key: string][] => {
  const { tracker } = logbook as unknown as { tracker: Record<string, Dated[]> };
  return [
    [logbook as unknown as Record<string, Dated[]>, 'sessions'],
    [tracker, 'entries'],
    [tracker, 'water'],
  ];
};

/** A part of a written logbook. */
interface Piece {
  text: string;
  /** The number of the long list whose older records these are. */
  list?: number;
}

/** A written logbook; each long list has its records of before a day apart. */
export interface Folded {
  from: DayString;
  pieces: readonly Piece[];
}

/** Takes the place of a list in the text; nobody can have typed it. */
const mark = crypto.randomUUID();

/** A logbook as JSON, with what is older than two weeks apart. */
export function fold(logbook: Logbook): Folded {
  const from = addDays(day(), -RECENT_DAYS);
  const lists = longLists(logbook).map(([owner, key]) => owner[key]!);
  const { tracker } = logbook;
  const frame = JSON.stringify({
    ...logbook,
    sessions: `${mark}0`,
    tracker: { ...tracker, entries: `${mark}1`, water: `${mark}2` },
  });
  // Every second part is the number of a list.
  const pieces = frame.split(new RegExp(`"${mark}(\\d)"`)).flatMap((part, index): Piece[] => {
    if (index % 2 === 0) return [{ text: part }];
    const list = lists[Number(part)]!;
    const recent = list.findIndex(({ date }) => date >= from);
    const count = recent < 0 ? list.length : recent;
    const inner = (some: Dated[]) => JSON.stringify(some).slice(1, -1);
    const comma = count > 0 && count < list.length ? ',' : '';
    return [
      { text: '[' },
      { text: inner(list.slice(0, count)) + comma, list: Number(part) },
      { text: `${inner(list.slice(count))}]` },
    ];
  });
  return { from, pieces };
}

/** Where the older records stand in a text, in which the logbook begins at `offset`. */
export function noteOf({ from, pieces }: Folded, offset: number): string {
  let at = offset;
  const folds = pieces.flatMap(({ text, list }) => {
    const start = at;
    at += text.length;
    return list === undefined || !text ? [] : [`${list}:${start}-${at}`];
  });
  return [from, ...folds].join(' ');
}

/** Reads a record whose older history stays text until somebody asks for it. */
export function readRecent(text: string, note: string): unknown {
  const [from = '', ...parts] = note.split(' ');
  const folds = parts.map((part) => {
    const [list = 0, start = 0, end = 0] = part.split(/[:-]/).map(Number);
    return { list, start, end };
  });
  let unfolded = '';
  let at = 0;
  for (const { start, end } of folds) {
    unfolded += text.slice(at, start);
    at = end;
  }
  const record = JSON.parse(unfolded + text.slice(at)) as { data: Logbook };
  const lists = longLists(record.data);
  for (const { list, start, end } of folds) {
    const [owner, key] = lists[list]!;
    const last = text[end - 1] === ',' ? end - 1 : end;
    const older = () => JSON.parse(`[${text.slice(start, last)}]`) as Dated[];
    putOff(owner, key, { from, records: owner[key]! }, older);
  }
  return record;
}
