import Big from 'big.js';

import { type OrderSideEnum, THRESHOLD } from '@/constants/money';
import { ExchangeEnum } from '@/constants/trade';
import type { MarketHours } from '@/store/trade-account/slice';
import { type Numeric, product, toDecimal } from '@/utils/decimal';

import { bidPriceRange, type PriceBand } from './bidPriceRange';
import { isInMarketHours } from './marketHours';
import { BID_SIZE_BY_EXCHANGE, getBidRange, getBidStepEntry } from './priceSteps';

/** A security's market as an order meets it. */
export interface Market {
  country: ExchangeEnum;
  orderSide: OrderSideEnum;
  stockPrice: number;
  isEtf?: boolean;
  /** The security's own price step. */
  minTradableValueIncr?: Numeric;
  marketHours?: MarketHours;
}

function getExchangeBand(market: Market) {
  const { country, stockPrice, minTradableValueIncr, isEtf, orderSide } = market;
  const hasBidSize = country === ExchangeEnum.SG || country === ExchangeEnum.HK;
  if (!hasBidSize && country !== ExchangeEnum.AU) return undefined;
  const bidSize = hasBidSize ? BID_SIZE_BY_EXCHANGE[country][isEtf ? 'ETF' : 'STOCK'] : undefined;
  return bidPriceRange(stockPrice, country, bidSize, minTradableValueIncr, isEtf, orderSide);
}

/** The band of limit prices. Where we set it ourselves, it is twice as wide outside the session. */
export function getThresholdValue(market: Market): Pick<PriceBand, 'lowerLimit' | 'upperLimit'> {
  const band = getExchangeBand(market);
  if (band) return band;
  const { stockPrice, marketHours } = market;
  const percent = THRESHOLD[stockPrice <= 25 ? 'sm' : stockPrice <= 50 ? 'md' : 'lg'];
  const reach = product(stockPrice, percent * (isInMarketHours(marketHours) ? 1 : 2)).div(100);
  return {
    lowerLimit: reach.neg().plus(stockPrice).toNumber(),
    upperLimit: reach.plus(stockPrice).toNumber(),
  };
}

/** The step that an entered price must keep, by its own size; empty where the exchange has none. */
export const getSteps = (enteredPrice: number, { country, isEtf = false }: Market): string =>
  getBidStepEntry(country, isEtf) ? String(getBidRange(enteredPrice, country, isEtf).stepSize) : '';

interface ContractCosts {
  available: Numeric;
  optionLotSize: Numeric;
  /** For each contract. */
  baseFee?: number;
  /** Of one order. */
  minimumFee?: number;
}

/** How many option contracts the money buys at this price, fees included. */
export function getMaxTradableUnits(limitPrice: Numeric, costs: ContractCosts): number {
  const { baseFee = 0, minimumFee = 0 } = costs;
  const money = toDecimal(costs.available) ?? new Big(0);
  const premium = product(limitPrice, costs.optionLotSize);
  if (premium.lte(0)) return 0;
  const whole = (units: Big) => Math.max(0, units.round(0, Big.roundDown).toNumber());
  const units = whole(money.div(premium.plus(baseFee)));
  if (product(baseFee, Math.max(1, units)).gt(minimumFee)) return units;
  return whole(money.minus(minimumFee).div(premium));
}
