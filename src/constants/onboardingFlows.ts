import { COUNTRIES, type Country } from './countries';
import { RESIDENTIAL_STATUS } from './onboarding';
import { FlowId } from './onboardingFlowIds';
import {
  type Condition,
  type FlowStep,
  type OnboardingFacts,
  STEPS as S,
  type StepText,
} from './onboardingSteps';
import {
  CKA_REQUIRED_PORTFOLIO_TYPES,
  GUARANTEED_PORTFOLIO_TYPES,
  GUARANTEED_PORTFOLIO_TYPES_HK,
  PORTFOLIO_TYPES,
  PROTECTED_PORTFOLIO_TYPES,
  SRS_PORTFOLIO_TYPES,
} from './portfolios';
import { ProductEnum } from './products';

// One table a flow. Header, drawer, progress, the step to resume at and the backend's order all follow from it.

/** One stretch of the progress bar, and one entry of the drawer. */
interface FlowSection {
  title: StepText;
  steps: readonly FlowStep[];
}

export interface OnboardingFlow {
  region: Country;
  /** What it opens; `ONEOVRA` is the part that all products share. */
  product: ProductEnum;
  /** It adds a product to an account that is open. */
  isExtension?: boolean;
  /** Its steps have the older look. */
  isOlderDesign?: boolean;
  sections: readonly FlowSection[];
}

const section = (title: StepText, ...steps: FlowStep[]): FlowSection => ({ title, steps });
const onlyIf = (when: Condition, step: FlowStep): FlowStep => ({
  ...step,
  when: (facts) => when(facts) && (step.when?.(facts) ?? true),
});

const { CITIZEN, PERMANENT_RESIDENT } = RESIDENTIAL_STATUS;

const isAmong = (types: readonly string[], type?: string | null) => types.includes(type ?? '');
const not =
  (condition: Condition): Condition =>
  (facts) =>
    !condition(facts);

const isTyped: Condition = ({ isMyInfo }) => !isMyInfo;
const hasGaps: Condition = ({ isMyInfo, userDetails }) =>
  !isMyInfo || userDetails?.partial === true;
/** An identity card shows the address, and no other identity document does. */
export const hasAddressOnCard: Condition = ({ isMyInfo, userDetails: details }) =>
  !isMyInfo &&
  details?.confirmResidentialAddress === true &&
  isAmong([CITIZEN, PERMANENT_RESIDENT], details.residentialStatus);
const hasCpf: Condition = ({ hasMyInfoData }) => Boolean(hasMyInfoData);
const isNew: Condition = ({ isCommonDone }) => !isCommonDone;
const isUnified: Condition = (facts) => Boolean(facts.isUnified);
const hasNoPortfolio: Condition = ({ pendingPortfolio }) => !pendingPortfolio;
/** Who came with a portfolio isn't asked for one. */
const choosesHere: Condition = (facts) => hasNoPortfolio(facts) || facts.hasChosenHere === true;
/** Income portfolios are only for those who know what they are. */
const needsKnowledge: Condition = ({ pendingPortfolio }) =>
  isAmong(CKA_REQUIRED_PORTFOLIO_TYPES, pendingPortfolio?.type);
const needsConsent: Condition = ({ pendingPortfolio: chosen }) =>
  isAmong([...PROTECTED_PORTFOLIO_TYPES, ...SRS_PORTFOLIO_TYPES], chosen?.theme ?? chosen?.type);
const hasNotPassed: Condition = ({ isCarPassed }) => !isCarPassed;
const hasTerm: Condition = ({ pendingCashPortfolio }) =>
  isAmong(GUARANTEED_PORTFOLIO_TYPES, pendingCashPortfolio?.type);
/** Hong Kong's guaranteed portfolios take no transfer plan. */
const isPaidDirectly: Condition = ({ pendingPortfolio }) =>
  isAmong(GUARANTEED_PORTFOLIO_TYPES_HK, pendingPortfolio?.type);
const isSrs: Condition = ({ pendingCashPortfolio }) =>
  pendingCashPortfolio?.type === PORTFOLIO_TYPES.SRS_CASH;

