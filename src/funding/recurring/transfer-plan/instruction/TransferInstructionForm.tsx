import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { step } from '@/app/product/useSubmit';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { PAYMENT_METHODS } from '@/constants/money';
import { Routes } from '@/constants/routes';
import { InfoPopup } from '@/funding/recurring/transfer-plan/form/InfoPopup';
import {
  selectIsRepeat,
  selectIsTransferUnderWay,
} from '@/funding/recurring/transfer-plan/selectors';
import { transferInstructionFormTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { usePlanSubmit } from '@/funding/recurring/transfer-plan/usePlanSubmit';
import { useTransferPlan } from '@/funding/recurring/transfer-plan/useTransferPlan';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import {
  PROMO_CODE_MODAL_EVENTS,
  TRANSFER_PLAN_EVENTS as EVENTS,
} from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DocumentsNotice } from '@/shared/onboarding/DocumentsNotice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getIsLockedIn, getPortfolios, getReceivingPortfolios } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import { fetchAccountInfo, fetchVANumbers, loadPortfolios } from '@/store/user/accountThunks';
import type { TransferPlanDetails } from '@/store/user/records';
import {
  getConversionRates,
  getVANumbers,
  selectIsTransferReceived,
  selectTransferInProcess,
} from '@/store/user/selectors';
import {
  createTransferSummary,
  type TransferPlanRequest,
  updateTransferPlanById,
} from '@/store/user/transferPlanThunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { makeStyles } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';

import { TransferDetailsCard } from './TransferDetailsCard';
import { TransferPlanAccDetails } from './TransferPlanAccDetails';

interface TransferInstructionFormProps {
  footer: (props: { submitCb: () => void; disableSubmit?: boolean }) => ReactNode;
  /** The summary is created. */
  onSuccess: () => void;
  isOnboardingFlow?: boolean;
  showEditButton?: boolean;
  highlightedPortfolioId?: PortfolioId;
}

/** What to transfer and where to. */
export function TransferInstructionForm(props: TransferInstructionFormProps) {
  const page = usePageStyles();
  const texts = useTranslations().transfer_instructions_screen;
  if (props.isOnboardingFlow) return <Instruction {...props} />;
  return (
    <Screen product={null} title={texts.screen_caption} style={page.paper}>
      <Instruction {...props} />
    </Screen>
  );
}

