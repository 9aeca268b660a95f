import { GoogleSignin, statusCodes, type User } from '@react-native-google-signin/google-signin';

import type { GoogleAccount, GoogleFailure, GoogleSignIn } from './googleSignIn.types';

const WEB_CLIENT_ID = process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '';
const IOS_CLIENT_ID = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;

/** Some outcomes come as answers, others as errors; here all but an account are errors. */
class NoAccount extends Error {
  constructor(readonly kind: GoogleFailure) {
    super(kind);
  }
}

function accountOf({ idToken, user }: User): GoogleAccount {
  if (!idToken) throw new Error('Google gave no identity token');
  const { givenName, familyName, email } = user;
  return { idToken, user: { givenName: givenName ?? '', familyName: familyName ?? '', email } };
}

export const googleSignIn: GoogleSignIn = {
  isConfigured: WEB_CLIENT_ID !== '',
  configure: () =>
    GoogleSignin.configure({ webClientId: WEB_CLIENT_ID, iosClientId: IOS_CLIENT_ID }),
  hasPlayServices: () => GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true }),
  isSignedIn: () => GoogleSignin.hasPreviousSignIn(),
  signIn: async () => {
    const answer = await GoogleSignin.signIn();
    if (answer.type === 'cancelled') throw new NoAccount('cancelled');
    return accountOf(answer.data);
  },
  signInSilently: async () => {
    const answer = await GoogleSignin.signInSilently();
    if (answer.type !== 'success') throw new NoAccount('sign-in required');
    return accountOf(answer.data);
  },
  signOut: async () => {
    await GoogleSignin.signOut();
  },
  kindOf: (error) => {
    if (error instanceof NoAccount) return error.kind;
    const code = (error as { code?: unknown } | undefined)?.code;
    if (code === undefined) return undefined;
    if (code === statusCodes.SIGN_IN_CANCELLED) return 'cancelled';
    if (code === statusCodes.IN_PROGRESS) return 'in progress';
    if (code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE) return 'no play services';
    return code === statusCodes.SIGN_IN_REQUIRED ? 'sign-in required' : undefined;
  },
  get noPlayServicesCode() {
    return statusCodes.PLAY_SERVICES_NOT_AVAILABLE;
  },
};
