import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { AllFilterEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import {
  selectFxRates,
  selectHoldings,
  selectOptionHoldings,
} from '@/store/trade-account/selectors';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { makeStyles } from '@/ui/theme/useTheme';
import { useEnterAnimation } from '@/ui/wrappers/enterAnimation';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';

import { EmptyView } from './EmptyView';
import { PnlTypeEnum, ReturnTypeEnum } from './enums';
import { GraphView } from './graph/GraphView';
import { AggregatedHoldingsCard } from './list/AggregatedHoldingsCard';
import { HoldingsListHeader } from './list/HoldingsListHeader';
import { getExchanges, getPositions, type Position } from './list/positions';
import { useMarketChoice } from './list/useMarketChoice';
import { OverViewSection } from './overview/OverViewSection';
import { PORTFOLIO_LIST_TEST_ID } from './testIds';
import { TradePortfolioNavBar } from './TradePortfolioNavBar';
import { usePortfolioLoad } from './usePortfolioLoad';
import { useReportingCurrency } from './useReportingCurrency';

export function PortfolioContainer() {
  const styles = useStyles();
  const load = usePortfolioLoad(SENTRY_TRANSACTIONS.BROKERAGE_PORTFOLIO);
  return (
    <View style={styles.page}>
      <TradePortfolioNavBar />
      {load.isLoading && <Loader />}
      {!load.isLoading && load.hasFailed && <LoadFailed onRetry={load.retry} />}
      {!load.isLoading && !load.hasFailed && <Content load={load} />}
    </View>
  );
}

const keyOf = ({ stockId }: Position) => stockId;

function Content({ load }: { load: ReturnType<typeof usePortfolioLoad> }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { portfolio_screen: texts, general } = useActTranslations();
  const { start, style: entering } = useEnterAnimation();
  useEffect(start, [start]);

  const holdings = useAppSelector(selectHoldings);
  const options = useAppSelector(selectOptionHoldings);
  const rates = useAppSelector(selectFxRates);
  const positions = getPositions(holdings, options, useReportingCurrency(), rates);
  const exchangeFilters = getExchanges(positions).map((value) => ({
    label: general.market_selector.market_name[value],
    value,
  }));
  const { selectedMarket, defaultMarket, selectMarket } = useMarketChoice(exchangeFilters);
  const rows = positions.filter(
    ({ exchange }) => selectedMarket === AllFilterEnum.ALL || exchange === selectedMarket,
  );

  const [pnlType, setPnlType] = useState<PnlTypeEnum>(PnlTypeEnum.UNREALISED);
  const [returnType, setReturnType] = useState<ReturnTypeEnum>(ReturnTypeEnum.PERCENTAGE);
  const renderItemFn = ({ item }: { item: Position }) => (
    <AggregatedHoldingsCard
      holding={item.holding}
      derivativeHoldings={item.options}
      showOneDayChange={pnlType === PnlTypeEnum.DAILY}
      showPercentageChange={returnType === ReturnTypeEnum.PERCENTAGE}
    />
  );

  const header = (
    <View style={styles.header}>
      {load.isIncomplete && (
        <LoadFailed compact message={texts.outdated_text} onRetry={load.retry} />
      )}
      <GraphView />
      {load.hasAccount && <OverViewSection />}
      {positions.length > 0 && (
        <HoldingsListHeader
          selectedMarket={selectedMarket}
          defaultMarket={defaultMarket}
          exchangeFilters={exchangeFilters}
          defaultPnlValue={pnlType}
          defaultReturnTypeValue={returnType}
          onMarketSelect={selectMarket}
          onPnlSelect={setPnlType}
          onReturnTypeSelect={setReturnType}
        />
      )}
    </View>
  );

  return (
    <Animated.View style={[styles.content, entering]}>
      <RefreshableList
        testID={PORTFOLIO_LIST_TEST_ID}
        data={rows}
        keyExtractor={keyOf}
        renderItem={renderItemFn}
        // Every row that is kept listens to the prices.
        windowSize={3}
        maxToRenderPerBatch={2}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={header}
        ListFooterComponent={<View style={styles.footer} />}
        ListEmptyComponent={
          <EmptyView
            text={texts.empty_view.text}
            subText={texts.empty_view.sub_text}
            ctaText={texts.empty_view.cta}
            onPrimaryCtaPress={() => navigation.navigate(ActRoutes.DISCOVER)}
          />
        }
        refreshing={load.isRefreshing}
        onRefresh={load.refresh}
      />
    </Animated.View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.G01 },
  content: { flex: 1 },
  header: { paddingHorizontal: spacing.s4, paddingTop: spacing.s2 },
  footer: { height: 100 },
}));
