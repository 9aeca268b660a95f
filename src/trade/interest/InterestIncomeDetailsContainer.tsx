/*
 * Sets out the terms for earning interest and takes the customer's agreement with a slide. Once
 * the rate and cash are loaded, it shows the points, a calculator, the rate tiers and, for a
 * balance that is too small, a way to add funds. A completed slide hands `useSubmit` the request
 * along with what should follow it. Success leads to the success screen; a refusal shows a toast
 * and, if the outcome is unclear, fetches the user again.
 */
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { isUnknown } from '@/app/request/outcome';
import { ActRoutes } from '@/constants/routes';
import { NotOptedUserStatusEnum } from '@/constants/trade';
import { CheckHeavy } from '@/forms-charts/icons/CheckHeavy';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { INTEREST_INCOME_DETAILS_EVENTS } from '@/services/analytics/interestEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { useAppDispatch } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { updateUserTradeDetails } from '@/store/user/settingThunks';
import { ActionBar } from '@/ui/bars/ActionBar';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { showToast } from '@/ui/feedback/showToast';
import { SlideButton } from '@/ui/press/SlideButton';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { EarningsCalculator } from './EarningsCalculator';
import { RateTiers } from './InterestIncomeTable';
import { THRESHOLD_VALUES } from './interestRules';
import { interestIncomeDetailsTestIDs as testIDs } from './testIds';
import { useRateAndCashLoad } from './useRateAndCashLoad';
import { useSettledUsdBalance } from './useSettledUsdBalance';

/** Keeps a toast clear of the slide. */
const TOAST_OFFSET = 100;

/** Everybody may opt in; the interest begins once the balance is there. */
export function InterestIncomeDetailsContainer() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const addFunds = useAddFundsNavigation('interest_income');
  const texts = useActTranslations().interest_income_details_screen;
  // Decides only whether the add-funds section shows; the slide doesn't consult it.
  const { status } = useSettledUsdBalance();
  const { isReady, hasFailed, retry } = useRateAndCashLoad();
  const { submit, isSubmitting } = useSubmit();

  const onSlideComplete = () =>
    submit(
      (done, failed) => {
        // Logged as the request starts, before its outcome is known, so an opt-in that is then
        // refused has been logged too.
        logAnalytics(INTEREST_INCOME_DETAILS_EVENTS.onSlideToStartEarning());
        // The thunk is given both callbacks because its outcome has no other way back from here to
        // `onDone` or `onRefused`.
        dispatch(updateUserTradeDetails({ isInterestIncomeOptedIn: true }, done, failed));
      },
      {
        // Opting in twice does no harm.
        lookAt: null,
        staysBusy: true,
        // `replace` takes this page out of the stack, so Back from the success screen doesn't lead
        // to a slide already completed. The success screen relies on this: its `goBack` has to
        // land on the page from which this one was opened.
        onDone: () => navigation.replace(ActRoutes.INTEREST_INCOME_SUCCESS),
        // The message is shown after every failure, while the fetch is kept for an unknown
        // outcome, when the stored opt-in may no longer match the account.
        onRefused: (message, failure) => {
          showToast(message, { type: 'error', bottomOffset: TOAST_OFFSET });
          // If it did go through, the customer isn't to be asked again.
          if (isUnknown(failure)) dispatch(fetchUserInfoData());
        },
      },
    );

  // Nobody is asked to agree to a rate that can't be shown.
  if (!isReady) return hasFailed ? <LoadFailed onRetry={retry} /> : <FullScreenLoader />;
  // The slide sits in a bar outside the scroll view, so it stays in reach however long the terms
  // are. Adding funds is offered beside it and isn't a step that must come first. `addFunds` is
  // wrapped in a function so that it doesn't receive the press event as an argument. The points
  // serve as their own keys and must therefore differ from one another.
  return (
    <>
      <ScrollView testID={testIDs.CONTAINER} contentContainerStyle={styles.content}>
        <View style={styles.group}>
          {texts.points.map((point) => (
            <Point key={point} text={point} />
          ))}
        </View>
        <EarningsCalculator />
        <RateTiers />
        {status !== NotOptedUserStatusEnum.HAS_FUNDS && (
          <View style={styles.group}>
            <TextView
              variant="Body-Regular-Sm"
              color="materialOnSurfaceVariant"
              testID={testIDs.ADD_FUNDS_NOTE}
              style={styles.note}
            >
              {interpolate(texts.add_funds_text, THRESHOLD_VALUES)}
            </TextView>
            <ZelButton
              variant="secondary"
              testID={testIDs.ADD_FUNDS_CTA}
              onPress={() => addFunds()}
            >
              {texts.add_funds_cta}
            </ZelButton>
          </View>
        )}
      </ScrollView>
      <ActionBar>
        <View style={styles.fill}>
          <SlideButton
            label={texts.slide_cta}
            showLoader={isSubmitting}
            testID={testIDs.SLIDE_CTA}
            onSlideComplete={onSlideComplete}
          />
        </View>
      </ActionBar>
    </>
  );
}

/**
 * One of the terms, with a tick in front. `fill` gives the text the rest of the row, so a long one
 * wraps beside the badge and doesn't run past the edge.
 */
function Point({ text }: { text: string }) {
  const styles = useStyles();
  return (
    <View testID={testIDs.POINT} style={styles.point}>
      <View style={styles.badge}>
        <ZUIIcon source={CheckHeavy} size={10} color="systemPositivePositive" />
      </View>
      <TextView style={styles.fill}>{text}</TextView>
    </View>
  );
}

/**
 * The badge is a circle because its radius of 9 is half its side of 18; the three numbers have to
 * change together. `fill` also stretches the slide across the bar.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  content: { gap: spacing.s6, padding: spacing.s4 },
  group: { gap: spacing.s3 },
  note: { textAlign: 'center' },
  fill: { flex: 1 },
  point: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  badge: {
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.systemPositiveContainerLow,
  },
}));
