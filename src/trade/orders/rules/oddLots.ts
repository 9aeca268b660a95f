import { OrderSideEnum, ParsedOrderTypeEnum, SG_GENERAL_LOT_SIZE } from '@/constants/money';
import { type Numeric, product, toDecimal } from '@/utils/decimal';

import { getSellableUnits } from './quantities';

const DEFAULT_SWITCH_MARGIN = 10;

interface LotTerms {
  minTradableUnitsSize?: Numeric;
  /** An odd lot that is fewer units than this short of a full one is nearly one. */
  oddLotToRoundLotSwitchMargin?: number;
}

/** A security, and what the customer has to trade it with. */
export interface LotOrder {
  stock: LotTerms;
  orderSide: OrderSideEnum;
  sellableUnits?: Numeric;
  limitBuyingPower?: Numeric;
}

export const getBoardLot = (stock: LotTerms) =>
  toDecimal(stock.minTradableUnitsSize)?.toNumber() ?? SG_GENERAL_LOT_SIZE;

/** Whether an odd lot is nearly a full one, and the customer could trade that instead. */
export function checkIsRoundLotValid(
  { stock, orderSide, sellableUnits, limitBuyingPower }: LotOrder,
  type: ParsedOrderTypeEnum,
  quantity: Numeric,
  limitPrice: Numeric = '0',
): boolean {
  const lot = getBoardLot(stock);
  const margin = stock.oddLotToRoundLotSwitchMargin ?? DEFAULT_SWITCH_MARGIN;
  const isNearlyFull = toDecimal(quantity)?.gt(lot - margin) ?? false;
  if (type !== ParsedOrderTypeEnum.ODD_LOT_LIMIT || !isNearlyFull) return false;
  return orderSide === OrderSideEnum.SELL
    ? getSellableUnits(sellableUnits) >= lot
    : (toDecimal(limitBuyingPower)?.gte(product(limitPrice, lot)) ?? false);
}

export function isBelowLot(stock: LotTerms, quantity: Numeric): boolean {
  const units = toDecimal(quantity);
  return units !== undefined && units.gt(0) && units.lt(getBoardLot(stock));
}
