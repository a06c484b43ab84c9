import { expect, it } from 'vitest';
import { TrainingCore } from '../../logbook';
import type { Logbook } from '../../logbook/types';
import { type LocalRecord, UnreadableRecord } from '../record';
import { type CloudAnswer, chooseOpening, type Opening } from './opening';
import { markOf } from './versions';

const logbook = (entry: string): Logbook => ({
  ...TrainingCore.fresh(),
  recipeFavorites: [entry],
  weights: [{ date: '2026-09-01', kg: 70 }],
});

const sent: LocalRecord = { data: logbook('here'), revision: 3, dirty: false };
const unsent: LocalRecord = { ...sent, dirty: true };
const news: CloudAnswer = { payload: logbook('there'), revision: 4 };
const unanswered: LocalRecord = { ...unsent, sent: [markOf(news)] };
const same: CloudAnswer = { payload: logbook('here'), revision: 4 };
const first: LocalRecord = { ...unsent, revision: 0, sent: ['1 mark'], edit: 10, seen: [9] };
const base: CloudAnswer = { revision: 3, isBase: true };
const none: CloudAnswer = { revision: 0 };

type Row = [
  what: string,
  onDevice: LocalRecord | undefined,
  inCloud: CloudAnswer | undefined,
  entry: string | undefined,
  Partial<Opening>,
];

it.each<Row>([
  ['a new account', undefined, none, undefined, { brandNew: true }],
  ['a new device', undefined, news, 'there', { revision: 4, dirty: false }],
  ['news for a device that sent everything', sent, news, 'there', { revision: 4, dirty: false }],
  ['unsent changes without a connection', unsent, undefined, 'here', { dirty: true, kept: true }],
  ['unsent changes of what the cloud has', unsent, base, 'here', { dirty: true, kept: true }],
  ['unsent changes and news', unsent, news, 'here', { dirty: true, conflict: true }],
  ['a first write that is still under way', first, none, 'here', { ...first, conflict: false }],
  ['a write whose answer never came', unanswered, news, 'here', { dirty: true, conflict: false }],
  ['the same in both', unsent, same, 'here', { revision: 4, dirty: false, conflict: false }],
])('opens with %s', (_, local, answer, entry, more) => {
  const opening = chooseOpening({ local }, answer, false);
  expect(opening).toMatchObject(more);
  expect(opening?.data.recipeFavorites[0]).toBe(entry);
});

it('wants nothing back from before consent was withdrawn, and keeps only recipes', () => {
  const opening = chooseOpening({ local: unsent }, news, true);
  expect(opening).toMatchObject({ dirty: false, conflict: false });
  expect(opening?.data).toMatchObject({ recipeFavorites: ['there'], weights: [] });
});

it('gives up an unreadable copy only for one in the cloud', () => {
  const unreadable = new UnreadableRecord('{', undefined);
  expect(chooseOpening({ unreadable }, news, false)).toMatchObject({ unreadable: '{' });
  expect(() => chooseOpening({ unreadable }, none, false)).toThrow(unreadable);
});
