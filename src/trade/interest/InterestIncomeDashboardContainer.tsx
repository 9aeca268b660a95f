/*
 * Shows what the customer's dollars have earned: the total, the balance, the rate and a list of
 * monthly payouts. One load brings the rate and cash, another the payouts; a failure of either
 * puts a retry in place of the page, and a loader stands there until both are in. After that, two
 * facts shape the page: whether the customer has opted in and whether the balance is large enough.
 * They decide between the opt-in button and the top-up section, and they set the rate shown and
 * the words for an empty list.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { PriceBackground } from '@/assets/images/at/interest-income/price-background';
import { ActRoutes } from '@/constants/routes';
import { NotOptedUserStatusEnum, StockCurrencyEnum } from '@/constants/trade';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { getFormattedBalanceValue } from '@/localisation/getFormattedBalanceValue';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { selectIncomeInterestRate } from '@/store/trade-account/selectors';
import { selectIsInterestIncomeOptedIn } from '@/store/user/selectors';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { InterestRateModal } from './InterestRateModal';
import { THRESHOLD_VALUES, writeDollars, writeRate } from './interestRules';
import { PayoutList } from './PayoutList';
import { interestIncomeDashboardTestIDs as testIDs } from './testIds';
import { TopUpSection } from './TopUpSection';
import { useMonthlyInterest } from './useMonthlyInterest';
import { useRateAndCashLoad } from './useRateAndCashLoad';
import { useSettledUsdBalance } from './useSettledUsdBalance';
import { ValuePill } from './ValuePill';

/**
 * The flag goes to the payouts load alone. Leaving it out and passing `undefined` both give
 * `false`.
 */
export function InterestIncomeDashboardContainer({ isFetchTriggered = false }) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const texts = useActTranslations().interest_income_dashboard_screen;
  const { balance, status } = useSettledUsdBalance();
  const rate = useAppSelector(selectIncomeInterestRate);
  const isOptedIn = useAppSelector(selectIsInterestIncomeOptedIn);
  const account = useRateAndCashLoad();
  const payouts = useMonthlyInterest(isFetchTriggered);
  const [isRateOpen, setRateOpen] = useState(false);

  // Only what failed is tried again: if the payouts failed and the account didn't, a press calls
  // one `retry`. The check stands before the loader because a failed load may have left no data,
  // and the loader would then hide the way to retry.
  const failed = [account, payouts].filter(({ hasFailed }) => hasFailed);
  if (failed.length > 0)
    return <LoadFailed onRetry={() => failed.forEach(({ retry }) => retry())} />;
  // Past this line `payouts.interest` is known to exist, so its total and months are read without
  // a check. Hooks have to stay above these early returns, or their order would change between
  // renders.
  if (!account.isReady || !payouts.interest) return <FullScreenLoader />;

  // Any other status counts as short of funds, `CLOSE_TO_THRESHOLD` included.
  const hasFunds = status === NotOptedUserStatusEnum.HAS_FUNDS;
  // Both conditions are needed. Somebody opted in with too small a balance sees a rate of 0, not
  // the one on offer, and so does somebody with funds who hasn't opted in.
  const isEarning = isOptedIn && hasFunds;
  // The bottom inset pads the content and not the scroll view, so the page runs to the screen's
  // edge while the closing note can still scroll clear of it. The currency sign is nested in the
  // total's text so that both stay on one line and shrink together.
  return (
    <ScrollView testID={testIDs.CONTAINER} contentContainerStyle={{ paddingBottom: bottom }}>
      <View style={styles.content}>
        <View style={styles.summary}>
          <View accessible style={styles.header}>
            <PriceBackground />
            <TextView color="materialOnSurfaceVariant">{texts.total_earned_text}</TextView>
            <TextView
              variant="Price1-Reg"
              numberOfLines={1}
              adjustsFontSizeToFit
              testID={testIDs.TOTAL_EARNED}
            >
              <TextView variant="Price3-Reg">{getCurrencySymbol(StockCurrencyEnum.USD)}</TextView>
              {getFormattedBalanceValue(payouts.interest.totalEarnings)}
            </TextView>
          </View>
          <View style={styles.pills}>
            <ValuePill hideTooltip label={texts.balance_text} value={writeDollars(balance)} />
            <ValuePill
              label={texts.interest_rate_text}
              value={interpolate(texts.rate_value_text, { value: writeRate(isEarning ? rate : 0) })}
              onToolTipPress={() => setRateOpen(true)}
            />
          </View>
        </View>
        {/* A link brings anybody here. */}
        {!isOptedIn && (
          <ZelButton onPress={() => navigation.navigate(ActRoutes.INTEREST_INCOME_DETAILS)}>
            {texts.opt_in_cta}
          </ZelButton>
        )}
        {isOptedIn && !hasFunds && <TopUpSection />}
        <PayoutList
          months={payouts.interest.months}
          emptyText={isEarning ? texts.empty_text : texts.not_earning_text}
        />
        <TextView
          variant="Body-Regular-Sm"
          color="materialOnSurfaceVariant"
          testID={testIDs.MINIMUM_BALANCE_NOTE}
          style={styles.note}
        >
          {interpolate(texts.interest_rate_description_text, THRESHOLD_VALUES)}
        </TextView>
      </View>
      <InterestRateModal isVisible={isRateOpen} onDismiss={() => setRateOpen(false)} />
    </ScrollView>
  );
}

/**
 * `overflow: 'hidden'` clips the background to the header's rounded corners.
 */
const useStyles = makeStyles(({ radius, spacing }) => ({
  content: { gap: spacing.s6, padding: spacing.s4 },
  summary: { gap: spacing.s3 },
  header: {
    alignItems: 'center',
    paddingTop: spacing.s6,
    paddingBottom: spacing.s12,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s3 },
  note: { textAlign: 'center' },
}));
