import { View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { useLoad } from '@/app/request/useLoad';
import { RecurringBuyTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { toTicker } from '@/constants/security';
import { EQUITY } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { POPULAR_TICKERS } from '@/trade/security/chart/constants';
import { StockCardContainer } from '@/trade/security/components/StockCardContainer';
import type { TradableSecurity } from '@/trade/security/store/records';
import { fetchMinimalTickerDetails } from '@/trade/security/store/thunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ScrollIndicator } from '@/ui/surfaces/ScrollIndicator';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const TICKERS = POPULAR_TICKERS.map(({ stockId }) => toTicker(stockId));

/** Securities that many buy regularly. */
export function MostPopularSection({ cardTestID }: { cardTestID?: string }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const texts = useActTranslations().auto_invest_empty_screen;
  const { data, isLoading, hasFailed, retry } = useLoad<TradableSecurity[]>((done, failed) =>
    dispatch(fetchMinimalTickerDetails(TICKERS, done, failed)),
  );
  const progress = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    const way = Math.max(contentSize.width - layoutMeasurement.width, 1);
    progress.set(Math.min(Math.max(contentOffset.x / way, 0), 1));
  });

  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <ZUITextView upperCase role="heading" variant="Label1-Wide">
          {texts.most_popular_caption}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {texts.most_popular_description_text}
        </ZUITextView>
      </View>
      {isLoading && (
        <View style={styles.waiting}>
          <Loader theme="at" />
        </View>
      )}
      {hasFailed && <LoadFailed compact onRetry={retry} />}
      {data && (
        <>
          <Animated.ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            style={styles.strip}
            contentContainerStyle={styles.cards}
            onScroll={onScroll}
          >
            {data.map((security) => (
              <AutoInvestPopularStockCard
                key={security.ticker}
                security={security}
                testID={cardTestID}
              />
            ))}
          </Animated.ScrollView>
          <ScrollIndicator progress={progress} />
        </>
      )}
    </View>
  );
}

/** Opens the order form for a recurring buy of it, as a result of the search would. */
function AutoInvestPopularStockCard(props: { security: TradableSecurity; testID?: string }) {
  const { ticker, country, name, currency, currentPrice, lastClosingPrice } = props.security;
  return (
    <StockCardContainer
      {...{ ticker, country, name, currency, currentPrice, lastClosingPrice }}
      fromSetupScreen
      variant="vertical"
      assetClass={EQUITY}
      defaultOrderType={RecurringBuyTypeEnum.DAILY}
      screen={ActRoutes.RECURRING_BUY_STOCK}
      testID={props.testID}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing.s3 },
  head: { gap: spacing.s1 },
  waiting: { height: 160 },
  strip: { marginHorizontal: -spacing.s4 },
  cards: { gap: spacing.s3, paddingHorizontal: spacing.s4 },
}));
