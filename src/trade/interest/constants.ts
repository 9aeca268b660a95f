/** Settled dollars earn interest from this amount on. */
export const FUNDS_THRESHOLD_IN_USD = 10_000;
/** From here on a customer counts as close to it. */
export const FUNDS_LOWER_THRESHOLD_IN_USD = 7000;

/** The stops of the earnings slider, in dollars. */
export const SLIDER_VALUES = [5000, 10_000, 20_000, 50_000, 100_000, 200_000, 500_000, 1_000_000];
export const DEFAULT_SLIDER_INDEX = 2;
