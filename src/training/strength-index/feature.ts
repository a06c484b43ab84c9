/*
 * Connects the benchmark button and the benchmarks prompt to their code; the chooser dialog is
 * behind a dynamic import, while the automatic choice is imported directly.
 */
import { later } from '../../kit/later';
import { within } from '../../modules/app';
import type { Feature } from '../../modules/feature';
import { chooseBenchmarks } from './automatic';

const part = later(() => import('./chooser'));

/** The three exercises by which strength is measured. */
export const feature = {
  presses: { 'data-strength-benchmarks': within(part, ({ openBenchmarks }) => openBenchmarks()) },
  prompts: { benchmarks: chooseBenchmarks },
} as const satisfies Feature;
