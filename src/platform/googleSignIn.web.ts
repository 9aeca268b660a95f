import type { GoogleSignIn } from './googleSignIn.types';

const refuse = () => Promise.reject(new Error('There is no Google sign-in in browsers'));

export const googleSignIn: GoogleSignIn = {
  isConfigured: false,
  configure: () => {},
  hasPlayServices: () => Promise.resolve(true),
  isSignedIn: () => false,
  signIn: refuse,
  signInSilently: refuse,
  signOut: () => Promise.resolve(),
  kindOf: () => undefined,
  noPlayServicesCode: '',
};
