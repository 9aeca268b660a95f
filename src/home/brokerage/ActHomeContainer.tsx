/*
 * Lays out the brokerage home page as one scrolling list under a navbar, with two modals beside
 * the list. useAccountRefresh supplies the worth for the header, the orders for the tab section
 * and the refresh that pulling down starts. The scroll offset reaches the navbar through a shared
 * value. The sections stand within AccountGate, and the lower ones come in with RenderWithDelay,
 * so the marketing banner asks for its data only when that part mounts.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { SideSections } from '@/app/errors/LeaveOutBroken';
import { MetaFlags } from '@/constants/flags';
import { ActRoutes } from '@/constants/routes';
import { TradeBannerScreenEnum } from '@/constants/tradeBanners';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { AccountGate } from '@/shared/account/AccountGate';
import { HomeNavbar } from '@/shared/bars/HomeNavbar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { selectMarketingBannersData } from '@/store/trade-user/selectors';
import { fetchTradeBannersData } from '@/store/trade-user/thunks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { DailyPulseBanner } from '@/trade/baskets-stories/daily-pulse/DailyPulseBanner';
import { Stories } from '@/trade/baskets-stories/stories/Stories';
import { ActMarketingBannerContainer } from '@/trade/discover/banner/ActMarketingBannerContainer';
import { TopMoversOverview } from '@/trade/discover/top-movers/TopMoversOverview';
import { UcitsHomeSection } from '@/trade/discover/ucits/UcitsHomeSection';
import { HoldingOrdersTabSection } from '@/trade/holdings-watch/home-section/HoldingOrdersTabSection';
import { InterestIncomeIntro } from '@/trade/interest/InterestIncomeIntro';
import { RenderWithDelay } from '@/ui/feedback/RenderWithDelay';
import { makeStyles } from '@/ui/theme/useTheme';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';

import { HomeHeader } from './header/HomeHeader';
import { AutoInvestSection } from './sections/AutoInvestSection';
import { Features } from './sections/Features';
import { HomeBundles } from './sections/HomeBundles';
import { HomeCardsSection } from './sections/HomeCardsSection';
import { InsufficientBalanceModal } from './sections/InsufficientBalanceModal';
import { LatestNews } from './sections/LatestNews';
import { SimilarStocks } from './sections/SimilarStocks';
import { TrackMarkets } from './sections/TrackMarkets';
import { useAccountRefresh } from './useAccountRefresh';
import { useMarketData } from './useMarketData';

/** The customer's own account first, then what they could do next, then the markets. */
export function ActHomeContainer() {
  const styles = useStyles();
  const { title_text } = useActTranslations().home_screen;
  // Shared between the scroll handler and the navbar: writing it doesn't render the page again,
  // which plain state would do as the list scrolls.
  const offsetY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offsetY.set(contentOffset.y));
  const { worth, orders, refresh } = useAccountRefresh();
  // The selector boils the feature and the portfolio id down to one boolean, so a change to either
  // renders the page again only when the answer flips.
  const hasRecurringBuys = useAppSelector(
    (state) =>
      selectAccountConfigFeature(state, MetaFlags.RECURRING_BUY) && selectPortfolioId(state) !== '',
  );
  useMarketData();
  // Logs each time the page gains focus, not just on mounting. Without useCallback the effect
  // would be new on each render and log again while the page is in focus.
  useFocusEffect(useCallback(() => logAnalytics(HOME_EVENTS.SCREEN_LOAD()), []));
  // The spinner follows the worth alone, whatever state the orders are in. The two modals stand
  // outside the list and the gate, so they neither scroll with the sections nor wait for the gate.
  return (
    <View style={styles.page}>
      <HomeNavbar title={title_text} offsetY={offsetY} />
      <RefreshableList
        animated
        onScroll={onScroll}
        scrollEventThrottle={16}
        onRefresh={refresh}
        refreshing={worth.isRefreshing}
        contentContainerStyle={styles.content}
      >
        <AccountGate>
          <HomeHeader worth={worth} />
          <SideSections>
            <TrackMarkets />
          </SideSections>
          <HoldingOrdersTabSection orders={orders} />
          <SideSections>
            {hasRecurringBuys && <AutoInvestSection />}
            <Stories />
            <DailyPulseBanner style={styles.pulse} />
            <HomeCardsSection />
          </SideSections>
          {/* Below the fold: it needn't be there at once. */}
          <RenderWithDelay>
            <SideSections>
              <TopMoversOverview sourceScreen={ActRoutes.TAB_HOME} />
              <HomeBundles />
              <Features />
              <UcitsHomeSection />
              <SimilarStocks />
              <LatestNews />
              <MarketingBanner />
            </SideSections>
          </RenderWithDelay>
        </AccountGate>
      </RefreshableList>
      <SideSections>
        <InsufficientBalanceModal />
        <InterestIncomeIntro />
      </SideSections>
    </View>
  );
}

function MarketingBanner() {
  const dispatch = useAppDispatch();
  const screen = TradeBannerScreenEnum.HOMEPAGE;
  // Undefined while no banners are stored, or for an empty list; then nothing is drawn. Otherwise
  // the first one counts and the rest are ignored.
  const banner = useAppSelector((state) => selectMarketingBannersData(state, screen))?.[0];
  useEffect(() => {
    dispatch(fetchTradeBannersData(screen));
  }, [screen, dispatch]);
  // screenName comes after the spread, so it wins over a field of that name in the banner.
  return banner && <ActMarketingBannerContainer {...banner} screenName={ActRoutes.TAB_HOME} />;
}

/**
 * flexGrow lets short content fill the height of the list, while longer content still scrolls.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  pulse: { marginHorizontal: spacing.s4, marginBottom: spacing.s4 },
  content: { flexGrow: 1, paddingTop: spacing.s3, paddingBottom: spacing.s8 },
}));
