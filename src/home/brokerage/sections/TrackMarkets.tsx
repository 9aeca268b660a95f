import { memo } from 'react';
import { FlatList, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { logAnalytics } from '@/services/analytics/logEvent';
import { TRACK_MARKETS_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectNewsIndexesData } from '@/store/trade-home/selectors';
import type { NewsIndex } from '@/store/trade-home/slice';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { TrackMarketCard } from './TrackMarketCard';

const testIDs = addPackage({
  INDEX_CARD: 'index_card',
  TRACK_MARKETS_SECTION: 'track_markets_section',
});

/** The markets of the day at a glance. */
export const TrackMarkets = memo(function TrackMarkets() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const indexes = useAppSelector(selectNewsIndexesData, shallowEqual);
  if (indexes.length === 0) return null;
  const openIndex = ({ ticker, country }: NewsIndex) => {
    startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
    navigation.navigate(ActRoutes.STOCK_DETAILS, {
      securityId: getStockId(ticker, country),
      sourceScreen: 'Homepage',
    });
    logAnalytics(TRACK_MARKETS_EVENTS.indexCardClick(ticker));
  };
  return (
    <View testID={testIDs.TRACK_MARKETS_SECTION} style={styles.section}>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={indexes}
        keyExtractor={({ ticker }) => ticker}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <TrackMarketCard
            displayName={item.displayName}
            ticker={item.ticker}
            country={item.country}
            currentPrice={item.currentPrice}
            lastClosingPrice={item.lastClosingPrice}
            testID={testIDs.INDEX_CARD}
            onPress={() => openIndex(item)}
          />
        )}
      />
    </View>
  );
});

const useStyles = makeStyles(({ spacing }) => ({
  section: { marginBottom: spacing.s4 },
  list: { gap: spacing.s2, paddingHorizontal: spacing.s4 },
}));
