/*
 * Checks the rate line for several rates, a base that has no others, and missing input.
 */
import { getConversionRateString } from './getConversionRateString';

/**
 * The base's own rate is included to show that it is left out.
 */
const RATES = { USD: { SGD: 1.345678, USD: 1, HKD: 7.8 }, SGD: { SGD: 1 } };

test.each([
  [RATES, 'USD', '1 USD = 1.3456 SGD / 7.8 HKD'],
  [{ USD: { HKD: 7.79999, SGD: 1.3 } }, 'USD', '1 USD = 7.7999 HKD / 1.3 SGD'],
  [RATES, 'SGD', '1 SGD = '],
  [RATES, 'AUD', ''],
  [RATES, null, ''],
  [undefined, 'USD', ''],
])('%j from %s reads "%s"', (rates, base, text) =>
  expect(getConversionRateString(rates, base)).toBe(text),
);
