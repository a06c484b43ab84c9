import { TavoPrivacy } from '../cloud/consent/privacy';
import { copy, settle } from '../ground/settled';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import type { Obstacle, Terms } from '../modules/app';
import { save } from './logbook';
import { writeLogbook } from './record';
import { render } from './render';
import { features } from './rooms';
import { shell } from './state';

const obstacles: Record<Obstacle, () => boolean> = {
  syncing: () => shell.busy,
  conflict: () => shell.conflict,
  unreadable: () => shell.corrupt,
  'no consent': () => TavoPrivacy.restricted(),
};

/** See `commit` of the application's interface for the rooms. */
export function commit(change: (next: Logbook) => void, terms: Terms = {}): boolean {
  if (!shell.user) return false;
  const { unless = [], because, tooLarge, quiet } = terms;
  if (unless.some((obstacle) => obstacles[obstacle]()))
    throw new Error(because ?? 'Los eerst het opslag- of synchronisatieprobleem op.');
  const next = copy(shell.state);
  change(next);
  for (const room of features()) room.derive?.(next, shell.state);
  const checked = settle(() => TrainingCore.validate(next));
  const written = writeLogbook(checked);
  if (!written.fits)
    throw new Error(
      tooLarge ??
        'Je logboek is vol. Download een back-up via Instellingen en verwijder daarna oude trainingen of maaltijden.',
    );
  shell.state = checked;
  save(written);
  if (!quiet) render();
  return true;
}
