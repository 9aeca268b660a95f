import { NO_OF_DECIMAL, OrderSideEnum, PRICE_STEPS } from '@/constants/money';
import { ExchangeEnum } from '@/constants/trade';
import { captureMessage } from '@/services/crashReporting';
import { type Numeric, toDecimal } from '@/utils/decimal';

export interface BidStepEntry {
  /** The step of each band, from the first number of its key up to below the second; ascending. */
  bidSteps: Readonly<Record<string, number>>;
  /** How far a limit price may be from the price. */
  bidRange: {
    bidSize: number;
    bidSizeType: 'UNIT' | 'PERCENTAGE';
    /** Steps by which a buy may lie above the price and a sale below it. */
    limitBidSize?: number;
  };
  isStrictBid: boolean;
  /** Of the price, on each side of it, where the exchange isn't strict. */
  offset?: number;
}

/** Steps on each side of the price. */
export const BID_SIZE_BY_EXCHANGE = {
  SG: { ETF: 30, STOCK: 30 },
  HK: { ETF: 24, STOCK: 24 },
} as const;

const strict = (exchange: 'SG' | 'HK', bidRange: BidStepEntry['bidRange']): BidStepEntry => ({
  bidSteps: PRICE_STEPS[exchange],
  bidRange,
  isStrictBid: true,
});
const australian: BidStepEntry = {
  bidSteps: PRICE_STEPS.AU,
  bidRange: { bidSize: 50, bidSizeType: 'PERCENTAGE' },
  isStrictBid: false,
};

const BID_STEP_TABLE: Partial<
  Record<ExchangeEnum, Partial<Record<'ETF' | 'STOCK', BidStepEntry>>>
> = {
  SG: {
    STOCK: strict('SG', { bidSize: BID_SIZE_BY_EXCHANGE.SG.STOCK, bidSizeType: 'UNIT' }),
    ETF: strict('SG', { bidSize: 10, bidSizeType: 'PERCENTAGE' }),
  },
  HK: {
    STOCK: strict('HK', { bidSize: BID_SIZE_BY_EXCHANGE.HK.STOCK, bidSizeType: 'UNIT' }),
    ETF: strict('HK', {
      bidSize: 5,
      bidSizeType: 'PERCENTAGE',
      limitBidSize: BID_SIZE_BY_EXCHANGE.HK.ETF,
    }),
  },
  AU: { STOCK: australian, ETF: australian },
};

/** Decimals that a price may have. */
export const PRICE_DECIMALS: Readonly<Record<ExchangeEnum, number>> = {
  US: NO_OF_DECIMAL.TRADE_VALUE,
  UCITS: NO_OF_DECIMAL.TRADE_VALUE,
  SG: NO_OF_DECIMAL.SGX_TRADE_VALUE,
  HK: NO_OF_DECIMAL.HKEX_TRADE_VALUE,
  AU: NO_OF_DECIMAL.ASX_TRADE_VALUE,
  CRYPTO: NO_OF_DECIMAL.CRYPTO_TRADE_VALUE,
};

export const fixDecimal = (value: Numeric, exchange: ExchangeEnum) =>
  toDecimal(value)?.toFixed(PRICE_DECIMALS[exchange]) ?? '';

export interface BidRange {
  lowerLimit: number;
  upperLimit: number;
  stepSize: number;
}

const DEFAULT_RANGE: BidRange = { lowerLimit: 0.0001, upperLimit: Infinity, stepSize: 0.01 };

export const getBidStepEntry = (exchange: ExchangeEnum, isEtf: boolean) =>
  BID_STEP_TABLE[exchange]?.[isEtf ? 'ETF' : 'STOCK'];

export const getBands = ({ bidSteps }: BidStepEntry): BidRange[] =>
  Object.entries(bidSteps).map(([key, stepSize]) => {
    const [low, high] = key.split('-');
    return { lowerLimit: Number(low), upperLimit: Number(high), stepSize };
  });

export const holdsPrice = (price: number) => (band: BidRange) =>
  band.lowerLimit <= price && price < band.upperLimit;

/** The band that a price lies in. */
export function getBidRange(price: number, exchange: ExchangeEnum, isEtf = false): BidRange {
  const entry = getBidStepEntry(exchange, isEtf);
  const band = entry && getBands(entry).find(holdsPrice(price));
  if (entry && !band) captureMessage('No valid bid range found', { price, exchange, isEtf });
  return band ?? DEFAULT_RANGE;
}

const snap =
  (direction: 'up' | 'down') =>
  (value: number, exchange: ExchangeEnum | undefined, step?: Numeric, isEtf = false): number => {
    const price = toDecimal(value);
    if (!exchange || !price) return value;
    const ownStep = toDecimal(step);
    const band = ownStep?.gt(0)
      ? { lowerLimit: 0, stepSize: ownStep }
      : getBidRange(value, exchange, isEtf);
    // The default range begins at the smallest price, which isn't one of its steps.
    const origin = band === DEFAULT_RANGE ? 0 : band.lowerLimit;
    const excess = price.minus(origin).mod(band.stepSize);
    const below = price.minus(excess);
    return (direction === 'up' && excess.gt(0) ? below.plus(band.stepSize) : below).toNumber();
  };

/** Up onto the next step, unless it is on one. A given step takes the place of the exchange's. */
export const incrementIfInvalid = snap('up');
/** Down onto the next step, unless it is on one. */
export const decrementIfInvalid = snap('down');

/** The price with a buffer for its moving against the customer. */
export function adjustStockPrice(
  price: number,
  percent: Numeric,
  exchange: ExchangeEnum | undefined,
  side: OrderSideEnum | undefined,
  step?: Numeric,
): number {
  const buffer = toDecimal(percent);
  const base = toDecimal(price);
  if (exchange === ExchangeEnum.CRYPTO || !side || !base || !buffer || buffer.eq(0)) return price;
  const distance = base.times(buffer).div(100);
  const widened = side === OrderSideEnum.BUY ? base.plus(distance) : base.minus(distance);
  return decrementIfInvalid(widened.toNumber(), exchange, step);
}

/** Whether the price is a whole multiple of its step. Without a step any price is. */
export function validateBidPrice(
  price: Numeric,
  exchange: ExchangeEnum,
  step?: Numeric,
  isEtf = false,
): boolean {
  const value = toDecimal(price);
  if (!value) return false;
  const ownStep = toDecimal(step);
  if (ownStep?.gt(0)) return value.mod(ownStep).eq(0);
  if (!getBidStepEntry(exchange, isEtf)) return true;
  return value.mod(getBidRange(value.toNumber(), exchange, isEtf).stepSize).eq(0);
}
