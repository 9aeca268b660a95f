import { useState } from 'react';

import { MAX_WATCHLISTS_LIMIT } from '@/constants/limits';
import { AllFilterEnum, SortOrderEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { useAppSelector } from '@/store/hooks';
import { getEnabledExchanges } from '@/store/user/selectors';
import { FilterSelectModal } from '@/trade/holdings-watch/filters/FilterSelectModal';
import { selectWatchlists } from '@/trade/holdings-watch/store/selectors';
import { fetchWatchlists } from '@/trade/holdings-watch/store/thunks';
import type { FilterItem } from '@/ui/controls/Filters';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { type BrandSceneProps, BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { EmptyView } from './EmptyView';
import { watchlistScreenTestIDs } from './testIds';
import { WatchlistActions, type WatchlistOrder } from './WatchlistActions';
import { WATCHLIST_EVENTS } from './watchlistEvents';
import { WatchlistRow } from './WatchlistRow';
import { type WatchlistSheet, WatchlistSheets } from './WatchlistSheets';
import { testIDs, WatchlistTab } from './WatchlistTab';

/** A tab for each list. The current one is kept by name: a fetch may bring the lists in another order. */
export function WatchlistTabViewsContainer() {
  const { watchlist_screen: texts, general } = useActTranslations();
  const watchlists = useAppSelector(selectWatchlists);
  const markets = useAppSelector((state) => getEnabledExchanges(state));
  const load = useAccountLoad(fetchWatchlists(), { refreshOnFocus: true });
  const [currentName, setCurrentName] = useState<string>();
  const [sheet, setSheet] = useState<WatchlistSheet>();
  const [sortOrder, setSortOrder] = useState<WatchlistOrder>(SortOrderEnum.DESC);
  const allMarkets: FilterItem = { label: general.all_filter_label, value: AllFilterEnum.ALL };
  const [filter, setFilter] = useState(allMarkets);

  const current = watchlists.find(({ name }) => name === currentName) ?? watchlists[0];
  if (!current) {
    return (
      <AnimatedBarWrapper title={texts.watchlist_caption} showBackButton={false}>
        {load.isLoading && <Loader testID={testIDs.LOADER} />}
        {load.hasFailed && <LoadFailed onRetry={load.retry} />}
        {!load.isLoading && !load.hasFailed && <EmptyView />}
      </AnimatedBarWrapper>
    );
  }
  if (current.name !== currentName) {
    setCurrentName(current.name);
    // What it asks was about the list that has gone, and must not be answered for this one.
    setSheet(undefined);
  }

  const handleIndexChange = (index: number) => {
    const name = watchlists[index]?.name ?? current.name;
    setCurrentName(name);
    logAnalytics(WATCHLIST_EVENTS.onTabClick(name));
  };
  const addWatchlist = () => {
    logAnalytics(WATCHLIST_EVENTS.addNewWatchListClick());
    setSheet(watchlists.length < MAX_WATCHLISTS_LIMIT ? 'create' : 'limit');
  };
  const reverseOrder = () => {
    const order = sortOrder === SortOrderEnum.DESC ? SortOrderEnum.ASC : SortOrderEnum.DESC;
    logAnalytics(WATCHLIST_EVENTS.sortWatchlistClick(order));
    setSortOrder(order);
  };
  const applyFilter = (item: FilterItem) => {
    logAnalytics(WATCHLIST_EVENTS.filterSelect(item.value));
    setFilter(item);
    setSheet(undefined);
  };

  const filteredStocks = current.stocks.filter(
    ({ country }) => filter.value === allMarkets.value || filter.value === country,
  );
  const renderScene = (scene: BrandSceneProps) =>
    scene.route.key === current.name && (
      <WatchlistTab
        scene={scene}
        filteredStocks={filteredStocks}
        sortOrder={sortOrder}
        renderItemFn={(stock) => <WatchlistRow stock={stock} listName={current.name} />}
        ListHeader={
          <>
            <WatchlistActions
              hasStocks={current.stocks.length > 0}
              sortOrder={sortOrder}
              filterLabel={markets.length > 1 ? filter.label : undefined}
              onSort={reverseOrder}
              onFilter={() => setSheet('filter')}
              onManage={() => setSheet('manage')}
            />
            {(load.hasFailed || load.hasRefreshFailed) && (
              <LoadFailed compact onRetry={load.retry} />
            )}
          </>
        }
      />
    );
  const renderAddNew = () => (
    <ZUITextButton
      upperCase
      hitSlop={10}
      showRipple={false}
      testID={watchlistScreenTestIDs.ADD_WATCHLIST_BTN}
      onPress={addWatchlist}
    >
      {texts.add_new_cta}
    </ZUITextButton>
  );

  return (
    <>
      <BrandTabWrapper
        condensed
        title={texts.watchlist_caption}
        showBackButton={false}
        RightComponent={renderAddNew}
        routes={watchlists.map(({ name }) => ({ key: name, title: name }))}
        index={watchlists.indexOf(current)}
        // A swipe belongs to the row under the finger.
        swipeEnabled={false}
        renderScene={renderScene}
        onTabIndexChange={handleIndexChange}
        onTabLongPress={({ route }) => {
          setCurrentName(route.key);
          setSheet('manage');
        }}
      />
      <FilterSelectModal
        isVisible={sheet === 'filter'}
        filters={[allMarkets, ...markets]}
        value={filter}
        onSelect={applyFilter}
        onDismiss={() => setSheet(undefined)}
      />
      <WatchlistSheets
        watchlists={watchlists}
        current={current}
        sheet={sheet}
        onSheetChange={setSheet}
        onShowList={setCurrentName}
      />
    </>
  );
}
