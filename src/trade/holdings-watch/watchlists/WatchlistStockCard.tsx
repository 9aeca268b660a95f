import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { WatchlistStock } from '@/trade/holdings-watch/store/slice';
import { StockCard } from '@/trade/security/components/StockCard';
import { SwipeRow } from '@/ui/surfaces/SwipeRow';
import { addPackage } from '@/ui/testIds';
import { spacing } from '@/ui/theme/tokens';

import { WATCHLIST_EVENTS } from './watchlistEvents';

const testIDs = addPackage({ DELETE_BTN: 'delete_item_btn' });

interface WatchlistStockCardProps extends WatchlistStock {
  /** The card opens the security by itself. */
  onPress: (stock: WatchlistStock) => void;
  onDelete: (stock: WatchlistStock) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A watched security, across the whole page. */
export const WatchlistStockCard = memo(function WatchlistStockCard({
  onPress,
  onDelete,
  style,
  testID,
  ...stock
}: WatchlistStockCardProps) {
  const { remove_label } = useActTranslations().watchlist_screen;
  return (
    <SwipeRow
      deleteLabel={interpolate(remove_label, { name: stock.ticker })}
      deleteTestID={testIDs.DELETE_BTN}
      onDelete={() => onDelete(stock)}
    >
      <StockCard
        {...stock}
        currentPrice={stock.currentPrice ?? stock.currPrice}
        showPeerPicksIndicator
        peerPicksEvent={WATCHLIST_EVENTS.peerPicksIndicatorClick()}
        viewDetailsOnPress
        detailsScreenProps={{ sourceScreen: ActRoutes.WATCHLIST }}
        testID={testID}
        style={[{ paddingHorizontal: spacing.s4 }, style]}
        onPress={() => onPress(stock)}
      />
    </SwipeRow>
  );
});
