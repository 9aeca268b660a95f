/*
 * Shows what a query found, under a row of chips that narrow it to a market. The query's state and
 * the filter are owned by the parent; this component reports a chosen chip through `filter.choose`
 * and draws what comes back. Opening a card or using its watchlist button also puts the security
 * among the recent searches, which is where the suggestions get them from.
 */
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { DERIVATIVE } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { addRecentSearchStock } from '@/store/trade-user/slice';
import type { Security } from '@/trade/security/store/records';
import { ChipButtonGroup } from '@/ui/controls/ChipButtonGroup';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { NoStocksFiller } from '@/ui/fields/searchComponents';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

import { SearchCard, type SearchPurpose } from './SearchCard';
import { SEARCH_EVENTS } from './searchEvents';
import { SearchHeading } from './SearchHeading';
import { testIDs } from './testIds';
import type { MarketFilter } from './useMarketFilter';
import type { useStockSearch } from './useStockSearch';

interface SearchResultsProps {
  search: ReturnType<typeof useStockSearch>;
  filter: MarketFilter;
  purpose: SearchPurpose;
  onDiscover: () => void;
}

/**
 * Kept outside the component so that its type stays the same between renders and the list needn't
 * mount its dividers anew.
 */
const Separator = () => <ZUIDivider />;

export function SearchResults({ search, filter, purpose, onDiscover }: SearchResultsProps) {
  const styles = useStyles();
  const texts = useActTranslations().search_screen;
  const dispatch = useAppDispatch();
  const { sourceScreen } = useParams(ActRoutes.SEARCH);

  // The item is spread first, so the purpose and the handlers win over fields of the same name.
  // The asset class is shown for options, which can stand under the same name as their share. For
  // that reason the list's key includes the asset class as well.
  const renderCard = ({ item }: { item: Security }) => (
    <SearchCard
      {...item}
      {...purpose}
      showIconButton
      showAssetClass={item.assetClass === DERIVATIVE}
      onStockCardPress={() => {
        logAnalytics(SEARCH_EVENTS.stockCardClick(item.ticker, sourceScreen, item.country));
        dispatch(addRecentSearchStock(item));
      }}
      onAddToWatchlistIconPress={() => {
        // Using the watchlist button counts as a use of the result too, so the security is
        // remembered although its page wasn't opened.
        logAnalytics(SEARCH_EVENTS.stockCardWatchlistClick(item.ticker));
        dispatch(addRecentSearchStock(item));
      }}
    />
  );
  // Stands in for the list while it has no rows, and the order of the checks tells three cases
  // apart. A failure comes first and offers another try. After that an empty array means nothing
  // was found, while missing results mean the answer is still awaited.
  const renderFiller = () => {
    if (search.hasFailed) return <LoadFailed onRetry={search.retry} />;
    return search.results ? <NoStocksFiller onBtnPress={onDiscover} /> : <Loader />;
  };

  // With "handled", a tap on a card works while the keyboard is open; otherwise the first tap
  // would just close the keyboard.
  return (
    <>
      <View style={styles.head}>
        <View style={styles.margins}>
          <SearchHeading>{texts.search_result_text}</SearchHeading>
        </View>
        <ChipButtonGroup
          buttons={filter.chips}
          selectedIndex={filter.selectedIndex}
          buttonTestID={testIDs.FILTER_CHIP}
          containerStyle={styles.margins}
          onPress={(_, { value }) => {
            logAnalytics(SEARCH_EVENTS.filterClick(value));
            filter.choose(value);
          }}
        />
      </View>
      <LongList
        data={search.results}
        keyExtractor={(item) => getStockId(item) + item.assetClass}
        renderItem={renderCard}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={renderFiller()}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.margins, styles.list]}
      />
    </>
  );
}

/**
 * `flexGrow` stretches the content to the height of the list, which gives the filler the whole
 * free space; longer results still scroll.
 */
const useStyles = makeStyles(({ spacing }) => ({
  head: { gap: spacing.s3, paddingTop: spacing.s4, paddingBottom: spacing.s2 },
  margins: { paddingHorizontal: spacing.s4 },
  list: { flexGrow: 1, paddingBottom: spacing.s10 },
}));
