/*
 * Shows one market's movers in a long list with the category chips in its header. The chosen
 * category is local state: it tells useMovers which list to read and load, and it picks the order
 * in which SortedStocksList passes the rows on.
 */
import { useState } from 'react';

import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import {
  type ExchangeEnum,
  MoverCategories,
  moverCategorySortOrder,
  SortOrderEnum,
} from '@/constants/trade';
import { SortedStocksList } from '@/trade/security/components/SortedStocksList';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import type { BrandSceneProps } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

import { ColumnCaptions } from './ColumnCaptions';
import { type Mover, MoverCard } from './MoverCard';
import { MoverCategory } from './MoverCategory';
import { NoMovers } from './NoMovers';
import { useListStyle } from './useListStyle';
import { useMovers } from './useMovers';

/**
 * Kept outside the component so that the fallback is the same array on each render.
 */
const NO_STOCKS: readonly Mover[] = [];

interface TopMoversTabProps extends BrandSceneProps {
  exchange: ExchangeEnum;
  initialCategory?: MoverCategories;
}

const Separator = () => <ZUIDivider color="B05" />;

/** One market's movers, by category. */
export function TopMoversTab({ exchange, initialCategory, ...scene }: TopMoversTabProps) {
  const styles = useStyles();
  const list = useTabScene(scene);
  const content = useListStyle(scene.paddingTop);
  // `initialCategory` counts only on mounting; TopMoversContainer changes its key to bring in
  // another one.
  const [category, setCategory] = useState(initialCategory ?? MoverCategories.GAINERS);
  // A missing list becomes an empty one, so ListEmptyComponent appears and `load` tells NoMovers
  // whether to show loading, failure or emptiness.
  const { movers = NO_STOCKS, load } = useMovers(category, exchange);
  // The chips belong to the header, so another category can be chosen even when this one has no
  // rows; the captions come only with rows. A category without a sort order of its own uses None.
  return (
    <SortedStocksList
      stocks={movers}
      order={moverCategorySortOrder[category] ?? SortOrderEnum.None}
    >
      {(sorted) => (
        <LongList
          animated
          {...list}
          data={sorted}
          keyExtractor={(stock) => getStockId(stock)}
          contentContainerStyle={content}
          ListHeaderComponentStyle={styles.header}
          ListHeaderComponent={
            <>
              <MoverCategory selectedCategory={category} onCategoryChange={setCategory} />
              {sorted.length > 0 && <ColumnCaptions />}
            </>
          }
          ListEmptyComponent={<NoMovers load={load} />}
          ItemSeparatorComponent={Separator}
          renderItem={({ item }) => (
            <MoverCard stock={item} sourceScreen={ActRoutes.DAILY_TOP_MOVERS} />
          )}
        />
      )}
    </SortedStocksList>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ header: { paddingTop: spacing.s4 } }));
