import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import type { AssetClass, ExchangeEnum } from '@/constants/trade';
import { useAppSelector } from '@/store/hooks';
import { selectMarketHours, selectTotalCashBalance } from '@/store/trade-account/selectors';
import { selectTradeGate } from '@/trade/orders/entry/gates/selectTradeGate';
import { isInHaltHours, isOrderAllowed } from '@/trade/orders/rules/marketHours';

/** Whether the market takes recurring buys of such a security now. */
export function useRBHours(assetCountry: ExchangeEnum, assetClass: AssetClass | undefined) {
  const marketHours = useAppSelector((state) => selectMarketHours(state, assetCountry));
  const isInWindow = isOrderAllowed({
    marketHours,
    orderSide: OrderSideEnum.BUY,
    orderType: ParsedOrderTypeEnum.MARKET_VALUE,
    assetCountry,
    assetClass,
  });
  return isInWindow && !isInHaltHours(marketHours);
}

/** Whether a recurring buy of such a security can be set up now. */
export function useRBAllowed(assetCountry: ExchangeEnum, assetClass: AssetClass | undefined) {
  // The gate lets an order pass while the balance isn't known; an offer waits for it.
  const isAccountReady = useAppSelector(
    (state) =>
      !selectTradeGate(state, { exchange: assetCountry, isBuy: true }) &&
      selectTotalCashBalance(state) > 0,
  );
  return useRBHours(assetCountry, assetClass) && isAccountReady;
}
