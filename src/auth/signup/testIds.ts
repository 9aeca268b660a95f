import { addPackage } from '@/ui/testIds';

export const signUpTestIds = addPackage({
  APPLY_PROMO: 'apply_promo',
  SIGN_UP: 'sign_up',
  GOOGLE_SIGNIN: 'google_signin',
  APPLE_SIGNIN: 'apple_signin',
});
