import { say } from '../../language';
import { formatNumber } from '../../language/numbers';

/** A number as people write it, with at most two decimals. */
export const amountText = (value: number, decimals = 2): string => formatNumber(value, decimals);

export const excludedText = (): string =>
  say('Dit gerecht valt onder je uitsluitingen.', 'This dish falls under your exclusions.');

/** For whom a meal is cooked. */
export const eatersText = (
  adults: number,
  children: number,
): readonly [dutch: string, english: string] => [
  `${adults} volwassenen + ${children} kinderen`,
  `${adults} ${adults === 1 ? 'adult' : 'adults'} + ${children} ${children === 1 ? 'child' : 'children'}`,
];
