import { appleSignIn } from '@/platform/appleSignIn';
import type { AppleAccount } from '@/platform/appleSignIn.types';

/** Signing up and in with an Apple account. */
export const AppleSignin = {
  isAvailable: appleSignIn.isAvailable,
  signUp: async (
    onSuccess: (account: AppleAccount) => unknown,
    onFailure?: (error: unknown) => void,
  ) => {
    let account: AppleAccount;
    try {
      account = await appleSignIn.signIn();
    } catch (error) {
      // Closing Apple's sheet is no failure, as with Google.
      if (!appleSignIn.isCancelled(error)) onFailure?.(error);
      return;
    }
    await onSuccess(account);
  },
};
