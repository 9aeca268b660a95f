// What the sign-up shows before there is an account.
export { CreateAccountContainer } from './account/CreateAccountContainer';
export { EditEmail } from './email/EditEmail';
export { EditEmailNew } from './email/EditEmailNew';
export { VerifyEmail } from './email/VerifyEmail';
export { VerifyEmailNew } from './email/VerifyEmailNew';
export { VerifyEmailOTPSuccess } from './email/VerifyEmailOTPSuccess';
export { OnboardingIntroScreen } from './intro/OnboardingIntroScreen';
export { ChooseSignupMethod } from './method/ChooseSignupMethod';
export { SignUpContainer } from './SignUpContainer';
