import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { OrderBuyOptionEnum, OrderSideEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import { useAppSelector } from '@/store/hooks';
import { selectTradeGate } from '@/trade/orders/entry/gates/selectTradeGate';
import { selectStockMetaData, selectStockOverviewData } from '@/trade/security/store/selectors';

/** Goes on to the order screen where the caller asked for it: once, and only to buy what may be bought. */
export function useTradeRedirect(stockId: string) {
  const navigation = useAppNavigation();
  const { redirectToTradeExecution, orderTypeForTradeExecution } = useParams(
    ActRoutes.STOCK_DETAILS,
  );
  const assetClass = useAppSelector((state) => selectStockOverviewData(state, stockId)?.assetClass);
  const meta = useAppSelector((state) => selectStockMetaData(state, stockId));
  // The page's own buy button says what is in the way.
  const gate = useAppSelector((state) =>
    selectTradeGate(state, { exchange: splitStockId(stockId).exchange, isBuy: true }),
  );
  useEffect(() => {
    if (redirectToTradeExecution !== true || !assetClass || !meta || !navigation.isFocused())
      return;
    navigation.setParams({ redirectToTradeExecution: false });
    if (gate || !meta.isBuyable || meta.isCarRestricted) return;
    navigation.navigate(ActRoutes.TRADE_EXECUTION, {
      stockId,
      assetClass,
      orderSide: OrderSideEnum.BUY,
      initialOrderType: orderTypeForTradeExecution,
      orderBuyOption: OrderBuyOptionEnum.ONE_TIME,
    });
  }, [
    redirectToTradeExecution,
    orderTypeForTradeExecution,
    assetClass,
    meta,
    gate,
    navigation,
    stockId,
  ]);
}
