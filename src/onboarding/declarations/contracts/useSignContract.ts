import { useEffect, useState } from 'react';

import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { networkStatus } from '@/services/network';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppSelector } from '@/store/hooks';
import { getUserDetails, selectOnboardingFlowType } from '@/store/user/onboardingSelectors';
import type { KycStepPatch } from '@/store/user/records';
import { selectUserFlag } from '@/store/user/selectors';

import { CONTRACT_EVENTS, logContractSigned, logKycSubmitted } from './events';

/** For the contract steps that end on a success screen, which then leads on. */
export function useSignContract() {
  const details = useAppSelector(getUserDetails);
  const flowType = useAppSelector(selectOnboardingFlowType);
  const lastOpenedFlag = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.LAST_VISITED_PRODUCT),
  );
  const { send } = useSendStep();
  const [isSigned, setSigned] = useState(false);

  // Other details may mean other documents, which counts as another view.
  useEffect(() => {
    logAnalyticsScreenView('Accept Contract');
    logAnalytics(CONTRACT_EVENTS.ON_SCREEN_LOAD(flowType));
  }, [details, flowType]);

  const sign = (signature: KycStepPatch) => {
    if (isSigned || !networkStatus.isNetworkConnected) return;
    send(signature, {
      onSaved: () => {
        logKycSubmitted(lastOpenedFlag === ProductEnum.ACTIVE_TRADING);
        logContractSigned();
        setSigned(true);
      },
    });
  };

  return { details, flowType, sign, isSigned };
}
