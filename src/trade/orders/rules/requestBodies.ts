import { OrderSideEnum, ParsedOrderTypeEnum, type TimeInForceEnum } from '@/constants/money';
import type { ExchangeEnum } from '@/constants/trade';
import type { OrderRequest } from '@/store/trade-account/orderThunks';
import { getOriginalOrderType } from '@/trade/orders/store/orderTypes';
import { type Numeric, toDecimal } from '@/utils/decimal';

import { isSellingAll } from './quantities';

/** What the requests take of an order form. */
interface OrderTermsValues {
  orderType: ParsedOrderTypeEnum;
  quantity?: Numeric;
  amount?: Numeric;
  limitPrice?: Numeric;
  triggerPrice?: Numeric;
  timeInForce?: TimeInForceEnum;
}

type OrderTerms = Pick<OrderRequest, 'timeInForce' | 'price' | 'units' | 'value'>;

export interface RecurringOrderRequest extends OrderTerms {
  ticker: { symbol: string; country: ExchangeEnum };
  recurrenceRule: string;
  deviceId: 'deviceId';
}

/** The keypad lets "5.", ".5" and "05" stand. */
const written = (value: Numeric) => toDecimal(value)?.toFixed();

function getTerms(values: OrderTermsValues, side: OrderSideEnum, sellable: Numeric): OrderTerms {
  const { timeInForce } = values;
  const entered = written(values.quantity);
  // Else a remainder that the form can't show would stay in the account.
  const sellsAll = side === OrderSideEnum.SELL && isSellingAll(values.quantity, sellable);
  const units = sellsAll ? written(sellable) : entered;
  switch (values.orderType) {
    case ParsedOrderTypeEnum.MARKET_SHARE:
    case ParsedOrderTypeEnum.EXERCISE_DERIVATIVE:
      return { units };
    case ParsedOrderTypeEnum.MARKET_VALUE:
      return { value: written(values.amount) };
    case ParsedOrderTypeEnum.LIMIT:
      return { timeInForce, price: written(values.limitPrice), units };
    case ParsedOrderTypeEnum.ODD_LOT_LIMIT:
      return { timeInForce, price: written(values.limitPrice), units: entered };
    case ParsedOrderTypeEnum.STOP:
      return { timeInForce, price: written(values.triggerPrice), units: entered };
    case ParsedOrderTypeEnum.ODD_LOT_MARKET:
    case ParsedOrderTypeEnum.RECURRING_MARKET_VALUE:
      return {};
  }
}

interface SingleOrder {
  values: OrderTermsValues;
  ticker: string;
  country: ExchangeEnum;
  orderSide: OrderSideEnum;
  sellableUnits?: Numeric;
}

/** For the estimate of an order and for placing it. */
export const getRequestBodyOrderDetails = (order: SingleOrder): OrderRequest => ({
  orderType: getOriginalOrderType(order.values.orderType),
  side: order.orderSide,
  ticker: order.ticker,
  country: order.country,
  ...getTerms(order.values, order.orderSide, order.sellableUnits),
});

interface RecurringOrder extends Omit<SingleOrder, 'sellableUnits'> {
  /** Takes the place of `ticker` and `country`. */
  stock?: { ticker: string; country: ExchangeEnum };
  stockHoldings?: { sellableUnits: Numeric };
  /** The text of the recurrence rule. */
  recurringTimeLine: string;
}

export function getRecurringRequestBodyOrderDetails(order: RecurringOrder): RecurringOrderRequest {
  const { ticker: symbol, country } = order.stock ?? order;
  return {
    ticker: { symbol, country },
    recurrenceRule: order.recurringTimeLine,
    ...getTerms(order.values, order.orderSide, order.stockHoldings?.sellableUnits),
    // The brokerage wants the field, but not the phone's identifier.
    deviceId: 'deviceId',
  };
}

/** What the orders list calls the order of a basket that was made of a collection. */
export const getLinkedEntityName = (collectionType: string | undefined, name: string) =>
  name.trim() || (collectionType ?? '');
