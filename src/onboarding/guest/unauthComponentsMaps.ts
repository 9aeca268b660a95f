import {
  ChooseSignupMethod,
  CreateAccountContainer,
  EditEmail,
  EditEmailNew,
  SignUpContainer,
  VerifyEmail,
  VerifyEmailNew,
} from '@/auth/signup/steps';
import { OnboardingRoutes } from '@/constants/routes';
import type { ComponentsMap } from '@/onboarding/flow/step';

const { CHOOSE_SIGNUP_METHOD, CREATE_ACCOUNT, EDIT_EMAIL, SIGN_UP, VERIFY_EMAIL } =
  OnboardingRoutes;

export const SG_TRADE_UNAUTH_COMPONENTS_MAP: ComponentsMap = [
  { sourceScreen: CHOOSE_SIGNUP_METHOD, component: ChooseSignupMethod },
  { sourceScreen: CREATE_ACCOUNT, component: CreateAccountContainer },
  { sourceScreen: VERIFY_EMAIL, component: VerifyEmail },
  { sourceScreen: EDIT_EMAIL, component: EditEmail },
  { sourceScreen: SIGN_UP, component: SignUpContainer },
];

export const SG_WEALTH_UNAUTH_COMPONENTS_MAP: ComponentsMap = [
  { sourceScreen: CHOOSE_SIGNUP_METHOD, component: ChooseSignupMethod },
  { sourceScreen: CREATE_ACCOUNT, component: CreateAccountContainer },
  { sourceScreen: VERIFY_EMAIL, component: VerifyEmailNew },
  { sourceScreen: EDIT_EMAIL, component: EditEmailNew },
  { sourceScreen: SIGN_UP, component: SignUpContainer },
];

export const HK_WEALTH_UNAUTH_COMPONENTS_MAP: ComponentsMap = [
  { sourceScreen: CHOOSE_SIGNUP_METHOD, component: ChooseSignupMethod },
  { sourceScreen: CREATE_ACCOUNT, component: CreateAccountContainer },
  { sourceScreen: VERIFY_EMAIL, component: VerifyEmail },
  { sourceScreen: EDIT_EMAIL, component: EditEmail },
  // Links to the sign-up name this one in every region.
  { sourceScreen: SIGN_UP, component: CreateAccountContainer },
];

/** @alias */
export const AU_TRADE_UNAUTH_COMPONENTS_MAP = HK_WEALTH_UNAUTH_COMPONENTS_MAP;
