import { type ReactElement, useState } from 'react';
import { View } from 'react-native';

import { getStockId } from '@/constants/security';
import type { SortOrderEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import type { WatchlistStock } from '@/trade/holdings-watch/store/slice';
import { SortedStocksList } from '@/trade/security/components/SortedStocksList';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import {
  type BrandSceneProps,
  TAB_BAR_TRANSLATE_Y,
  TITLE_TRANSLATE_Y,
} from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { addPackage } from '@/ui/testIds';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { SECONDARY_TAB_HEIGHT } from '@/ui/wrappers/enterAnimation';
import { LongList } from '@/ui/wrappers/LongList';

import { EmptyView } from './EmptyView';
import { useOpenSearch } from './useOpenSearch';
import { WATCHLIST_EVENTS } from './watchlistEvents';

export const testIDs = addPackage({
  LOADER: 'loader',
  CONTAINER: 'container',
  WATCHLIST_ITEM: 'watchlist_item',
  ADD_WATCHLIST_BTN: 'add_watchlist_btn',
  FILTER_BY_BTN: 'filter_by_btn',
  ADD_SECURITY_BTN: 'add_security_btn',
  DELETE_WATCHLIST_BTN: 'delete_watchlist_btn',
  DONE_CTA: 'done_cta',
  WATCHLIST_NAME_INPUT: 'watchlist_name_input',
});

const PINNED_ROWS = [0];

interface WatchlistTabProps {
  scene: BrandSceneProps;
  filteredStocks: readonly WatchlistStock[];
  sortOrder: SortOrderEnum;
  ListHeader: ReactElement;
  renderItemFn: (stock: WatchlistStock) => ReactElement;
}

/** The securities of one list, by how far they have moved today. */
export function WatchlistTab({
  scene,
  filteredStocks,
  sortOrder,
  ListHeader,
  renderItemFn,
}: WatchlistTabProps) {
  const styles = useStyles();
  const { isAU } = useProductAndCountry();
  const scrolling = useTabScene(scene);
  const frame = useFrame();
  // Too high until it is measured, so that the list can join a collapsed header at once.
  const [containerHeight, setContainerHeight] = useState(frame.height);
  return (
    <View
      testID={testIDs.CONTAINER}
      // It begins where the collapsed header ends, since that is where its first row is pinned.
      style={{ flex: 1, marginTop: scene.paddingTop - TAB_BAR_TRANSLATE_Y }}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.height > 0) setContainerHeight(layout.height);
      }}
    >
      <SortedStocksList stocks={filteredStocks} order={sortOrder} keepStocksWithNullPrice>
        {(stocks) => (
          <LongList
            animated
            {...scrolling}
            data={stocks}
            keyExtractor={(stock) => getStockId(stock)}
            renderItem={({ item }) => renderItemFn(item)}
            ItemSeparatorComponent={Separator}
            ListHeaderComponent={ListHeader}
            ListEmptyComponent={EmptyView}
            ListFooterComponent={stocks.length > 0 ? AddSecurity : null}
            stickyHeaderIndices={PINNED_ROWS}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[
              styles.content,
              {
                // Also a short list lets the header collapse.
                minHeight: containerHeight + TITLE_TRANSLATE_Y,
                paddingBottom: isAU ? 0 : SECONDARY_TAB_HEIGHT,
              },
            ]}
          />
        )}
      </SortedStocksList>
    </View>
  );
}

function Separator() {
  const styles = useStyles();
  return <ZUIDivider color="B06" style={styles.divider} />;
}

function AddSecurity() {
  const styles = useStyles();
  const { add_security_cta } = useActTranslations().watchlist_screen;
  const openSearch = useOpenSearch(WATCHLIST_EVENTS.addSecurityClick());
  return (
    <View style={styles.footer}>
      <ZUIButton
        uppercase
        variant="outlined"
        testID={testIDs.ADD_SECURITY_BTN}
        onPress={openSearch}
      >
        {add_security_cta}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { paddingTop: TAB_BAR_TRANSLATE_Y },
  divider: { marginHorizontal: spacing.s4 },
  footer: { padding: spacing.s4 },
}));
