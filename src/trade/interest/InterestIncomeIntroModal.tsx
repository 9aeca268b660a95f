/*
 * Draws the sheet that offers interest on the customer's dollars. The status of the balance picks
 * the headline, and a balance close to the threshold also gets a progress bar with the amount
 * still missing. The caller holds the visibility and hears of a dismissal through `onDismiss`. The
 * main button uses that same callback before it opens the details page and logs the press.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { InterestIncomeDrawing } from '@/assets/images/at/interest-income/interest_income_exclude';
import { ActRoutes } from '@/constants/routes';
import { NotOptedUserStatusEnum } from '@/constants/trade';
import { ShieldCheckFilled } from '@/forms-charts/icons/ShieldCheckFilled';
import { useActTranslations } from '@/localisation/context';
import { Interpolate, interpolate } from '@/localisation/interpolate';
import { INTEREST_INCOME_EVENTS } from '@/services/analytics/interestEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectIncomeInterestRate } from '@/store/trade-account/selectors';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { sum } from '@/utils/decimal';

import { FUNDS_THRESHOLD_IN_USD } from './constants';
import { writeMissingAmount, writeRate } from './interestRules';
import { PendingProgress } from './PendingProgress';
import { interestIncomeIntroModalTestIDs as testIDs } from './testIds';
import { useSettledUsdBalance } from './useSettledUsdBalance';

/**
 * `onDismiss` has to make `isVisible` false, since nothing in here remembers that the sheet was
 * closed. `testID` marks the sheet as a whole; the parts inside keep their own ids.
 */
interface InterestIncomeIntroModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  testID?: string;
}

/** Offers the rate, in words that fit how near the customer's dollars are to earning it. */
export function InterestIncomeIntroModal({
  isVisible,
  onDismiss,
  testID = testIDs.CONTAINER,
}: InterestIncomeIntroModalProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  // The details page's texts are needed for its title, which labels the sheet.
  const { interest_income_intro_modal: texts, interest_income_details_screen: details } =
    useActTranslations();
  const { balance, status, isLoading } = useSettledUsdBalance();
  const rate = useAppSelector(selectIncomeInterestRate);
  // The headline depends on the status, so nothing is drawn, whatever `isVisible` says, until the
  // balance has loaded. The line has to stay below the hooks, which must run in the same order on
  // each render.
  if (isLoading) return null;

  // The dismissal can't be left out just because the page changes. `InterestIncomeIntro` hides the
  // sheet while its page is out of focus but keeps its own flag, so the sheet would come up again
  // when the customer returned from the details.
  const openDetails = () => {
    onDismiss();
    navigation.navigate(ActRoutes.INTEREST_INCOME_DETAILS);
    logAnalytics(INTEREST_INCOME_EVENTS.introModalCtaClick());
  };

  // Each status the balance can have needs its own entry in `description_by_status`, or there is
  // no headline to fill in. `Interpolate` is used there because part of the sentence is drawn in
  // another colour, which the plain `interpolate` of the progress title isn't asked to do. The
  // progress bar is given the balance as a plain number, hence the detour through `sum`, while
  // `writeMissingAmount` takes it as it comes.
  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      label={details.title_text}
      testID={testID}
      onDismiss={onDismiss}
    >
      <View style={styles.content}>
        <View style={styles.offer}>
          <InterestIncomeDrawing width={144} height={144} />
          <TextView color="materialOnSurfaceVariant" testID={testIDs.EARLY_ACCESS_TEXT}>
            {texts.early_access_text}
          </TextView>
          <TextView
            variant="Headline-Regular-Md"
            testID={testIDs.DESCRIPTION}
            style={styles.centred}
          >
            <Interpolate
              str={texts.description_by_status[status]}
              values={{ interestRate: writeRate(rate) }}
              components={{
                Highlight: <TextView variant="Headline-Regular-Md" color="primaryPrimary" />,
              }}
            />
          </TextView>
        </View>
        {status === NotOptedUserStatusEnum.CLOSE_TO_THRESHOLD && (
          <PendingProgress
            balance={sum([balance]).toNumber()}
            eligibleBalance={FUNDS_THRESHOLD_IN_USD}
            title={interpolate(texts.get_your_money_working_text, {
              value: writeMissingAmount(balance),
            })}
            testID={testIDs.PROGRESS_CONTAINER}
          />
        )}
        <View style={styles.band}>
          {texts.points.map((point) => (
            <View key={point} testID={testIDs.POINT} style={styles.point}>
              <ZUIIcon source={ShieldCheckFilled} size={12} color="systemPositivePositive" />
              <TextView variant="Label-Bolder-Sm" color="systemPositivePositive">
                {point}
              </TextView>
            </View>
          ))}
        </View>
        <ZelButton testID={testIDs.IM_INTERESTED_CTA} onPress={openDetails}>
          {texts.im_interested_cta}
        </ZelButton>
      </View>
    </ZelBottomSheetModal>
  );
}

/**
 * The points share one band and wrap onto a further row when a translation or a narrow screen
 * leaves too little room.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  content: { gap: spacing.s5 },
  offer: { alignItems: 'center', gap: spacing.s1 },
  centred: { textAlign: 'center' },
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: spacing.s2,
    padding: spacing.s2,
    borderRadius: radius.xl,
    backgroundColor: colors.systemPositiveContainerLow,
  },
  point: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
