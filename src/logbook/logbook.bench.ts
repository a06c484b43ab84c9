/*
 * Measures two costs on the sample logbook: validating a freshly parsed value whole, and copying a
 * migrated one, changing its last weigh-in and validating that.
 */
import { bench, describe } from 'vitest';
import { copy } from '../ground/settled';
import { TrainingCore } from '.';
import { sampleLogbook } from './sample';

const text = JSON.stringify(sampleLogbook());
const megabytes = (new TextEncoder().encode(text).length / 1e6).toFixed(2);

// Only what `migrate` read is remembered: this one is looked at whole, every time.
const unknown: unknown = JSON.parse(text);
const stored = TrainingCore.migrate(JSON.parse(text));
let kg = 70;

describe(`a logbook of ${megabytes} MB`, () => {
  bench('check all of it', () => {
    TrainingCore.validate(unknown);
  });

  bench('copy it, change one weigh-in and check it', () => {
    const next = copy(stored);
    // Alternates 71 and 70, so two runs in a row differ.
    kg = kg === 70 ? 71 : 70;
    next.weights.at(-1)!.kg = kg;
    TrainingCore.validate(next);
  });
});
