import { COUNTRIES, type Country } from '@/constants/countries';
import { KYC_SOURCE_MOBILE } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { StepKeys } from '@/constants/stepKeys';
import type { FinancialAssessment, FlowType, KycStepPatch } from '@/store/user/records';

// Two checks share these pages: the customer knowledge assessment (CKA) of the managed portfolios, and the customer
// account review (CAR) of the brokerage.

/** By question; true is yes. */
export type Answers = Record<string, boolean | undefined>;

export interface Mode {
  region: Country;
  product: ProductEnum;
  flowType?: FlowType;
  /** The account review, taken for a managed portfolio. */
  isWealthCAR?: boolean;
  isOptionFlow?: boolean;
}

export const hasYes = (answers: Answers) => Object.values(answers).includes(true);

const isCka = ({ region, product }: Mode) =>
  region === COUNTRIES.SG && product === ProductEnum.WEALTH;

function stepOf(mode: Mode) {
  if (mode.isOptionFlow) return StepKeys.OPTION_ASSESSMENT;
  if (mode.isWealthCAR) return StepKeys.CAR_TEST;
  if (!isCka(mode)) return StepKeys.INVESTMENT_KNOWLEDGE;
  return mode.flowType === 'PORTFOLIO_AI' ? StepKeys.REC_CKA_TEST : StepKeys.CKA_TEST;
}

const updateOf = (mode: Mode, financialAssessment: FinancialAssessment): KycStepPatch => ({
  kycSource: KYC_SOURCE_MOBILE,
  currentStep: stepOf(mode),
  financialAssessment,
});

export function firstPageRecord(mode: Mode) {
  if (mode.region === COUNTRIES.HK) return 'investmentKnowledge';
  return isCka(mode) ? 'investmentKnowledgeV2' : 'investmentKnowledgeCar';
}

export function secondPageRecord(mode: Mode, isOlder: boolean) {
  if (isCka(mode)) return 'investmentKnowledgeV2';
  return isOlder ? 'investmentKnowledgeForAt' : 'investmentKnowledgeCar';
}

/** The answers replace their record whole. A yes makes the older second page needless, so its answer goes too. */
export function getFirstPageUpdate(mode: Mode, stored: FinancialAssessment, answers: Answers) {
  const { investmentKnowledgeForAt, ...others } = stored;
  return updateOf(mode, {
    ...others,
    ...(investmentKnowledgeForAt && !hasYes(answers) && { investmentKnowledgeForAt }),
    [firstPageRecord(mode)]: { ...answers },
  });
}

/** The answer joins the first page's, except where it has a record of its own. */
export function getSecondPageUpdate(
  mode: Mode,
  stored: FinancialAssessment,
  answers: Answers,
  isOlder: boolean,
) {
  const record = secondPageRecord(mode, isOlder);
  const kept = record === 'investmentKnowledgeForAt' ? undefined : stored[record];
  return updateOf(mode, { ...stored, [record]: { ...kept, ...answers } });
}

/** Outside the onboarding only the answers travel. */
export const getDashboardAnswers = ({ product }: Mode, answers: Answers) =>
  product === ProductEnum.WEALTH
    ? { investmentKnowledgeV2: answers }
    : { investmentKnowledgeCar: answers };

/** The reply carries the verdict for managed portfolios only. For the brokerage one yes is enough. */
export const isPassed = (mode: Mode, answers: Answers, reply: { isCkaPassed?: boolean }) =>
  mode.product === ProductEnum.ACTIVE_TRADING ? hasYes(answers) : reply.isCkaPassed === true;
