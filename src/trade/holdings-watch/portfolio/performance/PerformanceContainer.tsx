import { View } from 'react-native';

import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import {
  selectThreeMonthsHistoricalNavs,
  selectTopCardData,
} from '@/store/trade-account/selectors';
import { usePortfolioLoad } from '@/trade/holdings-watch/portfolio/usePortfolioLoad';
import { useReportingCurrency } from '@/trade/holdings-watch/portfolio/useReportingCurrency';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

import { ActGraph } from './ActGraph';
import { PortfolioDetailsSection } from './PortfolioDetailsSection';

export function PerformanceContainer() {
  const { spacing } = useTheme();
  const { height } = useFrame();
  const { outdated_text } = useActTranslations().portfolio_screen;
  const currency = useReportingCurrency();
  const data = useAppSelector(selectTopCardData);
  const threeMonthsHistoricalNavs = useAppSelector(selectThreeMonthsHistoricalNavs);
  const load = usePortfolioLoad(SENTRY_TRANSACTIONS.TRADE_PORTFOLIO_PERFORMANCE);

  if (load.isLoading) return <Loader />;
  if (load.hasFailed || (load.isIncomplete && !data)) return <LoadFailed onRetry={load.retry} />;
  return (
    <View style={{ minHeight: height + spacing.s8, gap: spacing.s6, padding: spacing.s4 }}>
      {load.isIncomplete && <LoadFailed compact message={outdated_text} onRetry={load.retry} />}
      {data && (
        <ActGraph
          currency={currency}
          data={data}
          threeMonthsHistoricalNavs={threeMonthsHistoricalNavs}
          showGridLines
          axisLabelColor="B03"
          filterTextColor="B07"
          selectedFilterBgColor="B06"
          selectedFilterTextColor="B01"
        />
      )}
      <ZUIDivider />
      <PortfolioDetailsSection reportingCurrency={currency} />
    </View>
  );
}
