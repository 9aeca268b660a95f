import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';

import { useLookOut } from '@/app/product/useFreshMoney';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { getStockId } from '@/constants/security';
import { AlertType } from '@/constants/trade';
import { useActTranslations, useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { endTransaction } from '@/services/tracing';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchTargetPriceAlerts } from '@/store/trade-account/alertThunks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectHoldingsDictionary, selectTargetPriceAlerts } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { showActErrorBanner } from '@/store/ui/slice';
import { TARGET_PRICE_ALERT_EVENTS } from '@/trade/holdings-watch/alerts/alertEvents';
import {
  getAverageCost,
  type TargetPriceAlert,
} from '@/trade/holdings-watch/alerts/targetPriceAlert';

/** The alerts that can still go off. They load anew on every return and now and then: some may have gone off. */
export function useTargetPriceAlert() {
  const dispatch = useAppDispatch();
  const { error_text: title } = useActTranslations().general;
  const { somethingWentWrong } = useTranslations().settings;
  const stored = useAppSelector(selectTargetPriceAlerts);
  const holdings = useAppSelector(selectHoldingsDictionary, shallowEqual);

  const fetchAll: AppThunk = (dispatch) => {
    dispatch(fetchHoldings());
    dispatch(
      fetchTargetPriceAlerts((_failure, message) =>
        dispatch(showActErrorBanner({ title, message: message || somethingWentWrong })),
      ),
    );
  };
  const load = useAccountLoad(fetchAll, { refreshOnFocus: true });
  // A failure on the way isn't worth an error each time.
  useLookOut(stored.length > 0, () => dispatch(fetchTargetPriceAlerts()));

  useEffect(() => {
    logAnalytics(TARGET_PRICE_ALERT_EVENTS.screenLoad());
  }, []);
  useEffect(() => {
    if (!load.isLoading)
      endTransaction(SENTRY_TRANSACTIONS.TRADE_TARGET_PRICE_ALERTS, !load.hasFailed);
  }, [load.isLoading, load.hasFailed]);

  const alerts = stored.flatMap((alert): TargetPriceAlert[] => {
    if (alert.alertType !== AlertType.AVERAGE_COST) return [alert];
    const averagePrice = getAverageCost(holdings[getStockId(alert)]);
    return averagePrice === undefined ? [] : [{ ...alert, averagePrice }];
  });
  return { alerts, load };
}
