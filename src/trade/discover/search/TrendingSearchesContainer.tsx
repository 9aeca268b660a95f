/*
 * Shows the trending securities it is given as a grid of tiles, two to a row, or one when the text
 * is large. The parent has already picked and cut the list, so nothing is loaded or filtered here.
 * A press on a tile is logged with the screen the search was opened from.
 */
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { Security } from '@/trade/security/store/records';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { makeStyles } from '@/ui/theme/useTheme';

import { SearchCard, type SearchPurpose } from './SearchCard';
import { SEARCH_EVENTS } from './searchEvents';
import { SearchHeading } from './SearchHeading';
import { trendingSearchesTestIds as testIDs } from './testIds';

interface TrendingSearchesProps extends SearchPurpose {
  stocks?: readonly Security[];
}

export function TrendingSearchesContainer({ stocks, ...purpose }: TrendingSearchesProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const texts = useActTranslations().search_screen;
  const { sourceScreen } = useParams(ActRoutes.SEARCH);
  // Covers both a missing and an empty list, so no heading stands alone while the securities are
  // loading.
  if (!stocks?.length) return null;
  // `country` comes after the spread and so replaces the stock's own value with its exchange. The
  // press handler here just logs; unlike the one in the results, it adds nothing to the recent
  // searches.
  return (
    <View testID={testIDs.CONTAINER}>
      <SearchHeading testID={testIDs.TITLE}>{texts.trending_searches_text}</SearchHeading>
      <View style={styles.grid}>
        {stocks.map((stock) => (
          <View
            key={getStockId(stock.ticker, stock.exchange)}
            style={[styles.cell, isTextLarge && styles.whole]}
          >
            <SearchCard
              {...stock}
              {...purpose}
              country={stock.exchange}
              testID={testIDs.STOCK_CARD}
              style={styles.tile}
              onStockCardPress={() =>
                logAnalytics(
                  SEARCH_EVENTS.trendingStockCardClick(stock.ticker, sourceScreen, stock.exchange),
                )
              }
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The negative margin cancels the padding of the outer cells: tiles line up with the heading at
 * the sides, while neighbours stay two `s1` apart. `whole` must come after `cell` in the style
 * array to override its width.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: spacing.s2,
    marginHorizontal: -spacing.s1,
  },
  cell: { width: '50%', padding: spacing.s1 },
  whole: { width: '100%' },
  tile: {
    gap: spacing.s2,
    minHeight: 0,
    paddingVertical: spacing.s2,
    paddingLeft: spacing.s2,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
}));
