import { ScrollView, View } from 'react-native';

import { logAnalytics } from '@/services/analytics/logEvent';
import { DIY_BUNDLES_ADD_STOCKS_EVENTS } from '@/trade/baskets-stories/bundles/bundleEvents';
import type { BundleRecommendationSection } from '@/trade/baskets-stories/store/bundlesSlice';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { RecommendationShimmer } from './RecommendationShimmer';
import { StockSearchCardWrapper } from './StockSearchCardWrapper';

const NONE: readonly BundleRecommendationSection[] = [];
const logPress = (stockId: string) =>
  logAnalytics(DIY_BUNDLES_ADD_STOCKS_EVENTS.recommendedStockClick(stockId));

interface RecommendationContainerProps {
  recommendations?: readonly BundleRecommendationSection[];
  loading: boolean;
}

export function RecommendationContainer({
  recommendations = NONE,
  loading,
}: RecommendationContainerProps) {
  const styles = useStyles();
  if (loading)
    return (
      <View style={styles.skeleton}>
        <RecommendationShimmer numberOfSections={2} />
      </View>
    );
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
      {recommendations.map(
        ({ section, recommendations: stocks }, index) =>
          stocks.length > 0 && (
            <View key={section}>
              <TextView role="heading" variant="Body-Bolder-Lg" style={styles.title}>
                {section}
              </TextView>
              {stocks.map((stock) => (
                <StockSearchCardWrapper key={stock.ticker} stock={stock} onPress={logPress} />
              ))}
              {index < recommendations.length - 1 && (
                <ZUIDivider color="materialOutlineVariant" style={styles.divider} />
              )}
            </View>
          ),
      )}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  skeleton: { paddingHorizontal: spacing.s4 },
  list: { paddingBottom: spacing.s4 },
  title: { margin: spacing.s4, marginBottom: spacing.s2 },
  divider: { marginTop: spacing.s3, marginHorizontal: spacing.s4 },
}));
