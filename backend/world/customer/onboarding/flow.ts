import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import type { FlowId } from '@/constants/onboardingFlowIds';
import { allStepsOf, ONBOARDING_FLOWS } from '@/constants/onboardingFlows';
import type { FlowStep, FlowStepKey, OnboardingFacts } from '@/constants/onboardingSteps';
import { ProductEnum } from '@/constants/products';
import type { Customer } from '@backend/world/customer/customers';

import type { Progress } from './progress';

export type Step = FlowStepKey;

interface Facts {
  customer: Customer;
  progress: Progress;
}

export interface Flow {
  name: string;
  steps: readonly Pick<FlowStep, 'key' | 'when'>[];
  /** What is open to the customer once all steps are done; "common" = their identity is known. */
  opens: 'common' | 'cash' | 'managed' | 'brokerage' | 'options';
}

const OPENS: Partial<Record<ProductEnum, Flow['opens']>> = {
  [ProductEnum.ACTIVE_TRADING]: 'brokerage',
  [ProductEnum.CASH]: 'cash',
  [ProductEnum.WEALTH]: 'managed',
};

/** The app and the backend read the same table, so they can't disagree about the order. */
export const flowOf = (name: FlowId): Flow => ({
  name,
  steps: allStepsOf(name),
  opens: OPENS[ONBOARDING_FLOWS[name].product] ?? 'common',
});

/** Before the first option contract. Its pages stand outside the onboarding's container. */
export const options: Flow = {
  name: 'options',
  opens: 'options',
  steps: [
    { key: 'optionsAssessment' },
    { key: 'optionsInvestmentInfo' },
    { key: 'optionsRiskTolerance' },
    { key: 'optionsSignContract' },
  ],
};

const factsOf = ({ customer, progress }: Facts): OnboardingFacts => ({
  isMyInfo: progress.source === 'myInfo',
  userDetails: customer.details,
  hasMyInfoData: progress.myInfoExtraData,
  pendingPortfolio: customer.pendingPortfolio,
  hasChosenHere: progress.done.managed?.includes('choosePortfolio'),
  pendingCashPortfolio: customer.pendingCashPortfolio,
  isCarPassed: customer.isCarPassed,
  isUnified: customer.flow === OnboardingFlowTypeVariants.UNIFIED,
  isCommonDone: progress.isCommonDone,
});

/** The steps that this customer has to take, in their order. */
export const stepsOf = ({ steps }: Flow, facts: Facts): Step[] =>
  steps.filter(({ when }) => when?.(factsOf(facts)) ?? true).map(({ key }) => key);
