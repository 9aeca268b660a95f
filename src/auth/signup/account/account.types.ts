import type { PromoParams } from '@/auth/signup/promo/getPromoCode';
import type { SocialUserData } from '@/auth/signup/socialUser';
import type { SignupMethod } from '@/constants/auth';
import type { StepProps } from '@/onboarding/flow/step';

interface CreateAccountParams extends PromoParams {
  /** How somebody chose to sign up. Without it the region's own form is shown. */
  signupMethod: SignupMethod;
  socialUserData: SocialUserData;
  /** False when Apple hides the address. */
  emailShared: boolean;
}

export type CreateAccountProps = StepProps<CreateAccountParams>;
