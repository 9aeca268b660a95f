/*
 * Holds the slider's limits by country and works out what a guaranteed rate earns on an amount. At
 * 2.7 percent, 100,000 over 33 days earns 100,000 * 2.7 * 33 / 36,500 = 244.11. Without `days` the
 * term's months are spread over 365 days, so 12 months count as 365.
 */
import Big from 'big.js';

import { COUNTRIES, type Country } from '@/constants/countries';
import type { GuaranteedRate } from '@/wealth/catalogue/store/records';

export interface CalculatorSettings {
  MAX_SLIDE_VALUE: number;
  SLIDE_STEP_SIZE: number;
  DEFAULT_SLIDE_VALUE: number;
}

/**
 * Partial, so a lookup for a country that isn't listed gives undefined.
 */
export const CALCULATOR_SETTINGS: Partial<Record<Country, CalculatorSettings>> = {
  [COUNTRIES.SG]: {
    MAX_SLIDE_VALUE: 250_000,
    SLIDE_STEP_SIZE: 10_000,
    DEFAULT_SLIDE_VALUE: 100_000,
  },
  [COUNTRIES.HK]: {
    MAX_SLIDE_VALUE: 2_500_000,
    SLIDE_STEP_SIZE: 50_000,
    DEFAULT_SLIDE_VALUE: 1_000_000,
  },
};

/** Simple interest for the term's share of a year, day by day as it is paid. */
export const returnOverTerm = (
  amount: number,
  { value, lockInPeriod, days = (lockInPeriod * 365) / 12 }: GuaranteedRate,
) =>
  new Big(amount)
    .times(value)
    .times(days)
    .div(100 * 365)
    .toNumber();
