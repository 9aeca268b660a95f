import { OnboardingRoutes, type RouteName, Routes } from '@/constants/routes';

import { type StepKey, StepKeys } from './steps';

/** The screens of each step; the first one is where the step is entered. */
export type OnboardingRouteMap = Partial<Record<StepKey, RouteName | readonly RouteName[]>>;

/** Whoever comes back after the number was verified sees that it was. */
const mobileSteps = (isVerified?: boolean): OnboardingRouteMap => ({
  [StepKeys.MOBILE_VERIFICATION]: isVerified
    ? OnboardingRoutes.MOBILE_VERIFICATION_SUCCESS
    : [
        OnboardingRoutes.SELECT_MOBILE_NUMBER,
        OnboardingRoutes.EDIT_MOBILE_NUMBER,
        OnboardingRoutes.VERIFY_MOBILE_NUMBER,
      ],
});

const aboutTheCustomer = (): OnboardingRouteMap => ({
  [StepKeys.EMPLOYMENT_INFORMATION]: OnboardingRoutes.EMPLOYMENT_DETAILS,
  [StepKeys.TAX_RESIDENCY]: OnboardingRoutes.TAX_INFORMATION,
  [StepKeys.REGULATORY_INFORMATION]: OnboardingRoutes.REGULATORY_INFORMATION,
  [StepKeys.CONTRACT_SIGNED]: OnboardingRoutes.ACCEPT_CONTRACT,
});

const identityForms = (): OnboardingRouteMap => ({
  [StepKeys.IDENTITY_INFORMATION]: OnboardingRoutes.EDIT_PERSONAL_DETAILS,
  [StepKeys.ADDRESS_INFORMATION]: OnboardingRoutes.RESIDENTIAL_INFORMATION,
});

/** The questions of the portfolio recommender, and what follows from them. */
const recommender = (): OnboardingRouteMap => ({
  [StepKeys.FLOW_SELECTION]: OnboardingRoutes.REC_INTRO,
  [StepKeys.PORTFOLIO_AI]: [OnboardingRoutes.REC_INTRO, OnboardingRoutes.REC_INTRO_EXT],
  [StepKeys.REC_ADD_EMP_INFO]: OnboardingRoutes.REC_ADD_EMP_INFO,
  [StepKeys.INVESTMENT_TIME_HORIZON]: OnboardingRoutes.REC_TIME_HORIZON,
  [StepKeys.REC_RISK_PREFERENCE]: [
    OnboardingRoutes.REC_RISK_PREFERENCE,
    OnboardingRoutes.REC_NO_RISK,
  ],
  [StepKeys.INVESTMENT_BREAKDOWN]: OnboardingRoutes.REC_INV_BREAKDOWN,
  [StepKeys.SAVINGS_MANAGEMENT]: [OnboardingRoutes.REC_SAVING_MNGMT, OnboardingRoutes.REC_SUCCESS],
  [StepKeys.REC_CKA_TEST]: OnboardingRoutes.INVESTMENT_KNOWLEDGE,
  [StepKeys.REC_RESULT]: [OnboardingRoutes.REC_RESULT, OnboardingRoutes.REC_PORTFOLIO_CONFIRMATION],
});

const portfolioChoice = (): OnboardingRouteMap => ({
  [StepKeys.CHOOSE_PORTFOLIO]: [
    OnboardingRoutes.CHOOSE_PORTFOLIO,
    OnboardingRoutes.SELECT_PORTFOLIO,
  ],
  [StepKeys.INVESTMENT_OBJECTIVE]: [
    OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE,
    OnboardingRoutes.FINANCIAL_ASSESSMENT_OBJECTIVE,
  ],
  [StepKeys.RISK_PREFERENCE]: OnboardingRoutes.RISK_PREFERENCE,
  [StepKeys.SUITABLE_PORTFOLIO_CREATION]: [
    OnboardingRoutes.PORTFOLIO_SUITABILITY,
    OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO,
  ],
});

export interface SingaporeFacts {
  isMyInfo?: boolean;
  mobileVerification?: boolean;
  /** A recommended basket is paid for as a whole. */
  isRecommenderFlow?: boolean;
}

const singaporeIdentity = ({ isMyInfo, mobileVerification }: SingaporeFacts) => ({
  [StepKeys.PRODUCT_SELECTION]: [
    OnboardingRoutes.SELECT_PRODUCT_NEW,
    OnboardingRoutes.PRODUCT_FEATURES,
  ],
  [StepKeys.GET_STARTED]: OnboardingRoutes.MY_INFO,
  [StepKeys.BASIC_INFORMATION]: isMyInfo
    ? [OnboardingRoutes.PERSONAL_DETAILS, OnboardingRoutes.EDIT_PERSONAL_DETAILS]
    : OnboardingRoutes.EDIT_PERSONAL_DETAILS,
  ...mobileSteps(mobileVerification),
  [StepKeys.CPF_INFORMATION]: OnboardingRoutes.CPF_DETAILS,
  [StepKeys.DOCUMENT_UPLOAD]: OnboardingRoutes.UPLOAD_DOCUMENTS,
  ...aboutTheCustomer(),
});

