import { ParsedOrderTypeEnum } from '@/constants/money';

type OrderType = ParsedOrderTypeEnum | undefined;

export const hasLimitPrice = (type: OrderType) =>
  type === ParsedOrderTypeEnum.LIMIT || type === ParsedOrderTypeEnum.ODD_LOT_LIMIT;

/** These wait for a price. */
export const hasTimeInForce = (type: OrderType) =>
  hasLimitPrice(type) || type === ParsedOrderTypeEnum.STOP;

/** These name a number of units, the others an amount of money. */
export const hasQuantity = (type: OrderType) =>
  hasTimeInForce(type) || type === ParsedOrderTypeEnum.MARKET_SHARE;
