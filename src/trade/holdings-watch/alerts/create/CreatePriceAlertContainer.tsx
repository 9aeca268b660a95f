import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLoad } from '@/app/request/useLoad';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { endTransaction, startTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useScreenSelector } from '@/store/prices/screenData';
import { selectTickerPrice } from '@/store/prices/selectors';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectHoldingsDictionary } from '@/store/trade-account/selectors';
import { getAverageCost } from '@/trade/holdings-watch/alerts/targetPriceAlert';
import type { TradableSecurity } from '@/trade/security/store/records';
import { fetchMinimalTickerDetails } from '@/trade/security/store/thunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

import { AlertHeader } from './AlertHeader';
import { PushPrompt } from './PushPrompt';
import type { CreatePriceAlertParams } from './routeParams';
import { PriceAlertInput } from './TargetPriceAlertInput';
import { tpaInputAnalytics } from './tpaInputAnalytics';

export function CreatePriceAlertContainer({
  stockId,
  isEditFlow,
  alertData,
}: CreatePriceAlertParams) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { ticker, sourceScreen } = alertData;
  const { symbol, country } = ticker;
  const details = useLoad<TradableSecurity>((done, failed) =>
    dispatch(fetchMinimalTickerDetails([ticker], ([one]) => (one ? done(one) : failed()), failed)),
  );
  const holdings = useStoreLoad(fetchHoldings());
  const holding = useAppSelector((state) => selectHoldingsDictionary(state)[stockId]);
  const livePrice = useScreenSelector((state) => selectTickerPrice(state, symbol, country));
  const security = holdings.isLoading ? undefined : details.data;

  useEffect(() => {
    logAnalytics(tpaInputAnalytics.screenLoad(symbol, sourceScreen));
  }, [symbol, sourceScreen]);
  useEffect(() => {
    if (security) endTransaction(SENTRY_TRANSACTIONS.TRADE_CREATE_TARGET_PRICE_ALERTS);
  }, [security]);

  const viewAlerts = (event: AnalyticsEventTuple) => {
    logAnalytics(event);
    startTransaction(SENTRY_TRANSACTIONS.TRADE_TARGET_PRICE_ALERTS);
    navigation.navigate(ActRoutes.TARGET_PRICE_ALERT);
  };

  return (
    <>
      <AlertHeader
        security={security}
        onAlertsPress={() => viewAlerts(tpaInputAnalytics.viewAlertsClick())}
      />
      {details.hasFailed && <LoadFailed onRetry={details.retry} />}
      {!details.hasFailed && !security && <Loader style={{ flex: 1 }} />}
      {security && (
        <PriceAlertInput
          security={security}
          currentPrice={livePrice ?? security.currentPrice}
          averageCost={getAverageCost(holding)}
          isEditFlow={isEditFlow}
          alertData={alertData}
          onViewAlerts={viewAlerts}
        />
      )}
      {security && !isEditFlow && <PushPrompt />}
    </>
  );
}
