import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, type Ref, use, useRef, useState } from 'react';
import { View } from 'react-native';
import { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { SideSections } from '@/app/errors/LeaveOutBroken';
import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { STOCK_DETAILS_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { UCITSInfoBanner } from '@/trade/orders/entry/ucits/UCITSInfoBanner';
import { StockGraphContainer } from '@/trade/security/chart/StockGraphContainer';
import { PeerPicksIndicatorContainer } from '@/trade/security/components/PeerPicksIndicatorContainer';
import { KeyStatisticsContainer } from '@/trade/security/overview/KeyStatisticsContainer';
import { MetricsContainer } from '@/trade/security/overview/MetricsContainer';
import { StockAnalysisContainer } from '@/trade/security/overview/StockAnalysisContainer';
import { StockProfileContainer } from '@/trade/security/overview/StockProfileContainer';
import { selectStockFailure, selectStockMetaData } from '@/trade/security/store/selectors';
import type { StockDetailsOverview } from '@/trade/security/store/stockDataTransformer';
import { useStockEventsEnabled } from '@/trade/security/useStockEventsEnabled';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { makeStyles } from '@/ui/theme/useTheme';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';

import { CABanner } from './banners/CABanner';
import { CarRestrictedMessage } from './banners/CarRestrictedMessage';
import { CarRestrictedModal } from './CarRestrictedModal';
import { PendingOrders } from './orders/PendingOrders';
import { UcitsOrderContainer } from './orders/UcitsOrderContainer';
import { AboutSection } from './sections/AboutSection';
import { EventsContainer } from './sections/EventsContainer';
import { FeaturedBaskets } from './sections/FeaturedBaskets';
import { HoldingCard } from './sections/HoldingCard';
import { NewsSection } from './sections/NewsSection';
import { RecurringBuyEntry } from './sections/RecurringBuyEntry';
import { RelatedCollections } from './sections/RelatedCollections';
import { SimilarSecurities } from './sections/SimilarSecurities';
import { StockIdentity } from './StockIdentity';
import { StockFrameContext } from './StockScreenWrapper';
import { type StockTab, TAB_BAR_HEIGHT } from './StockTabBar';
import { testIDs } from './testIDs';
import { useImpression } from './useImpression';
import type { Stretch } from './ViewPortLogger';

interface StockOverviewContainerProps {
  stockId: string;
  details: StockDetailsOverview;
  isSelected: boolean;
  /** Is told how far the page has scrolled. */
  offsetY: SharedValue<number>;
  /** Stands between the customer's own figures and those of the security. */
  tabBar: ReactNode;
  /** Whether the tab bar has scrolled up to the navigation bar. */
  onTabsPassed: (havePassed: boolean) => void;
  onOpenTab: (tab: StockTab['key']) => void;
}

export function StockOverviewContainer({
  stockId,
  details,
  isSelected,
  offsetY,
  tabBar,
  onTabsPassed,
  onOpenTab,
}: StockOverviewContainerProps) {
  const styles = useStyles();
  const { topInset, isRefreshing, onRefresh } = use(StockFrameContext);
  const barHeight = topInset - TAB_BAR_HEIGHT;
  const areEventsEnabled = useStockEventsEnabled();
  const isUcits = details.country === ExchangeEnum.UCITS;

  const isInFront = useIsFocused() && isSelected;
  const analysisSeen = useImpression(STOCK_DETAILS_EVENTS.analysisSectionView(), isInFront);
  const newsSeen = useImpression(STOCK_DETAILS_EVENTS.newsSectionView(), isInFront);
  const content = useRef<View>(null);
  const tabs = useRef<View>(null);
  const analysis = useRef<View>(null);
  const news = useRef<View>(null);
  const tabsY = useRef(Infinity);

  // A browser tells no section that it has moved, so all are measured when the page's length changes.
  const measureSections = () => {
    const measure = (section: View | null, tell: (place: Stretch) => void) => {
      if (content.current)
        section?.measureLayout(content.current, (_x, y, _width, height) => tell({ y, height }));
    };
    measure(tabs.current, ({ y }) => (tabsY.current = y));
    measure(analysis.current, analysisSeen.placeCard);
    measure(news.current, newsSeen.placeCard);
  };
  const followScroll = (offset: number, height: number) => {
    onTabsPassed(offset > 0 && offset + barHeight >= tabsY.current);
    const seen = { y: offset + topInset, height: height - topInset };
    analysisSeen.placeWindow(seen);
    newsSeen.placeWindow(seen);
  };
  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // Under another screen a browser reports the page as being at its top.
    if (layoutMeasurement.height === 0) return;
    offsetY.set(contentOffset.y);
    scheduleOnRN(followScroll, contentOffset.y, layoutMeasurement.height);
  });

  return (
    <RefreshableList
      animated
      refreshing={isRefreshing}
      progressViewOffset={barHeight}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      testID={testIDs.OVERVIEW_CONTAINER}
      style={styles.page}
      onRefresh={onRefresh}
      onScroll={onScroll}
    >
      <View
        ref={content}
        style={[styles.content, { paddingTop: barHeight }]}
        onLayout={measureSections}
      >
        <CABanner stockId={stockId} />
        <TradingNotice stockId={stockId} onRetry={() => onRefresh?.()} />
        <StockIdentity {...details} />
        <StockGraphContainer stockId={stockId} />
        <View style={styles.cards}>
          {isUcits && <UCITSInfoBanner hasDetailedDescription={false} />}
          <HoldingCard stockId={stockId} />
          {isUcits ? (
            <UcitsOrderContainer stockId={stockId} />
          ) : (
            <PendingOrders stockId={stockId} />
          )}
          <RecurringBuyEntry stockId={stockId} assetClass={details.assetClass} />
          <PeerPicksIndicatorContainer
            stockId={stockId}
            variant="stockPage"
            event={STOCK_DETAILS_EVENTS.peerPicksIndicatorClick()}
          />
        </View>
        <View>
          <View ref={tabs} collapsable={false}>
            {tabBar}
          </View>
          <View style={styles.sections}>
            <SideSections>
              {isUcits ? (
                <AboutSection stockId={stockId} />
              ) : (
                <StockProfileContainer stockId={stockId} />
              )}
              <KeyStatisticsContainer stockId={stockId} />
              <Measured ref={analysis}>
                <StockAnalysisContainer
                  stockId={stockId}
                  onViewMore={() => onOpenTab('analysis')}
                />
              </Measured>
              <MetricsContainer stockId={stockId} />
              {areEventsEnabled && <EventsContainer stockId={stockId} />}
              <Measured ref={news}>
                <NewsSection stockId={stockId} onViewMore={() => onOpenTab('news')} />
              </Measured>
            </SideSections>
          </View>
        </View>
        <SideSections>
          <FeaturedBaskets stockId={stockId} />
          <RelatedCollections stockId={stockId} />
          <SimilarSecurities securities={details.similarStocks} />
        </SideSections>
      </View>
    </RefreshableList>
  );
}

