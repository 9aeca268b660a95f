import { INCOME_PORTFOLIO_TYPES } from '@/constants/portfolios';
import { OnboardingRoutes } from '@/constants/routes';
import type { ValueOf } from '@/constants/valueOf';
import type { PendingPortfolio, UserDetails } from '@/store/user/records';

import { type StepKey, StepKeys } from './steps';

/** What the order of the steps depends on. */
export interface OnboardingFacts {
  /** The personal details come from the government. */
  isMyInfo?: boolean;
  userDetails?: UserDetails;
  /** More than the identity came with them. */
  hasMyInfoData?: boolean;
  /** Chosen, but not created before the account is open. */
  pendingPortfolio?: PendingPortfolio;
}

export interface OnboardingRouteStep {
  key: StepKey | 'userOnboardingPortfolioType' | 'investmentKnowledgeForAt';
  route: ValueOf<typeof OnboardingRoutes>;
}

const step = (key: OnboardingRouteStep['key'], route: OnboardingRouteStep['route']) => ({
  key,
  route,
});
const onlyIf = (condition: unknown, ...steps: OnboardingRouteStep[]) => (condition ? steps : []);

const choosePortfolio = () =>
  step('userOnboardingPortfolioType', OnboardingRoutes.CHOOSE_PORTFOLIO);
const chooseObjective = () =>
  step(StepKeys.INVESTMENT_OBJECTIVE, OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE);
const checkSuitability = () =>
  step(StepKeys.SUITABLE_PORTFOLIO_CREATION, OnboardingRoutes.RISK_PREFERENCE);
const knowledgeTest = (portfolio?: PendingPortfolio) =>
  onlyIf(
    (INCOME_PORTFOLIO_TYPES as readonly (string | undefined)[]).includes(portfolio?.type),
    step(StepKeys.CKA_TEST, OnboardingRoutes.INVESTMENT_KNOWLEDGE),
  );
const signContract = () => step(StepKeys.CONTRACT_SIGNED, OnboardingRoutes.ACCEPT_CONTRACT);
const transferFunds = () => step(StepKeys.TRANSFER_FUNDS, OnboardingRoutes.CHOOSE_PAYMENT_METHOD);
const knowledgeForBrokerage = () => [
  step(StepKeys.INVESTMENT_KNOWLEDGE, OnboardingRoutes.INVESTMENT_KNOWLEDGE),
  step('investmentKnowledgeForAt', OnboardingRoutes.INVESTMENT_KNOWLEDGE_ADDITIONAL),
];

/** From the start to the declarations. */
const aboutTheCustomer = ({ isMyInfo, userDetails, hasMyInfoData }: OnboardingFacts) => [
  step(StepKeys.GET_STARTED, OnboardingRoutes.MY_INFO),
  step(
    StepKeys.BASIC_INFORMATION,
    isMyInfo && userDetails
      ? OnboardingRoutes.PERSONAL_DETAILS
      : OnboardingRoutes.EDIT_PERSONAL_DETAILS,
  ),
  step(StepKeys.MOBILE_VERIFICATION, OnboardingRoutes.SELECT_MOBILE_NUMBER),
  ...onlyIf(hasMyInfoData, step(StepKeys.CPF_INFORMATION, OnboardingRoutes.CPF_DETAILS)),
  step(StepKeys.EMPLOYMENT_INFORMATION, OnboardingRoutes.EMPLOYMENT_DETAILS),
  ...onlyIf(!isMyInfo, step(StepKeys.DOCUMENT_UPLOAD, OnboardingRoutes.UPLOAD_DOCUMENTS)),
  chooseObjective(),
  step(StepKeys.TAX_RESIDENCY, OnboardingRoutes.TAX_INFORMATION),
  step(StepKeys.REGULATORY_INFORMATION, OnboardingRoutes.REGULATORY_INFORMATION),
];

