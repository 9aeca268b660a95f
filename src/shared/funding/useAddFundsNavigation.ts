import { useRoute } from '@react-navigation/native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes, Routes } from '@/constants/routes';
import { startTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setAddFundsGaEvent } from '@/store/ui/slice';
import { selectIsTradeBlocked } from '@/store/user/selectors';

/**
 * Opens the brokerage's way to add funds, which logs where the customer came from. While the account is blocked, it
 * says so instead.
 */
export function useAddFundsNavigation(source: string, _?: unknown, screenName?: string) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const route = useRoute();
  const isBlocked = useAppSelector(selectIsTradeBlocked);
  return (params: Record<string, unknown> = {}) => {
    if (isBlocked) return navigation.navigate(Routes.TRADE_BLOCKED_USER);
    dispatch(setAddFundsGaEvent({ event: `${screenName ?? route.name}-${source}` }));
    startTransaction(SENTRY_TRANSACTIONS.TRADE_ADD_FUNDS);
    navigation.navigate(ActRoutes.ADD_FUNDS, params);
  };
}
