import type { ValueOf } from './valueOf';

/** Steps of the onboarding as the backend names them. Some names differ from their keys. */
export const StepKeys = {
  PRODUCT_SELECTION: 'productSelection',
  IDENTITY_INFORMATION: 'identityInformation',
  ADDRESS_INFORMATION: 'addressInformation',
  MOBILE_VERIFICATION: 'mobileVerification',
  EMPLOYMENT_INFORMATION: 'employmentInformation',
  /** What the extension by a product asks for on top. */
  ADD_EMPLOYMENT_INFORMATION: 'additionalEmploymentInformation',
  TAX_RESIDENCY: 'taxResidency',
  REGULATORY_INFORMATION: 'regulatoryInformation',
  CONTRACT_SIGNED: 'contractSigned',
  TRANSFER_FUNDS: 'transferFunds',
  IDENTITY_VERIFICATION: 'identityVerification',
  DOCUMENT_UPLOAD: 'documentUpload',
  INVESTMENT_OBJECTIVE: 'investmentObjective',
  INVESTMENT_KNOWLEDGE: 'investmentKnowledge',
  RISK_PREFERENCE: 'riskPreference',
  CHOOSE_PORTFOLIO: 'choosePortfolio',
  SUITABLE_PORTFOLIO_CREATION: 'suitablePortfolioCreation',
  CONFIRM_DEPOSIT: 'confirmDeposit',
  TRANSFER_PLAN_SETUP: 'transferPlanSetup',
  /** Also done when the customer puts the transfer off. */
  TRANSFER_INSTRUCTIONS_SETUP: 'transferInstructionsSetup',
  TRANSFER_SUMMARY_CREATION: 'transferSummaryCreation',
  GET_STARTED: 'getStarted',
  /** The personal details in Singapore. */
  BASIC_INFORMATION: 'basicInformation',
  CPF_INFORMATION: 'cpfInformation',
  /** Customer knowledge assessment of managed portfolios. */
  CKA_TEST: 'ckaTest',
  PORTFOLIO_OVERVIEW: 'portfolioOverview',
  /** Recommender or own choice. */
  FLOW_SELECTION: 'flowSelection',
  PORTFOLIO_AI: 'portfolioAi',
  INVESTMENT_TIME_HORIZON: 'investmentTimeHorizon',
  REC_RISK_PREFERENCE: 'riskPreferenceForRecommender',
  INVESTMENT_BREAKDOWN: 'investmentObjectiveBreakdown',
  SAVINGS_MANAGEMENT: 'savingsManagement',
  REC_RESULT: 'portfolioAIResults',
  REC_CKA_TEST: 'portfolioAICkaTest',
  REC_ADD_EMP_INFO: 'additionalEmploymentInformationForRecommender',
  OPTION_ASSESSMENT: 'optionsAssessment',
  OPTION_INVESTMENT_INFO: 'optionsInvestmentInfo',
  OPTION_RISK_TOLERANCE: 'optionsRiskTolerance',
  OPTION_SIGN_CONTRACT: 'optionsSignContract',
  /** Customer account review of managed portfolios. */
  CAR_TEST: 'carTest',
  REBALANCE_CONSENT: 'rebalanceConsent',
  SRS_BANK_DETAILS: 'srsBankDetails',
  SRS_ADDITIONAL_DETAILS: 'srsAdditionalDetails',
  PRE_SUMMARY: 'preSummaryScreen',
  EXTENSION_COMPLETION: 'extensionCompletion',
  TRANSFER_PLAN_B: 'transferPlanB',
} as const;
export type StepKey = ValueOf<typeof StepKeys>;
