import { COUNTRIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import {
  ActChooseTransferMethod,
  AddFunds,
  AddFundTransferPlanStep,
  FirstTransferScreen,
  OnboardingTransferSummary,
  SetupTransferPlan,
  SRSAddFundsStep,
  SRSAdditionalDetailsStep,
  Transaction,
  TransferInstruction,
  TransferPlanB,
  TransferPlanIntroScreen,
} from '@/funding/steps';
import { AdditionalInvestmentKnowledgeContainer } from '@/onboarding/assessment/knowledge/AdditionalInvestmentKnowledgeContainer';
import { InvestmentKnowledgeContainer } from '@/onboarding/assessment/knowledge/InvestmentKnowledgeContainer';
import { InvestmentKnowledge } from '@/onboarding/assessment/knowledge/legacy/InvestmentKnowledge';
import { InvestmentKnowledgeForAt } from '@/onboarding/assessment/knowledge/legacy/InvestmentKnowledgeForAt';
import { WealthInvestmentKnowledgeContainer } from '@/onboarding/assessment/knowledge/WealthCARContainer';
import { ChooseInvestmentObjectiveContainer } from '@/onboarding/assessment/objective/ChooseInvestmentObjectiveContainer';
import { InvestmentObjectiveFormContainer } from '@/onboarding/assessment/objective/InvestmentObjectiveFormContainer';
import { SignContractHK } from '@/onboarding/declarations/contracts/hong-kong/SignContractHK';
import { SignContract as OlderSignContract } from '@/onboarding/declarations/contracts/legacy/SignContract';
import { SignContractAT } from '@/onboarding/declarations/contracts/legacy/SignContractAT';
import { SignContract as SignContractWealth } from '@/onboarding/declarations/contracts/managed/SignContractWealth';
import { SignContractTrade } from '@/onboarding/declarations/contracts/trade/SignContractTrade';
import { SignContract as DeclarationsAndAgreements } from '@/onboarding/declarations/contracts/unified/SignContract';
import { EmploymentDetails } from '@/onboarding/declarations/employment/EmploymentDetails';
import { ExtensionFlowEmployment } from '@/onboarding/declarations/employment/ExtensionFlowEmployment';
import { EmploymentDetails as OlderEmploymentDetails } from '@/onboarding/declarations/employment/legacy/EmploymentDetails';
import { ExtensionFlowEmployment as OlderExtensionEmployment } from '@/onboarding/declarations/employment/legacy/ExtensionFlowEmployment';
import { RegulatoryInformation } from '@/onboarding/declarations/regulatory/legacy/RegulatoryInformation';
import { RegulatoryInformationContainer } from '@/onboarding/declarations/regulatory/RegulatoryInformationContainer';
import { TaxInfo as OlderTaxInfo } from '@/onboarding/declarations/tax/legacy/TaxInfo';
import { TaxInfo } from '@/onboarding/declarations/tax/TaxInfo';
import {
  UploadDocuments,
  UploadDocumentWrapper,
  UploadIdentityStep,
} from '@/onboarding/identity/documents/documentSteps';
import { UploadResidencyDocument } from '@/onboarding/identity/documents/UploadResidencyDocument';
import { CpfDetails } from '@/onboarding/identity/my-info/cpf/CpfDetails';
import { MyInfo } from '@/onboarding/identity/my-info/legacy/MyInfo';
import { PersonalDetails } from '@/onboarding/identity/my-info/legacy/PersonalDetails';
import { IdentityAndResidenceContainer } from '@/onboarding/identity/my-info/review/IdentityAndResidenceContainer';
import { RegistrationContainer } from '@/onboarding/identity/my-info/start/RegistrationContainer';
import { IdentityDocumentVerification } from '@/onboarding/identity/photos/IdentityDocumentVerification';
import { IdentityVerificationDisclaimer } from '@/onboarding/identity/photos/IdentityVerificationDisclaimer';
import { IdentityVerificationSuccess } from '@/onboarding/identity/photos/IdentityVerificationSuccess';
import { SelectIdentityVerificationScreen } from '@/onboarding/identity/photos/SelectIdentityVerificationScreen';
import {
  ConfirmPortfolio,
  CrossRoadContainer,
  IntroScreenContainer,
  InvestmentBreakdownContainer,
  NoRisk,
  NoRiskContainer,
  OnboardingSelectFundingSource,
  PortfolioConfirmationContainer,
  PortfolioOverviewScreen,
  PortfolioSuitability,
  PreOverviewScreen,
  RecommenderResultsContainer,
  RECSucess,
  RiskPreference,
  RiskPreferenceRecommenderContainer,
  SavingManagementContainer,
  SelectCashPortfolio,
  SelectPortfolioAccordion,
  SelectSuitablePortfolio,
  SelectSuitablePortfolioTabs,
  SuitabilityOutcomeScreen,
  TimeHorizonContainer,
} from '@/wealth/steps';

import { ExtensionCompletion } from './common/extension/ExtensionCompletion';
import { SelectMobileNumber as OlderSelectMobileNumber } from './common/mobile/legacy/SelectMobileNumber';
import { VerifyMobileNumber as OlderVerifyMobileNumber } from './common/mobile/legacy/VerifyMobileNumber';
import { MobileVerificationSuccess } from './common/mobile/MobileVerificationSuccess';
import { MobileVerificationSuccessContainer } from './common/mobile/MobileVerificationSuccessContainer';
import { SelectMobileNumber } from './common/mobile/SelectMobileNumber';
import { VerifyMobileNumber } from './common/mobile/VerifyMobileNumber';
import { PreSummary } from './common/pre-summary/PreSummary';
import { ProductFeaturesScreen } from './common/product-choice/ProductFeaturesScreen';
import { SelectProductScreen } from './common/product-choice/SelectProductScreen';
import { type Mount, mount } from './mount';
import { ResidentialInformation } from './personal-details/address/ResidentialInformation';
import { EditPersonalDetailsForm } from './personal-details/EditPersonalDetailsForm';
import { PersonalDetailsScreen } from './personal-details/PersonalDetailsScreen';

/** Australia, and who adds the brokerage in Singapore. */
const olderBrokerage = { product: ProductEnum.ACTIVE_TRADING, design: 'older' } as const;

/** Which step shows at which route. Of the lines for one route the first that holds counts. */
export const customerSteps: readonly Mount[] = [
  // Product choice, intros and completion
  mount(OnboardingRoutes.SELECT_PRODUCT_NEW, SelectProductScreen),
  mount(OnboardingRoutes.PRODUCT_FEATURES, ProductFeaturesScreen),
  mount(OnboardingRoutes.PRE_SUMMARY, PreSummary),
  mount(OnboardingRoutes.EXTENSION_COMPLETION, ExtensionCompletion),

  // Government data
  mount(OnboardingRoutes.MY_INFO, MyInfo, { design: 'older' }),
  mount(OnboardingRoutes.MY_INFO, RegistrationContainer),
  mount(OnboardingRoutes.PERSONAL_DETAILS, PersonalDetails, { design: 'older' }),
  mount(OnboardingRoutes.PERSONAL_DETAILS, IdentityAndResidenceContainer),
  mount(OnboardingRoutes.CPF_DETAILS, CpfDetails),

  // Personal details
  mount(OnboardingRoutes.EDIT_PERSONAL_DETAILS, EditPersonalDetailsForm, { design: 'older' }),
  mount(OnboardingRoutes.EDIT_PERSONAL_DETAILS, PersonalDetailsScreen),
  mount(OnboardingRoutes.RESIDENTIAL_INFORMATION, ResidentialInformation),

  // Mobile number
  mount(OnboardingRoutes.SELECT_MOBILE_NUMBER, SelectMobileNumber, { design: 'newer' }),
  mount(OnboardingRoutes.SELECT_MOBILE_NUMBER, OlderSelectMobileNumber),
  mount(OnboardingRoutes.EDIT_MOBILE_NUMBER, SelectMobileNumber, { design: 'newer' }),
  mount(OnboardingRoutes.EDIT_MOBILE_NUMBER, OlderSelectMobileNumber),
  mount(OnboardingRoutes.VERIFY_MOBILE_NUMBER, VerifyMobileNumber, { design: 'newer' }),
  mount(OnboardingRoutes.VERIFY_MOBILE_NUMBER, OlderVerifyMobileNumber),
  mount(OnboardingRoutes.MOBILE_VERIFICATION_SUCCESS, MobileVerificationSuccessContainer, {
    design: 'newer',
  }),
  mount(OnboardingRoutes.MOBILE_VERIFICATION_SUCCESS, MobileVerificationSuccess),

  // Documents
  mount(OnboardingRoutes.UPLOAD_DOCUMENTS, UploadDocumentWrapper, {
    region: COUNTRIES.SG,
    design: 'newer',
  }),
  mount(OnboardingRoutes.UPLOAD_DOCUMENTS, UploadDocuments),
  mount(OnboardingRoutes.UPLOAD_IDENTITY_DOCUMENTS, UploadIdentityStep),
  mount(OnboardingRoutes.UPLOAD_RESIDENCY_DOCUMENTS, UploadResidencyDocument),

  // Photos
  mount(OnboardingRoutes.VERIFY_IDENTITY, SelectIdentityVerificationScreen),
  mount(OnboardingRoutes.HKID_FRONT_VERIFICATION, IdentityDocumentVerification),
  mount(OnboardingRoutes.HKID_BACK_VERIFICATION, IdentityDocumentVerification),
  mount(OnboardingRoutes.PASSPORT_VERIFICATION, IdentityDocumentVerification),
  mount(OnboardingRoutes.FACE_VERIFICATION_DISCLAIMER, IdentityVerificationDisclaimer),
  mount(OnboardingRoutes.FACE_VERIFICATION, IdentityDocumentVerification),
  mount(OnboardingRoutes.IDENTITY_VERIFICATION_SUCCESS, IdentityVerificationSuccess),

  // Employment and declarations
  mount(OnboardingRoutes.EMPLOYMENT_DETAILS, OlderEmploymentDetails, olderBrokerage),
  mount(OnboardingRoutes.EMPLOYMENT_DETAILS, ExtensionFlowEmployment, { isExtension: true }),
  mount(OnboardingRoutes.EMPLOYMENT_DETAILS, EmploymentDetails),
  mount(OnboardingRoutes.REC_ADD_EMP_INFO, OlderExtensionEmployment),
  mount(OnboardingRoutes.REGULATORY_INFORMATION, RegulatoryInformation, olderBrokerage),
  mount(OnboardingRoutes.REGULATORY_INFORMATION, RegulatoryInformationContainer),

  // Tax
  mount(OnboardingRoutes.TAX_INFORMATION, OlderTaxInfo, olderBrokerage),
  mount(OnboardingRoutes.TAX_INFORMATION, TaxInfo),

  // Objective, risk and suitability
  mount(OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE, ChooseInvestmentObjectiveContainer),
  mount(OnboardingRoutes.FINANCIAL_ASSESSMENT_OBJECTIVE, InvestmentObjectiveFormContainer),
  mount(OnboardingRoutes.RISK_PREFERENCE, RiskPreference),
  mount(OnboardingRoutes.NO_RISK, NoRiskContainer),
  mount(OnboardingRoutes.PORTFOLIO_SUITABILITY, PortfolioSuitability, { isUnified: false }),
  mount(OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO, SelectSuitablePortfolioTabs, {
    region: COUNTRIES.HK,
  }),
  mount(OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO, SelectSuitablePortfolio),

  // Knowledge
  mount(OnboardingRoutes.INVESTMENT_KNOWLEDGE, InvestmentKnowledge, olderBrokerage),
  mount(OnboardingRoutes.INVESTMENT_KNOWLEDGE, InvestmentKnowledgeContainer),
  mount(OnboardingRoutes.INVESTMENT_KNOWLEDGE_ADDITIONAL, InvestmentKnowledgeForAt, olderBrokerage),
  mount(OnboardingRoutes.INVESTMENT_KNOWLEDGE_ADDITIONAL, AdditionalInvestmentKnowledgeContainer),
  mount(OnboardingRoutes.WEALTH_CAR_INVESTMENT_KNOWLEDGE, WealthInvestmentKnowledgeContainer),

  // Contracts
  mount(OnboardingRoutes.ACCEPT_CONTRACT, SignContractHK, { region: COUNTRIES.HK }),
  mount(OnboardingRoutes.ACCEPT_CONTRACT, DeclarationsAndAgreements, {
    product: ProductEnum.ONEOVRA,
  }),
  mount(OnboardingRoutes.ACCEPT_CONTRACT, SignContractAT, olderBrokerage),
  mount(OnboardingRoutes.ACCEPT_CONTRACT, SignContractTrade, {
    product: ProductEnum.ACTIVE_TRADING,
  }),
  mount(OnboardingRoutes.ACCEPT_CONTRACT, OlderSignContract, { design: 'older' }),
  mount(OnboardingRoutes.ACCEPT_CONTRACT, SignContractWealth),

  // Portfolio choice
  mount(OnboardingRoutes.CHOOSE_PORTFOLIO, SelectPortfolioAccordion),
  mount(OnboardingRoutes.SELECT_PORTFOLIO, SelectPortfolioAccordion),
  mount(OnboardingRoutes.SELECT_CASH_PORTFOLIO, SelectCashPortfolio),
  mount(OnboardingRoutes.SELECT_FUND_SOURCE, OnboardingSelectFundingSource),
  mount(OnboardingRoutes.PRE_PORTFOLIO_OVERVIEW, PreOverviewScreen),
  mount(OnboardingRoutes.PORTFOLIO_OVERVIEW, PortfolioOverviewScreen),
  mount(OnboardingRoutes.PORTFOLIO_SUITABILITY, SuitabilityOutcomeScreen),
  mount(Routes.CONFIRM_PORTFOLIO, ConfirmPortfolio),

  // Recommender
  mount(OnboardingRoutes.FLOW_SELECTION, CrossRoadContainer),
  mount(OnboardingRoutes.REC_INTRO, IntroScreenContainer),
  mount(OnboardingRoutes.REC_INTRO_EXT, IntroScreenContainer),
  mount(OnboardingRoutes.REC_TIME_HORIZON, TimeHorizonContainer),
  mount(OnboardingRoutes.REC_RISK_PREFERENCE, RiskPreferenceRecommenderContainer),
  mount(OnboardingRoutes.REC_NO_RISK, NoRisk),
  mount(OnboardingRoutes.REC_INV_BREAKDOWN, InvestmentBreakdownContainer),
  mount(OnboardingRoutes.REC_SAVING_MNGMT, SavingManagementContainer),
  mount(OnboardingRoutes.REC_SUCCESS, RECSucess),
  mount(OnboardingRoutes.REC_RESULT, RecommenderResultsContainer),
  mount(OnboardingRoutes.REC_PORTFOLIO_CONFIRMATION, PortfolioConfirmationContainer),

  // Transfer plan
  mount(OnboardingRoutes.FIRST_TRANSFER, FirstTransferScreen),
  mount(OnboardingRoutes.TRANSFER_PLAN_INTRO, TransferPlanIntroScreen),
  mount(Routes.SETUP_TRANSFER_PLAN, SetupTransferPlan),
  mount(Routes.TRANSFER_INSTRUCTION, TransferInstruction),
  mount(Routes.TRANSFER_SUMMARY, OnboardingTransferSummary),

  // First deposit
  mount(OnboardingRoutes.AI_CHOOSE_PAYMENT_METHOD, AddFundTransferPlanStep),
  mount(OnboardingRoutes.SRS_ADD_FUNDS, SRSAddFundsStep),
  mount(OnboardingRoutes.SRS_ADDITIONAL_DETAILS, SRSAdditionalDetailsStep),
  mount(Routes.ADD_FUNDS_METHOD, TransferPlanB),
  mount(OnboardingRoutes.CHOOSE_PAYMENT_METHOD, ActChooseTransferMethod, {
    product: ProductEnum.ACTIVE_TRADING,
    isExtension: true,
  }),
  mount(OnboardingRoutes.CHOOSE_PAYMENT_METHOD, AddFunds),
  mount(OnboardingRoutes.ADD_FUND_TRANSACTION, Transaction),
];
