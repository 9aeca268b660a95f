import { isMethodSocial, SIGNUP_METHOD, type SignupMethod } from '@/constants/auth';

import type { CreateAccountProps } from './account.types';
import { CreateAccount } from './CreateAccount';
import { CreateAccountNew } from './CreateAccountNew';

/** Links bring parameters too, but no proof of an account elsewhere. */
function getMethod({ route }: CreateAccountProps): SignupMethod | undefined {
  const { signupMethod, socialUserData } = route.params ?? {};
  if (signupMethod === SIGNUP_METHOD.EMAIL) return signupMethod;
  return isMethodSocial(signupMethod) && socialUserData?.idToken ? signupMethod : undefined;
}

export function CreateAccountContainer(props: CreateAccountProps) {
  const method = getMethod(props);
  return method ? <CreateAccountNew {...props} method={method} /> : <CreateAccount {...props} />;
}
