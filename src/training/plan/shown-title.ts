import { TavoI18n } from '../../language';
import { TrainingCore } from '../../logbook';
import { TavoStrengthLayout } from './split-core';

const { groups, upper, lower, words, baseTitle } = TavoStrengthLayout;
type Groups = Parameters<typeof baseTitle>[0];

/** What a title of ours begins with in English; nothing for a name that somebody thought of. */
function twinOf(base: string): string | undefined {
  const usual: Groups[] = [[...upper, ...lower], upper, lower, []];
  const parts = base.split(/, | & /);
  const named = parts.flatMap((part) => groups.find((group) => words([group]) === part) ?? []);
  const list = [...usual, named].find((some) => baseTitle(some) === base);
  return list && baseTitle(list, true);
}

/** "extra schouders", or a number. */
function remark(text: string): string {
  const group = groups.find((one) => text === `extra ${words([one]).toLocaleLowerCase('nl')}`);
  return group ? `extra ${words([group], true).toLowerCase()}` : text;
}

/** The title that an earlier session kept, in the language of the moment when it was ours. */
export function shownTitle(kept: string): string {
  if (TavoI18n.language() !== 'en') return kept;
  if (Object.values(TrainingCore.plans).some(({ title }) => title === kept))
    return TavoI18n.t(kept);
  const [base = '', ...rest] = kept.split(' · ');
  const twin = twinOf(base);
  return twin ? [twin, ...rest.map(remark)].join(' · ') : kept;
}
