import { TavoI18n } from '../../../language';
import { type Exercise, PelaLibrary } from '..';

export interface Filters {
  search: string;
  group: string;
  level: string;
}

export interface Found<Availability> {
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

/** Available exercises first, then the easier ones, then by name. */
export function find<A extends { ok: boolean }>(
  { search, group, level }: Filters,
  availability: (exercise: Exercise) => A,
): Found<A>[] {
  const wanted = search.toLocaleLowerCase();
  return PelaLibrary.all
    .filter(
      (exercise) =>
        (!group || exercise.group === group) &&
        (!level || String(exercise.level) === level) &&
        (!wanted || searchText(exercise).includes(wanted)),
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
