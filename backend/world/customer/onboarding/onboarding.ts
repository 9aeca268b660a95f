import { API_STATUS } from '@/constants/apiStatus';
import { COUNTRIES } from '@/constants/countries';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import type { StepKey } from '@/onboarding/flow/store/steps';
import type { KycStepPatch, OnboardingStep } from '@/store/user/records';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import { type Customer, openBrokerageAccount } from '@backend/world/customer/customers';

import { type Flow, stepsOf } from './flow';
import { auBrokerage } from './flows/auBrokerage';
import { hkManaged } from './flows/hkManaged';
import { options } from './flows/options';
import { sgAddBrokerage } from './flows/sgAddBrokerage';
import { sgAddCash } from './flows/sgAddCash';
import { sgAddManaged } from './flows/sgAddManaged';
import { sgBrokerage } from './flows/sgBrokerage';
import { sgManaged } from './flows/sgManaged';
import { sgRecommender } from './flows/sgRecommender';
import { sgUnified } from './flows/sgUnified';
import { type Progress, progressOf } from './progress';

/** The way that leads a customer to a product. */
export function flowFor(
  world: World,
  customer: Customer,
  product?: ProductEnum,
  isForOptions = false,
): Flow {
  const { region, flow } = customer;
  const { isCommonDone, selection } = progressOf(world, customer);
  if (isForOptions) return options;
  if (region === COUNTRIES.HK) return hkManaged;
  if (region === COUNTRIES.AU) return auBrokerage;
  if (flow === OnboardingFlowTypeVariants.UNIFIED && !isCommonDone) return sgUnified;
  if (product === ProductEnum.ACTIVE_TRADING) return isCommonDone ? sgAddBrokerage : sgBrokerage;
  if (selection === 'PORTFOLIO_AI') return sgRecommender;
  if (!isCommonDone) return sgManaged;
  return product === ProductEnum.CASH ? sgAddCash : sgAddManaged;
}

const isOpen = ({ opens }: Flow, { onboarding }: Customer, progress: Progress) => {
  if (opens === 'common') return progress.isCommonDone;
  return opens === 'options' ? progress.isOptionsDone : onboarding[opens] === 'done';
};

/** Every step of a flow with where the customer stands. */
export function statusOfSteps(world: World, customer: Customer, flow: Flow): OnboardingStep[] {
  const progress = progressOf(world, customer);
  const steps = stepsOf(flow, { customer, progress });
  const done = isOpen(flow, customer, progress) ? steps : (progress.done[flow.name] ?? []);
  const active = steps.find((key) => !done.includes(key));
  const signedAt = progress.signed.includes(flow.name) ? steps.indexOf('contractSigned') : -1;
  return steps.map((key, index) => ({
    key,
    status: done.includes(key)
      ? index < signedAt
        ? 'BLOCKED'
        : 'COMPLETED'
      : key === active
        ? 'ACTIVE'
        : 'INCOMPLETE',
    isScreen: true,
  }));
}

function open(world: World, customer: Customer, { opens }: Flow, progress: Progress): void {
  if (opens === 'options') progress.isOptionsDone = true;
  else progress.isCommonDone = true;
  if (opens === 'options' || opens === 'common') return;
  customer.onboarding[opens] = 'done';
  if (opens === 'brokerage') openBrokerageAccount(world, customer);
}

/** Ends a step, and with the last one the flow. */
export function completeStep(world: World, customer: Customer, flow: Flow, step: StepKey): void {
  const progress = progressOf(world, customer);
  const done = (progress.done[flow.name] ??= []);
  const steps = stepsOf(flow, { customer, progress });
  if (!steps.includes(step)) return;
  // Who answers the questions about investing again has answered those of the brokerage as well.
  if (step === 'investmentKnowledge' && done.includes(step)) done.push('investmentKnowledgeForAt');
  if (!done.includes(step)) done.push(step);
  if (step === 'contractSigned') progress.signed.push(flow.name);
  const { opens } = flow;
  if (opens !== 'common' && opens !== 'options' && customer.onboarding[opens] === 'new')
    customer.onboarding[opens] = 'started';
  // The conditions of later steps may have changed with this one.
  if (stepsOf(flow, { customer, progress }).every((key) => done.includes(key)))
    open(world, customer, flow, progress);
}

/** For steps that end with another request: wherever the customer has come that far. */
export function takeStep(
  world: World,
  customer: Customer,
  step: StepKey,
  products: readonly ProductEnum[],
): void {
  for (const flow of new Set(products.map((product) => flowFor(world, customer, product)))) {
    const active = statusOfSteps(world, customer, flow).find(({ status }) => status === 'ACTIVE');
    if (active?.key === step) completeStep(world, customer, flow, step);
  }
}

/** Steps are taken in order; those behind the customer may be taken again until the contract. */
export function checkOrder(world: World, customer: Customer, flow: Flow, step: string): void {
  const steps = statusOfSteps(world, customer, flow);
  const active = steps.findIndex(({ status }) => status === 'ACTIVE');
  const index = steps.findIndex(({ key }) => key === step);
  if (index > active && active >= 0)
    throw new Refusal(
      API_STATUS.INVALID_CREDENTIALS,
      `Previous step "${steps[active]?.key}" is not complete.`,
    );
  if (steps[index]?.status === 'BLOCKED')
    throw new Refusal(0, 'This can’t be changed here after the contract is signed.');
}

/** Some steps need more than being sent. */
export const isStepDone = ({ mobile }: Customer, step: StepKey, sent: KycStepPatch): boolean => {
  if (step === 'mobileVerification') return mobile?.verified ?? false;
  return step !== 'suitablePortfolioCreation' || sent.isSuitabilityCheckStepCrossed === true;
};
