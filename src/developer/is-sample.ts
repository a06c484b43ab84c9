import type { Logbook } from '../logbook/types';

export const SAMPLE = 'tavomi-sample-v1';
export const SAMPLE_ID = 'tvdev_';

/** Made by the developer mode, not noted by anyone. */
export const isSample = (record: { devSample?: unknown; id?: unknown } | null): boolean =>
  record?.devSample === SAMPLE || String(record?.id ?? '').startsWith(SAMPLE_ID);

/** Sample data fills these lists too, and both are short enough to be gone through at every drawing. */
export const holdsSamples = ({ agenda, activities }: Logbook): boolean =>
  agenda?.meals.some(isSample) === true || activities?.some(isSample) === true;
