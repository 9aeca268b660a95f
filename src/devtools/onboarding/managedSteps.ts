import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { COUNTRIES } from '@/constants/countries';
import { KYC_SOURCE_MOBILE } from '@/constants/onboarding';
import {
  CKA_REQUIRED_PORTFOLIO_TYPES,
  type PortfolioType,
  PROTECTED_PORTFOLIO_TYPES,
  SRS_PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { StepKeys } from '@/constants/stepKeys';
import { RISK_TYPES } from '@/onboarding/assessment/store/options';
import { getStore } from '@/store/access';
import { createPortfolio } from '@/store/portfolio/createPortfolio';
import { updatePendingPortfolio } from '@/store/user/accountThunks';
import { patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import {
  getFinancialAssessmentData,
  getUserDetails,
  selectSuitabilityDataId,
} from '@/store/user/onboardingSelectors';
import type { FinancialAssessment, KycStepPatch } from '@/store/user/records';
import { getProfile } from '@/store/user/selectors';
import { updateUserDetails } from '@/store/user/slice';
import { toNewPortfolio, toPendingPortfolio } from '@/wealth/catalogue/choice/chosenPortfolio';

import { asyncActionCreator, type AutomatedOnboardingStep, runSteps } from './automatedSteps';

type CompleteStep = AutomatedOnboardingStep['completeStep'];

const getState = () => getStore().getState();

/** The patch is made when the step starts, from what the steps before have stored. */
const send =
  (makePatch: () => Omit<KycStepPatch, 'serviceType'>): CompleteStep =>
  (onSuccess, onFailure) => {
    const patch: KycStepPatch = { serviceType: ProductEnum.WEALTH, ...makePatch() };
    return asyncActionCreator(patch, onSuccess, onFailure, patchUpdateKycDetails);
  };

const selectPortfolio =
  (type: PortfolioType): CompleteStep =>
  (onSuccess, onFailure) => {
    const pendingPortfolio = toPendingPortfolio(type, COUNTRIES.SG);
    return asyncActionCreator({ pendingPortfolio }, onSuccess, onFailure, updatePendingPortfolio);
  };

const sendEmploymentInfo: CompleteStep = (onSuccess, onFailure) => {
  const profile = getProfile(getState());
  const storeProfile = () => {
    getStore().dispatch(
      updateUserDetails({ ...profile, sourceSrc: 'AdditionalEmploymentDetails' }),
    );
    onSuccess();
  };
  return send(() => ({
    userDetails: {
      netLiquidAsset: 'IS_BETWEEN_100001_TO_250000',
      sourceOfWealth: ['Employment'],
    },
    currentStep: StepKeys.ADD_EMPLOYMENT_INFORMATION,
  }))(storeProfile, onFailure);
};

const sendInvestmentObjective = send(() => ({
  userDetails: getUserDetails(getState()),
  kycSource: KYC_SOURCE_MOBILE,
  currentStep: StepKeys.INVESTMENT_OBJECTIVE,
  financialAssessment: {
    ...getFinancialAssessmentData(getState()),
    confirm: true,
    investmentTimeHorizon: 'FIVE_TO_TEN',
    isInvestingSubstantialPortion: true,
    savedIncomePercentage: 'TWENTY_FIVE_TO_THIRTY_FIVE',
    targetAmount: 2000,
    investmentObjective: { goal: 'HOME', targetAmount: 2000 },
  },
}));

type Unasked<Answers> = { [Name in keyof Answers]: Unasked<Answers[Name]> | null };
/** The server takes null for what wasn't asked, and leaves it as it was. */
const answers = (sent: Unasked<FinancialAssessment>) => sent as FinancialAssessment;

const NOTHING_TO_DECLARE = {
  involvedInInvestmentBusiness: false,
  involvedInInvestmentBusinessDetails: '',
  affiliatedWithStockExchange: false,
  isPoliticallyExposed: false,
  pepDetails: '',
  isRelatedToCompany: false,
  relatedToCompanyDetails: '',
};

const sendRegulatoryInfo = send(() => ({
  kycSource: 'MOBILE',
  currentStep: StepKeys.REGULATORY_INFORMATION,
  financialAssessment: answers({
    investmentObjective: null,
    investmentKnowledge: null,
    investmentKnowledgeForAt: null,
    regulatoryInformation: NOTHING_TO_DECLARE,
    riskPreference: null,
    investmentTimeHorizon: null,
    investmentObjectiveBreakdown: null,
    isInvestingSubstantialPortion: null,
    savedIncomePercentage: null,
    investmentKnowledgeV2: null,
    investmentKnowledgeCar: null,
  }),
  isRegulatoryInformationStepCrossed: true,
}));

const sendRiskPreference = send(() => ({
  userDetails: getUserDetails(getState()),
  kycSource: KYC_SOURCE_MOBILE,
  currentStep: StepKeys.RISK_PREFERENCE,
  financialAssessment: {
    ...getFinancialAssessmentData(getState()),
    riskPreference: RISK_TYPES.BALANCED,
  },
}));

const sendCkaTest = send(() => ({
  kycSource: 'MOBILE',
  currentStep: StepKeys.CKA_TEST,
  financialAssessment: answers({
    investmentObjective: {
      goal: 'OTHER',
      depositMonthly: null,
      depositOneTime: null,
      targetAmount: 800,
      targetPeriod: null,
      ifInvestedMoreThanHalfOfAssets: null,
      debtsOutsideOvra: null,
      otherInvestmentsValue: null,
    },
    investmentKnowledge: null,
    regulatoryInformation: NOTHING_TO_DECLARE,
    riskPreference: RISK_TYPES.BALANCED,
    investmentTimeHorizon: 'FIVE_TO_TEN',
    investmentObjectiveBreakdown: null,
    isInvestingSubstantialPortion: true,
    savedIncomePercentage: 'TWENTY_FIVE_TO_THIRTY_FIVE',
    investmentKnowledgeV2: { isCkaFirstScreeningPassed: true },
    investmentKnowledgeCar: null,
  }),
}));

const suitablePortfolioCreation = send(() => ({
  isSuitabilityCheckStepCrossed: true,
  currentStep: StepKeys.SUITABLE_PORTFOLIO_CREATION,
}));

const sendRebalanceConsent = send(() => ({
  isRebalanceConsentStepCrossed: true,
  currentStep: StepKeys.REBALANCE_CONSENT,
}));

/** Creates the chosen portfolio, as the screens would after their last step. */
function createPrtf(type: PortfolioType, onSuccess: () => void, onFailure: () => void) {
  const state = getState();
  const body = {
    ...toNewPortfolio(toPendingPortfolio(type, COUNTRIES.SG), getPortfolioMetadata(state)),
    suitabilityDataId: selectSuitabilityDataId(state),
    rebalanceConsent: true,
  };
  const succeed = () => onSuccess();
  const fail = () => onFailure();
  void getStore().dispatch(createPortfolio(body, succeed, fail, fail, false));
}

/** The portfolio's outcome comes when the run has stopped waiting. */
const completeExtension =
  (type: PortfolioType): CompleteStep =>
  (onSuccess, onFailure) =>
    send(() => ({
      isTerminalStepCompleted: true,
      currentStep: StepKeys.EXTENSION_COMPLETION,
    }))(() => createPrtf(type, onSuccess, onFailure), onFailure);

/** What an open account answers before its first managed portfolio. */
export function getManagedOnboardingSteps(
  type: PortfolioType,
  isShort: boolean,
): AutomatedOnboardingStep[] {
  const needsConsent = [...PROTECTED_PORTFOLIO_TYPES, ...SRS_PORTFOLIO_TYPES].includes(type);
  const step = (
    label: string,
    value: AutomatedOnboardingStep['value'],
    completeStep: CompleteStep,
  ) => ({ label, value, completeStep });
  return [
    step('Select Portfolio', StepKeys.CHOOSE_PORTFOLIO, selectPortfolio(type)),
    !isShort &&
      step('Employment Information', StepKeys.ADD_EMPLOYMENT_INFORMATION, sendEmploymentInfo),
    step('Investment Objective', StepKeys.INVESTMENT_OBJECTIVE, sendInvestmentObjective),
    !isShort && step('Regulatory Information', StepKeys.REGULATORY_INFORMATION, sendRegulatoryInfo),
    step('Risk Prefernect', StepKeys.RISK_PREFERENCE, sendRiskPreference),
    CKA_REQUIRED_PORTFOLIO_TYPES.includes(type) && step('CKA Text', StepKeys.CKA_TEST, sendCkaTest),
    step('Suitability', StepKeys.SUITABLE_PORTFOLIO_CREATION, suitablePortfolioCreation),
    needsConsent && step('Rebalance consent', StepKeys.REBALANCE_CONSENT, sendRebalanceConsent),
    step('Extension completion', StepKeys.EXTENSION_COMPLETION, completeExtension(type)),
  ].filter((one) => one !== false);
}

export const completeManagedOnboarding = runSteps;
