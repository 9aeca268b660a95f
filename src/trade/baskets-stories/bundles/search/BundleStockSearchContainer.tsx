import { useState } from 'react';
import { View } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { getStockId } from '@/constants/security';
import { ExchangeEnum } from '@/constants/trade';
import { CancelHeavy } from '@/forms-charts/icons/CancelHeavy';
import { SearchHeavy } from '@/forms-charts/icons/SearchHeavy';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AbandonGuard } from '@/trade/baskets-stories/bundles/AbandonGuard';
import { DIY_BUNDLES_ADD_STOCKS_EVENTS } from '@/trade/baskets-stories/bundles/bundleEvents';
import {
  selectDiyRecommendations,
  selectIsLoadingDiyRecommendations,
} from '@/trade/baskets-stories/store/bundlesSelectors';
import { resetBundleCart } from '@/trade/baskets-stories/store/bundlesSlice';
import { fetchCustomBundleStockRecommendations } from '@/trade/baskets-stories/store/recommendationThunks';
import { useStockSearch } from '@/trade/discover/search/useStockSearch';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZelTextInput } from '@/ui/fields/ZelTextInput';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';
import { Screen } from '@/ui/wrappers/Screen';

import { BundleCartFooter } from './BundleCartFooter';
import { NoSearchEmptyView } from './NoSearchEmptyView';
import { RecommendationContainer } from './RecommendationContainer';
import { StockSearchCardWrapper } from './StockSearchCardWrapper';

const testIDs = addPackage({
  CONTAINER: 'container',
  SEARCH_TEXT_INPUT: 'search_text_input',
});

const logPress = (stockId: string) =>
  logAnalytics(DIY_BUNDLES_ADD_STOCKS_EVENTS.addStockCheckboxClick(stockId));

/** With `addMore` the composition lies beneath, so going back loses nothing of the bundle. */
export function BundleStockSearchContainer({ addMore }: { addMore: boolean }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { bundle_search_screen: texts, search_screen } = useActTranslations();
  const [text, setText] = useState('');
  const search = useStockSearch(text, ExchangeEnum.US);
  return (
    <Screen product={ProductEnum.ACTIVE_TRADING} title={texts.title_text}>
      <View testID={testIDs.CONTAINER} style={styles.body}>
        <ZelTextInput
          role="searchbox"
          aria-label={texts.search_placeholder}
          placeholder={texts.search_placeholder}
          value={text}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          leftActionButtonIcon={SearchHeavy}
          actionButtonIcon={text ? CancelHeavy : undefined}
          actionButtonLabel={search_screen.clear_cta}
          testID={testIDs.SEARCH_TEXT_INPUT}
          containerStyle={styles.field}
          inputStyle={styles.input}
          onActionButtonPress={() => setText('')}
          onChange={setText}
        />
        {search.hasQuery ? <Results {...search} /> : <Recommendations />}
      </View>
      <BundleCartFooter />
      {!addMore && (
        <AbandonGuard
          description={texts.abandon_text}
          onAbandon={() => dispatch(resetBundleCart())}
        />
      )}
    </Screen>
  );
}

function Results({ results, hasFailed, retry }: ReturnType<typeof useStockSearch>) {
  if (hasFailed) return <LoadFailed onRetry={retry} />;
  if (!results) return <Loader theme="at" />;
  return (
    <LongList
      data={results}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      keyExtractor={(stock) => getStockId(stock) + stock.assetClass}
      renderItem={({ item }) => <StockSearchCardWrapper stock={item} onPress={logPress} />}
      ListEmptyComponent={<NoSearchEmptyView />}
    />
  );
}

function Recommendations() {
  const dispatch = useAppDispatch();
  const { recommendations_error_text } = useActTranslations().bundle_search_screen;
  const sections = useAppSelector(selectDiyRecommendations);
  const isLoading = useAppSelector(selectIsLoadingDiyRecommendations);
  if (isLoading || sections.length > 0)
    return <RecommendationContainer recommendations={sections} loading={isLoading} />;
  return (
    <LoadFailed
      compact
      message={recommendations_error_text}
      onRetry={() => dispatch(fetchCustomBundleStockRecommendations())}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  body: { flex: 1, overflow: 'hidden' },
  field: { marginHorizontal: spacing.s4, marginVertical: spacing.s2 },
  input: { minWidth: 0 },
}));
