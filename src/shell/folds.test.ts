import { describe, expect, test, vi } from 'vitest';
import { since } from '../ground/unread';
import { TrainingCore } from '../logbook';
import { sampleLogbook } from '../logbook/sample';
import type { Logbook } from '../logbook/types';
import { fold, noteOf, readRecent } from './folds';

const today = '2026-12-25';

function stored(logbook: Logbook) {
  vi.setSystemTime(`${today}T12:00`);
  const folded = fold(logbook);
  const data = folded.pieces.map(({ text }) => text).join('');
  return { data, text: `{"data":${data},"revision":1}`, note: noteOf(folded, '{"data":'.length) };
}
const read = ({ text, note }: ReturnType<typeof stored>) =>
  (readRecent(text, note) as { data: Logbook }).data;

describe.each<[string, Logbook]>([
  ['up to today', sampleLogbook(60, today)],
  ['that ended long ago', sampleLogbook(60, '2025-06-01')],
  ['of the last days', sampleLogbook(5, today)],
  ['without anything', TrainingCore.fresh()],
])('a logbook %s', (_, logbook) => {
  const { tracker, sessions } = logbook;

  test('is written as any JSON', () => {
    expect(stored(logbook).data).toBe(JSON.stringify(logbook));
  });

  test('reads the same, with or without its older records', () => {
    expect(JSON.stringify(read(stored(logbook)))).toBe(JSON.stringify(logbook));
    const from = '2026-12-19';
    const recent = read(stored(logbook));
    const late = ({ date }: { date: string }) => date >= from;
    expect(since(recent, 'sessions', from).filter(late)).toEqual(sessions.filter(late));
    expect(since(recent.tracker, 'entries', from).filter(late)).toEqual(
      tracker.entries.filter(late),
    );
    expect(since(recent.tracker, 'water', from).filter(late)).toEqual(tracker.water.filter(late));
  });
});

test('most of a long history is not read for the last days', () => {
  const parse = vi.spyOn(JSON, 'parse');
  const kept = stored(sampleLogbook(300, today));
  const logbook = read(kept);
  since(logbook.tracker, 'entries', '2026-12-19');
  const length = parse.mock.calls.reduce((sum, [text]) => sum + text.length, 0);
  expect(length).toBeLessThan(kept.text.length / 5);
  parse.mockRestore();
});

test('records out of order stay where they are', () => {
  const logbook = sampleLogbook(60, today);
  logbook.tracker.entries.reverse();
  expect(JSON.stringify(read(stored(logbook)))).toBe(JSON.stringify(logbook));
});
