/*
 * Ties the onboarding routes to their screens and declares the parameters that some of them take.
 * The screens are named by strings and reached through one dynamic import, so the map can be built
 * without loading them. The parameter types come in through type-only imports for the same reason:
 * a value import from a screen's folder would pull its code in with the map. The declarations and
 * the map are separate, so a route that gains parameters needs a change in the first part as well.
 */
import type { RouteCallback } from '@/app/navigation/RouteCallback';
import { NO_SWIPE_BACK, FROM_BOTTOM, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import type { DocCategory } from '@/constants/accreditation';
import type { ProductEnum } from '@/constants/products';
import { ActRoutes, OnboardingRoutes, Routes } from '@/constants/routes';
import type { UserInfo } from '@/store/user/records';
import type { QuestionsParams } from '@/wealth/suitability/questions/useContinuation';
import type { SelectionParams } from '@/wealth/suitability/selection/selection.types';

import type { KnowledgeParams } from './assessment/knowledge/knowledgeProps';
import type { OptionsAnswers } from './assessment/options/store/answers';
import type { SingPassParams } from './identity/my-info/authorisation/SingPass';

/**
 * Merges these entries into the shared `RouteParams` interface, so code elsewhere gets the types
 * without importing from onboarding. They exist only at compile time and check nothing when a
 * route is opened.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [OnboardingRoutes.PRODUCT_INTRO]: { product: ProductEnum };
    [OnboardingRoutes.SINGPASS]: SingPassParams;
    /**
     * `isCka` is the string `'true'` or absent here, while the two refresh routes below take a
     * boolean. The forms aren't interchangeable.
     */
    [Routes.INVESTMENT_KNOWLEDGE]: KnowledgeParams & { isCka?: 'true' };
    [Routes.ADDITIONAL_INVESTMENT_KNOWLEDGE]: KnowledgeParams & { product?: ProductEnum };
    /**
     * Of the knowledge parameters only the callback is accepted here.
     */
    [Routes.INVESTMENT_KNOWLEDGE_DASHBOARD]: Pick<KnowledgeParams, 'onSubmit'> & {
      sourceScreen?: string;
      /** Whose check is taken. Unless told, that of the screen before. */
      product?: ProductEnum;
    };
    [Routes.UPDATE_CAR_DATA]: { stockId: string };
    [Routes.CKA_CAR_REFRESH]: { isCka?: boolean };
    [Routes.ADDITIONAL_CKA_CAR_REFRESH]: { isCka?: boolean };
    /**
     * `saved` is optional, so a callback has to cope with being called without a user.
     */
    [Routes.INVESTMENT_OBJECTIVE_UPDATE]: { onSubmit?: RouteCallback<[saved?: UserInfo]> };
    /**
     * The introduction and the questions take the same parameters, so the first can hand its own
     * on unchanged.
     */
    [Routes.NEW_SUITABILITY_INTRO]: QuestionsParams;
    [Routes.NEW_SUITABILITY]: QuestionsParams;
    [OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO]: SelectionParams;
    [Routes.ACCREDITED_INVESTOR_ONBOARDING_DOC_UPLOAD]: { category: DocCategory };
    /** The security whose option chain opens in the end. */
    [ActRoutes.OPTIONS_PRE_KYC]: { stockId: string };
    /**
     * The security is optional from here on, though the step before the questions requires it, so
     * these two screens must also work without one.
     */
    [ActRoutes.OPTIONS_KYC_INVESTMENT_DETAILS]: { stockId?: string; answers?: OptionsAnswers };
    [ActRoutes.OPTIONS_KYC_AGREEMENT]: { stockId?: string };
  }
}

/**
 * A function, not a started import: nothing is loaded until it is called. The entries below share
 * it, so the first screen to be opened loads the module for the others too.
 */
const area = () => import('./area');

// Back from any photo leads to the choice, which a swipe wouldn't.
const capture = screenOf(area, 'IdentityDocumentVerificationDashboard', { options: NO_SWIPE_BACK });

/**
 * Four routes share the one `capture` entry, so a change to its options reaches the front, the
 * back, the passport and the face alike. Two residency routes likewise open the same dashboard.
 * `satisfies` checks the map against `Screens` yet keeps its exact keys in the type.
 */
