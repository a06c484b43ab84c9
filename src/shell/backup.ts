import { download, LARGEST_IMPORT } from '../device/download';
import { nativeShell } from '../device/native';
import { isRecord, isShallow } from '../ground/checks';
import { TavoControls } from '../kit/controls';
import { notify } from '../kit/dom';
import { say } from '../language';
import { TrainingCore } from '../logbook';
import type { Logbook } from '../logbook/types';
import { measured, replaceBy } from './change';
import { save } from './logbook';
import { remind } from './prompts';
import { DEEPEST_LOGBOOK } from './record';
import { render } from './render';
import { tellReplaced } from './room-calls';
import { shell } from './state';

/** Another file of ours looks like a backup too: the one with everything about the account. */
const WRONG_FILE =
  'Onbekend back-upformaat. Kies het bestand dat je maakt met ‘Exporteer back-up’, bij Instellingen → Back-up & synchronisatie.';

const fileName = (kind: string): string => `pelaro-${kind}-${TrainingCore.day()}.json`;

async function offer(data: unknown, name: string): Promise<void> {
  await download(data, name);
  if (!nativeShell())
    notify(say('Back-up klaargezet voor downloaden.', 'Backup ready to download.'));
}

/** Hands the logbook to the user as a file, also while saving or syncing is in trouble. */
export const exportData = (): Promise<void> => offer(shell.state, fileName('backup'));

/** Hands over the text of a logbook that could not be read, exactly as it was. */
export const exportUnreadable = (text: string): Promise<void> =>
  offer(text, fileName('unreadable'));

/** Texts that could not be read when this account was entered, newest last. */
export function unreadableCopies(): string[] {
  const prefix = `${shell.key}-unreadable-`;
  try {
    return Object.keys(localStorage)
      .filter((key) => key.startsWith(prefix))
      .sort();
  } catch {
    return [];
  }
}

/** How much a logbook holds, as part of a sentence. */
export function contents(logbook: Logbook): string {
  const { sessions, runs, activities = [], weights, bodyProgress } = logbook;
  // A run of a sport session is kept with both.
  const mirrored = new Set(activities.map(({ id }) => `activity-${id}`));
  const trained = sessions.length + activities.length;
  const ran = runs.filter(({ id }) => !mirrored.has(id)).length;
  // What was weighed and what was measured on one day are one moment, as on the progress screen.
  const measured = [...weights, ...(bodyProgress?.measurements ?? [])].map(({ date }) => date);
  const moments = new Set(measured).size;
  const count = (number: number, one: string, more: string) =>
    `${number} ${number === 1 ? one : more}`;
  return say(
    `${count(trained, 'training', 'trainingen')}, ${count(ran, 'loopmoment', 'loopmomenten')} en ${count(moments, 'meting', 'metingen')}`,
    `${count(trained, 'workout', 'workouts')}, ${count(ran, 'run', 'runs')} and ${count(moments, 'measurement', 'measurements')}`,
  );
}

async function readBackup(file: File): Promise<Logbook> {
  if (file.size > LARGEST_IMPORT) throw new Error('Kies een back-up van maximaal 2 MB.');
  let data: unknown;
  try {
    data = JSON.parse(await file.text());
  } catch {
    data = undefined;
  }
  if (!isRecord(data) || !isShallow(data, DEEPEST_LOGBOOK))
    throw new Error('Geen geldig JSON-back-upbestand.');
  return TrainingCore.migrate(data);
}

/** How far a backup takes the place of the logbook, as the end of a sentence. */
function reach(logbook: Logbook): string {
  if (!shell.user) return '';
  return measured(logbook, []).written.fits
    ? say(', ook in je cloudaccount', ', in your cloud account too')
    : say(
        ', maar alleen op dit apparaat: hij past pas in de cloud als je oude trainingen of maaltijden verwijdert',
        ', but on this device only: it fits the cloud once you delete old workouts or meals',
      );
}

/** Goes on with another logbook, here and in the cloud. */
export function replaceLogbook(next: Logbook): void {
  const { logbook, changes, written } = measured(next, [replaceBy(next)]);
  shell.state = logbook;
  shell.corrupt = false;
  save(changes, written);
  tellReplaced();
  render();
}

/** Replaces the logbook with the backup in a file field. */
export async function importFile(field: HTMLInputElement): Promise<void> {
  const file = field.files?.[0];
  if (!file) return;
  try {
    const logbook = await readBackup(file);
    const where = reach(logbook);
    const question = say(
      `Deze back-up vervangt het huidige logboek${where}. In de back-up: ${contents(logbook)}.`,
      `This backup replaces the current logbook${where}. In the backup: ${contents(logbook)}.`,
    );
    if (!(await TavoControls.confirm(question, say('Logboek vervangen', 'Replace logbook'))))
      return;
    if (shell.busy) throw new Error('Wacht tot de synchronisatie klaar is.');
    replaceLogbook(logbook);
    notify(say('Back-up geïmporteerd.', 'Backup imported.'));
    remind();
  } catch (error) {
    const { code, message } = error as Error & { code?: string };
    notify(code === 'unknown_format' ? WRONG_FILE : message);
  } finally {
    field.value = '';
  }
}
