import { useEffect, useState } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { ONBOARDING_FLOWS } from '@/constants/onboardingFlows';
import { ProductEnum } from '@/constants/products';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadPortfolios, fetchUserInfoData } from '@/store/user/accountThunks';
import { fetchOnboardingSteps } from '@/store/user/kycThunks';
import {
  getKycDetails,
  selectFlowId,
  selectOnboardingFlowSelection,
  selectOnboardingInfo,
  selectOnboardingProduct,
} from '@/store/user/onboardingSelectors';

import { isListOf } from './standing';

/**
 * The flow to run, once the account and its steps are known. It follows the customer's choices of product and road,
 * but not their progress: the last step opens the account, and must still find its way on.
 */
export function useRunningFlow() {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => selectOnboardingInfo(state) !== undefined);
  const product = useAppSelector(selectOnboardingProduct);
  const selection = useAppSelector(selectOnboardingFlowSelection);
  const picked = useAppSelector(selectFlowId);
  const choices = [isKnown, product, selection].join();
  const [held, hold] = useState({ choices, flow: picked });
  if (held.choices !== choices) hold({ choices, flow: picked });
  const flow = held.choices === choices ? held.flow : picked;

  const hasSteps = useAppSelector((state) =>
    isListOf(flow, getKycDetails(state).accountSetupStatus),
  );
  const account = useLoad<unknown>((done, failed) => dispatch(fetchUserInfoData(done, failed)), {
    isEnabled: !isKnown,
  });
  const steps = useLoad<true>(
    (done, failed) => dispatch(fetchOnboardingSteps(product, () => done(true), failed)),
    { key: flow, isEnabled: isKnown && !hasSteps },
  );
  // A step that is on the screen stays there while another flow's steps load.
  const [isReady, setReady] = useState(false);
  if (!isReady && isKnown && (hasSteps || steps.data)) setReady(true);

  const { product: opens } = ONBOARDING_FLOWS[flow];
  const hasPortfolios = isKnown && (opens === ProductEnum.WEALTH || opens === ProductEnum.CASH);
  useEffect(() => {
    if (hasPortfolios) dispatch(loadPortfolios());
  }, [dispatch, hasPortfolios]);

  const { hasFailed, retry } = isKnown ? steps : account;
  return { flow, isReady, hasFailed, retry };
}
