import type { AppleSignIn } from './appleSignIn.types';
import { askForIdentity, hasLocalIdentity } from './localIdentity.web';

class Cancelled extends Error {}

export const appleSignIn: AppleSignIn = {
  isAvailable: hasLocalIdentity,
  signIn: async () => {
    const account = await askForIdentity('apple');
    if (!account) throw new Cancelled();
    const { idToken, user } = account;
    const { email, ...fullName } = user;
    return { identityToken: idToken, email, fullName };
  },
  isCancelled: (error) => error instanceof Cancelled,
};
