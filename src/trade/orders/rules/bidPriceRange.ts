import { OrderSideEnum } from '@/constants/money';
import type { ExchangeEnum } from '@/constants/trade';
import { type Numeric, product, toDecimal } from '@/utils/decimal';

import {
  type BidRange,
  type BidStepEntry,
  decrementIfInvalid,
  fixDecimal,
  getBands,
  getBidStepEntry,
  holdsPrice,
  incrementIfInvalid,
} from './priceSteps';

type Price = number | string;

/** The limit prices that an exchange takes. */
export interface PriceBand {
  lowerLimit: Price;
  upperLimit: Price;
  defaultPrice: Record<OrderSideEnum, Price>;
  /** Two where the band crosses into prices with another step; that of the lower prices first. */
  steps: number[];
  /** Where the second step begins, or 0. */
  borderValue?: number;
}

/** How far the band reaches on one side of the price. */
type Reach = { steps: number } | { amount: number };

const DEFAULT_OFFSET = 0.5;

/** Nothing where neither the exchange nor the security has steps. */
export function bidPriceRange(
  price: number,
  exchange: ExchangeEnum,
  stepCount?: number,
  priceIncrement?: Numeric,
  isEtf = false,
  side: OrderSideEnum = OrderSideEnum.BUY,
): PriceBand | undefined {
  const entry = getBidStepEntry(exchange, isEtf);
  if (!entry) return bandByIncrement(price, priceIncrement, stepCount);
  const bands = getBands(entry);
  const index = bands.findIndex(holdsPrice(price));
  const band = bands[index];
  if (!band) return undefined;

  if (!entry.isStrictBid) {
    const offset = product(price, entry.offset ?? DEFAULT_OFFSET);
    return {
      lowerLimit: incrementIfInvalid(offset.neg().plus(price).toNumber(), exchange, null, isEtf),
      upperLimit: decrementIfInvalid(offset.plus(price).toNumber(), exchange, null, isEtf),
      defaultPrice: { BUY: price, SELL: price },
      steps: [band.stepSize],
    };
  }

  const neighbours = { previous: bands[index - 1] ?? band, next: bands[index + 1] ?? band };
  const { lower, upper, steps, borderValue } = strictBand(price, side, entry, band, neighbours);
  const stepDown = price === band.lowerLimit ? (steps[0] ?? 0) : band.stepSize;
  return {
    lowerLimit: fixDecimal(lower, exchange),
    upperLimit: fixDecimal(upper, exchange),
    defaultPrice: {
      BUY: fixDecimal(price - stepDown, exchange),
      SELL: fixDecimal(price + band.stepSize, exchange),
    },
    steps,
    borderValue,
  };
}

function bandByIncrement(price: number, increment: Numeric, stepCount = 0): PriceBand | undefined {
  const step = toDecimal(increment);
  if (!step?.gt(0)) return undefined;
  const at = (steps: number) => step.times(steps).plus(price).toFixed(3);
  return {
    lowerLimit: at(-stepCount),
    upperLimit: at(stepCount),
    defaultPrice: { BUY: at(-1), SELL: at(1) },
    steps: [step.toNumber()],
  };
}

/** What binary fractions leave behind must not cost a step. */
const tidy = (value: number) => Number(value.toFixed(9));
const inWholeSteps = (amount: number, step: number) => Math.floor(tidy(amount / step)) * step;

const within = (reach: Reach, step: number) =>
  tidy('steps' in reach ? reach.steps * step : inWholeSteps(reach.amount, step));

/** What is left of the reach after the distance to a border, in the steps behind that border. */
const beyond = (reach: Reach, distance: number, step: number, otherStep: number) =>
  'steps' in reach
    ? otherStep * (reach.steps - distance / step)
    : inWholeSteps(reach.amount - distance, otherStep);

function strictBand(
  price: number,
  side: OrderSideEnum,
  { bidRange: { bidSize, bidSizeType, limitBidSize } }: BidStepEntry,
  { lowerLimit: low, upperLimit: high, stepSize: step }: BidRange,
  { previous, next }: Record<'previous' | 'next', BidRange>,
) {
  const isInSteps = bidSizeType === 'UNIT';
  const usual: Reach = isInSteps ? { steps: bidSize } : { amount: (price * bidSize) / 100 };
  const limited = !isInSteps && limitBidSize ? { steps: limitBidSize } : usual;
  const [down, up] = side === OrderSideEnum.BUY ? [usual, limited] : [limited, usual];

  let lower = tidy(price - within(down, step));
  let upper = tidy(price + within(up, step));
  let steps = [step];
  let borderValue = 0;
  if (lower < low && lower <= 0) lower = low;
  else if (lower < low) {
    lower = low - beyond(down, price - low, step, previous.stepSize);
    steps = [previous.stepSize, step];
    borderValue = low;
  }
  if (upper > high) {
    upper = high + beyond(up, high - price, step, next.stepSize);
    steps = [step, next.stepSize];
    borderValue = high;
  }
  return { lower, upper, steps, borderValue };
}
