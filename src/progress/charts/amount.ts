import { numberText } from '../../kit/numbers';

/** With at most one decimal, and no minus before a zero. */
export const amount = (value: number): string => numberText(Math.round(value * 10) / 10 + 0);
