import { TavoI18n } from '.';

/** Rounded as it is written, so that 1.005 is halfway and 1.00499 is not. */
function round(size: number, decimals: number): number {
  const [whole = '', fraction = ''] = String(size).split('.');
  if (fraction.length <= decimals) return size;
  const kept = Number(whole + fraction.slice(0, decimals)) + (fraction[decimals]! >= '5' ? 1 : 0);
  return Number(`${kept}e-${decimals}`);
}

/**
 * A number as the platform writes it in the current language, with separated thousands and at most so
 * many decimals. The platform itself needs longer for its first number than Home for all the rest.
 */
export function formatNumber(value: number, decimals = 3): string {
  const size = Math.abs(value);
  if (!(size < 1e12) || (size > 0 && size < 1e-6))
    return value.toLocaleString(TavoI18n.locale(), { maximumFractionDigits: decimals });
  const [whole = '', fraction] = String(round(size, decimals)).split('.');
  const [thousands, point] = TavoI18n.language() === 'en' ? [',', '.'] : ['.', ','];
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, thousands);
  const sign = value < 0 || Object.is(value, -0) ? '-' : '';
  return `${sign}${grouped}${fraction ? point + fraction : ''}`;
}
