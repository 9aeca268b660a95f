import {
  MAX_BUNDLE_STOCK_COUNT,
  MIN_BUNDLE_STOCK_COUNT,
  MIN_COMPOSITION_PERCENTAGE,
} from '@/trade/baskets-stories/store/bundleLimits';

type Percentage = number | string;

const MAX_PERCENTAGE = 99;

/** For the placeholders of the texts */
export const STOCK_COUNTS = { min: MIN_BUNDLE_STOCK_COUNT, max: MAX_BUNDLE_STOCK_COUNT };

const toNumber = (percentage: Percentage) => Number(percentage) || 0;

export const isAllowedCount = (count: number) =>
  count >= MIN_BUNDLE_STOCK_COUNT && count <= MAX_BUNDLE_STOCK_COUNT;

export const isBelowMinimum = (percentage: Percentage) =>
  toNumber(percentage) < MIN_COMPOSITION_PERCENTAGE;

/** What a percentage field takes: a whole number below 100, or nothing. */
export const isTypable = (text: string) => /^\d*$/.test(text) && Number(text) <= MAX_PERCENTAGE;

export const getTotal = (percentages: readonly Percentage[]) =>
  percentages.map(toNumber).reduce((total, one) => total + one, 0);

/** The key of the first text that tells why the bundle can't be saved. */
export function findBundleProblem(percentages: readonly Percentage[], name: string) {
  if (percentages.length < MIN_BUNDLE_STOCK_COUNT) return 'min_stocks_error_text';
  if (percentages.length > MAX_BUNDLE_STOCK_COUNT) return 'max_stocks_error_text';
  if (percentages.some((one) => isBelowMinimum(one) || toNumber(one) >= 100))
    return 'set_valid_percentage_error_text';
  if (getTotal(percentages) !== 100) return 'total_percentage_error_text';
  return name.trim() ? undefined : 'name_error_text';
}
