/*
 * Shows the movers held in the store's home state as one list, which a market chip can narrow. The
 * load fills the store and the selector reads it back; AllTopMovers then drops repeats and
 * filters, before SortedStocksList orders what is left. The marker row for the column captions is
 * put in front only after sorting, so it is never ranked as a stock. The chosen filter lives in
 * AllTopMovers, and Header reports a press back through `onFilter`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { TOP_MOVERS_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useAppSelector } from '@/store/hooks';
import { selectHomeTopMovers } from '@/store/trade-home/selectors';
import { fetchGenericTopMovers } from '@/store/trade-home/thunks';
import { useMarkets } from '@/trade/discover/useMarkets';
import { SortedStocksList } from '@/trade/security/components/SortedStocksList';
import { ChipButtonGroup } from '@/ui/controls/ChipButtonGroup';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIAppBarContainer } from '@/ui/surfaces/ZUIAppBarContainer';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';
import { useEnterAnimation } from '@/ui/wrappers/enterAnimation';
import { LongList } from '@/ui/wrappers/LongList';

import { ColumnCaptions } from './ColumnCaptions';
import { type Mover, MoverCard } from './MoverCard';
import { NoMovers } from './NoMovers';
import { useListStyle } from './useListStyle';

/**
 * Stands beside the exchange values as the filter that lets each country through.
 */
const ALL = 'ALL';
/**
 * Told apart from a mover by its `type` key, which Mover does not declare.
 */
const LIST_HEADER = { type: 'LIST_HEADER' } as const;

type Filter = ExchangeEnum | typeof ALL;
type Row = Mover | typeof LIST_HEADER;

/**
 * No movers give no rows at all, not even the captions, so that ListEmptyComponent can take the
 * place of the list.
 */
const listDataWithDummyHeader = (movers: Mover[]): Row[] =>
  movers.length > 0 ? [LIST_HEADER, ...movers] : [];

/** The home's movers in one list, from the greatest gain to the greatest loss. */
export function AllTopMovers({ exchange }: { exchange?: ExchangeEnum }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { top_movers_caption } = useActTranslations().top_movers_screen;
  const enter = useEnterAnimation();
  // The 0 takes no effect: a later style in the list's array sets `paddingTop` to the height of
  // the app bar.
  const content = useListStyle(0);
  // The prop only seeds this state. Another `exchange` reaches the filter through a new mount,
  // which TopMoversContainer brings about with its key.
  const [filter, setFilter] = useState<Filter>(exchange ?? ALL);
  const held = useAppSelector(selectHomeTopMovers);
  // Its state is shown only through NoMovers, so rows already held stay visible while a load runs
  // or after it fails.
  const load = useStoreLoad(fetchGenericTopMovers());
  // A security stands there once for each category in which it stands out.
  const distinct = new Map(held.map((stock) => [getStockId(stock), stock]));
  // The Map keeps the place of a security's first entry and the values of its last: A1, B, A2,
  // where A1 and A2 share an id, becomes A2, B.
  const movers = [...distinct.values()].filter(
    ({ country }) => filter === ALL || country === filter,
  );

  // Index 0 is the captions and index 1 the first mover, so dividers begin at index 2, between two
  // movers.
  const renderRow = ({ item, index }: { item: Row; index: number }) =>
    'type' in item ? (
      <ColumnCaptions />
    ) : (
      <>
        {index > 1 && <ZUIDivider color="B05" />}
        <MoverCard stock={item} sourceScreen={ActRoutes.DAILY_TOP_MOVERS} />
      </>
    );
  return (
    <ZUIAppBarContainer
      showBackButton
      title={top_movers_caption}
      onBackPress={navigation.goBack}
      onInitialAppBarHeighSet={enter.start}
    >
      {({ scrollHandler, initialAppBarHeight }) => (
        <Animated.View style={[styles.fill, enter.style]}>
          <SortedStocksList stocks={movers}>
            {(sorted) => (
              <LongList
                animated
                data={listDataWithDummyHeader(sorted)}
                keyExtractor={(row) => ('type' in row ? row.type : getStockId(row))}
                renderItem={renderRow}
                onScroll={scrollHandler}
                contentContainerStyle={[content, { paddingTop: initialAppBarHeight }]}
                ListHeaderComponent={<Header filter={filter} onFilter={setFilter} />}
                ListEmptyComponent={<NoMovers load={load} />}
              />
            )}
          </SortedStocksList>
        </Animated.View>
      )}
    </ZUIAppBarContainer>
  );
}

function Header({ filter, onFilter }: { filter: Filter; onFilter: (filter: Filter) => void }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().top_movers_screen;
  const markets = useMarkets();
  // ALL comes first and so has index 0. A filter that is not among the markets gives -1, which
  // matches no chip.
  const filters = [{ label: texts.all_markets_text, value: ALL } as const, ...markets];
  const addAssets = () => {
    logAnalytics(TOP_MOVERS_EVENTS.addAssetClick(filter));
    navigation.navigate(ActRoutes.SEARCH, { sourceScreen: ActRoutes.DAILY_TOP_MOVERS });
  };
  return (
    <View style={styles.header}>
      <View style={styles.fill}>
        <ChipButtonGroup<Filter>
          buttons={filters}
          selectedIndex={filters.findIndex(({ value }) => value === filter)}
          onPress={(_, { value }) => {
            logAnalytics(TOP_MOVERS_EVENTS.filterClick(value));
            onFilter(value);
          }}
        />
      </View>
      <ZUITextButton onPress={addAssets}>{texts.add_assets_cta}</ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, paddingTop: spacing.s2 },
}));
