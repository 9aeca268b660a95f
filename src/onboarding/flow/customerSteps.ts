import { MobileVerificationSuccess } from '@/auth/signup/mobile/MobileVerificationSuccess';
import { SelectMobileNumber } from '@/auth/signup/mobile/SelectMobileNumber';
import { VerifyMobileNumber } from '@/auth/signup/mobile/VerifyMobileNumber';
import { COUNTRIES } from '@/constants/countries';
import { OnboardingRoutes, Routes } from '@/constants/routes';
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
import { SelectPortfolioAccordion } from '@/wealth/catalogue/choice/SelectPortfolioAccordion';
import { SelectCashPortfolio } from '@/wealth/catalogue/choice/cash/SelectCashPortfolio';
import { SelectFundingSource } from '@/wealth/catalogue/choice/funding-source/SelectFundingSource';
import { ConfirmPortfolio } from '@/wealth/catalogue/choice/steps/ConfirmPortfolio';
import { PortfolioOverviewScreen } from '@/wealth/catalogue/choice/steps/PortfolioOverviewScreen';
import { PreOverviewScreen } from '@/wealth/catalogue/choice/steps/PreOverviewScreen';
import { SuitabilityOutcomeScreen } from '@/wealth/catalogue/choice/suitability/SuitabilityOutcomeScreen';
import { CrossRoadContainer } from '@/wealth/create/recommender/quiz/CrossRoadContainer';
import { IntroScreenContainer } from '@/wealth/create/recommender/quiz/IntroScreenContainer';
import { InvestmentBreakdownContainer } from '@/wealth/create/recommender/quiz/InvestmentBreakdownContainer';
import { NoRisk } from '@/wealth/create/recommender/quiz/NoRisk';
import { RECSucess } from '@/wealth/create/recommender/quiz/RECSucess';
import { RiskPreferenceRecommenderContainer } from '@/wealth/create/recommender/quiz/RiskPreferenceRecommenderContainer';
import { SavingManagementContainer } from '@/wealth/create/recommender/quiz/SavingManagementContainer';
import { TimeHorizonContainer } from '@/wealth/create/recommender/quiz/TimeHorizonContainer';
import { PortfolioConfirmationContainer } from '@/wealth/create/recommender/results/PortfolioConfirmationContainer';
import { RecommenderResultsContainer } from '@/wealth/create/recommender/results/RecommenderResultsContainer';

import { type Mount, mount } from './mount';
import { ResidentialInformation } from './personal-details/address/ResidentialInformation';
import { EditPersonalDetailsForm } from './personal-details/EditPersonalDetailsForm';
import { PersonalDetailsScreen } from './personal-details/PersonalDetailsScreen';

/** Which step shows at which route. Of the lines for one route the first that holds counts. */
export const customerSteps: readonly Mount[] = [
  // Product choice, intros and completion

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
  mount(OnboardingRoutes.SELECT_MOBILE_NUMBER, SelectMobileNumber),
  mount(OnboardingRoutes.EDIT_MOBILE_NUMBER, SelectMobileNumber),
  mount(OnboardingRoutes.VERIFY_MOBILE_NUMBER, VerifyMobileNumber),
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

  // Employment and declarations

  // Tax

  // Objective, risk and suitability

  // Knowledge

  // Contracts

  // Portfolio choice
  mount(OnboardingRoutes.CHOOSE_PORTFOLIO, SelectPortfolioAccordion),
  mount(OnboardingRoutes.SELECT_PORTFOLIO, SelectPortfolioAccordion),
  mount(OnboardingRoutes.SELECT_CASH_PORTFOLIO, SelectCashPortfolio),
  mount(OnboardingRoutes.SELECT_FUND_SOURCE, SelectFundingSource),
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
];
