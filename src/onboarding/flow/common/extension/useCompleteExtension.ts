import { useEffect, useEffectEvent, useState } from 'react';

import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { step, useSubmit } from '@/app/product/useSubmit';
import { NO_DEPOSITS } from '@/constants/plannedDeposits';
import { defaultPortfolioData } from '@/constants/portfolios';
import type { ProductEnum } from '@/constants/products';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch } from '@/store/hooks';
import { createPortfolio } from '@/store/portfolio/createPortfolio';
import type { CreatePortfolioRequest } from '@/store/portfolio/records';
import { getPortfolios } from '@/store/portfolio/selectors';
import type { RootState } from '@/store/rootReducer';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import {
  getKycDetails,
  getPendingPortfolio,
  selectSuitabilityDataId,
} from '@/store/user/onboardingSelectors';

/** Tells the server, as soon as the page opens, that all steps towards a product line are taken. */
export function useCompleteExtension(serviceType: ProductEnum) {
  const dispatch = useAppDispatch();
  const { send } = useSendStep();
  const creation = useSubmit();
  const [outcome, setOutcome] = useState<'done' | 'failed'>();

  const createConfirmedPortfolio = () => {
    const body = dispatch((_, getState) => getConfirmedPortfolio(getState()));
    if (!body) return;
    // The product line is open either way: a portfolio that wasn't created still waits, and is offered next.
    creation.submitSteps(
      async () => {
        await step<unknown>((done, failed) =>
          dispatch(createPortfolio(body, done, failed, undefined, false)),
        );
        await step((done) => dispatch(fetchUserInfoData(() => done(), done)));
      },
      { lookAt: 'portfolios' },
    );
  };
  const complete = () =>
    send(
      { serviceType, isTerminalStepCompleted: true, currentStep: StepKeys.EXTENSION_COMPLETION },
      {
        button: 'none',
        onSaved: () => {
          createConfirmedPortfolio();
          setOutcome('done');
        },
        onRefused: () => setOutcome('failed'),
      },
    );
  const onOpen = useEffectEvent(complete);
  useEffect(() => onOpen(), []);

  const retry = () => {
    setOutcome(undefined);
    complete();
  };
  return { outcome: creation.isSubmitting ? undefined : outcome, retry };
}

/** Only a portfolio that was named and confirmed on the way is created unasked. Any other has its own pages for that. */
function getConfirmedPortfolio(state: RootState): CreatePortfolioRequest | undefined {
  const pending = getPendingPortfolio(state);
  const steps = getKycDetails(state).accountSetupStatus;
  // Before that, a child's is still to be tagged.
  if (!pending || pending.isKidsFlow) return undefined;
  if (!steps?.some(({ key }) => key === StepKeys.REBALANCE_CONSENT)) return undefined;
  const { type, theme = null } = pending;
  if (getPortfolios(state).some((held) => held.type === type)) return undefined;
  const details = getPortfolioMetadata(state)?.find(
    (one) => (one.theme ?? one.type) === (theme ?? type),
  );
  return {
    ...defaultPortfolioData,
    ...NO_DEPOSITS,
    type,
    theme,
    name: pending.name ?? details?.name,
    goalObjective: details?.objective,
    suitabilityDataId: selectSuitabilityDataId(state),
    rebalanceConsent: true,
  };
}
