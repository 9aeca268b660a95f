import Big from 'big.js';

import { NO_OF_DECIMAL } from '@/constants/money';
import { ExchangeEnum } from '@/constants/trade';
import { renderQuantity, truncateDecimals } from '@/localisation/amounts';
import { type Numeric, product, toDecimal } from '@/utils/decimal';

/** Cut to the decimals that the forms take; 0 without a holding. */
export const getSellableUnits = (sellableUnits: Numeric): number =>
  Math.max(0, truncateDecimals(sellableUnits, NO_OF_DECIMAL.CRYPTO_TRADE_VALUE) ?? 0);

/** Also when the holding has more decimals than the form shows. */
export function isSellingAll(quantity: Numeric, sellableUnits: Numeric): boolean {
  const units = getSellableUnits(sellableUnits);
  return units > 0 && getSellableUnits(quantity) === units;
}

interface Traded {
  country: ExchangeEnum;
  /** A basket has none. */
  minTradableUnitsIncr?: Numeric;
}

/** Then some of an amount is left over. */
export function buysWholeUnits({ country, minTradableUnitsIncr }: Traded): boolean {
  const step = toDecimal(minTradableUnitsIncr);
  return step ? step.gte(1) : country !== ExchangeEnum.US;
}

/** "100, 200, 300" */
export const getIncExamples = (increment: Numeric, count = 3) =>
  Array.from({ length: count }, (_, index) => renderQuantity(product(increment, index + 1))).join(
    ', ',
  );

/** The smallest multiple that isn't below the value. */
export function getNextMultiple(value: Numeric, multiple: Numeric): number {
  const number = toDecimal(value) ?? new Big(0);
  const step = toDecimal(multiple);
  if (!step?.gt(0)) return number.toNumber();
  const excess = number.mod(step);
  return number
    .minus(excess)
    .plus(excess.gt(0) ? step : 0)
    .toNumber();
}

interface CryptoMinimum {
  minTradableUnitsSize?: Numeric;
  /** In percent, for the price's moving. */
  minTradableValueBuffer?: Numeric;
  roundingMultiple?: Numeric;
  stockPrice: Numeric;
}

/** The round amount that is sure to buy the smallest quantity. */
export function getMinCryptoTradeValue(crypto: CryptoMinimum): number {
  const worth = product(crypto.minTradableUnitsSize, crypto.stockPrice);
  const buffered = worth.plus(product(worth, crypto.minTradableValueBuffer).div(100));
  return getNextMultiple(buffered, crypto.roundingMultiple ?? 0.01);
}
