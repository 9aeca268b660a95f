import Big from 'big.js';

import {
  LIMIT_TRIGGER_PRICE_MARGIN,
  NO_OF_DECIMAL,
  OrderBuyOptionEnum,
  OrderSideEnum,
  ParsedOrderTypeEnum,
} from '@/constants/money';
import { type AssetClass, ExchangeEnum } from '@/constants/trade';
import { convertExpToDpString, truncateDecimals } from '@/localisation/amounts';
import type { MarketHours } from '@/store/trade-account/slice';
import { isOddLotListed } from '@/trade/orders/entry/gates/orderTypeRows';
import { isOrderAllowed } from '@/trade/orders/rules/marketHours';
import { incrementIfInvalid, PRICE_DECIMALS } from '@/trade/orders/rules/priceSteps';
import { getNextMultiple, getSellableUnits } from '@/trade/orders/rules/quantities';
import { getAllowedOrders } from '@/trade/orders/store/orderTypes';
import type { TradableSecurity } from '@/trade/security/store/records';
import { type Numeric, product, toDecimal } from '@/utils/decimal';

const { LIMIT, MARKET_VALUE, ODD_LOT_LIMIT, RECURRING_MARKET_VALUE } = ParsedOrderTypeEnum;

/** Far enough from the price that its next tick doesn't pass the trigger. */
const TRIGGER_DISTANCE = 0.01;
const CENT = 0.01;

type Stock = Pick<TradableSecurity, 'country'> & Partial<TradableSecurity>;

interface Trade {
  stock: Stock;
  orderSide: OrderSideEnum;
}

export const isOddLotOffered = (
  { stock, orderSide, assetClass }: Trade & { assetClass: AssetClass },
  hasOddLots: boolean,
) =>
  isOddLotListed(stock, hasOddLots) &&
  getAllowedOrders(stock.country, orderSide, assetClass).includes(ODD_LOT_LIMIT);

interface Opening extends Trade {
  assetClass: AssetClass;
  initialOrderType?: ParsedOrderTypeEnum;
  initialQuantity?: number;
  orderBuyOption?: OrderBuyOptionEnum;
  /** What the customer chose last for this side. */
  rememberedType?: ParsedOrderTypeEnum;
  marketHours?: MarketHours;
  isFractionable: boolean;
  hasOddLots: boolean;
}

export function getInitialOrderType(opening: Opening): ParsedOrderTypeEnum {
  const { stock, orderSide, assetClass, initialOrderType, rememberedType, marketHours } = opening;
  if (orderSide === OrderSideEnum.BUY && opening.orderBuyOption === OrderBuyOptionEnum.RECURRING)
    return RECURRING_MARKET_VALUE;

  // A quantity that the caller has worked out comes with the type that takes it.
  const prescribed = opening.initialQuantity === undefined ? undefined : initialOrderType;
  const wanted = prescribed ?? rememberedType ?? initialOrderType ?? MARKET_VALUE;
  const isClosed = !isOrderAllowed({
    marketHours,
    orderSide,
    orderType: wanted,
    assetCountry: stock.country,
    assetClass,
  });
  const lacksFractions = wanted === MARKET_VALUE && !opening.isFractionable;
  const isUnavailable =
    (stock.country === ExchangeEnum.US && (isClosed || lacksFractions)) ||
    (wanted === ODD_LOT_LIMIT && !isOddLotOffered(opening, opening.hasOddLots));

  const allowed = getAllowedOrders(stock.country, orderSide, assetClass);
  if (!isUnavailable && allowed.includes(wanted)) return wanted;
  return allowed.includes(LIMIT) ? LIMIT : (allowed[0] ?? LIMIT);
}

const cut = (value: Numeric, decimals: number) =>
  convertExpToDpString(truncateDecimals(value, decimals));

interface Priced extends Trade {
  price?: Numeric;
  initialLimitPrice?: number;
}

export function getDefaultLimitPrice({ stock, orderSide, price, initialLimitPrice }: Priced) {
  const base = toDecimal(initialLimitPrice ?? price);
  if (!base?.gt(0)) return '';
  const { country } = stock;
  const decimals = PRICE_DECIMALS[country];
  switch (country) {
    case ExchangeEnum.AU:
      return cut(incrementIfInvalid(base.toNumber(), country), decimals);
    case ExchangeEnum.CRYPTO:
      return cut(getNextMultiple(base, stock.minTradableValueIncr), decimals);
    case ExchangeEnum.US: {
      const margin = new Big(LIMIT_TRIGGER_PRICE_MARGIN);
      const limit = orderSide === OrderSideEnum.BUY ? base.minus(margin) : base.plus(margin);
      // A price of a few cents has no room for the margin.
      return cut(limit.gte(CENT) ? limit : base, decimals);
    }
    case ExchangeEnum.SG:
    case ExchangeEnum.HK:
    case ExchangeEnum.UCITS:
      return cut(base, decimals);
  }
}

/** A stop buys above the price and sells below it. */
export function getDefaultTriggerPrice({ orderSide, price }: Priced) {
  if (!toDecimal(price)?.gt(0)) return '';
  const trigger =
    orderSide === OrderSideEnum.BUY
      ? getNextMultiple(product(price, 1 + TRIGGER_DISTANCE), CENT)
      : product(price, 1 - TRIGGER_DISTANCE);
  return cut(trigger, NO_OF_DECIMAL.TRADE_VALUE);
}

interface Sized extends Trade {
  initialQuantity?: number;
  holding?: { sellableUnits: Numeric };
}

/** Lots differ from one Hong Kong security to the next, so the form proposes one. */
export function getDefaultQuantity({ stock, orderSide, initialQuantity, holding }: Sized) {
  if (initialQuantity !== undefined) return convertExpToDpString(initialQuantity);
  const lot = toDecimal(stock.minTradableUnitsSize);
  if (stock.country !== ExchangeEnum.HK || !lot?.gt(0)) return '';
  const sellable = orderSide === OrderSideEnum.SELL ? getSellableUnits(holding?.sellableUnits) : 0;
  return convertExpToDpString(sellable > 0 && lot.gt(sellable) ? sellable : lot);
}
