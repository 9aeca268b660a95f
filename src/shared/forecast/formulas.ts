import type { ForecastKind, ForecastRateTable } from '@/wealth/catalogue/store/records';

/** @public */
export const months = [
  'Jan',
  'Feb',
  'Mar',
  'Apr',
  'May',
  'Jun',
  'Jul',
  'Aug',
  'Sep',
  'Oct',
  'Nov',
  'Dec',
] as const;

/** The lump sum, then twelve months. */
export const FIRST_YEAR_STEPS = 13;

type Rates = ForecastRateTable | null | undefined;
type Risk = number | string;

/** In percent a year. */
const rateOf = (rates: Rates, risk: Risk, scenario: ForecastKind, year: number) =>
  rates?.[risk]?.[scenario]?.[year];

/** The amount after so many steps of the first year. Without a rate for that year it is 0. */
export function calculateForecastAmountFirstYear(
  rates: Rates,
  lumpSum: number,
  monthly: number,
  steps: number,
  risk: Risk,
  scenario: ForecastKind,
  startYear: number,
): number {
  const rate = rateOf(rates, risk, scenario, startYear);
  if (rate == null || steps <= 0) return 0;
  let amount = lumpSum;
  for (let step = 1; step < steps; step += 1) {
    // The first deposit comes too late for its month's interest.
    const earning = step === 1 ? amount : amount + monthly;
    amount = amount + monthly + (earning * rate) / 1200;
  }
  return Math.floor(amount);
}

/** The amount after so many years. A later year without a rate adds neither deposits nor growth. */
export function calculateForecastAmount(
  rates: Rates,
  lumpSum: number,
  monthly: number,
  years: number,
  risk: Risk,
  scenario: ForecastKind,
  startYear: number,
): number {
  if (years <= 0) return Math.floor(lumpSum);
  let amount = calculateForecastAmountFirstYear(
    rates,
    lumpSum,
    monthly,
    FIRST_YEAR_STEPS,
    risk,
    scenario,
    startYear,
  );
  for (let year = 1; year < years; year += 1) {
    const rate = rateOf(rates, risk, scenario, startYear + year);
    if (rate) amount = (amount + 12 * monthly) * (1 + rate / 100);
  }
  return Math.floor(amount);
}

const forScenario =
  (scenario: ForecastKind) =>
  (rates: Rates, lumpSum: number, monthly: number, years: number, risk: Risk, startYear: number) =>
    calculateForecastAmount(rates, lumpSum, monthly, years, risk, scenario, startYear);

export const calculateConservativeForecastAmount = forScenario('conservative');
export const calculateLikelyForecastAmount = forScenario('likely');
export const calculateOptimisticForecastAmount = forScenario('optimistic');
