import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { OrderSideEnum } from '@/constants/money';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { OrderGroupingTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeRecurringBuys';
import { endTransaction, startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { AutoInvestEmptyScreen } from '@/trade/orders/recurring/intro/AutoInvestEmptyScreen';
import type { RecurringOrder } from '@/trade/orders/store/recurringOrders';
import { selectUpcomingRecurringBuys } from '@/trade/orders/store/selectors';
import { fetchUpcomingRecurringBuyData } from '@/trade/orders/store/thunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { RecurringOrderDeleteConfirmation, RecurringOrderSkipConfirmation } from './confirmations';
import { EditRecurringBuyModal } from './EditRecurringBuyModal';
import { RecurringBuyTabs } from './RecurringBuyTabs';

type Sheet = 'menu' | 'delete' | 'skip';

export function RecurringBuyContainer({ sourceScreen }: { sourceScreen?: string }) {
  const navigation = useAppNavigation();
  const { title } = useActTranslations().recurring_buy_screen;
  const portfolioId = useAppSelector(selectPortfolioId);
  const orders = useAppSelector(selectUpcomingRecurringBuys);
  // Who has no brokerage account yet has no recurring buys either.
  const { isLoading, hasFailed, retry } = useStoreLoad(fetchUpcomingRecurringBuyData(), {
    key: portfolioId,
    isEnabled: Boolean(portfolioId),
    refreshOnFocus: true,
  });
  // As it was when its menu opened: the sheets outlast its change in the list.
  const [chosen, setChosen] = useState<RecurringOrder>();
  const [sheet, setSheet] = useState<Sheet>();

  const hasOrders = orders.length > 0;
  const isKnown = hasOrders || !(isLoading || hasFailed);
  useEffect(() => {
    if (!isKnown) return;
    endTransaction(SENTRY_TRANSACTIONS.TRADE_RECURRING_BUY);
    const { screenLoad, screenLoadEmptyState } = RECURRING_BUY_EVENTS;
    logAnalytics((hasOrders ? screenLoad : screenLoadEmptyState)(sourceScreen));
  }, [isKnown, hasOrders, sourceScreen]);

  const close = () => setSheet(undefined);
  const openMenu = (order: RecurringOrder) => {
    setChosen(order);
    setSheet('menu');
    logAnalytics(RECURRING_BUY_EVENTS.editModalScreen());
  };
  const askTo = (action: 'delete' | 'skip') => {
    setSheet(action);
    logAnalytics(RECURRING_BUY_EVENTS.updateType(action));
  };
  const handleEdit = (order: RecurringOrder) => {
    close();
    startTransaction(SENTRY_TRANSACTIONS.TRADE_EDIT_RECURRING_BUY);
    navigation.navigate(ActRoutes.RECURRING_BUY_EDIT, {
      orderSide: OrderSideEnum.BUY,
      stockId: getStockId(order.ticker, order.country),
      parentSecurityType: order.groupingType,
      values: { ...order, isRecurring: true },
    });
    logAnalytics(RECURRING_BUY_EVENTS.updateType('edit'));
  };

  return (
    <>
      {hasOrders && <RecurringBuyTabs orders={orders} onOpenMenu={openMenu} />}
      {!hasOrders && isKnown && <AutoInvestEmptyScreen />}
      {!isKnown && (
        <AnimatedBarWrapper showBackButton title={title}>
          {hasFailed ? <LoadFailed onRetry={retry} /> : <Loader theme="at" />}
        </AnimatedBarWrapper>
      )}
      {chosen && (
        <>
          <EditRecurringBuyModal
            isVisible={sheet === 'menu'}
            ticker={
              chosen.groupingType === OrderGroupingTypeEnum.BASKET ? chosen.name : chosen.ticker
            }
            onDismiss={close}
            onEdit={() => handleEdit(chosen)}
            onDelete={() => askTo('delete')}
            onSkip={() => askTo('skip')}
          />
          <RecurringOrderDeleteConfirmation
            order={chosen}
            isVisible={sheet === 'delete'}
            onDismiss={close}
          />
          <RecurringOrderSkipConfirmation
            order={chosen}
            isVisible={sheet === 'skip'}
            onDismiss={close}
          />
        </>
      )}
    </>
  );
}
