/*
 * Shows a catalogue of ETFs as a list and passes ticks on to the selection in the store. The
 * search text, the applied choices and whether the popup is open are local state; the catalogue,
 * the filter sections and the selection come from hooks. Each render works out the rows anew: with
 * a query from the category and the text, otherwise from the category, the choices and their
 * order. The list writes its scroll offset to a shared value, which the header reads.
 */
import { useRef, useState } from 'react';
import { type FlatList, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';
import type { EtfRow } from '@/wealth/catalogue/store/compositionSelectors';
import { CUSTOM_EVENTS } from '@/wealth/create/custom/events';
import { type Choices, NO_CHOICES } from '@/wealth/create/custom/filter/choices';
import { FilterPopup } from '@/wealth/create/custom/filter/FilterPopup';
import { NoEtfs } from '@/wealth/create/custom/NoEtfs';
import { RowsSkeleton } from '@/wealth/create/custom/RowsSkeleton';
import { useCustomCatalogue } from '@/wealth/create/custom/useCustomCatalogue';
import { useFetchMetaData } from '@/wealth/create/custom/useFetchMetaData';
import { useSelection } from '@/wealth/create/custom/useSelection';
import { ViewPortfolioBar } from '@/wealth/create/custom/ViewPortfolioBar';

import { countApplied, describeApplied, toFilters, toSort } from './appliedFilters';
import { ETFRow } from './ETFRow';
import { filterEtf } from './filterEtf';
import { HeaderBar } from './HeaderBar';
import { SearchField } from './SearchField';

/** The bar turns dark once the title has gone under it. */
const TITLE_HEIGHT = 48;

/** The ETFs of one category, to search, filter, sort and tick. */
export function SelectEtf() {
  const styles = useStyles();
  const { select_etf_screen: texts } = useTranslations();
  // `road` gathers the params that this screen doesn't use itself and only hands to the bar at the
  // bottom.
  const { title, etfCategory, isEditComposition, ...road } = useParams(Routes.SELECT_ETF);
  const { navigate, goBack } = useAppNavigation();
  const { portfolioType, etfs, isLoading, hasFailed, retry } = useCustomCatalogue();
  // The defaults give the popup arrays to work with while the metadata has no such lists.
  const { filters = [], sorts = [] } = useFetchMetaData();
  const { selection, toggle } = useSelection();
  const [applied, setApplied] = useState(NO_CHOICES);
  const [search, setSearch] = useState('');
  const [isFiltering, setFiltering] = useState(false);
  const list = useRef<FlatList<EtfRow>>(null);
  const offsetY = useSharedValue(0);
  // Runs on the UI thread and writes to a shared value, so scrolling by itself doesn't render this
  // screen again.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offsetY.set(contentOffset.y));

  // Only the matching uses the trimmed text; the field keeps `search` as typed, or a space between
  // two words would vanish while typing. Spaces alone count as no query and leave the filters in
  // force.
  const query = search.trim();
  const filterCount = countApplied(applied);
  // `filterEtf` ignores its filters once it has a query, so a search takes two passes: the inner
  // one narrows to the category, the outer one searches what is left. With a risk filter applied,
  // a search still covers every risk within the category, and the filter is back once the field is
  // empty.
  const shown = query
    ? filterEtf(filterEtf(etfs, toFilters(NO_CHOICES, etfCategory)), {}, [], query)
    : filterEtf(etfs, toFilters(applied, etfCategory), toSort(applied));

  // Goes to the top at once, since the closest match stands first and an offset kept from the
  // former list could hide it. Called with an empty text, it clears the search.
  const searchFor = (text: string) => {
    setSearch(text);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  // Works with the `choices` it is given, because `applied` still holds the old ones until the
  // next render. The search is emptied too: a query left in the field would keep the new choices
  // from having any effect on the list.
  const updateFilterData = (choices: Choices) => {
    logAnalytics(CUSTOM_EVENTS.APPLY_FILTERS(describeApplied(choices, etfCategory)));
    setApplied(choices);
    setFiltering(false);
    searchFor('');
  };
  // The answer can be dropped here, as `toggle` shows the toast by itself when there is no room
  // for another.
  const onPressToggleAddItem = ({ symbol }: EtfRow) => void toggle(symbol);
  const onViewMore = (etf: EtfRow) => {
    logAnalytics(CUSTOM_EVENTS.VIEW_MORE(portfolioType));
    navigate(Routes.ETF_DETAILS, {
      isThemeDark: true,
      portfolioType,
      etf,
      showAddRemoveEtfCta: true,
      showDisclaimer: true,
      previousScreen: Routes.SELECT_ETF,
      title,
      etfCategory,
      isEditComposition,
    });
  };

  // A tick is the presence of the symbol as a key: unticking removes the key instead of setting it
  // to false.
  const renderItem = ({ item }: { item: EtfRow }) => (
    <ETFRow
      item={item}
      portfolioType={portfolioType}
      isSelected={item.symbol in selection}
      onPressToggleAddItem={onPressToggleAddItem}
      onViewMore={onViewMore}
    />
  );
  // The order of the checks matters. An empty list says nothing about the search or the filters
  // until the catalogue is there, so loading and failure come first. The query comes before the
  // filters because these don't count during a search, and clearing them wouldn't bring anything
  // back.
  const renderEmpty = () => {
    if (isLoading) return <RowsSkeleton />;
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    if (query)
      return (
        <NoEtfs
          text={texts.empty_text}
          ctaText={texts.clear_search_cta}
          onPress={() => searchFor('')}
        />
      );
    // With no filter counted there is nothing to clear, for example where the category itself has
    // no ETFs, so no handler is passed.
    return (
      <NoEtfs
        text={texts.empty_text}
        ctaText={texts.clear_filters_cta}
        onPress={filterCount > 0 ? () => setApplied(NO_CHOICES) : undefined}
      />
    );
  };

  // `keyboardShouldPersistTaps` lets a tap on a card or its box count while the keyboard is open;
  // by default the first tap would only close the keyboard.
  return (
    <ProductContextWrapper product={ProductEnum.WEALTH}>
      <View style={styles.page}>
        <HeaderBar
          offsetY={offsetY}
          adjustedTransitionOffset={TITLE_HEIGHT}
          filterAppliedCount={filterCount}
          onFilterButtonPress={() => setFiltering(true)}
          InputComponent={({ scrolled }) => (
            <SearchField scrolled={scrolled} value={search} onChange={searchFor} />
          )}
          goBack={goBack}
        />
        <LongList
          animated
          ref={list}
          data={shown}
          keyExtractor={({ symbol }) => symbol}
          renderItem={renderItem}
          ListHeaderComponent={
            <ZUITextView role="heading" variant="Price3-Reg">
              {title ?? texts.caption}
            </ZUITextView>
          }
          ListEmptyComponent={renderEmpty()}
          keyboardShouldPersistTaps="handled"
          onScroll={onScroll}
          contentContainerStyle={styles.rows}
        />
        <ViewPortfolioBar
          isEditComposition={isEditComposition}
          checkSuitability={road.checkSuitability}
          isKidsFlow={road.isKidsFlow}
          withdrawingPortfolioId={road.withdrawingPortfolioId}
        />
        <FilterPopup
          isVisible={isFiltering}
          sections={filters}
          sorts={sorts}
          applied={applied}
          onApply={updateFilterData}
          onClose={() => setFiltering(false)}
        />
      </View>
    </ProductContextWrapper>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  rows: { gap: spacing.s3, padding: spacing.s4, paddingTop: spacing.s2, paddingBottom: spacing.s8 },
}));
