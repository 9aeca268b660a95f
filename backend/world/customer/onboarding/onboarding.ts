import { isDeepStrictEqual } from 'node:util';

import { API_STATUS } from '@/constants/apiStatus';
import { COUNTRIES } from '@/constants/countries';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import type { FlowId } from '@/constants/onboardingFlowIds';
import { hasAddressOnCard, pickFlow } from '@/constants/onboardingFlows';
import { ProductEnum } from '@/constants/products';
import type { StepKey } from '@/onboarding/flow/store/steps';
import type { KycStepPatch, OnboardingStep } from '@/store/user/records';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import { type Customer, openBrokerageAccount } from '@backend/world/customer/customers';
import { openChosenPortfolio } from '@backend/world/managed/chosen';
import { groupOf } from '@backend/world/managed/groups';

import { ASKING, proofsIn } from './documents';
import { type Flow, flowOf, options, type Step, stepsOf } from './flow';
import { hasSigned, type Progress, progressOf, reopen } from './progress';

/** The way that leads a customer to a product. */
export function flowFor(
  world: World,
  customer: Customer,
  product?: ProductEnum,
  isForOptions = false,
): Flow {
  if (isForOptions) return options;
  const { isCommonDone, selection } = progressOf(world, customer);
  return flowOf(
    pickFlow({
      region: customer.region,
      product,
      isUnified: customer.flow === OnboardingFlowTypeVariants.UNIFIED,
      isCommonDone,
      isRecommender: selection === 'PORTFOLIO_AI',
      brokerage: customer.onboarding.brokerage,
    }),
  );
}

const isOpen = ({ opens }: Flow, { onboarding, mayTradeOptions }: Customer, progress: Progress) => {
  if (opens === 'common') return progress.isCommonDone;
  return opens === 'options' ? mayTradeOptions : onboarding[opens] === 'done';
};

/** A portfolio that was chosen before its step counts as that, and so does a number that was verified elsewhere. */
const doneOf = ({ opens }: Flow, customer: Customer, { done }: Progress): readonly Step[] => [
  ...(done[opens] ?? []),
  ...(opens === 'managed' && customer.pendingPortfolio ? (['choosePortfolio'] as const) : []),
  ...(customer.mobile?.verified ? (['mobileVerification'] as const) : []),
];

/** Every step of a flow with where the customer stands. */
export function statusOfSteps(world: World, customer: Customer, flow: Flow): OnboardingStep[] {
  const progress = progressOf(world, customer);
  const steps = stepsOf(flow, { customer, progress });
  const done = isOpen(flow, customer, progress) ? steps : doneOf(flow, customer, progress);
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
  if (opens === 'options') customer.mayTradeOptions = true;
  else progress.isCommonDone = true;
  if (opens === 'options' || opens === 'common') return;
  customer.onboarding[opens] = 'done';
  // There the chosen portfolio is open already.
  if (customer.region === COUNTRIES.HK) customer.pendingPortfolio = undefined;
  if (opens === 'brokerage') openBrokerageAccount(world, customer);
}

/** The recommender's road has keys of its own for these steps; either key ends both. */
const TWINS: readonly (readonly Step[])[] = [
  ['additionalEmploymentInformation', 'additionalEmploymentInformationForRecommender'],
  ['ckaTest', 'portfolioAICkaTest'],
];
const keysOf = (step: Step) => TWINS.find((keys) => keys.includes(step)) ?? [step];

/** Both pages of questions about investing send the first one's key, and who passes there isn't shown the second. */
const isThroughWithKnowledge = ({ isCarPassed, assessment }: Customer) =>
  isCarPassed ||
  assessment.investmentKnowledgeForAt !== undefined ||
  assessment.investmentKnowledgeCar?.isCarSecondScreeningPassed !== undefined;

/** Where photos are taken, the chosen portfolio is opened with the latter of these. */
const OPENING: readonly Step[] = ['suitablePortfolioCreation', 'identityVerification'];

/** What was put off isn't owed if a later answer has made it needless: an address on the card, details from Singpass. */
function dropNeedless(
  { region, details }: Customer,
  progress: Progress,
  { steps }: Flow,
  taken: readonly Step[],
): void {
  const asked = steps.map(({ key }) => key);
  const isAddressProved = region === COUNTRIES.SG && hasAddressOnCard({ userDetails: details });
  progress.owed = progress.owed.filter((proof) => {
    // The step for both doesn't ask for it then.
    if (proof === 'residential' && isAddressProved) return false;
    const asking = ASKING[proof].filter((step) => asked.includes(step));
    return asking.length === 0 || asking.some((step) => taken.includes(step));
  });
}

