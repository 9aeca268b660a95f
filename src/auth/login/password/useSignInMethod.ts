import { AppleSignin } from '@/auth/login/social/AppleSignin';
import { useSocialSignIn } from '@/auth/login/social/useSocialSignIn';
import { SIGNUP_METHOD, type SignupMethod } from '@/constants/auth';
import { useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';

/** How the remembered customer logs in, where region and phone still offer it. */
export function useSignInMethod(): { method: SignupMethod; isSocial: boolean } {
  const { signupMethod, isGoogleSignin } = useAppSelector(getProfile);
  const isOn = useSocialSignIn();
  const { GOOGLE, APPLE, EMAIL } = SIGNUP_METHOD;
  if (isOn && signupMethod === APPLE && AppleSignin.isAvailable)
    return { method: APPLE, isSocial: true };
  if (isOn && (signupMethod === GOOGLE || isGoogleSignin))
    return { method: GOOGLE, isSocial: true };
  return { method: EMAIL, isSocial: false };
}
