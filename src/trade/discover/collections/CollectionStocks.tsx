import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { COLLECTION_EVENTS as EVENTS } from '@/services/analytics/tradeDiscover';
import { StockCardContainer } from '@/trade/security/components/StockCardContainer';
import type { Security } from '@/trade/security/store/records';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIDs } from './testIDs';

const SHOWN_AT_FIRST = 6;

interface CollectionStocksProps {
  collectionId: string;
  stocks: readonly Security[];
}

export function CollectionStocks({ collectionId, stocks }: CollectionStocksProps) {
  const styles = useStyles();
  const { view_more_cta } = useActTranslations().discover_screen;
  const [limit, setLimit] = useState(SHOWN_AT_FIRST);
  const showAll = () => {
    logAnalytics(EVENTS.loadMoreStocks(collectionId));
    setLimit(Infinity);
  };
  return (
    <View style={styles.list}>
      {stocks.slice(0, limit).map((stock, index) => (
        <Fragment key={getStockId(stock)}>
          {index > 0 && <ZUIDivider color="B05" />}
          <StockCardContainer
            {...stock}
            variant="horizontal"
            showIconButton
            screen={ActRoutes.COLLECTION}
            testID={testIDs.STOCK_CARD}
            onStockCardPress={() =>
              logAnalytics(EVENTS.stockCardClick(collectionId, stock.ticker, stock.country))
            }
            onAddToWatchlistIconPress={() =>
              logAnalytics(EVENTS.addStockToWatchlist(collectionId, stock.ticker))
            }
          />
        </Fragment>
      ))}
      {stocks.length > limit && (
        <ZUITextButton containerStyle={styles.more} onPress={showAll}>
          {view_more_cta}
        </ZUITextButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { paddingHorizontal: spacing.s4 },
  more: { alignSelf: 'center', marginTop: spacing.s2 },
}));