export const onboardingScreens = {
  [OnboardingRoutes.PRODUCT_INTRO]: screenOf(area, 'ProductIntroScreen', { options: FROM_BOTTOM }),
  [Routes.TAX_INFORMATION_UPDATE]: screenOf(area, 'TaxInformationUpdate'),
  [OnboardingRoutes.SINGPASS]: screenOf(area, 'SingPass'),
  [Routes.INVESTMENT_KNOWLEDGE]: screenOf(area, 'InvestmentKnowledgeScreen'),
  [Routes.ADDITIONAL_INVESTMENT_KNOWLEDGE]: screenOf(area, 'AdditionalInvestmentKnowledgeScreen'),
  [Routes.INVESTMENT_KNOWLEDGE_DASHBOARD]: screenOf(area, 'InvestementKnowledgeDashboardContainer'),
  [Routes.UPDATE_CAR_DATA]: screenOf(area, 'UpdateCarDataScreen'),
  [Routes.ASSESSMENT]: screenOf(area, 'Assessment'),
  [Routes.CKA_CAR_REFRESH]: screenOf(area, 'CkaCarRefresh'),
  [Routes.ADDITIONAL_CKA_CAR_REFRESH]: screenOf(area, 'AdditionalCkaCarRefresh'),
  [Routes.ASSESSMENT_USER_INFO]: screenOf(area, 'AssessmentUserInfo'),
  [Routes.ASSESSMENT_CONTRACT]: screenOf(area, 'AssessmentContract'),
  [Routes.TRADE_BLOCKED_USER]: screenOf(area, 'TradeBlockedUserScreen'),
  [Routes.NEW_SUITABILITY_INTRO]: screenOf(area, 'NewSuitabilityIntro'),
  [Routes.NEW_SUITABILITY]: screenOf(area, 'NewSuitability'),
  [OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO]: screenOf(area, 'SuitablePortfoliosScreen'),

  [Routes.SELECT_IDENTITY_VERIFICATION]: screenOf(area, 'SelectIdentityVerificationDashboard'),
  [OnboardingRoutes.HKID_FRONT_VERIFICATION]: capture,
  [OnboardingRoutes.HKID_BACK_VERIFICATION]: capture,
  [OnboardingRoutes.PASSPORT_VERIFICATION]: capture,
  [OnboardingRoutes.FACE_VERIFICATION]: capture,
  [OnboardingRoutes.FACE_VERIFICATION_DISCLAIMER]: screenOf(
    area,
    'IdentityVerificationDisclaimerDashboard',
    { options: NO_SWIPE_BACK },
  ),

  [Routes.UPLOAD_IDENTITY_DASHBOARD]: screenOf(area, 'UploadIdentityDashboard'),
  [Routes.UPLOAD_RESIDENCY_DASHBOARD]: screenOf(area, 'UploadResidencyDashboard'),
  [OnboardingRoutes.UPLOAD_RESIDENCY_DOCUMENTS]: screenOf(area, 'UploadResidencyDashboard'),

  [Routes.POST_KYC_DOC_UPLOAD]: screenOf(area, 'PostKycDocUpload'),
  [Routes.EDIT_INFO]: screenOf(area, 'EditInfo'),
  [Routes.EDIT_INFO_BR]: screenOf(area, 'EditInfoBR'),
  [Routes.EMPLOYMENT_DETAILS_UPDATE]: screenOf(area, 'EmploymentDetailsUpdate'),
  [Routes.INVESTMENT_OBJECTIVE_UPDATE]: screenOf(area, 'OldUserInvestmentObjectiveForm'),

  [Routes.ACCREDITED_INVESTOR_REFERENCES]: screenOf(area, 'AccreditedInvestorScreen'),
  [Routes.ACCREDITED_INVESTOR_ONBOARDING]: screenOf(area, 'AINonPreCategoryDocScreen'),
  [Routes.ACCREDITED_INVESTOR_ONBOARDING_DOC_UPLOAD]: screenOf(
    area,
    'AINonPreCategoryDocUploadScreen',
  ),
  [ActRoutes.OPTIONS_PRE_KYC]: screenOf(area, 'OptionsPreKYCScreen'),
  [ActRoutes.OPTIONS_KYC_INVESTMENT_DETAILS]: screenOf(area, 'OptionKYCInvestmentDetails'),
  [ActRoutes.OPTIONS_KYC_AGREEMENT]: screenOf(area, 'OptionKYCAgreement'),
} satisfies Screens;
