import type { FlowId } from '@/constants/onboardingFlowIds';
import { allStepsOf, ONBOARDING_FLOWS } from '@/constants/onboardingFlows';
import {
  type FlowStep,
  type OnboardingFacts,
  routesOf,
  type StepText,
} from '@/constants/onboardingSteps';
import type { RouteName } from '@/constants/routes';
import type { OnboardingStep } from '@/store/user/records';

import {
  ONBOARDING_STEP_STATUS as STATUS,
  type OnboardingStepStatus,
  StepKeys,
} from './store/steps';

/** A line of a flow's table, with where the customer stands. */
export interface StandingStep extends FlowStep {
  section: StepText;
  entry: RouteName;
  /** None where the customer doesn't take the step. */
  status?: OnboardingStepStatus;
  isScreen: boolean;
}

export const isDone = (status?: OnboardingStepStatus) =>
  status === STATUS.COMPLETE || status === STATUS.BLOCK;

/** Nothing is signed or photographed twice. */
const closesWhenDone = ({ key }: FlowStep) =>
  key === StepKeys.CONTRACT_SIGNED || key === StepKeys.IDENTITY_VERIFICATION;

/** The store holds one list at a time, which may be that of another product. */
export function isListOf(flow: FlowId, list: readonly OnboardingStep[] = []) {
  const keys: string[] = allStepsOf(flow).map(({ key }) => key);
  return list.length > 0 && list.every(({ key }) => keys.includes(key));
}

/** Which steps are taken is the server's word, since it refuses those out of turn. Without it the table's conditions say. */
export function getStanding(
  flow: FlowId,
  facts: OnboardingFacts,
  list: readonly OnboardingStep[] = [],
): StandingStep[] {
  const isListed = isListOf(flow, list);
  return ONBOARDING_FLOWS[flow].sections.flatMap(({ title, steps }) =>
    steps.map((step) => {
      const listed = isListed ? list.find(({ key }) => key === step.key) : undefined;
      const isExpected = !isListed && (step.when?.(facts) ?? true);
      const status = isExpected ? STATUS.INCOMPLETE : listed?.status;
      return {
        ...step,
        section: title,
        entry: routesOf(step, facts)[0],
        status: isDone(status) && closesWhenDone(step) ? STATUS.BLOCK : status,
        isScreen: listed?.isScreen ?? true,
      };
    }),
  );
}
