import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import {
  OrderBuyOptionEnum,
  OrderSideEnum,
  ParsedOrderTypeEnum,
  RecurringBuyTypeEnum,
} from '@/constants/money';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import type { AssetClass } from '@/constants/trade';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_ORDER_EVENTS } from '@/services/analytics/tradeSecurity';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import {
  selectNumberOfRecurringBuysForStock,
  selectUpcomingRecurringBuys,
} from '@/trade/orders/store/selectors';
import { useRBAllowed } from '@/trade/security/details/useRBAllowed';
import { selectStockMetaData } from '@/trade/security/store/selectors';
import { ChoiceListPopup } from '@/ui/sheets/ChoiceListPopup';
import { AutoInvestCard } from '@/ui/surfaces/AutoInvestCard';

/** Sets up a recurring buy. Who has some of this security is first asked whether to look at those. */
export function RecurringBuyEntry({
  stockId,
  assetClass,
}: {
  stockId: string;
  assetClass: AssetClass;
}) {
  const navigation = useAppNavigation();
  const texts = useTranslations().brand_refresh.stock_details_screen.auto_invest_popup;
  const { ticker, exchange } = splitStockId(stockId);
  const isAllowed = useRBAllowed(exchange, assetClass);
  const isBuyable = useAppSelector((state) => {
    const meta = selectStockMetaData(state, stockId);
    return meta?.isBuyable && !meta.isCarRestricted;
  });
  const count = useAppSelector((state) => selectNumberOfRecurringBuysForStock(state, stockId));
  const countOfAll = useAppSelector((state) => selectUpcomingRecurringBuys(state).length);
  const [isSheetShown, setSheetShown] = useState(false);
  if (!isAllowed || !isBuyable) return null;

  const onNavigateToRBsetup = () => {
    setSheetShown(false);
    startTransaction(SENTRY_TRANSACTIONS.TRADE_RECURRING_BUY);
    navigation.navigate(ActRoutes.TRADE_EXECUTION, {
      orderSide: OrderSideEnum.BUY,
      initialOrderType: ParsedOrderTypeEnum.MARKET_VALUE,
      stockId,
      orderBuyOption: OrderBuyOptionEnum.RECURRING,
      defaultOrderType: RecurringBuyTypeEnum.WEEKLY,
      assetClass,
    });
  };
  const viewAll = () => {
    setSheetShown(false);
    navigation.navigate(ActRoutes.RECURRING_BUY_STOCK, { sourceScreen: ActRoutes.STOCK_DETAILS });
  };
  return (
    <>
      <AutoInvestCard
        auto_invest_for_success_text={count > 0 ? texts.title_text : texts.setup_auto_invest_text}
        auto_invest_description_text={texts.make_trading_easy_text}
        upcomingOrderCount={count}
        onCardPress={() => {
          logAnalytics(RECURRING_ORDER_EVENTS.recurringBuyClick(ticker, 'success'));
          if (count > 0) setSheetShown(true);
          else onNavigateToRBsetup();
        }}
      />
      <ChoiceListPopup
        isVisible={isSheetShown}
        title={texts.title_text}
        data={[
          {
            title: texts.setup_auto_invest_text,
            description: texts.make_trading_easy_text,
            onPress: onNavigateToRBsetup,
          },
          { title: texts.view_all_investments_text, count: countOfAll, onPress: viewAll },
        ]}
        onDismiss={() => setSheetShown(false)}
      />
    </>
  );
}
