import { brNavigate } from '@/app/links/brNavigate';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { NotificationType } from '@/constants/notifications';
import { ActRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { OrdersTabRouteKeyEnum } from '@/store/trade-account/orderFilters';
import type { Notification } from '@/store/trade-user/slice';

import { NOTIFICATION_EVENTS } from './notificationEvents';

const ORDERS: readonly NotificationType[] = [
  NotificationType.ORDER_BUY_SUCCESS,
  NotificationType.ORDER_SELL_SUCCESS,
  NotificationType.ORDER_BUY_FAILED,
  NotificationType.ORDER_SELL_FAILED,
  NotificationType.ORDER_INFO,
  NotificationType.RECURRING_ORDER_BUY_FAILED,
  NotificationType.OPTION_POSITION_EXPIRY,
];
const TRANSFERS: readonly NotificationType[] = [
  NotificationType.FUNDS_ADD_SUCCESS,
  NotificationType.FUNDS_WITHDRAWAL_SUCCESS,
  NotificationType.FUNDS_BONUS_ADD_SUCCESS,
  NotificationType.FUNDS_CASH_DIVIDEND_SUCCESS,
];

/** What the customer can do about a notification, if anything. */
export function useNotificationAction({ type, refId, link }: Notification) {
  const navigation = useAppNavigation();
  const texts = useTranslations().notifications_screen;
  const addFunds = useAddFundsNavigation('notification_button_clicks');
  if (type === NotificationType.UPCOMING_RECURRING_ORDER_INSUFFICIENT_BALANCE)
    return {
      label: texts.top_up_cta,
      run: () => {
        logAnalytics(NOTIFICATION_EVENTS.topUpClick());
        addFunds();
      },
    };
  // A link knows better than the kind where the customer finds more.
  if (link)
    return {
      label: texts.view_cta,
      run: () => {
        logAnalytics(NOTIFICATION_EVENTS.wealthNotificationClick(type, refId));
        brNavigate(link);
      },
    };
  if (ORDERS.includes(type))
    return {
      label: texts.view_orders_cta,
      run: () => {
        logAnalytics(NOTIFICATION_EVENTS.viewOrderHistoryClick(type));
        // An order that there is news of has ended, but for those that are only talked about.
        const tab = type === NotificationType.ORDER_INFO ? undefined : OrdersTabRouteKeyEnum.PAST;
        navigation.navigate(ActRoutes.ORDERS, { tab });
      },
    };
  if (TRANSFERS.includes(type))
    return {
      label: texts.view_transactions_cta,
      run: () => {
        logAnalytics(NOTIFICATION_EVENTS.viewTransferHistoryClick(type));
        navigation.navigate(ActRoutes.TRANSFER_HISTORY);
      },
    };
  return undefined;
}
