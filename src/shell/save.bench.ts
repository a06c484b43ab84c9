import { bench, describe } from 'vitest';
import { copy } from '../ground/settled';
import { TrainingCore } from '../logbook';
import { sampleLogbook } from '../logbook/sample';
import { accountKey, writeLogbook } from './record';
import { seal } from './seal';
import { startState } from './state';
import { createSync } from './sync';

const values = new Map<string, string>();
const shell = startState();
const { save } = createSync(shell, {
  storage: {
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, text) => void values.set(key, text),
    removeItem: (key) => void values.delete(key),
  },
  cloud: {
    read: () => new Promise(() => {}),
    revision: () => new Promise(() => {}),
    write: () => new Promise(() => {}),
  },
  consent: {
    ask: () => new Promise(() => {}),
    prepare: () => new Promise(() => {}),
    restricted: () => false,
  },
  showStatus: () => {},
  draw: () => {},
  notify: () => {},
  report: () => {},
  pauseTraining: () => {},
  wipe: async () => {},
  leave: () => {},
  changed: (logbook) => logbook,
  tell: () => {},
});
shell.user = { id: 'ada', email: 'ada@example.nl' };
shell.key = accountKey('ada');
shell.state = TrainingCore.migrate(JSON.parse(JSON.stringify(sampleLogbook())));
let kg = 70;

describe('the largest logbook', () => {
  bench('save one change: check, size and the write on this device', () => {
    const next = copy(shell.state);
    kg = kg === 70 ? 71 : 70;
    next.weights.push({ date: '2020-01-01', kg });
    TrainingCore.validate(next);
    const written = writeLogbook(next);
    // What is not built has no version of its own to seal with.
    seal(written.pieces.map(({ text }) => text).join(''), '', 'measured');
    if (!written.fits) throw new Error('Too large');
    next.weights.pop();
    shell.state = next;
    save([], written);
  });
});
