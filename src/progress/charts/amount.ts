import { formatNumber } from '../../language/numbers';

/** With at most one decimal, and no minus before a zero. */
export const amount = (value: number): string => formatNumber(Math.round(value * 10) / 10 + 0);
