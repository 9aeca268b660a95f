import { useState } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useLogOnMount } from '@/funding/recurring/transfer-plan/useLogOnMount';
import { useLocale } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getApiUIIndicators } from '@/store/ui/selectors';
import { refreshAccountInfo } from '@/store/user/accountThunks';
import { fetchWealthKycDetails } from '@/store/user/kycThunks';
import { getUserOnboardingPortfolioType } from '@/store/user/onboardingSelectors';
import { getUserTransferPlanById } from '@/store/user/selectors';
import { getTransferPlans } from '@/store/user/transferPlanThunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useTimeout } from '@/ui/hooks/useTimeout';

import { TransferPlanForm } from './TransferPlanForm';

/** Time for the service to open the chosen portfolio. */
const REFRESH_DELAY = 800;

export function SetupTransferPlan({ footer: Footer, navigateToKYCScreen }: StepProps) {
  const dispatch = useAppDispatch();
  const { defaultCurrency } = useLocale();
  const portfolioType = useAppSelector(getUserOnboardingPortfolioType);
  const { currency = defaultCurrency } = useAppSelector(getUserTransferPlanById);
  const { showLoader } = useAppSelector(getApiUIIndicators);
  const [hasWaited, setWaited] = useState(false);

  useLogOnMount(EVENTS.TRANSFER_INSTRUCTION_SCREEN_LOAD(portfolioType, currency, 'onboarding'));
  useTimeout(() => setWaited(true), REFRESH_DELAY);
  const { isLoading, hasFailed, retry } = useLoad(
    (done, failed) => {
      const onSuccess = () => dispatch(getTransferPlans(done, failed));
      dispatch(refreshAccountInfo({ onSuccess, onFailure: failed }));
    },
    { isEnabled: hasWaited },
  );

  const goOn = (done: () => void) => {
    // The plan is saved, whatever becomes of this fetch.
    const leave = () => {
      navigateToKYCScreen();
      done();
    };
    dispatch(fetchWealthKycDetails(leave, leave));
  };

  if (showLoader) return null;
  // What was typed before the refresh would be lost with it.
  if (!hasWaited || isLoading) return <Loader />;
  if (hasFailed) return <LoadFailed onRetry={retry} />;
  return (
    <TransferPlanForm
      onSuccess={goOn}
      footer={({ onSubmit, disabled }) => (
        <Footer
          disabled={disabled}
          onPrimarySubmit={() => {
            logAnalytics(EVENTS.TRANSFER_PLAN_FORM_NEXT_CLICK());
            onSubmit();
          }}
        />
      )}
    />
  );
}
