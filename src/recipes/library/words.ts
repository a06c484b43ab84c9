import { TavoI18n } from '../../language';

/** A number as people write it, with at most two decimals. */
export const amountText = (value: number, decimals = 2): string =>
  value.toLocaleString(TavoI18n.locale(), { maximumFractionDigits: decimals });