/** Behind everybody who is logged in. */
const signUp = section('account_text');
const contract = section('contract_text', S.contract);
const transfer = section('funding_text', S.transfer);
const transferUnlessChosen = section('funding_text', onlyIf(hasNoPortfolio, S.transfer));
const ckaTest = onlyIf(needsKnowledge, S.ckaTest);
const moreKnowledge = onlyIf(hasNotPassed, S.moreKnowledge);
const singaporean = [
  S.getStarted,
  S.basics,
  S.mobile,
  onlyIf(hasCpf, S.cpf),
  S.employment,
  onlyIf(isTyped, S.documents),
];

const { SG, HK, AU } = COUNTRIES;
const { ACTIVE_TRADING, CASH, ONEOVRA, WEALTH } = ProductEnum;

export const ONBOARDING_FLOWS: Record<FlowId, OnboardingFlow> = {
  SG_UNIFIED: {
    region: SG,
    product: ONEOVRA,
    sections: [
      section('personal_details_text', S.getStarted, S.basics, S.mobile),
      section('employment_text', S.employment),
      section(
        'documents_text',
        onlyIf(hasGaps, S.identityDocument),
        onlyIf(hasGaps, onlyIf(not(hasAddressOnCard), S.residenceDocument)),
      ),
      section('tax_text', S.tax),
      contract,
    ],
  },
  SG_WEALTH_EXTENSION: {
    region: SG,
    product: WEALTH,
    isExtension: true,
    sections: [
      section('portfolio_text', onlyIf(choosesHere, S.road), S.portfolio),
      section('employment_text', S.moreEmployment),
      section('assessment_text', S.objective, S.regulatory, ckaTest, S.suitability),
      section('confirm_text', onlyIf(needsConsent, S.confirmPortfolio), S.completion),
    ],
  },
  SG_CASH_EXTENSION: {
    region: SG,
    product: CASH,
    isExtension: true,
    sections: [
      section('portfolio_text', S.cashPortfolio, onlyIf(hasTerm, S.overview)),
      section(
        'funding_text',
        onlyIf(not(isSrs), S.cashTransfer),
        onlyIf(isSrs, S.srsAccount),
        onlyIf(isSrs, S.srsDeclarations),
        S.completion,
      ),
    ],
  },
  SG_WEALTH_ONBOARDED_NEW_TRADE_USER: {
    region: SG,
    product: ACTIVE_TRADING,
    isExtension: true,
    isOlderDesign: true,
    sections: [section('assessment_text', S.knowledge, moreKnowledge), contract, transfer],
  },
  SG_WEALTH_ONBOARDED_RA1_TRADE_USER: {
    region: SG,
    product: ACTIVE_TRADING,
    isExtension: true,
    isOlderDesign: true,
    sections: [
      section('personal_details_text', S.employment),
      section('assessment_text', S.knowledge, moreKnowledge, S.regulatory),
      contract,
      transfer,
    ],
  },
  SG_TRADE_NEW_USER: {
    region: SG,
    product: ACTIVE_TRADING,
    sections: [
      signUp,
      section('personal_details_text', S.product, ...singaporean),
      section('assessment_text', S.tax, S.bothKnowledgePages, S.regulatory),
      contract,
      transfer,
    ],
  },
  SG_WEALTH_NEW_USER: {
    region: SG,
    product: WEALTH,
    sections: [
      signUp,
      section('personal_details_text', S.product, ...singaporean),
      section(
        'assessment_text',
        onlyIf(choosesHere, S.road),
        S.objective,
        onlyIf(choosesHere, S.portfolio),
        S.tax,
        S.regulatory,
        ckaTest,
        S.suitability,
      ),
      contract,
      transferUnlessChosen,
    ],
  },
  SG_TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER: {
    region: SG,
    product: WEALTH,
    sections: [
      section('portfolio_text', S.portfolio),
      section('personal_details_text', ...singaporean),
      section('assessment_text', S.objective, S.tax, S.regulatory, S.suitability, ckaTest),
      contract,
      transferUnlessChosen,
    ],
  },
  SG_TRADE_ONBOARDED_NEW_WEALTH_USER: {
    region: SG,
    product: WEALTH,
    isExtension: true,
    sections: [
      section('portfolio_text', S.portfolio),
      section('assessment_text', S.objective, S.suitability, ckaTest),
      contract,
      transferUnlessChosen,
    ],
  },
  SG_RECOMMENDER: {
    region: SG,
    product: WEALTH,
    isOlderDesign: true,
    sections: [
      section(
        'personal_details_text',
        ...[S.product, ...singaporean].map((step) => onlyIf(isNew, step)),
      ),
      section(
        'recommendation_text',
        S.road,
        onlyIf(not(isNew), S.quizEmployment),
        S.horizon,
        S.quizRisk,
        S.breakdown,
        S.savings,
        S.recommendation,
      ),
      section(
        'assessment_text',
        onlyIf(needsKnowledge, S.quizCkaTest),
        onlyIf(isNew, S.tax),
        S.regulatory,
      ),
      section('contract_text', onlyIf(not(isUnified), S.contract)),
      section(
        'funding_text',
        onlyIf(hasNoPortfolio, S.basketTransfer),
        onlyIf(isUnified, S.completion),
      ),
    ],
  },
  HK_WEALTH_NEW_USER: {
    region: HK,
    product: WEALTH,
    sections: [
      section(
        'personal_details_text',
        S.preSummary,
        S.identity,
        S.address,
        S.mobile,
        S.employment,
        S.tax,
        S.documents,
      ),
      section(
        'assessment_text',
        S.objective,
        S.knowledge,
        S.regulatory,
        onlyIf(choosesHere, S.portfolio),
        S.suitability,
      ),
      section('contract_text', S.contract, S.photos),
      section(
        'funding_text',
        ...[S.transferPlan, S.transferInstructions, S.transferSummary].map((step) =>
          onlyIf(not(isPaidDirectly), step),
        ),
        onlyIf(isPaidDirectly, S.directTransfer),
      ),
    ],
  },
  AU_TRADE_NEW_USER: {
    region: AU,
    product: ACTIVE_TRADING,
    isOlderDesign: true,
    sections: [
      section('personal_details_text', S.identity, S.address, S.mobile, S.employment),
      section('assessment_text', S.tax, S.regulatory),
      contract,
      section('funding_text', S.transferAndDocuments),
    ],
  },
};