export const getSGNewWealthUserRoutes = (facts: OnboardingFacts): OnboardingRouteStep[] => [
  ...aboutTheCustomer(facts),
  ...knowledgeTest(facts.pendingPortfolio),
  checkSuitability(),
  signContract(),
  ...onlyIf(!facts.pendingPortfolio, transferFunds()),
];

export const getSGTradePartialOnboardedWealthUserRoutes = (
  facts: OnboardingFacts,
): OnboardingRouteStep[] => [
  choosePortfolio(),
  ...aboutTheCustomer(facts),
  checkSuitability(),
  ...knowledgeTest(facts.pendingPortfolio),
  signContract(),
  ...onlyIf(!facts.pendingPortfolio, transferFunds()),
];

export const getSGTradeOnboardedWealthUserRoutes = ({
  pendingPortfolio,
}: OnboardingFacts): OnboardingRouteStep[] => [
  choosePortfolio(),
  chooseObjective(),
  checkSuitability(),
  ...knowledgeTest(pendingPortfolio),
  signContract(),
  ...onlyIf(!pendingPortfolio, transferFunds()),
];

export const getSGWealthOnboardedNewATUserRoutes = (): OnboardingRouteStep[] => [
  ...knowledgeForBrokerage(),
  signContract(),
  transferFunds(),
];

export const getSGWealthOnboardedOldATUserRoutes = (): OnboardingRouteStep[] => [
  step(StepKeys.EMPLOYMENT_INFORMATION, OnboardingRoutes.EMPLOYMENT_DETAILS),
  ...knowledgeForBrokerage(),
  step(StepKeys.REGULATORY_INFORMATION, OnboardingRoutes.REGULATORY_INFORMATION),
  signContract(),
  transferFunds(),
];

export const getAUNewUserRoutes = (): OnboardingRouteStep[] => [
  step(StepKeys.IDENTITY_INFORMATION, OnboardingRoutes.EDIT_PERSONAL_DETAILS),
  step(StepKeys.ADDRESS_INFORMATION, OnboardingRoutes.RESIDENTIAL_INFORMATION),
  step(StepKeys.MOBILE_VERIFICATION, OnboardingRoutes.SELECT_MOBILE_NUMBER),
  step(StepKeys.EMPLOYMENT_INFORMATION, OnboardingRoutes.EMPLOYMENT_DETAILS),
  step(StepKeys.TAX_RESIDENCY, OnboardingRoutes.TAX_INFORMATION),
  step(StepKeys.REGULATORY_INFORMATION, OnboardingRoutes.REGULATORY_INFORMATION),
  signContract(),
  transferFunds(),
];

/** Hong Kong asks for the same as Australia, and for a portfolio. */
export const getHKNewWealthUserRoutes = (): OnboardingRouteStep[] => [
  step(StepKeys.IDENTITY_INFORMATION, OnboardingRoutes.EDIT_PERSONAL_DETAILS),
  step(StepKeys.ADDRESS_INFORMATION, OnboardingRoutes.RESIDENTIAL_INFORMATION),
  step(StepKeys.MOBILE_VERIFICATION, OnboardingRoutes.SELECT_MOBILE_NUMBER),
  step(StepKeys.EMPLOYMENT_INFORMATION, OnboardingRoutes.EMPLOYMENT_DETAILS),
  step(StepKeys.TAX_RESIDENCY, OnboardingRoutes.TAX_INFORMATION),
  step(StepKeys.IDENTITY_VERIFICATION, OnboardingRoutes.VERIFY_IDENTITY),
  chooseObjective(),
  step(StepKeys.INVESTMENT_KNOWLEDGE, OnboardingRoutes.INVESTMENT_KNOWLEDGE),
  step(StepKeys.REGULATORY_INFORMATION, OnboardingRoutes.REGULATORY_INFORMATION),
  checkSuitability(),
  signContract(),
  step(StepKeys.TRANSFER_PLAN_SETUP, OnboardingRoutes.TRANSFER_PLAN_INTRO),
];
