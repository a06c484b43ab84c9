import { later } from '../kit/later';
import { accountId, app } from '../modules/app';
import type { Feature } from '../modules/feature';
import { TavoInstall } from '../offline/install';
import { TavoAttention } from './attention/attention';
import type { AttentionFacts } from './attention/attention-core';

/** What the rooms know of a person right now; nothing while signed out. */
function facts(): AttentionFacts {
  if (!app.user()) return {};
  const known: AttentionFacts = Object.fromEntries(
    app
      .features()
      .flatMap(({ attention = {} }) => Object.entries(attention))
      .map(([fact, tell]) => [fact, tell()]),
  );
  // Who is training needs no reminder to train.
  if (known.sessions?.some(({ kind }) => kind !== 'cooking')) delete known.trainingToday;
  return known;
}

/** Does what was pressed in the action centre. */
async function act(item: string, action: string): Promise<void> {
  if (!app.user()) return;
  // Live sessions carry their kind in their name.
  const name = item.startsWith('session-') ? 'session' : item;
  const value = name === item ? action : `${item.slice(name.length + 1)}:${action}`;
  for (const { attentionActions } of app.features()) await attentionActions?.[name]?.(value);
  TavoAttention.refresh();
}

/** What today asks: the action centre and the agenda. */
export const feature = {
  settings: later(async () => (await import('./calendar/settings')).calendarSettings),
  start: {
    TavoAttention() {
      TavoInstall.configure({ closed: TavoAttention.refresh });
      TavoAttention.configure({
        identity: accountId,
        facts,
        act: (...given) => void act(...given),
      });
    },
  },
} as const satisfies Feature;
