import { formatNumber } from '../../language/numbers';

/** A number as people write it, with at most two decimals. */
export const amountText = (value: number, decimals = 2): string => formatNumber(value, decimals);
