import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { type AssetClass, CRYPTO, DERIVATIVE, ExchangeEnum } from '@/constants/trade';
import type { MarketHours } from '@/store/trade-account/slice';

interface OrderNow {
  marketHours: MarketHours | undefined;
  orderSide: OrderSideEnum | undefined;
  orderType: ParsedOrderTypeEnum | undefined;
  assetCountry: string | undefined;
  assetClass: AssetClass | undefined;
}

/** The brokerage's times are UTC also where they don't say so. */
const instantOf = (time: string) => Date.parse(/Z$|[+-]\d\d:?\d\d$/.test(time) ? time : `${time}Z`);

const isNowBetween = (start: string, end: string) =>
  instantOf(start) < Date.now() && Date.now() < instantOf(end);

function isRefusedOnHoliday({ orderSide, orderType, assetCountry }: OrderNow) {
  if (orderType === ParsedOrderTypeEnum.STOP) return true;
  const canSaleWait = assetCountry !== ExchangeEnum.SG && assetCountry !== ExchangeEnum.AU;
  return (
    orderType === ParsedOrderTypeEnum.MARKET_SHARE &&
    (orderSide === OrderSideEnum.BUY || !canSaleWait)
  );
}

/** Whether such an order may be sent at this moment. One without a window may be at any time. */
export function isOrderAllowed(order: OrderNow): boolean {
  const { marketHours, orderSide, orderType, assetClass } = order;
  if (assetClass === CRYPTO) return true;
  // A contract's price at the next opening is anyone's guess, so only a limit waits for that.
  if (marketHours && assetClass === DERIVATIVE && orderType === ParsedOrderTypeEnum.MARKET_SHARE)
    return isInMarketHours(marketHours);
  if (marketHours?.isHoliday) return !isRefusedOnHoliday(order);
  const window =
    orderSide &&
    orderType &&
    marketHours?.orderSideAndTypeToAllowedTimeRangeMap?.[orderSide]?.[orderType];
  if (!window?.startTimeUTC || !window.endTimeUTC) return true;
  return isNowBetween(window.startTimeUTC, window.endTimeUTC);
}

/** While the regular session is open. */
export const isInMarketHours = (marketHours: MarketHours | undefined) =>
  marketHours !== undefined &&
  !marketHours.isHoliday &&
  isNowBetween(marketHours.startTimeUTC, marketHours.endTimeUTC);

/** While the exchange has stopped trading. A closed market isn't halted. */
export function isInHaltHours(marketHours: MarketHours | undefined) {
  const { haltStartTimeUTC: start, haltEndTimeUTC: end } = marketHours ?? {};
  return Boolean(start && end && isNowBetween(start, end));
}
