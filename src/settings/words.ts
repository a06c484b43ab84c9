import { plain } from '../ground/text';

const joined = /[a-z0-9]+(?:[-\u2010\u2013'\u2019][a-z0-9]+)+/g;
const joiners = /[-\u2010\u2013'\u2019]/g;

/** Without the places where a long word may break. */
const settingsFold = (text: unknown): string => plain(String(text ?? '').replaceAll('\u00ad', ''));

/** The words of a text; "back-up" is "back", "up" and "backup". */
export function settingsWords(text: unknown): string[] {
  const folded = settingsFold(text);
  const whole = (folded.match(joined) ?? []).map((word) => word.replace(joiners, ''));
  return [...folded.split(/[^a-z0-9]+/), ...whole].filter(Boolean);
}

/**
 * How many letters have to be added, removed, replaced or swapped with their neighbour to turn one
 * text into the other; 2 stands for anything more than one.
 */
export function settingsEdits(one: string, other: string): 0 | 1 | 2 {
  if (one === other) return 0;
  const shortest = Math.min(one.length, other.length);
  let start = 0;
  while (start < shortest && one[start] === other[start]) start++;
  let end = 0;
  while (end < shortest - start && one.at(-1 - end) === other.at(-1 - end)) end++;
  const left = one.slice(start, one.length - end);
  const right = other.slice(start, other.length - end);
  if (left.length <= 1 && right.length <= 1) return 1;
  return left.length === 2 && left === `${right[1]}${right[0]}` ? 1 : 2;
}

/** Short words match beginnings only; from five letters on a slip of the finger is forgiven. */
export function settingsWordMatch(query: string, words: readonly string[]): boolean {
  const { length } = query;
  const start = query.slice(0, 4);
  return words.some((word) => {
    if (word.startsWith(query)) return true;
    if (length < 5) return false;
    if (word.startsWith(start)) return true;
    return [length - 1, length, length + 1].some(
      (size) => settingsEdits(query, word.slice(0, size)) <= 1,
    );
  });
}
