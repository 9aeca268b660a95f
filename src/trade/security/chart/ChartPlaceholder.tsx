/*
 * Fills the chart's space with one of three views, picked from the store: a text once the history
 * is there, a retry button after a failure, and a loader until either happens. Loaded data wins
 * over a recorded failure. It also ends the trace of the page's opening, because no line is
 * plotted here that could do so.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Rect } from 'react-native-svg';

import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { useActTranslations } from '@/localisation/context';
import { endTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectGraphData, selectStockFailure } from '@/trade/security/store/selectors';
import { fetchAggregatedTicks } from '@/trade/security/store/thunks';
import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { CHART_HEIGHT } from './PriceLine';

/** Of the times under the line. */
const LABELS_HEIGHT = 20;

/** In the chart's place while its prices load, when they failed to, and for a period without any. */
export function ChartPlaceholder({ stockId }: { stockId: string }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { empty_text } = useActTranslations().stock_details_screen.price_chart;
  // Comparing inside the selector yields a boolean, so a history that is merely replaced by
  // another does not render this again.
  const isLoaded = useAppSelector((state) => selectGraphData(state, stockId) !== undefined);
  const hasFailed = useAppSelector(
    (state) => selectStockFailure(state, stockId, 'priceHistory') !== undefined,
  );
  // PriceLine ends this trace when its plot is completed. Here the outcome does it, passing true
  // for a period without prices and false for a failure; while loading, the trace stays open.
  useEffect(() => {
    if (isLoaded || hasFailed) endTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS, isLoaded);
  }, [isLoaded, hasFailed]);
  return (
    <View style={styles.place}>
      {isLoaded && (
        <ZUITextView variant="Body2-Reg" color="B03" style={styles.text}>
          {empty_text}
        </ZUITextView>
      )}
      {!isLoaded && hasFailed && (
        <LoadFailed compact onRetry={() => dispatch(fetchAggregatedTicks(stockId))} />
      )}
      {!isLoaded && !hasFailed && (
        <CustomContentLoader height={CHART_HEIGHT}>
          <Rect width="100%" height="100%" rx={8} />
        </CustomContentLoader>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  place: {
    height: CHART_HEIGHT + LABELS_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
  },
  text: { textAlign: 'center' },
}));
