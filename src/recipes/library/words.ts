import { say } from '../../language';
import { formatNumber } from '../../language/numbers';

/** A number as people write it, with at most two decimals. */
export const amountText = (value: number, decimals = 2): string => formatNumber(value, decimals);

export const excludedText = (): string =>
  say('Dit gerecht valt onder je uitsluitingen.', 'This dish falls under your exclusions.');