/** Ends a step, and with the last one the flow. */
export function completeStep(world: World, customer: Customer, flow: Flow, step: Step): void {
  const progress = progressOf(world, customer);
  const ended = [...keysOf(step)];
  const taken = stepsOf(flow, { customer, progress });
  if (!taken.some((key) => ended.includes(key))) return;
  if (step === 'investmentKnowledge' && isThroughWithKnowledge(customer))
    ended.push('investmentKnowledgeForAt');
  const done = [...new Set([...(progress.done[flow.opens] ?? []), ...ended])];
  progress.done[flow.opens] = done;
  if (step === 'contractSigned') {
    progress.signed.push(flow.name);
    dropNeedless(customer, progress, flow, taken);
  }
  // The first transfer needs the account's number.
  if (step === 'contractSigned' && flow.opens === 'brokerage')
    openBrokerageAccount(world, customer);
  if (OPENING.includes(step) && OPENING.every((one) => done.includes(one)))
    openChosenPortfolio(world, customer);
  const { opens } = flow;
  if (opens !== 'common' && opens !== 'options' && customer.onboarding[opens] === 'new')
    customer.onboarding[opens] = 'started';
  // The conditions of later steps may have changed with this one.
  const allDone = doneOf(flow, customer, progress);
  if (stepsOf(flow, { customer, progress }).every((key) => allDone.includes(key)))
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

/**
 * A managed portfolio is chosen. Who came with one has no step for that. Where they look for another on the way, as after
 * a failed knowledge check, they get it, and can go back to it.
 */
export function takeChoice(
  world: World,
  customer: Customer,
  chosen: Parameters<typeof groupOf>[0],
): void {
  const progress = progressOf(world, customer);
  const { pendingPortfolio: former } = customer;
  const isSame = former?.type === chosen.type && (former.theme || null) === (chosen.theme || null);
  if (!isSame) reopen(progress, 'rebalanceConsent');
  // The check was about the former one too. Cash suits everybody.
  if (!isSame && groupOf(chosen) !== 'plova') reopen(progress, 'suitablePortfolioCreation');
  takeStep(world, customer, 'choosePortfolio', [ProductEnum.WEALTH]);
  const flow = flowFor(world, customer, ProductEnum.WEALTH);
  const active = statusOfSteps(world, customer, flow).find(({ status }) => status === 'ACTIVE');
  const order = flow.steps.map(({ key }) => key);
  const isPassed = order.indexOf(active?.key as Step) > order.indexOf('choosePortfolio');
  if (!isPassed || !order.includes('choosePortfolio') || hasSigned(progress)) return;
  const done = [...(progress.done.managed ?? []), 'flowSelection', 'choosePortfolio'] as const;
  progress.done.managed = [...new Set(done)];
}

const UPLOADS: readonly Step[] = ['documentUpload', 'identityInformation', 'addressInformation'];

/** Whether a signature says what was signed. Its answer may have got lost, but nothing is signed anew. */
function isSignedSo(customer: Customer, sent: KycStepPatch): boolean {
  const { wBenVersion, npsChecked, legalName, signedContractVersion, assessment } = customer;
  const pairs = [
    [sent.wBenVersion, wBenVersion],
    [sent.npsChecked, npsChecked],
    [sent.legalName, legalName],
    [sent.contractualInfoSignedVersion, signedContractVersion],
    [sent.financialAssessment?.regulatoryInformation, assessment.regulatoryInformation],
  ];
  return pairs.every(
    ([given, known]) => (given ?? null) === null || isDeepStrictEqual(given, known),
  );
}

/**
 * Steps are taken in order; those that are done may be taken again until the contract, uploads also after it. What the
 * open flow doesn't ask for may belong to a contract that is signed.
 */
export function checkOrder(world: World, customer: Customer, flow: Flow, sent: KycStepPatch): void {
  const step = sent.currentStep;
  if (!step) return;
  const { signed } = progressOf(world, customer);
  const steps = statusOfSteps(world, customer, flow);
  const statusIn = (list: readonly OnboardingStep[]) =>
    list.find(({ key }) => keysOf(step).some((one) => one === key))?.status;
  const status = statusIn(steps);
  const active = steps.find((one) => one.status === 'ACTIVE');
  // Changing to an income portfolio brings up its test, in front of the step that is just ending.
  const isOvertaken = step === 'suitablePortfolioCreation' && active?.key === 'ckaTest';
  if (status === 'INCOMPLETE' && !isOvertaken) {
    throw new Refusal(
      API_STATUS.INVALID_CREDENTIALS,
      `Previous step "${active?.key}" is not complete.`,
    );
  }
  const isUpload = UPLOADS.includes(step) && proofsIn(sent).length > 0;
  // Another choice brings the check up again behind the contract, and after a lost answer it is sent twice.
  const isCheck = step === 'suitablePortfolioCreation';
  const isSettled = status
    ? status === 'BLOCKED'
    : signed.some(
        (name) => statusIn(statusOfSteps(world, customer, flowOf(name as FlowId))) === 'BLOCKED',
      );
  const isOtherSignature =
    step === 'contractSigned' &&
    status !== 'ACTIVE' &&
    signed.length > 0 &&
    !isSignedSo(customer, sent);
  if ((isSettled && !isUpload && !isCheck) || isOtherSignature)
    throw new Refusal(0, 'This can’t be changed here after the contract is signed.');
}

/** Some steps need more than being sent. */
export const isStepDone = (
  { mobile, isCkaPassed }: Customer,
  step: StepKey,
  sent: KycStepPatch,
): boolean => {
  if (step === 'mobileVerification') return mobile?.verified ?? false;
  if (keysOf(step).includes('ckaTest')) return isCkaPassed;
  return step !== 'suitablePortfolioCreation' || sent.isSuitabilityCheckStepCrossed === true;
};
