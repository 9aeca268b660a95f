import { ADD_FUNDS_ENTRY_EVENTS } from '@/funding/add-funds/entry/events';
import { useEndFundingStep } from '@/funding/add-funds/entry/onboarding/useEndFundingStep';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { setOnboardingData } from '@/store/user/slice';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { useTransferPlan } from './useTransferPlan';

/** The amount for the basket, on the recommender's road through the onboarding. */
export function AddFundTransferPlanStep({ footer: Footer, navigateToKYCScreen }: StepProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const texts = useTranslations().add_fund_transfer_plan.footer;
  const { amount, content } = useTransferPlan({ hideHeading: false });
  const { onSkip } = useEndFundingStep();

  function next() {
    navigateToKYCScreen({ navScreenProps: { amount } });
    dispatch(setOnboardingData({ transferAmount: amount }));
  }
  function completeLater() {
    logAnalytics(ADD_FUNDS_ENTRY_EVENTS.openAccountSuccess());
    onSkip();
  }

  return (
    <>
      <KeyboardHandledScrollView contentContainerStyle={styles.content}>
        {content}
      </KeyboardHandledScrollView>
      <Footer
        showSecondaryButton
        disabled={!amount}
        secondaryText={texts.complete_later_cta}
        onPrimarySubmit={next}
        onSecondarySubmit={completeLater}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { flexGrow: 1, padding: spacing.s6 } }));
