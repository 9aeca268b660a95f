// What loads together when a customer goes on with opening an account.
export { TaxInformationUpdate } from './declarations/tax/TaxInformationUpdate';
export { CustomerOnboarding } from './flow/CustomerOnboarding';
export { SingPass } from './identity/my-info/authorisation/SingPass';
export { EditInfo } from './flow/edit/EditInfo';
export { EditInfoBR } from './flow/edit/EditInfoBR';
export { EmploymentDetailsUpdate } from './flow/edit/EmploymentDetailsUpdate';
export { OldUserInvestmentObjectiveForm } from './flow/edit/OldUserInvestmentObjectiveForm';
export { PostKycDocUpload } from './flow/edit/PostKycDocUpload';
export {
  UploadIdentityDashboard,
  UploadResidencyDashboard,
} from './identity/documents/uploadDashboards';
export {
  IdentityDocumentVerificationDashboard,
  IdentityVerificationDisclaimerDashboard,
  SelectIdentityVerificationDashboard,
} from './identity/photos/photoDashboards';
export { ProductIntroScreen } from './flow/common/extension/ProductIntroScreen';
export { NewSuitability, NewSuitabilityIntro, SuitablePortfoliosScreen } from '@/wealth/steps';
export { AssessmentContract } from './assessment/brokerage-review/AssessmentContract';
export { AssessmentUserInfo } from './assessment/brokerage-review/AssessmentUserInfo';
export { TradeBlockedUserScreen } from './assessment/brokerage-review/TradeBlockedUserScreen';
export { Assessment } from './assessment/knowledge/hosts/Assessment';
export {
  AdditionalCkaCarRefresh,
  AdditionalInvestmentKnowledgeScreen,
  CkaCarRefresh,
  InvestmentKnowledgeScreen,
} from './assessment/knowledge/hosts/dashboardScreens';
export { InvestementKnowledgeDashboardContainer } from './assessment/knowledge/hosts/InvestementKnowledgeDashboard';
export { UpdateCarDataScreen } from './assessment/knowledge/hosts/UpdateCarDataScreen';
export { AccreditedInvestorScreen } from './assessment/accredited-investor/AccreditedInvestorScreen';
export { AINonPreCategoryDocScreen } from './assessment/accredited-investor/documents/AINonPreCategoryDocScreen';
export { AINonPreCategoryDocUploadScreen } from './assessment/accredited-investor/documents/AINonPreCategoryDocUploadScreen';
export { OptionKYCAgreement } from './assessment/options/OptionKYCAgreement';
export { OptionKYCInvestmentDetails } from './assessment/options/OptionKYCInvestmentDetailsContainer';
export { OptionsPreKYCScreen } from './assessment/options/OptionsPreKYCScreen';
