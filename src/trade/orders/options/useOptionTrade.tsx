import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { OrderSideEnum, type ParsedOrderTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { DERIVATIVE } from '@/constants/trade';
import { OrderTypeSheet } from '@/trade/orders/entry/gates/OrderTypeSheet';
import { useStoredOrderType } from '@/trade/orders/entry/gates/useStoredOrderType';
import type { OrderContract } from '@/trade/orders/entry/routeParams';

/** Leads to the order for a contract. The type is asked for once a side; the caller draws `sheet`. */
export function useOptionTrade(stockId: string, contract: OrderContract | undefined) {
  const navigation = useAppNavigation();
  const { storedOrderType, storeOrderType } = useStoredOrderType('options');
  const [question, setQuestion] = useState<{ side: OrderSideEnum; isVisible: boolean }>({
    side: OrderSideEnum.BUY,
    isVisible: false,
  });

  const navigateToTradeScreen = (initialOrderType: ParsedOrderTypeEnum, orderSide: OrderSideEnum) =>
    navigation.navigate(ActRoutes.TRADE_EXECUTION, {
      orderSide,
      initialOrderType,
      stockId,
      contract,
      assetClass: DERIVATIVE,
    });

  const handleOrderTypeSelect = (type: ParsedOrderTypeEnum, side: OrderSideEnum) => {
    storeOrderType(side, type);
    navigateToTradeScreen(type, side);
  };

  const trade = (side: OrderSideEnum) => {
    const type = storedOrderType[side];
    if (type) navigateToTradeScreen(type, side);
    else setQuestion({ side, isVisible: true });
  };

  const sheet = (
    <OrderTypeSheet
      isVisible={question.isVisible}
      stockId={stockId}
      assetClass={DERIVATIVE}
      orderSide={question.side}
      onSelect={handleOrderTypeSelect}
      onDismiss={() => setQuestion({ ...question, isVisible: false })}
    />
  );
  return { trade, sheet };
}
