import { useEffect, useEffectEvent, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_DETAILS_EVENTS } from '@/services/analytics/tradeSecurity';
import { checkFromCampaign, storeCampaign } from '@/services/campaignAttribution';
import { endTransaction } from '@/services/tracing';
import { StockNavBar } from '@/trade/security/overview/StockNavBar';
import { useStockNavBarHeight } from '@/trade/security/overview/useStockNavBarHeight';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

import { BuySellBtnStockdetails } from './BuySellBtnStockdetails';
import { StockAddFundsCard } from './StockAddFundsCard';
import { StockBarButtons } from './StockBarButtons';
import { StockFrameContext } from './StockScreenWrapper';
import { TAB_BAR_HEIGHT } from './StockTabBar';
import { StockTabs } from './StockTabs';
import { testIDs } from './testIDs';
import { UnknownSecurity } from './UnknownSecurity';
import { useSecurity } from './useSecurity';
import { useTradeRedirect } from './useTradeRedirect';

export function StockDetailsContainer({ stockId }: { stockId: string }) {
  const navigation = useAppNavigation();
  const { sourceScreen, utm_campaign: campaign } = useParams(ActRoutes.STOCK_DETAILS);
  const { details, isUnknown, hasFailed, isRefreshing, onRefresh } = useSecurity(stockId);
  const barHeight = useStockNavBarHeight();
  const barOffset = useSharedValue(0);
  const [isFundingCardShown, setFundingCardShown] = useState(false);
  useTradeRedirect(stockId);

  const logOpening = useEffectEvent(() => {
    const { ticker, exchange } = splitStockId(stockId);
    if (campaign) {
      storeCampaign(campaign, ticker);
      // It pointed to this security, not to the next one that opens here.
      navigation.setParams({ utm_campaign: undefined });
    }
    logAnalytics(
      STOCK_DETAILS_EVENTS.screenLoad(ticker, exchange, sourceScreen, checkFromCampaign(ticker)),
    );
  });
  useEffect(() => {
    logOpening();
  }, []);

  // Where there is a page, its chart ends the trace.
  useEffect(() => {
    if (hasFailed) endTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS, false);
  }, [hasFailed]);

  const renderPage = () => {
    if (!details && isUnknown) return <UnknownSecurity />;
    if (!details)
      return hasFailed ? <LoadFailed onRetry={onRefresh} /> : <Loader style={{ flex: 1 }} />;
    return (
      <StockFrameContext value={{ topInset: barHeight + TAB_BAR_HEIGHT, isRefreshing, onRefresh }}>
        <StockTabs
          stockId={stockId}
          details={details}
          barHeight={barHeight}
          barOffset={barOffset}
        />
        {isFundingCardShown && <StockAddFundsCard onDismiss={() => setFundingCardShown(false)} />}
        <BuySellBtnStockdetails
          stockId={stockId}
          showFundingCard={() => setFundingCardShown(true)}
        />
      </StockFrameContext>
    );
  };
  return (
    <StockNavBar
      stockId={stockId}
      yOffsetValue={barOffset}
      CustomRightComponent={StockBarButtons}
      showRightComponent={!!details}
      testID={testIDs.STOCK_DETAIL_CONTAINER}
      onBackPress={navigation.goBack}
    >
      {renderPage}
    </StockNavBar>
  );
}
