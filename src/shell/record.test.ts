import { expect, it } from 'vitest';
import { TrainingCore } from '../logbook';
import { recordText, writeLogbook } from './record';

it.each([
  ['8–12 herhalingen, “licht” 💪 \\u2013 é\n', true],
  ['Тренировка'.repeat(1000), false],
])(
  'stores %j so that it reads the same, in narrow characters when that is shorter',
  (name, narrow) => {
    const data = { ...TrainingCore.fresh(), recipeFavorites: [name] };
    const text = recordText(writeLogbook(data), { revision: 3, dirty: true });
    expect(JSON.parse(text)).toEqual({ data, revision: 3, dirty: true });
    expect(/^[\0-\xff]*$/.test(text)).toBe(narrow);
  },
);
