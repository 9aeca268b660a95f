import { MobileVerificationSuccess } from '@/auth/signup/mobile/MobileVerificationSuccess';
import { SelectMobileNumber } from '@/auth/signup/mobile/SelectMobileNumber';
import { VerifyMobileNumber } from '@/auth/signup/mobile/VerifyMobileNumber';
import { OnboardingRoutes, Routes } from '@/constants/routes';

import type { ComponentsMap, ScreenConfigs } from './step';

const {
  EDIT_MOBILE_NUMBER,
  EMPLOYMENT_DETAILS,
  MOBILE_VERIFICATION_SUCCESS,
  SELECT_MOBILE_NUMBER,
  VERIFY_MOBILE_NUMBER,
} = OnboardingRoutes;

/** Every region goes on with the employment once the number is verified. */
export const mobileConfigs: ScreenConfigs = {
  [SELECT_MOBILE_NUMBER]: () => ({
    title: 'Verify mobile',
    initial: true,
    previousScreen: Routes.DASHBOARD,
    nextScreen: VERIFY_MOBILE_NUMBER,
  }),
  [VERIFY_MOBILE_NUMBER]: ({ isEditNumber }) => ({
    title: 'Verify mobile',
    subtitle: 'Verification code',
    previousScreen: SELECT_MOBILE_NUMBER,
    nextScreen: isEditNumber ? EDIT_MOBILE_NUMBER : EMPLOYMENT_DETAILS,
  }),
  [EDIT_MOBILE_NUMBER]: () => ({
    title: 'Edit contact',
    subtitle: 'Update mobile number',
    previousScreen: VERIFY_MOBILE_NUMBER,
    nextScreen: VERIFY_MOBILE_NUMBER,
  }),
  [MOBILE_VERIFICATION_SUCCESS]: () => ({
    title: 'Verify mobile',
    subtitle: 'Mobile number verified',
    nextScreen: EMPLOYMENT_DETAILS,
  }),
};

export const mobileComponents: ComponentsMap = [
  { sourceScreen: SELECT_MOBILE_NUMBER, component: SelectMobileNumber },
  { sourceScreen: EDIT_MOBILE_NUMBER, component: SelectMobileNumber },
  { sourceScreen: VERIFY_MOBILE_NUMBER, component: VerifyMobileNumber },
  { sourceScreen: MOBILE_VERIFICATION_SUCCESS, component: MobileVerificationSuccess },
];
