import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { DERIVATIVE, OPTION_CONTRACT_SIZE, OptionTypeEnum } from '@/constants/trade';
import type { Holding, MarketHours } from '@/store/trade-account/slice';
import type { OrderContract } from '@/trade/orders/entry/routeParams';
import { isOrderAllowed } from '@/trade/orders/rules/marketHours';
import { getAllowedOrders } from '@/trade/orders/store/orderTypes';
import { type Numeric, product, sum, toDecimal } from '@/utils/decimal';

const { LIMIT, MARKET_SHARE } = ParsedOrderTypeEnum;

export interface OptionOrderParams {
  /** Of the underlying. */
  stockId: string;
  contract: OrderContract;
  orderSide: OrderSideEnum;
  initialOrderType?: ParsedOrderTypeEnum;
}

export const getMultiplier = (contract: OrderContract) =>
  Number(contract.multiplier) || OPTION_CONTRACT_SIZE;

/** What the other side offered when the customer chose the contract. */
export const getQuotedPrice = ({ contract, orderSide }: OptionOrderParams) =>
  Number(orderSide === OrderSideEnum.BUY ? contract.askPrice : contract.bidPrice) || undefined;

/** What a market order is filled at: buyers pay more than the market's price, and sellers get less. */
export function getTradePrice({ contract, orderSide }: OptionOrderParams, price: number) {
  const { bidPrice, askPrice } = contract;
  if (!price || !bidPrice || !askPrice) return price;
  const gap = sum([askPrice, product(bidPrice, -1)]).div(2);
  return sum([price, orderSide === OrderSideEnum.BUY ? gap : gap.neg()]).toNumber();
}

export const isOptionOrderAllowed = (
  { contract, orderSide }: OptionOrderParams,
  orderType: ParsedOrderTypeEnum,
  marketHours: MarketHours | undefined,
) =>
  isOrderAllowed({
    marketHours,
    orderSide,
    orderType,
    assetCountry: contract.country,
    assetClass: DERIVATIVE,
  });

export function getInitialOptionOrderType(
  order: OptionOrderParams,
  rememberedType: ParsedOrderTypeEnum | undefined,
  marketHours: MarketHours | undefined,
) {
  const { orderSide, initialOrderType } = order;
  const { country } = order.contract;
  const orderType = rememberedType ?? initialOrderType ?? MARKET_SHARE;
  // Without a quote nobody has seen what a market order would be filled at.
  const isBlind = orderType === MARKET_SHARE && getQuotedPrice(order) === undefined;
  const isAvailable =
    isOptionOrderAllowed(order, orderType, marketHours) &&
    getAllowedOrders(country, orderSide, DERIVATIVE).includes(orderType);
  return isAvailable && !isBlind ? orderType : LIMIT;
}

/** The cash that covers a sold put is there for buying it back. */
export function getReleasedCash(
  { contract, orderSide }: OptionOrderParams,
  position: Holding | undefined,
) {
  const isBoughtBack = orderSide === OrderSideEnum.BUY && contract.type === OptionTypeEnum.PUT;
  const owed = isBoughtBack ? Math.max(0, -(position?.units ?? 0)) : 0;
  return product(owed * getMultiplier(contract), contract.strikePrice);
}

interface Means {
  /** In this very contract. */
  position: Holding | undefined;
  shares: Numeric;
  cash: Numeric;
}

/** Contracts that are held are sold as they are. A new call is covered by shares, a new put by the cash to buy them. */
export function getSellableContracts(contract: OrderContract, { position, shares, cash }: Means) {
  if (position && position.units > 0)
    return { source: 'held', count: position.sellableUnits } as const;
  const multiplier = getMultiplier(contract);
  const covers =
    contract.type === OptionTypeEnum.CALL
      ? toDecimal(shares ?? 0)?.div(multiplier)
      : toDecimal(cash)?.div(product(contract.strikePrice, multiplier));
  return { source: contract.type, count: Math.max(0, Math.floor(covers?.toNumber() ?? 0)) };
}
