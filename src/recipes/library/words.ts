/*
 * Turns recipe numbers and counts into the words that recipe screens show. Amounts go through
 * formatNumber and the exclusion message is already put in one language by say, whereas the unit
 * names and the line about eaters come back as a Dutch and English pair, so their caller still has
 * to pick one. Nothing here keeps state.
 */
import { say } from '../../language';
import { formatNumber } from '../../language/numbers';
import type { YieldUnit } from '../catalogue/words';

/** A number as people write it, with at most two decimals. */
export const amountText = (value: number, decimals = 2): string => formatNumber(value, decimals);

/**
 * A function and not a constant, so that say picks the language at each call instead of once when
 * the module loads.
 */
export const excludedText = (): string =>
  say('Dit gerecht valt onder je uitsluitingen.', 'This dish falls under your exclusions.');

/** One of what a snack makes. */
export const oneOf: Readonly<Record<string, readonly [dutch: string, english: string]>> = {
  porties: ['portie', 'portion'],
  'stukken / porties': ['stuk / portie', 'piece / serving'],
  koekjes: ['koekje', 'cookie'],
  bites: ['bite', 'bite'],
  balletjes: ['balletje', 'ball'],
  muffins: ['muffin', 'muffin'],
  potjes: ['potje', 'jar'],
  truffels: ['truffel', 'truffle'],
  dadels: ['dadel', 'date'],
  broodjes: ['broodje', 'roll'],
  stukken: ['stuk', 'piece'],
  glaasjes: ['glaasje', 'glass'],
  crackers: ['cracker', 'cracker'],
  hapjes: ['hapje', 'bite'],
  rolletjes: ['rolletje', 'roll'],
} satisfies Record<Exclude<YieldUnit, 'volwassen porties'>, [string, string]>;

/** For whom a meal is cooked. */
export const eatersText = (
  adults: number,
  children: number,
): readonly [dutch: string, english: string] => [
  `${adults} ${adults === 1 ? 'volwassene' : 'volwassenen'} + ${children} ${children === 1 ? 'kind' : 'kinderen'}`,
  `${adults} ${adults === 1 ? 'adult' : 'adults'} + ${children} ${children === 1 ? 'child' : 'children'}`,
];
