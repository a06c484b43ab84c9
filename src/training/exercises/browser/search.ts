/*
 * Turns a search text, a muscle group and a level into an ordered list of exercises, each with the
 * availability that the caller works out for it. A literal search goes first, and only when it
 * finds nothing do everyday words get a turn. Group and level are applied after that choice, so a
 * literal hit in another group still keeps the everyday words out. Texts are translated during the
 * call, so results follow the current language.
 */
import { plain } from '../../../ground/text';
import { TavoI18n } from '../../../language';
import { type Exercise, PelaLibrary } from '..';
import { wordsOfFamily, wordsOfGroup } from './everyday-words';

interface Filters {
  search: string;
  group: string;
  level: string;
}

interface Found<Availability> {
  exercise: Exercise;
  availability: Availability;
}

const { t } = TavoI18n;
const collator = new Intl.Collator();

/** What a search looks through; Dutch words are found in English too, equipment only as shown. */
const searchText = ({ name, target, area, equipment }: Exercise): string =>
  [
    name,
    t(name),
    target,
    t(target),
    area,
    t(area),
    ...equipment.map((key) => t(PelaLibrary.equipment[key])),
  ]
    .join(' ')
    .toLocaleLowerCase();

const wordsIn = (text: string): string[] => plain(text).match(/[a-z0-9]+/g) ?? [];

/** Whether an exercise answers to everyday words, however they are spelled: "push up", "kuiten". */
function answersTo(words: readonly string[], exercise: Exercise): boolean {
  const { group, family } = exercise;
  const texts = [searchText(exercise), wordsOfGroup[group], wordsOfFamily[family] ?? ''];
  // Each word is kept whole and in pieces: "push-up" gives "pushup", "push" and "up". The query
  // "push up" then matches joined together as well as word by word.
  const known = texts
    .flatMap((text) => text.split(' '))
    .flatMap((word) => [wordsIn(word).join(''), ...wordsIn(word)]);
  // A typed word may be the beginning of a known word, not the other way round. With no words at
  // all `every` is true, which is why `find` does not come here with an empty list.
  return (
    known.includes(words.join('')) ||
    words.every((word) => known.some((one) => one.startsWith(word)))
  );
}

/** Available exercises first, then the easier ones, then by name. */
export function find<A extends { ok: boolean }>(
  { search, group, level }: Filters,
  availability: (exercise: Exercise) => A,
): Found<A>[] {
  const wanted = search.toLocaleLowerCase();
  const named = PelaLibrary.all.filter(
    (exercise) => !wanted || searchText(exercise).includes(wanted),
  );
  const words = wordsIn(search);
  // A query of punctuation alone has no words and keeps its literal result, even if that is empty;
  // otherwise it would match the whole library.
  const matches =
    named.length > 0 || words.length === 0
      ? named
      : PelaLibrary.all.filter((exercise) => answersTo(words, exercise));
  return matches
    .filter(
      (exercise) =>
        (!group || exercise.group === group) && (!level || String(exercise.level) === level),
    )
    .map((exercise) => ({
      exercise,
      availability: availability(exercise),
      shown: t(exercise.name),
    }))
    .sort(
      (a, b) =>
        Number(b.availability.ok) - Number(a.availability.ok) ||
        a.exercise.level - b.exercise.level ||
        collator.compare(a.shown, b.shown),
    );
}
