import { memo } from 'react';
import { shallowEqual } from 'react-redux';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectHasStocksInWatchlists } from '@/trade/holdings-watch/store/selectors';
import type { Security } from '@/trade/security/store/records';
import { selectHasSimilarStocks, selectStocks } from '@/trade/security/store/selectors';
import { addPackage } from '@/ui/testIds';

import { SimilarStocksView } from './SimilarStocksView';

const SimilarStocksSectionTestIDs = addPackage({ CONTAINER: 'similar_stocks_section' });

interface SimilarStocksSectionProps {
  screen: string;
  title?: string;
  onStockCardPress?: (stock: Security) => void;
  onEmptyCtaPress?: () => void;
}

/** Suggestions of the last answer. Who watches nothing yet is asked to. */
export const SimilarStocksSection = memo(function SimilarStocksSection({
  screen,
  title,
  onStockCardPress,
  onEmptyCtaPress,
}: SimilarStocksSectionProps) {
  const navigation = useAppNavigation();
  const { recommended_stocks_caption } = useActTranslations().recommended_stocks_component;
  const stocks = useAppSelector(selectStocks, shallowEqual);
  const hasSimilarStocks = useAppSelector(selectHasSimilarStocks);
  const watchesSomething = useAppSelector(selectHasStocksInWatchlists);
  if (!stocks || (watchesSomething && !hasSimilarStocks)) return null;
  return (
    <SimilarStocksView
      screen={screen}
      stocks={stocks}
      title={title ?? recommended_stocks_caption}
      testID={SimilarStocksSectionTestIDs.CONTAINER}
      onStockCardPress={onStockCardPress}
      onEmptyCtaPress={() => {
        navigation.navigate(ActRoutes.WATCHLIST);
        onEmptyCtaPress?.();
      }}
    />
  );
});
