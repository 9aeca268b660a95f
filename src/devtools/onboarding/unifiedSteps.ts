import { signUpApi } from '@/auth/store/signUpApi';
import { APP_BASE_URL } from '@/constants/links';
import { ACCEPT_CONTRACT_VERSION, DetailsOption, KYC_SOURCE_MOBILE } from '@/constants/onboarding';
import { StepKeys } from '@/constants/stepKeys';
import { ANNUAL_INCOME } from '@/onboarding/assessment/store/options';
import { getStore } from '@/store/access';
import { patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import { getUserDetails } from '@/store/user/onboardingSelectors';
import type { KycStepPatch, TaxEntry, UploadedDocument } from '@/store/user/records';
import { getProfile } from '@/store/user/selectors';
import { updateUserDetails } from '@/store/user/slice';
import { getTestCode } from '@/store/user/testLogin';

import { asyncActionCreator, type AutomatedOnboardingStep } from './automatedSteps';

type CompleteStep = AutomatedOnboardingStep['completeStep'];

const PERSON = {
  firstName: 'Test',
  lastName: 'Account',
  name: 'Test Account',
  gender: 'MALE',
  date: '07',
  month: 'Mar',
  year: '1990',
} as const;
const ADDRESS = {
  country: 'Singapore',
  city: 'Singapore',
  street: '1 Raffles Place',
  unit: '',
  state: 'Singapore',
  zip: '048616',
};
const TAX_NUMBER = '123456';

const side = (name: 'FRONT' | 'BACK'): UploadedDocument => ({
  size: '4 MB',
  name: `sample-${name.toLowerCase()}.jpg`,
  url: `${APP_BASE_URL}/media/scene-markets.svg?side=${name}`,
  deleted: false,
  side: name,
});
const identityCard = (name: 'FRONT' | 'BACK') => ({ ...side(name), type: 'NRIC' });

const getState = () => getStore().getState();

/** The patch is made when the step starts, from what the steps before have stored. */
const send =
  (makePatch: () => KycStepPatch): CompleteStep =>
  (onSuccess, onFailure) =>
    asyncActionCreator(makePatch(), onSuccess, onFailure, patchUpdateKycDetails);

const getStarted: CompleteStep = (onSuccess, onFailure) => {
  const detailsOption = DetailsOption.MANUAL;
  const storeOption = () => {
    getStore().dispatch(updateUserDetails({ ...getProfile(getState()), detailsOption }));
    onSuccess();
  };
  return send(() => ({
    detailsOption,
    kycSource: KYC_SOURCE_MOBILE,
    currentStep: StepKeys.GET_STARTED,
  }))(storeOption, onFailure);
};

const sendPersonalDetails = send(() => ({
  userDetails: PERSON,
  currentStep: StepKeys.BASIC_INFORMATION,
}));

const sendPhoneNumber =
  (phone: string): CompleteStep =>
  (onSuccess, onFailure) =>
    asyncActionCreator({ phone }, onSuccess, onFailure, signUpApi.generateMobileOtp);

const validatePhoneNumber =
  (phone: string): CompleteStep =>
  (onSuccess, onFailure) => {
    const proof = { phone, otp: getTestCode() };
    return asyncActionCreator(proof, onSuccess, onFailure, signUpApi.validateMobileNumber);
  };

const submitEmploymentDetails = send(() => ({
  userDetails: {
    employmentStatus: 'Retired',
    employer: '',
    employmentSector: '',
    occupation: '',
    annualIncome: ANNUAL_INCOME.IS_BETWEEN_60001_TO_100000,
  },
  currentStep: StepKeys.EMPLOYMENT_INFORMATION,
}));

const submitIdentityInformation = (identityNumber: string) =>
  send(() => ({
    documents: { identity: [identityCard('FRONT'), identityCard('BACK')] },
    userDetails: {
      residentialStatus: 'citizen',
      citizenship: 'Singapore',
      identityNumber,
      uinfin: identityNumber,
    },
    kycSource: 'MOBILE',
    isIdentityInformationStepCrossed: true,
    identityDocumentsReceived: true,
    currentStep: StepKeys.IDENTITY_INFORMATION,
  }));

const submitResidentialInformation = send(() => ({
  documents: { residential: [side('FRONT')] },
  userDetails: ADDRESS,
  isResidentialInformationStepCrossed: true,
  residentialDocumentsReceived: true,
  kycSource: 'MOBILE',
  currentStep: StepKeys.ADDRESS_INFORMATION,
}));

const RESIDENCE: TaxEntry = {
  taxResidenceCountryAvailablity: 'yes',
  taxResidenceCountry: 'Singapore',
  tinAvailablity: 'yes',
  tin: TAX_NUMBER,
};
const NO_US_PERSON: TaxEntry = {
  taxResidenceCountry: 'US',
  taxResidenceCountryAvailablity: 'no',
  tin: '',
  tinAvailablity: '',
};

const submitTaxInformation = send(() => ({
  userDetails: { ...getUserDetails(getState()), taxInformation: [RESIDENCE] },
  currentStep: StepKeys.TAX_RESIDENCY,
}));

const signContract = send(() => ({
  contractualInfoSigned: true,
  contractualInfoSignedVersion: ACCEPT_CONTRACT_VERSION,
  kycSource: KYC_SOURCE_MOBILE,
  wBenVersion: 8,
  currentStep: StepKeys.CONTRACT_SIGNED,
  userDetails: {
    taxInformation: [NO_US_PERSON, ...(getUserDetails(getState())?.taxInformation ?? [])],
  },
  financialAssessment: {
    regulatoryInformation: {
      affiliatedWithStockExchange: false,
      isRelatedToCompany: false,
      isPoliticallyExposed: false,
    },
  },
}));

/** What every new customer of Singapore answers. The number travels as "+65-81234567". */
export const getUnifiedSteps = (
  mobileNumber: string,
  identityNumber: string,
): AutomatedOnboardingStep[] => [
  { label: 'Registration', value: StepKeys.GET_STARTED, completeStep: getStarted },
  {
    label: 'Personal Details',
    value: StepKeys.BASIC_INFORMATION,
    completeStep: sendPersonalDetails,
  },
  {
    label: 'Send mobile number',
    value: StepKeys.MOBILE_VERIFICATION,
    completeStep: sendPhoneNumber(mobileNumber),
  },
  {
    label: 'Validate mobile otp',
    value: `${StepKeys.MOBILE_VERIFICATION}_2`,
    completeStep: validatePhoneNumber(mobileNumber),
  },
  {
    label: 'Employment Details',
    value: StepKeys.EMPLOYMENT_INFORMATION,
    completeStep: submitEmploymentDetails,
  },
  {
    label: 'Identity Details',
    value: StepKeys.IDENTITY_INFORMATION,
    completeStep: submitIdentityInformation(identityNumber),
  },
  {
    label: 'Residential Details',
    value: StepKeys.ADDRESS_INFORMATION,
    completeStep: submitResidentialInformation,
  },
  { label: 'Tax Information', value: StepKeys.TAX_RESIDENCY, completeStep: submitTaxInformation },
  { label: 'Sign Contract', value: StepKeys.CONTRACT_SIGNED, completeStep: signContract },
];
