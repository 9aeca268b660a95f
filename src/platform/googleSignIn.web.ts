import type { GoogleSignIn } from './googleSignIn.types';
import { askForIdentity, hasLocalIdentity } from './localIdentity.web';

class Cancelled extends Error {}

const signIn = async () => {
  const account = await askForIdentity('google');
  if (!account) throw new Cancelled();
  return account;
};

export const googleSignIn: GoogleSignIn = {
  isConfigured: hasLocalIdentity,
  configure: () => {},
  hasPlayServices: () => Promise.resolve(true),
  isSignedIn: () => false,
  signIn,
  signInSilently: signIn,
  signOut: () => Promise.resolve(),
  kindOf: (error) => (error instanceof Cancelled ? 'cancelled' : undefined),
  noPlayServicesCode: '',
};
