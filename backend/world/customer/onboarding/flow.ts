import type { StepKey } from '@/onboarding/flow/store/steps';
import type { Customer } from '@backend/world/customer/customers';

import type { Progress } from './progress';

/** The second page of questions about investing has no key of its own in the requests. */
export type Step = StepKey | 'investmentKnowledgeForAt';

export interface Facts {
  customer: Customer;
  progress: Progress;
}

/** A step that not everybody has to take. */
interface ConditionalStep {
  key: Step;
  when: (facts: Facts) => boolean;
}

export interface Flow {
  name: string;
  steps: readonly (Step | ConditionalStep)[];
  /** What is open to the customer once all steps are done; "common" = their identity is known. */
  opens: 'common' | 'cash' | 'managed' | 'brokerage' | 'options';
}

/** The steps that this customer has to take, in their order. */
export const stepsOf = ({ steps }: Flow, facts: Facts): Step[] =>
  steps.flatMap((step) => {
    if (typeof step === 'string') return step;
    return step.when(facts) ? step.key : [];
  });

// Conditions that several flows share

export const hasGovernmentData = ({ progress }: Facts) => progress.source === 'myInfo';
export const hasTypedDetails = (facts: Facts) => !hasGovernmentData(facts);
/** Something is missing in what the government knows. */
export const hasGaps = (facts: Facts) =>
  hasTypedDetails(facts) || facts.customer.details.partial === true;
export const hasNoPortfolio = ({ customer }: Facts) => customer.pendingPortfolio === undefined;
