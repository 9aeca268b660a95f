/*
 * Runs the search screen: it turns the route's parameters into a purpose, holds the typed text,
 * and shows either suggestions or results. The text and the chosen markets go into
 * `useStockSearch`, whose outcome decides which of the two is rendered. The purpose goes down to
 * the cards, so the same search can serve browsing, a recurring buy or a price alert.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { RecurringBuyTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectTrendingStocks } from '@/store/trade-user/selectors';
import { fetchTrendingStocks } from '@/store/trade-user/thunks';
import { SearchDiscoverSection } from '@/ui/fields/searchComponents';
import { makeStyles } from '@/ui/theme/useTheme';

import { PeerPicksCard } from './PeerPicksCard';
import { RecentSearchesContainer } from './RecentSearchesContainer';
import { SEARCH_EVENTS } from './searchEvents';
import { SearchHeader } from './SearchHeader';
import { SearchResults } from './SearchResults';
import { testIDs } from './testIds';
import { TrendingSearchesContainer } from './TrendingSearchesContainer';
import { useMarketFilter } from './useMarketFilter';
import { useStockSearch } from './useStockSearch';

/**
 * Compared word for word with the `sourceScreen` parameter, so whoever opens the search for a
 * recurring buy must send exactly this text.
 */
const RECURRING_BUY_SOURCE = 'Recurring buy setup';
const TRENDING_SHOWN = 6;

export function SearchContainer() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const params = useParams(ActRoutes.SEARCH);
  const { sourceScreen, isFetchTriggered } = params;
  // A link can name any frequency, and gives its flags as texts.
  const defaultOrderType = Object.values(RecurringBuyTypeEnum).find(
    (one) => one === params.defaultOrderType,
  );
  // Compared as text because the flag may be `true` or "true"; a plain truth test would also take
  // "false" for a yes. A missing flag becomes "undefined" and counts as no.
  const openAlertModal = String(params.openAlertModal) === 'true';
  const fromSetupScreen = sourceScreen === RECURRING_BUY_SOURCE;
  const purpose = { fromSetupScreen, defaultOrderType, openAlertModal };
  // Who is choosing a security for a recurring buy or an alert isn't led elsewhere.
  const isBrowsing = !fromSetupScreen && !openAlertModal;
  // Options stay out of a recurring buy or an alert even when the parameter asks for them.
  const showDerivativeResults = isBrowsing && String(params.showDerivativeResults) === 'true';

  const [text, setText] = useState('');
  const filter = useMarketFilter(showDerivativeResults);
  const search = useStockSearch(text, filter.exchanges);
  // The markets are filtered before the cut to six. The other way round, securities from markets
  // not on offer would use up places and leave fewer than six although more were suitable.
  const trending = useAppSelector(selectTrendingStocks)
    .filter(({ exchange }) => filter.offered.includes(exchange))
    .slice(0, TRENDING_SHOWN);
  useStoreLoad(fetchTrendingStocks(), { isEnabled: !isFetchTriggered });
  // Logged on opening and again when the source changes, since the screen can stay mounted while
  // it gets new parameters; typing doesn't log it again.
  useEffect(() => {
    logAnalytics(SEARCH_EVENTS.screenLoad(sourceScreen));
  }, [sourceScreen]);

  const navigateToDiscover = () => {
    logAnalytics(SEARCH_EVENTS.discoverClick());
    navigation.navigate(ActRoutes.DISCOVER);
  };

  // `hasQuery` decides rather than the text itself: with " a " in the field the suggestions stay,
  // as that is too short to search for.
  return (
    <View testID={testIDs.CONTAINER} style={styles.page}>
      <SearchHeader
        value={text}
        testID={testIDs.SEARCH_TEXT_INPUT}
        onSearchTextChange={setText}
        onGoBack={() => navigation.goBack()}
      />
      {search.hasQuery ? (
        <SearchResults
          search={search}
          filter={filter}
          purpose={purpose}
          onDiscover={navigateToDiscover}
        />
      ) : (
        <ScrollView
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.suggestions}
        >
          <RecentSearchesContainer {...purpose} showDerivativeResults={showDerivativeResults} />
          <TrendingSearchesContainer {...purpose} stocks={trending} />
          {isBrowsing && <PeerPicksCard />}
          {isBrowsing && <SearchDiscoverSection onButtonPress={navigateToDiscover} />}
        </ScrollView>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  suggestions: { gap: spacing.s6, padding: spacing.s4, paddingBottom: spacing.s10 },
}));
