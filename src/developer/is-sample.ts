import type { Logbook } from '../logbook/types';

export const SAMPLE = 'tavomi-sample-v1';
export const SAMPLE_ID = 'tvdev_';

/** Made by the developer mode, not noted by anyone. */
export const isSample = (record: { devSample?: unknown; id?: unknown } | null): boolean =>
  record?.devSample === SAMPLE || String(record?.id ?? '').startsWith(SAMPLE_ID);

/** Sample data holds a planned meal for every day, so no long list has to be gone through. */
export const holdsSamples = ({ agenda, sessions }: Logbook): boolean =>
  agenda?.meals.some(isSample) === true || sessions.some(isSample);
