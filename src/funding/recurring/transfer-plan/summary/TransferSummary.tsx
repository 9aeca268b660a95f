import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useLookOut } from '@/app/product/useFreshMoney';
import { useLoad } from '@/app/request/useLoad';
import { TIMEOUT_DURATION } from '@/constants/limits';
import { SUMMARY_STATUS, type SummaryStatus } from '@/constants/money';
import { TransferDetailsCard } from '@/funding/recurring/transfer-plan/instruction/TransferDetailsCard';
import {
  selectIsLatestUnanswered,
  selectLatestSummary,
} from '@/funding/recurring/transfer-plan/selectors';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { usePlanSubmit } from '@/funding/recurring/transfer-plan/usePlanSubmit';
import { useTransferPlan } from '@/funding/recurring/transfer-plan/useTransferPlan';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchUserInfoData, refreshAfterChange } from '@/store/user/accountThunks';
import type { TransferSummaryRecord } from '@/store/user/records';
import {
  getTransferSummaries,
  updateExistingTransferSummary,
} from '@/store/user/transferPlanThunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useSuccessPause } from '@/ui/hooks/useSuccessPause';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { Receipt } from '@/ui/surfaces/Receipt';
import { addPackage } from '@/ui/testIds';
import { TextView } from '@/ui/text/TextView';
import { Screen } from '@/ui/wrappers/Screen';

const testIds = addPackage({ CONTAINER: 'SUMMARY_CONTAINER' });

interface TransferSummaryProps {
  footer: (props: { onSubmit: () => void; onCancel: () => void; disabled: boolean }) => ReactNode;
  isOnboardingFlow?: boolean;
  /** The transfer is submitted or cancelled, and the customer has been told. */
  onSuccess: () => void;
}

const { CREATED, CONFIRMED_BY_USER, CANCELLED_BY_USER, RECEIVED } = SUMMARY_STATUS;
/** The service goes on from these by itself. */
const UNDER_WAY: readonly TransferSummaryRecord['status'][] = [
  CONFIRMED_BY_USER,
  'IDENTIFIED',
  RECEIVED,
];

/** The latest transfer under the plan, to be submitted or cancelled. */
export function TransferSummary(props: TransferSummaryProps) {
  const page = usePageStyles();
  const texts = useTranslations().transfer_summary_screen;
  if (props.isOnboardingFlow) return <Summary {...props} />;
  return (
    <Screen product={null} title={texts.screen_caption} style={page.paper}>
      <Summary {...props} />
    </Screen>
  );
}

function Summary({ footer, isOnboardingFlow = false, onSuccess }: TransferSummaryProps) {
  const dispatch = useAppDispatch();
  const page = usePageStyles();
  const texts = useTranslations().transfer_summary_screen;
  const { planId, ...planLoad } = useTransferPlan();
  const summary = useAppSelector(selectLatestSummary);
  const isUnanswered = useAppSelector(selectIsLatestUnanswered);
  const summaryLoad = useLoad(
    (done, failed) => dispatch(getTransferSummaries(planId, done, failed, 0, 1, false)),
    { isEnabled: Boolean(planId), refreshOnFocus: true },
  );
  useLookOut(summary !== undefined && UNDER_WAY.includes(summary.status), summaryLoad.retry);
  const [today] = useState(() => getDate(Date.now()));
  const { submit } = usePlanSubmit(isOnboardingFlow);
  // The home must know that the account is open, and whether money is on its way.
  const [isSuccessShown, showSuccess, goOn] = useSuccessPause(
    TIMEOUT_DURATION.CONFIRM_DEPOSIT_SUCCESS_SCREEN,
    onSuccess,
    (done) => dispatch(fetchUserInfoData(done, done)),
  );

  if (!summary) {
    const { isLoading, retry } = planId ? summaryLoad : planLoad;
    return isLoading ? <Loader /> : <LoadFailed onRetry={retry} />;
  }

  const update = (status: SummaryStatus) =>
    submit(
      (done, failed) =>
        dispatch(updateExistingTransferSummary(planId, summary.id, { status }, done, failed)),
      {
        lookAt: 'portfolios',
        staysBusy: true,
        onUnknown: () => dispatch(getTransferSummaries(planId)),
        onDone: () => {
          showSuccess();
          // To one that was sent before, the answer is as old as the first try.
          if (!isNew) summaryLoad.retry();
          dispatch(refreshAfterChange({ showLoader: false }));
        },
      },
    );

  const { caption, text } = texts.states[summary.status];
  const isNew = summary.status === CREATED;
  // After a lost answer it may have moved on, and submitting it again counts once.
  const canSubmit = isNew || isUnanswered;
  return (
    <>
      <ScrollView
        bounces={isOnboardingFlow}
        showsVerticalScrollIndicator={false}
        style={page.fill}
        contentContainerStyle={page.content}
        testID={testIds.CONTAINER}
      >
        <TransferDetailsCard {...summary} />
        <View style={page.group}>
          <TextView role="heading" variant="Body-Bolder-Lg" style={styles.centred}>
            {caption}
          </TextView>
          <TextView
            variant="Body-Regular-Md"
            color="materialOnSurfaceVariant"
            style={styles.centred}
          >
            {interpolate(text, { date: today })}
          </TextView>
        </View>
      </ScrollView>
      {footer({
        onSubmit: () => (canSubmit ? update(CONFIRMED_BY_USER) : showSuccess()),
        onCancel: () => update(CANCELLED_BY_USER),
        disabled: !canSubmit,
      })}
      <FullScreenSuccessModal
        isVisible={isSuccessShown}
        caption={caption}
        subCaption={isNew ? undefined : text}
      >
        {summary.status !== CANCELLED_BY_USER && (
          <View style={styles.details}>
            <TransferDetailsCard {...summary} />
          </View>
        )}
        <Receipt onDone={goOn} />
      </FullScreenSuccessModal>
    </>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  details: { alignSelf: 'stretch', marginTop: 24 },
});