/** Can be measured, and leaves no gap while its section draws nothing. */
function Measured({ ref, children }: { ref: Ref<View>; children: ReactNode }) {
  const styles = useStyles();
  const [isEmpty, setEmpty] = useState(false);
  return (
    <View
      ref={ref}
      collapsable={false}
      style={isEmpty && styles.withoutGap}
      onLayout={({ nativeEvent }) => setEmpty(nativeEvent.layout.height === 0)}
    >
      {children}
    </View>
  );
}

/** Says why the buttons below don't lead to a buy. */
function TradingNotice({ stockId, onRetry }: { stockId: string; onRetry: () => void }) {
  const texts = useActTranslations().stock_details_screen;
  const meta = useAppSelector((state) => selectStockMetaData(state, stockId));
  const failure = useAppSelector((state) => selectStockFailure(state, stockId, 'meta'));
  const [isSheetShown, setSheetShown] = useState(false);
  if (!meta && failure)
    return <LoadFailed compact message={texts.meta_error_text} onRetry={onRetry} />;
  if (!meta?.isCarRestricted) return null;
  return (
    <>
      <CarRestrictedMessage onPress={() => setSheetShown(true)} />
      <CarRestrictedModal
        isVisible={isSheetShown}
        stockId={stockId}
        onDismiss={() => setSheetShown(false)}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  content: { gap: spacing.s3, paddingBottom: spacing.s8 },
  cards: { gap: spacing.s4, paddingHorizontal: spacing.s4 },
  sections: { gap: spacing.s4, paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
  withoutGap: { marginTop: -spacing.s4 },
}));