/** With those that not everybody takes. */
export const allStepsOf = (id: FlowId) =>
  ONBOARDING_FLOWS[id].sections.flatMap(({ steps }) => steps);

/** The steps that this customer takes, in their order. */
export const stepsOf = (id: FlowId, facts: OnboardingFacts) =>
  allStepsOf(id).filter(({ when }) => when?.(facts) ?? true);

export interface FlowChoice {
  region: Country;
  /** What the customer wants to open. */
  product?: ProductEnum | null;
  isUnified: boolean;
  isCommonDone: boolean;
  isRecommender: boolean;
  brokerage: 'new' | 'started' | 'done';
}

/** The flow that leads a customer to a product. */
export function pickFlow({ region, product, brokerage, ...customer }: FlowChoice): FlowId {
  if (region === HK) return FlowId.HK_WEALTH_NEW_USER;
  if (region === AU) return FlowId.AU_TRADE_NEW_USER;
  if (customer.isUnified && !customer.isCommonDone) return FlowId.SG_UNIFIED;
  if (product === ACTIVE_TRADING) {
    if (!customer.isCommonDone) return FlowId.SG_TRADE_NEW_USER;
    return customer.isUnified
      ? FlowId.SG_WEALTH_ONBOARDED_NEW_TRADE_USER
      : FlowId.SG_WEALTH_ONBOARDED_RA1_TRADE_USER;
  }
  if (product === CASH && customer.isCommonDone) return FlowId.SG_CASH_EXTENSION;
  if (customer.isRecommender) return FlowId.SG_RECOMMENDER;
  if (!customer.isUnified && brokerage === 'done') return FlowId.SG_TRADE_ONBOARDED_NEW_WEALTH_USER;
  if (customer.isCommonDone) return FlowId.SG_WEALTH_EXTENSION;
  return brokerage === 'started'
    ? FlowId.SG_TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER
    : FlowId.SG_WEALTH_NEW_USER;
}
