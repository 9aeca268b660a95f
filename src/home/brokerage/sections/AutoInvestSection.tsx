import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { RecurringBuyTypeEnum } from '@/constants/money';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import {
  selectIsRecurringBalanceInsufficient,
  selectUpcomingRecurringBuys,
} from '@/trade/orders/store/selectors';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { AutoInvestCard } from '@/ui/surfaces/AutoInvestCard';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { AutoInvestRedirectPopup } from './AutoInvestRedirectPopup';

const testIds = addPackage({ RECURRING_CTA: 'upcoming_recurring_cta' });

const PENDING_ITEMS_EVENTS = {
  VIEW_PENDING_ORDERS: () => [
    'homepage_button_clicks',
    'tr_homepage_pending_orders_view_orders_click',
    numbered('success'),
    'View all pending orders link click',
  ],
  UPCOMING_RECURRING_BUY: (isBalanceInsufficient) => [
    'recurring_buy_clicks',
    'tr_homepage_upcoming_recurring_buy_click',
    isBalanceInsufficient ? numbered('insufficient_balance') : [],
    'Upcoming recurring buy card click',
  ],
} satisfies EventTable;

/** The way to the recurring buys; with some already there, also to a new one. */
export function AutoInvestSection() {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const { title, description } = useActTranslations().home_screen.auto_invest_card;
  const count = useAppSelector(selectUpcomingRecurringBuys).length;
  const isBalanceInsufficient = useAppSelector(selectIsRecurringBalanceInsufficient);
  const [isChoosing, choose, stopChoosing] = useBooleanState();

  const openRecurringBuys = () => {
    stopChoosing();
    startTransaction(SENTRY_TRANSACTIONS.TRADE_RECURRING_BUY);
    navigation.navigate(ActRoutes.RECURRING_BUY_STOCK, { sourceScreen: ActRoutes.TAB_HOME });
    logAnalytics(PENDING_ITEMS_EVENTS.UPCOMING_RECURRING_BUY(isBalanceInsufficient));
  };
  const setUpRecurringBuy = () => {
    stopChoosing();
    navigation.navigate(ActRoutes.SEARCH, {
      sourceScreen: 'Recurring buy setup',
      defaultOrderType: RecurringBuyTypeEnum.MONTHLY,
    });
  };
  return (
    <>
      <AutoInvestCard
        auto_invest_for_success_text={title}
        auto_invest_description_text={description}
        upcomingOrderCount={count}
        showWarningIcon={false}
        testID={testIds.RECURRING_CTA}
        style={{ marginHorizontal: spacing.s4, marginBottom: spacing.s6 }}
        onCardPress={() => {
          logAnalytics(HOME_EVENTS.autoInvestCardClick());
          if (count > 0) choose();
          else openRecurringBuys();
        }}
      />
      <AutoInvestRedirectPopup
        isVisible={isChoosing}
        existingRBcount={count}
        onDismiss={stopChoosing}
        onNavigateToAllRB={openRecurringBuys}
        onNavigateToRBsetup={setUpRecurringBuy}
      />
    </>
  );
}
