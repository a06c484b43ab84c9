import { bench } from 'vitest';
import { copy, settle } from '../ground/settled';
import { TrainingCore } from '../logbook';
import { sampleLogbook } from '../logbook/sample';

let state = settle(() => TrainingCore.migrate(JSON.parse(JSON.stringify(sampleLogbook()))));
state.drafts.A = TrainingCore.draft('A', state);

bench('tick a set in the largest logbook, up to the drawing', () => {
  const next = copy(state);
  const [row] = next.drafts.A!.sets[0]!.rows;
  row!.done = !row!.done;
  state = settle(() => TrainingCore.validate(next));
});
