import {
  ALLOWED_ORDERS,
  OrderSideEnum,
  OrderTypeEnum,
  type ParsedOrderTypeEnum,
} from '@/constants/money';
import type { AssetClass, ExchangeEnum } from '@/constants/trade';
import { captureMessage } from '@/services/crashReporting';

/** Recurring buys and odd lots by value have requests of their own. */
const wireTypes: Readonly<Partial<Record<ParsedOrderTypeEnum, OrderTypeEnum>>> = {
  MARKET_SHARE: OrderTypeEnum.MARKET,
  MARKET_VALUE: OrderTypeEnum.MARKET,
  LIMIT: OrderTypeEnum.LIMIT,
  STOP: OrderTypeEnum.STOP,
  ODD_LOT_LIMIT: OrderTypeEnum.ODD_LOT_LIMIT,
  EXERCISE_DERIVATIVE: OrderTypeEnum.EXERCISE_DERIVATIVE,
};

/** The type as the brokerage gets it. */
export const getOriginalOrderType = (type: ParsedOrderTypeEnum) => wireTypes[type];

/** The types on offer; those of US shares where nothing is known of the market or the asset. */
export function getAllowedOrders(
  exchange: ExchangeEnum,
  orderSide: OrderSideEnum | undefined,
  assetClass: AssetClass,
): readonly ParsedOrderTypeEnum[] {
  const allowed = orderSide && ALLOWED_ORDERS[exchange]?.[assetClass]?.[orderSide];
  if (allowed) return allowed;
  captureMessage(
    `ERROR: Allowed orders not found for exchange: ${exchange} and orderSide: ${orderSide}`,
  );
  return ALLOWED_ORDERS.US.EQUITY[orderSide ?? OrderSideEnum.BUY];
}
