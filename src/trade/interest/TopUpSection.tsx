/*
 * Shows how far the settled US dollars are from the interest threshold and offers one button to
 * close the gap. The dollar balance, the Singapore dollars and the conversion rate come down to a
 * single flag, `canConvert`. That flag picks the conversion card, the text of the button and what
 * a press does, so the three can't disagree.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { CurrencyFlags, StockCurrencyEnum } from '@/constants/trade';
import { roundFlags } from '@/forms-charts/icons/roundFlags';
import { useActTranslations } from '@/localisation/context';
import { getFormattedBalanceValue } from '@/localisation/getFormattedBalanceValue';
import { interpolate } from '@/localisation/interpolate';
import { INTEREST_INCOME_DASHBOARD_EVENTS } from '@/services/analytics/interestEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectTotalCashBalanceData } from '@/store/trade-account/selectors';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { product, sum } from '@/utils/decimal';

import { FUNDS_THRESHOLD_IN_USD } from './constants';
import { writeMissingAmount } from './interestRules';
import { PendingProgress } from './PendingProgress';
import { useTableStyles } from './tableStyles';
import { interestIncomeDashboardTestIDs as testIDs } from './testIds';
import { useSettledUsdBalance } from './useSettledUsdBalance';

const { SGD, USD } = StockCurrencyEnum;

/** The way to the threshold: converting where the account's Singapore dollars close the gap, else a top-up. */
export function TopUpSection() {
  const styles = useStyles();
  const table = useTableStyles();
  const navigation = useAppNavigation();
  const addFunds = useAddFundsNavigation('interest_income');
  const texts = useActTranslations().interest_income_dashboard_screen;
  // Going through `sum` gives a decimal, which keeps the subtraction below exact.
  const dollars = sum([useSettledUsdBalance().balance]);
  const cash = useAppSelector((state) => selectTotalCashBalanceData(state));
  // Counts only the withdrawable part of the Singapore dollars.
  const settledSgd = sum([cash?.withdrawableBalanceSplit[SGD]]);
  // The gap in US dollars times the rate to Singapore dollars. A balance of 7,000.10 leaves
  // 2,999.90, which at a rate of 1.35 comes to 4,049.865. The key of the rate must match the
  // store's to the letter, including the space after the comma.
  const missingInSgd = product(
    dollars.neg().plus(FUNDS_THRESHOLD_IN_USD),
    cash?.conversionRates[`(${USD}, ${SGD})`],
  );
  // At the threshold or past it the gap is zero or negative, and any balance would cover it; the
  // first check rules that out. Singapore dollars that match the gap exactly are enough.
  const canConvert = missingInSgd.gt(0) && settledSgd.gte(missingInSgd);

  // Each branch logs its own event before it leaves the page. The trace for a conversion starts
  // ahead of `navigate`, so the change of screen falls within it.
  const onPendingProgressCtaPress = () => {
    if (canConvert) {
      logAnalytics(INTEREST_INCOME_DASHBOARD_EVENTS.convertSgdCtaClick());
      startTransaction(SENTRY_TRANSACTIONS.TRADE_CONVERT_CURRENCY);
      navigation.navigate(ActRoutes.CONVERT_CURRENCY, {});
    } else {
      logAnalytics(INTEREST_INCOME_DASHBOARD_EVENTS.topUpCtaClick());
      addFunds();
    }
  };

  // Decimals become plain numbers only here, for drawing. The hint names all the settled Singapore
  // dollars, not just the part needed for the gap.
  return (
    <View style={[table.frame, styles.card]}>
      <PendingProgress
        balance={dollars.toNumber()}
        eligibleBalance={FUNDS_THRESHOLD_IN_USD}
        title={interpolate(texts.pending_text, { value: writeMissingAmount(dollars) })}
        testID={testIDs.PENDING_PROGRESS}
      />
      {canConvert && (
        <View testID={testIDs.CONVERSION_CARD} style={[table.divided, styles.conversion]}>
          <View style={styles.flags}>
            <ZUIIcon source={roundFlags[CurrencyFlags.SGD]} size={24} />
            <ZUIIcon source={roundFlags[CurrencyFlags.USD]} size={24} />
          </View>
          <TextView variant="Body-Regular-Sm" style={styles.hint}>
            {interpolate(texts.convert_text, { value: getFormattedBalanceValue(settledSgd, SGD) })}
          </TextView>
        </View>
      )}
      <ZelButton testID={testIDs.PENDING_PROGRESS_CTA} onPress={onPendingProgressCtaPress}>
        {canConvert ? texts.convert_cta : texts.top_up_cta}
      </ZelButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: spacing.s4, padding: spacing.s4 },
  conversion: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingTop: spacing.s4,
  },
  flags: { flexDirection: 'row', gap: spacing.s1 },
  hint: { flex: 1 },
}));