export const getSGNewTradeRoutes = (facts: SingaporeFacts): OnboardingRouteMap => ({
  ...singaporeIdentity(facts),
  [StepKeys.INVESTMENT_KNOWLEDGE]: [
    OnboardingRoutes.INVESTMENT_KNOWLEDGE,
    OnboardingRoutes.INVESTMENT_KNOWLEDGE_ADDITIONAL,
  ],
  [StepKeys.TRANSFER_FUNDS]: [
    OnboardingRoutes.CHOOSE_PAYMENT_METHOD,
    OnboardingRoutes.ADD_FUND_TRANSACTION,
  ],
});

export const getSGNewWealthRoutes = (facts: SingaporeFacts): OnboardingRouteMap => ({
  ...singaporeIdentity(facts),
  ...portfolioChoice(),
  ...recommender(),
  [StepKeys.ADD_EMPLOYMENT_INFORMATION]: OnboardingRoutes.EMPLOYMENT_DETAILS,
  [StepKeys.CKA_TEST]: OnboardingRoutes.INVESTMENT_KNOWLEDGE,
  [StepKeys.CAR_TEST]: OnboardingRoutes.WEALTH_CAR_INVESTMENT_KNOWLEDGE,
  [StepKeys.REBALANCE_CONSENT]: Routes.CONFIRM_PORTFOLIO,
  [StepKeys.TRANSFER_FUNDS]: [
    facts.isRecommenderFlow
      ? OnboardingRoutes.AI_CHOOSE_PAYMENT_METHOD
      : OnboardingRoutes.CHOOSE_PAYMENT_METHOD,
    OnboardingRoutes.ADD_FUND_TRANSACTION,
  ],
  [StepKeys.EXTENSION_COMPLETION]: OnboardingRoutes.EXTENSION_COMPLETION,
});

/** Cash portfolios for an account that is open. */
export const getSGNewCashRoutes = (): OnboardingRouteMap => ({
  [StepKeys.CHOOSE_PORTFOLIO]: [
    OnboardingRoutes.SELECT_CASH_PORTFOLIO,
    OnboardingRoutes.SELECT_FUND_SOURCE,
  ],
  [StepKeys.PORTFOLIO_OVERVIEW]: [
    OnboardingRoutes.PRE_PORTFOLIO_OVERVIEW,
    OnboardingRoutes.PORTFOLIO_OVERVIEW,
  ],
  [StepKeys.TRANSFER_FUNDS]: OnboardingRoutes.CHOOSE_PAYMENT_METHOD,
  [StepKeys.SRS_BANK_DETAILS]: OnboardingRoutes.SRS_ADD_FUNDS,
  [StepKeys.SRS_ADDITIONAL_DETAILS]: OnboardingRoutes.SRS_ADDITIONAL_DETAILS,
  [StepKeys.EXTENSION_COMPLETION]: OnboardingRoutes.EXTENSION_COMPLETION,
});

export const getHKNewWealthRoutes = ({
  mobileVerification,
}: {
  mobileVerification?: boolean;
}): OnboardingRouteMap => ({
  ...identityForms(),
  ...mobileSteps(mobileVerification),
  ...aboutTheCustomer(),
  ...portfolioChoice(),
  ...recommender(),
  [StepKeys.DOCUMENT_UPLOAD]: OnboardingRoutes.UPLOAD_DOCUMENTS,
  [StepKeys.IDENTITY_VERIFICATION]: [
    OnboardingRoutes.VERIFY_IDENTITY,
    OnboardingRoutes.HKID_FRONT_VERIFICATION,
    OnboardingRoutes.HKID_BACK_VERIFICATION,
    OnboardingRoutes.PASSPORT_VERIFICATION,
    OnboardingRoutes.FACE_VERIFICATION_DISCLAIMER,
    OnboardingRoutes.FACE_VERIFICATION,
    OnboardingRoutes.IDENTITY_VERIFICATION_SUCCESS,
  ],
  [StepKeys.INVESTMENT_KNOWLEDGE]: OnboardingRoutes.INVESTMENT_KNOWLEDGE,
  [StepKeys.CONFIRM_DEPOSIT]: OnboardingRoutes.FIRST_TRANSFER,
  [StepKeys.TRANSFER_PLAN_SETUP]: [
    OnboardingRoutes.TRANSFER_PLAN_INTRO,
    Routes.SETUP_TRANSFER_PLAN,
  ],
  [StepKeys.TRANSFER_INSTRUCTIONS_SETUP]: [
    Routes.CHOOSE_TRANSFER_METHOD,
    Routes.TRANSFER_INSTRUCTION,
  ],
  [StepKeys.TRANSFER_SUMMARY_CREATION]: Routes.TRANSFER_SUMMARY,
  [StepKeys.TRANSFER_PLAN_B]: Routes.ADD_FUNDS_METHOD,
});

export const getAUNewTradeRoutes = ({
  mobileVerification,
}: {
  mobileVerification?: boolean;
}): OnboardingRouteMap => ({
  ...identityForms(),
  ...mobileSteps(mobileVerification),
  ...aboutTheCustomer(),
  [StepKeys.TRANSFER_FUNDS]: [
    OnboardingRoutes.CHOOSE_PAYMENT_METHOD,
    OnboardingRoutes.ADD_FUND_TRANSACTION,
    OnboardingRoutes.UPLOAD_DOCUMENTS,
  ],
});
