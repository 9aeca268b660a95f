import { useEffect } from 'react';
import { View } from 'react-native';

import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useAppSelector } from '@/store/hooks';
import { SimilarStocksSection } from '@/trade/security/components/SimilarStocksSection';
import { selectHasSimilarStocks } from '@/trade/security/store/selectors';
import { useTheme } from '@/ui/theme/useTheme';

const openCard = () => logAnalytics(HOME_EVENTS.similarStocksCardClick());
const createWatchlist = () => logAnalytics(HOME_EVENTS.createWatchListClick());

/** Suggestions by what the customer holds and watches. */
export function SimilarStocks() {
  const { spacing } = useTheme();
  const { similar_stocks_title } = useActTranslations().home_screen;
  const hasStocks = useAppSelector(selectHasSimilarStocks);
  useEffect(() => {
    if (hasStocks) logAnalytics(HOME_EVENTS.similarStocksImpression());
  }, [hasStocks]);
  return (
    <View style={{ marginBottom: spacing.s6 }}>
      <SimilarStocksSection
        screen={ActRoutes.TAB_HOME}
        title={similar_stocks_title}
        onStockCardPress={openCard}
        onEmptyCtaPress={createWatchlist}
      />
    </View>
  );
}
