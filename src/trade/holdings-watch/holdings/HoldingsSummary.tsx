/*
 * Draws the top of the holdings screen: the total with its overall return, then the banner and,
 * where the account has the feature, the recurring buy card. While isLoading is set a skeleton
 * replaces the total only, so the rest is there from the start. The total is a component of its
 * own, Worth, so the hooks for its live figures run only once loading is over.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MetaFlags } from '@/constants/flags';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import { formatCurrencyWithNegative, getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { useLivePortfolioData } from '@/store/prices/useLivePortfolioData';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { DailyPulseBanner } from '@/trade/baskets-stories/daily-pulse/DailyPulseBanner';
import { useReportingCurrency } from '@/trade/holdings-watch/portfolio/useReportingCurrency';
import { RecurringBuyCard } from '@/trade/orders/card/RecurringBuyCard';
import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { HOLDINGS_EVENTS } from './holdingsEvents';
import { testIDs } from './testIds';

/** What all holdings are worth together, and the ways to the daily pulse and the recurring buys. */
export function HoldingsSummary({ isLoading }: { isLoading: boolean }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  // Selected from the store and not passed in, so the card comes and goes with the account's
  // feature even while the screen is open.
  const hasRecurringBuys = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.RECURRING_BUY),
  );
  // The transaction starts before navigate, so that the opening of the next screen falls within
  // it. Started afterwards, it would miss the beginning.
  const openRecurringBuys = () => {
    logAnalytics(HOLDINGS_EVENTS.recurringClick());
    startTransaction(SENTRY_TRANSACTIONS.TRADE_RECURRING_BUY);
    navigation.navigate(ActRoutes.RECURRING_BUY_STOCK, { sourceScreen: ActRoutes.HOLDINGS });
  };
  return (
    <View testID={testIDs.HOLDINGS_HEADER} style={styles.header}>
      {isLoading ? (
        <View testID={testIDs.HEADER_SKELETON} style={styles.skeleton}>
          <CustomContentLoader variant="grey">
            <TextBox width="30%" />
            <TextBox y={26} width="60%" height={40} />
          </CustomContentLoader>
        </View>
      ) : (
        <Worth />
      )}
      <DailyPulseBanner event={HOLDINGS_EVENTS.dailyPulseBannerClick()} />
      {hasRecurringBuys && <RecurringBuyCard bypassOnPressCheck onPress={openRecurringBuys} />}
    </View>
  );
}

function Worth() {
  const styles = useStyles();
  const texts = useActTranslations().holdings_screen;
  // One currency sets both the symbol and what useLivePortfolioData reports in. Keep the two on
  // the same source: a symbol from elsewhere, such as a single holding's currency, would put the
  // wrong sign before the total.
  const reportingCurrency = useReportingCurrency();
  const symbol = getCurrencySymbol(reportingCurrency);
  const live = useLivePortfolioData({ reportingCurrency });
  return (
    <View style={styles.worth}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.total_value_text}
      </ZUITextView>
      <ZUITextView variant="Price4-Reg" style={styles.figures}>
        {formatCurrencyWithNegative(symbol, live.holdingsValue)}
      </ZUITextView>
      <HoldingChangeText
        change={live.overallReturn}
        changePercent={live.overallReturnPercent}
        currencySymbol={symbol}
        containerStyle={styles.change}
      />
    </View>
  );
}

/**
 * The skeleton's height has to hold both of its bars: the second starts at 26 and is 40 high, so
 * it ends at 66, within the 68. A taller bar needs a taller box. The side padding of change is set
 * to 0 so that the return lines up with the total above it.
 */
const useStyles = makeStyles(({ fonts, spacing }) => ({
  header: { gap: spacing.s4, paddingTop: spacing.s2 },
  skeleton: { height: 68 },
  worth: { alignItems: 'flex-start', gap: 2 },
  figures: fonts.figures,
  change: { paddingHorizontal: 0 },
}));
