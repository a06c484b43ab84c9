/*
 * Checks what importing a backup does to the logbook in `shell` and what the user gets to read.
 * The file really is read, checked and migrated, while saving, drawing, reminders, notices and the
 * question are mocked. Notices and questions land in two arrays that the tests look into
 * afterwards.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { TavoEnglish } from '../language/english';
import { TrainingCore } from '../logbook';
import { contents, importFile } from './backup';
import { shell, startState } from './state';

const messages: string[] = [];
vi.mock('./logbook', () => ({ save: () => {} }));
vi.mock('./render', () => ({ render: () => {} }));
vi.mock('./prompts', () => ({ remind: () => {} }));
vi.mock('../kit/dom', () => ({ notify: (message: string) => messages.push(message) }));
const questions: string[] = [];
// `push` returns the new length, at least 1, so every question counts as answered with yes.
vi.mock('../kit/controls', () => ({
  TavoControls: { confirm: async (question: string) => questions.push(question) },
}));

beforeEach(() => {
  // Emptied in place, because the mock adds to this same array. `questions` keeps its entries, so
  // its test reads the newest with `pop`.
  messages.length = 0;
  Object.assign(shell, startState());
});

const nested = (levels: number): string => '['.repeat(levels) + ']'.repeat(levels);
const choose = (more: string) => {
  // Puts `more` before the last brace. A key that the fresh logbook already has then occurs twice,
  // and `JSON.parse` keeps the last.
  const text = JSON.stringify(TrainingCore.fresh()).replace(/}$/, `,${more}}`);
  return importFile({ files: [new File([text], 'backup.json')], value: '' } as never);
};

it.each([
  ['one that the cloud would refuse for its depth', `"notes":${nested(99)}`],
  ['one that is nested without end', `"notes":${nested(50_000)}`],
  ['one with an empty text for a plan', '"coaching":""'],
])('keeps the logbook instead of %s', async (_, fault) => {
  const { state } = shell;
  await choose(fault);
  expect(shell.state).toBe(state);
  expect(messages).toEqual([expect.stringMatching(/^(Geen geldig|Ongeldig)/)]);
});

it('tells which file is needed when somebody chooses that with everything about the account', async () => {
  const everything = { exportedAt: '2026-07-01', localLogbook: TrainingCore.fresh(), account: {} };
  const file = new File([JSON.stringify(everything)], 'tavomi-data.json');
  await importFile({ files: [file], value: '' } as never);
  expect(messages).toEqual([expect.stringContaining('Exporteer back-up')]);
  // The notice must equal the Dutch half of a pair to the letter, or no translation is found.
  expect(TavoEnglish.find(([dutch]) => dutch === messages[0])?.[1]).toContain('Export backup');
});

it('takes a sound backup', async () => {
  await choose('"recipeFavorites":["soep"]');
  expect(shell.state.recipeFavorites).toEqual(['soep']);
  expect(messages).toEqual(['Back-up geïmporteerd.']);
});

it.each([
  ['one that fits the cloud', 1000, 'ook in je cloudaccount'],
  ['one of a logbook that went on beyond that', 1990, 'alleen op dit apparaat'],
])('says before it takes %s where that will stand', async (_, kilobytes, where) => {
  shell.user = { id: 'ada', email: 'ada@example.nl' };
  const run = { date: '2026-08-01', minutes: 20, notes: 'e'.repeat(900), symptoms: false };
  // One run is about 975 bytes of JSON, so 1990 make some 1.94 million: still importable, but too
  // much for the cloud.
  const runs = Array.from({ length: kilobytes }, (_, index) => ({ ...run, id: `run${index}` }));
  await choose(`"runs":${JSON.stringify(runs)}`);
  expect(questions.pop()).toContain(where);
  expect(shell.state.runs).toHaveLength(kilobytes);
});

it('counts what was weighed and measured on one day as one measurement', () => {
  const logbook = TrainingCore.fresh();
  logbook.weights = [{ date: '2026-07-01', kg: 80 }];
  const measurements = ['2026-07-01', '2026-07-02'].map((date) => ({
    date,
    values: { waist: 90 },
  }));
  logbook.bodyProgress = { version: 1, enabled: false, model: null, measurements };
  // Three entries on two dates: the weight and the waist of 1 July count once.
  expect(contents(logbook)).toContain('2 metingen');
});
