import { expect, it } from 'vitest';
import { TrainingCore } from '../logbook';
import { recordText } from './record';

it.each([
  ['8–12 herhalingen, “licht” 💪 \\u2013 é\n', true],
  ['Тренировка'.repeat(1000), false],
])(
  'stores %j so that it reads the same, in narrow characters when that is shorter',
  (name, narrow) => {
    const data = { ...TrainingCore.fresh(), recipeFavorites: [name] };
    const record = { data, revision: 3, dirty: true };
    const text = recordText(record);
    expect(JSON.parse(text)).toEqual(record);
    expect(/^[\0-\xff]*$/.test(text)).toBe(narrow);
  },
);
