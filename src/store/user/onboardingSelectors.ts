import { createSelector } from '@reduxjs/toolkit';

import { DetailsOption, OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { pickFlow } from '@/constants/onboardingFlows';
import type { OnboardingFacts } from '@/constants/onboardingSteps';
import { OnboardingFlowType, ProductEnum } from '@/constants/products';
import { selectAppCountry } from '@/localisation/store/selectors';
import { getOnboardingRoutes, getRoutes } from '@/onboarding/flow/store/flowPicker';
import { ONBOARDING_STEP_STATUS, type StepKey } from '@/onboarding/flow/store/steps';
import type { RootState } from '@/store/rootReducer';
import { getIsPortfolioTheme, getIsProtectedPortfolio } from '@/utils/portfolios';

import {
  getIsAtOnboardingCompleted,
  getProfile,
  selectCurrentProduct,
  selectIsAtOnboardingStarted,
} from './selectors';

const user = (state: RootState) => state.userReducer;
const info = (state: RootState) => user(state).userInfo;

// What the customer has told about themselves

export const getKycDetails = (state: RootState) => user(state).kycDetails;
export const selectUnansweredStep = (state: RootState) => user(state).unansweredStep;
export const getMyInfoExtraData = (state: RootState) => getKycDetails(state).myInfoExtraData;
export const selectCpfDetails = (state: RootState) => getKycDetails(state).cpf;
export const selectDocuments = (state: RootState) => getKycDetails(state).documents;
export const getUserDetails = (state: RootState) =>
  info(state).userDetails ?? getKycDetails(state).userDetails;
/** @alias */
export const selectUserDetails = getUserDetails;
export const getResidentialStatus = (state: RootState) => getUserDetails(state)?.residentialStatus;
export const selectUserIdentityInformation = (state: RootState) => user(state).identityInformation;
export const selectUserResidentialInformation = (state: RootState) =>
  user(state).residentialInformation;
export const selectMyInfoPersonalDetails = (state: RootState) =>
  getProfile(state).myInfoData?.userDetails;
export const selectDetailsOption = (state: RootState) =>
  getProfile(state).detailsOption ?? getKycDetails(state).kycFlowType;
export const hasOptedForMyInfoKYC = (state: RootState) =>
  selectDetailsOption(state) === DetailsOption.MY_INFO;
export const selectIsTINNotRequired = (state: RootState) => info(state).isTinNotRequired ?? false;
export const selectEmploymentInformation = createSelector([getUserDetails], (details = {}) => ({
  employmentStatus: details.employmentStatus ?? '',
  occupation: details.occupation ?? '',
  employer: details.employer ?? '',
  employerAddress: details.employerAddress ?? '',
  employmentSector: details.employmentSector ?? '',
  employmentPosition: details.employmentPosition ?? '',
  annualIncome: details.annualIncome ?? '',
  totalInfoWorth: details.totalInfoWorth ?? '',
  otherSourceOfWealth: details.otherSourceOfWealth ?? '',
  sourceOfWealth: details.sourceOfWealth ?? [],
  netLiquidAsset: details.netLiquidAsset ?? '',
}));

// How far the onboarding is

export const getIsKycFlowCompleted = (state: RootState) => info(state).isKycFlowCompleted ?? false;
/** @alias */
export const getUserKycCompleted = getIsKycFlowCompleted;
/** @alias */
export const getKycCompletedStatus = getIsKycFlowCompleted;
/** Cash alone is enough. */
export const selectIsWealthOnboardingCompleted = (state: RootState) =>
  info(state).isWealthOnboardingCompleted ?? false;
/** Who has only cash is still to be assessed before a managed portfolio. */
export const selectIsManagedOnboardingCompleted = (state: RootState) =>
  info(state).managedPortfolioOnboardingCompleted ?? false;
export const selectIsWeathOnboardingStarted = (state: RootState) =>
  info(state).isWealthOnboardingStarted ?? false;
/** The older onboarding opens cash and managed portfolios together. */
function selectCashOnboardingCompleted(state: RootState) {
  const { cashOnboardingCompleted: cash, managedPortfolioOnboardingCompleted: managed } =
    info(state);
  return (cash || isUnified(state) ? cash : managed) ?? null;
}
/** Each is null before its onboarding has begun. Nothing before the account is known. */
export const selectOnboardingInfo = createSelector(
  [
    (state: RootState) => user(state).isUserInfoDataFetched,
    (state: RootState) => info(state).commonOnboardingCompleted ?? null,
    selectCashOnboardingCompleted,
    (state: RootState) => info(state).managedPortfolioOnboardingCompleted ?? null,
  ],
  (
    isKnown,
    commonOnboardingCompleted,
    cashOnboardingCompleted,
    managedPortfolioOnboardingCompleted,
  ) =>
    isKnown
      ? {
          commonOnboardingCompleted,
          cashOnboardingCompleted,
          managedPortfolioOnboardingCompleted,
        }
      : undefined,
);
export const getPostKycFlowStatus = (state: RootState) => info(state).postKycFlowStatus;
/** @alias */
export const selectPostKycFlowStatus = getPostKycFlowStatus;
export const selectDocInfo = (state: RootState) => info(state).documentStatus;
export const selectIsKycInProgress = (state: RootState) => user(state).isKycInProgress;
export const selectOnboardingData = (state: RootState) => user(state).onboardingData;
export const selectInvestmentObjective = (state: RootState) => user(state).investmentObjective;

export const selectOnboardingFlowType = (state: RootState) => info(state).onboardingFlowType;
const isUnified = (state: RootState) =>
  selectOnboardingFlowType(state) === OnboardingFlowTypeVariants.UNIFIED;
/** The recommender, or a choice of one's own. */
export const selectOnboardingFlowSelection = (state: RootState) =>
  info(state).portfolioSelectionFlowType;
export const selectOnboardingProduct = (state: RootState) =>
  isUnified(state) ? user(state).onboardingProduct : selectCurrentProduct(state);

export const getPendingPortfolio = (state: RootState) => info(state).pendingPortfolio;
export const getCashExtensionPortfolio = (state: RootState) =>
  info(state).plovaExtensionPendingPortfolio;

/** Themes and protected portfolios share the type that carries them. */
const nameOf = ({ type, theme }: { type: string; theme?: string | null }) =>
  getIsPortfolioTheme(theme) || getIsProtectedPortfolio(theme) ? theme : type;
export function getUserOnboardingPortfolioType(state: RootState): string | null {
  const pending = getPendingPortfolio(state);
  const [first] = state.portfolioReducer.portfolios;
  const portfolio = pending?.type ? pending : first;
  return user(state).userOnboardingPortfolioType || (portfolio && nameOf(portfolio)) || null;
}

/** What the steps of a flow depend on. */
export const selectOnboardingFacts = (state: RootState): OnboardingFacts => ({
  isMyInfo: hasOptedForMyInfoKYC(state),
  userDetails: selectMyInfoPersonalDetails(state) ?? getUserDetails(state),
  hasMyInfoData: getMyInfoExtraData(state),
  mobileVerification: getKycDetails(state).mobileVerified,
  pendingPortfolio: getPendingPortfolio(state),
  pendingCashPortfolio: getCashExtensionPortfolio(state),
  isCarPassed: selectCarStatus(state),
  isUnified: isUnified(state),
  isCommonDone: info(state).commonOnboardingCompleted === true,
});

/** The flow that the customer is in, or would enter now. */
export const selectFlowId = (state: RootState) =>
  pickFlow({
    region: selectAppCountry(state),
    product: selectOnboardingProduct(state),
    isUnified: isUnified(state),
    isCommonDone: info(state).commonOnboardingCompleted === true,
    isRecommender: selectOnboardingFlowSelection(state) === 'PORTFOLIO_AI',
    brokerage: getIsAtOnboardingCompleted(state)
      ? 'done'
      : selectIsAtOnboardingStarted(state)
        ? 'started'
        : 'new',
  });

/** The account was begun in an onboarding that can't be finished any more. */
export const selectIsLegacyOnboarding = (state: RootState) =>
  info(state).isLegacyOnboarding ?? false;

function wealthFlowOf(state: RootState): OnboardingFlowType {
  if (getIsAtOnboardingCompleted(state)) return OnboardingFlowType.TRADE_ONBOARDED_NEW_WEALTH_USER;
  return selectIsAtOnboardingStarted(state)
    ? OnboardingFlowType.TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER
    : OnboardingFlowType.NEW_WEALTH_USER;
}

/** The screen of the first step of the managed-portfolio onboarding that isn't done. */
export function getNextWealthOnboardingStep(state: RootState) {
  const { stepCompleted } = getKycDetails(state);
  if (getIsKycFlowCompleted(state) || !stepCompleted) return undefined;
  const steps = getRoutes(
    {
      product: ProductEnum.WEALTH,
      appCountry: selectAppCountry(state),
      flow: wealthFlowOf(state),
    },
    selectOnboardingFacts(state),
  );
  const isDone: Partial<Record<string, unknown>> = {
    userOnboardingPortfolioType: getUserOnboardingPortfolioType(state),
    ...stepCompleted,
  };
  return steps.find(({ key }) => !isDone[key])?.route;
}

/** The screen at which the backend continues the onboarding. */
export function selectActiveOnboardingScreenRoute(state: RootState) {
  const { accountSetupStatus } = getKycDetails(state);
  const active = accountSetupStatus?.find(
    ({ status, isScreen }) => status === ONBOARDING_STEP_STATUS.ACTIVE && isScreen,
  );
  const product = selectOnboardingProduct(state);
  // The older onboarding may go on after the contract, with photos or the first transfer.
  const isThrough =
    product === ProductEnum.WEALTH &&
    !isUnified(state) &&
    getIsKycFlowCompleted(state) &&
    info(state).managedPortfolioOnboardingCompleted !== false;
  if (!active || isThrough) return undefined;
  const routes = getOnboardingRoutes({
    appCountry: selectAppCountry(state),
    product,
    isRecommenderFlow: selectOnboardingFlowSelection(state) === 'PORTFOLIO_AI',
    ...selectOnboardingFacts(state),
  })[active.key as StepKey];
  return typeof routes === 'object' ? routes[0] : routes;
}

// Assessments

export const getFinancialAssessmentData = (state: RootState) =>
  info(state).financialAssessment ?? getKycDetails(state).financialAssessment;
export const selectShowAssessment = (state: RootState) => info(state).showAssessment ?? false;
export const selectCkaStatus = (state: RootState) => info(state).isCkaPassed ?? false;
export const selectCarStatus = (state: RootState) => info(state).isCarPassed ?? false;
export const getUserRiskScore = (state: RootState) => info(state).riskScore;
/** @alias */
export const selectRiskScore = getUserRiskScore;
export const getIsSelectedRiskLow = (state: RootState) => info(state).isSelectedRiskLow ?? false;
export const selectSuitabilityDetails = (state: RootState) => user(state).suitabilityDetails;
export const selectSuitabilityDataId = (state: RootState) =>
  selectSuitabilityDetails(state).suitabilityDataId ?? info(state).suitabilityDataId;
export const getAccreditedInvestorStatus = (state: RootState) =>
  info(state).accreditedInvestorStatus;
export const getAccreditedInvestorPreQualified = (state: RootState) =>
  info(state).accreditedInvestorPreQualified ?? false;
export const selectCalendlyAIUpgradeLink = (state: RootState) =>
  info(state).accreditedInvestorBookingLink;
