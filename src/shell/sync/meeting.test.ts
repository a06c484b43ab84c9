import { expect, it } from 'vitest';
import { TrainingCore } from '../../logbook';
import { type Change, replaceBy } from '../change';
import { type Meeting, meet } from './meeting';
import { markOf, type Version } from './versions';

const data = TrainingCore.fresh();
const change: Change = () => {};

/** Both windows began with change 10, which the cloud has as revision 3. */
const begun: Version = { edit: 10, seen: [], revision: 3, dirty: false, sent: [] };
const after = (edit: number, more: Partial<Version> = {}): Version => ({
  ...begun,
  edit,
  seen: [10],
  dirty: true,
  ...more,
});
const sent = { dirty: false, revision: 4 };

/** What this window ends with was entered in it. */
function compare(mine: Version, theirs: Version, what = change): Meeting {
  const entered = { edit: mine.edit, changes: [what] };
  const own = mine.dirty ? entered : { ...entered, revision: mine.revision };
  const loaded = { payload: data, revision: 3, changes: [10] };
  return meet(mine, { ...theirs, data }, { own: mine === begun ? [] : [own], loaded });
}

it.each<[string, mine: Version, theirs: Version, Meeting['keeps'], revision: number]>([
  ['the other window changed something', begun, after(11), 'theirs', 3],
  ['it has yet to hear of a change here', after(11), begun, 'mine', 3],
  ['both changed something at once', after(12), after(11), 'both', 3],
  ['it sent what stands here', after(11), after(11, sent), 'same', 4],
  ['it has yet to hear that this was sent', after(11, sent), after(11), 'mine', 4],
  ['it goes on from what was sent here', after(12, sent), after(11, { revision: 4 }), 'theirs', 4],
  ['it has what the cloud had before', after(12, { revision: 5 }), after(11, sent), 'mine', 5],
])('%s', (_, mine, theirs, keeps, revision) => {
  expect(compare(mine, theirs)).toMatchObject({ keeps, revision, givesUp: false });
});

it('takes no newer revision over without what another device sent in it', () => {
  const mine = after(13, { seen: [10, 12], revision: 2 });
  const theirs = after(12, { seen: [10, 11], revision: 4 });
  expect(compare(mine, theirs)).toMatchObject({ keeps: 'mine', revision: 2 });
});

it('does again what the other window missed, and goes on from the changes of both', () => {
  expect(compare(after(12), after(11))).toMatchObject({ again: [change], from: [10, 11, 10, 12] });
});

it('puts no imported backup in the place of what another device sent', () => {
  const theirs = after(11, sent);
  expect(compare(after(12), theirs)).toMatchObject({ keeps: 'both', revision: 4 });
  const backup = replaceBy(data);
  expect(compare(after(12), theirs, backup)).toMatchObject({ keeps: 'mine', revision: 3 });
  expect(compare(after(12), after(11), backup)).toMatchObject({ keeps: 'both', revision: 3 });
});

it('goes on waiting for the answer to what was sent', () => {
  const mark = markOf({ payload: data, revision: 4 });
  expect(compare(after(11, { sent: [mark] }), after(11)).sent).toEqual([mark]);
});

it('tells when something is lost that an earlier browser left here', () => {
  const mine = after(12, { seen: [9], revision: 2 });
  expect(compare(mine, after(11))).toMatchObject({ keeps: 'both', revision: 3, givesUp: true });
});
