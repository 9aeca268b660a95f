import { useRoute } from '@react-navigation/native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { startTransaction } from '@/services/tracing';
import { useAppDispatch } from '@/store/hooks';
import { setAddFundsGaEvent } from '@/store/ui/slice';

/** Opens the brokerage's way to add funds, which logs where the customer came from. */
export function useAddFundsNavigation(source: string, _?: unknown, screenName?: string) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const route = useRoute();
  return (params: Record<string, unknown> = {}) => {
    dispatch(setAddFundsGaEvent({ event: `${screenName ?? route.name}-${source}` }));
    startTransaction(SENTRY_TRANSACTIONS.TRADE_ADD_FUNDS);
    navigation.navigate(ActRoutes.ADD_FUNDS, params);
  };
}