function Instruction({
  footer,
  onSuccess,
  isOnboardingFlow = false,
  showEditButton,
  highlightedPortfolioId,
}: TransferInstructionFormProps) {
  const dispatch = useAppDispatch();
  const page = usePageStyles();
  const styles = useStyles();
  const { transfer_instructions_screen: texts, edit_transfer_plan_screen } = useTranslations();
  const { returnTo } = useAppNavigation();
  const { planId, plan, isLoading, retry } = useTransferPlan();
  const isInProcess = useAppSelector(selectTransferInProcess);
  const isOneUnderWay = useAppSelector(
    (state) => selectIsTransferUnderWay(state) || selectIsTransferReceived(state),
  );
  const isRepeat = useAppSelector(selectIsRepeat);
  const [isAsking, setAsking] = useState(false);
  const vaNumbers = useAppSelector(getVANumbers);
  const numbers = useStoreLoad(fetchVANumbers(), { refreshOnFocus: true });
  const { submitSteps } = usePlanSubmit(isOnboardingFlow);
  const portfolios = useAppSelector(getPortfolios);
  const receiving = useAppSelector(getReceivingPortfolios);
  // A link may lead here before any home has loaded them.
  const receivers = useStoreLoad(loadPortfolios());
  const hasRates = useAppSelector(getConversionRates) !== undefined;
  useStoreLoad(fetchAccountInfo(undefined, { showLoader: false }), { isEnabled: !hasRates });
  if (isLoading || (receivers.isLoading && portfolios.length === 0)) return <Loader />;
  if (!plan) return <LoadFailed onRetry={retry} />;

  const planned = Object.entries(plan.amountAllocation)
    .filter(([, amount]) => amount)
    .map(([id]) => portfolios.find((portfolio) => portfolio.id === Number(id)));
  // Since the plan was made, a term may have begun or been paid out, or a portfolio may have been emptied or deleted.
  const closed = planned.find((portfolio) => portfolio && !receiving.includes(portfolio));
  const isOneGone = !receivers.isLoading && !receivers.hasFailed && planned.includes(undefined);
  const isHeldUp = Boolean(closed) || isOneGone;

  const confirm = async () => {
    const flow = isOnboardingFlow ? 'onboarding' : 'dashboard';
    logAnalytics(EVENTS.MADE_TRANSFER_CLICK(PAYMENT_METHODS.BANK_TRANSFER, flow));
    logAnalytics(PROMO_CODE_MODAL_EVENTS.TRANSFER_CONFIRM_CLICK());
    if (!isInProcess)
      await step((done, failed) =>
        dispatch(updateTransferPlanById(planId, withMethod(plan), done, failed)),
      );
    await step((done, failed) => dispatch(createTransferSummary(planId, done, failed)));
  };
  // A summary counts only once it is submitted, so a second one does no harm.
  const submitNow = () => submitSteps(confirm, { lookAt: null, onDone: onSuccess });
  const submitCb = () => {
    // For the same transfer, which is there to be submitted again. In the onboarding the step is repeated.
    if (isRepeat || (isOneUnderWay && isOnboardingFlow)) onSuccess();
    else if (isOneUnderWay) setAsking(true);
    else submitNow();
  };

  const edit = () => {
    logAnalytics(EVENTS.EDIT_TRANSFER_PLAN_CLICK);
    // A new page has no source, so that "back" leads here again. One that led here keeps its own.
    returnTo(Routes.EDIT_TRANSFER_PLAN, { portfolioId: highlightedPortfolioId });
  };

  return (
    <>
      <ScrollView style={page.fill} contentContainerStyle={page.content} testID={testIDs.CONTAINER}>
        <DocumentsNotice />
        {closed && (
          <ZelBanner
            tone="warning"
            primaryText={interpolate(
              getIsLockedIn(closed) ? texts.locked_in_caption : texts.emptied_caption,
              { name: closed.name },
            )}
            descriptionText={getIsLockedIn(closed) ? texts.locked_in_text : texts.emptied_text}
          />
        )}
        {!closed && isOneGone && (
          <ZelBanner
            tone="warning"
            primaryText={texts.deleted_caption}
            descriptionText={texts.deleted_text}
          />
        )}
        <TransferDetailsCard
          {...plan}
          highlightedPortfolioId={highlightedPortfolioId}
          showEditButton={showEditButton}
          onEdit={edit}
        />
        {!isHeldUp && (
          <View style={styles.bank}>
            <TransferPlanAccDetails
              currency={plan.currency}
              totalAmount={plan.totalAmount}
              // The account of an earlier visit may be closed by now.
              vaNumbers={numbers.isLoading || numbers.hasFailed ? [] : vaNumbers}
              isLoading={numbers.isLoading}
              reference={portfolios
                .filter(({ id }) => plan.amountAllocation[id])
                .map(({ referenceCode }) => referenceCode)
                .join(' ')}
              onRetry={numbers.retry}
            />
          </View>
        )}
      </ScrollView>
      {footer(
        isOnboardingFlow
          ? { submitCb }
          : { submitCb, disableSubmit: plan.totalAmount === 0 || isHeldUp },
      )}
      <InfoPopup
        visible={isAsking}
        headerTitle={edit_transfer_plan_screen.funds_transfer_process_text}
        bodyText={texts.another_transfer_text}
        submitText={edit_transfer_plan_screen.proceed_cta}
        dismissText={edit_transfer_plan_screen.dismiss_cta}
        onDismiss={() => setAsking(false)}
        onSubmit={() => {
          setAsking(false);
          submitNow();
        }}
      />
    </>
  );
}

const withMethod = (plan: TransferPlanDetails): TransferPlanRequest => ({
  currency: plan.currency,
  totalAmount: plan.totalAmount,
  allocation: Object.entries(plan.amountAllocation).map(([id, amount]) => ({
    portfolioId: Number(id),
    amount,
  })),
  instructions: { method: PAYMENT_METHODS.BANK_TRANSFER },
});

const useStyles = makeStyles(({ colors, spacing }) => ({
  bank: {
    paddingVertical: spacing.s4,
    gap: spacing.s4,
    borderTopWidth: 1,
    borderColor: colors.materialOutlineVariant,
  },
}));
