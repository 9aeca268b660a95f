import { googleSignIn } from '@/platform/googleSignIn';
import type { GoogleAccount } from '@/platform/googleSignIn.types';
import { captureMessage } from '@/services/crashReporting';

type OnSuccess<Result> = (result: Result) => unknown;
type OnFailure = (error: unknown) => void;

const report = (what: string, error: unknown) =>
  captureMessage(`${what}${error instanceof Error ? error.message : String(error)}`);

/** Signing in with a Google account, the same way for every screen that offers it. */
class Service {
  initialize() {
    try {
      googleSignIn.configure();
    } catch (error) {
      report('ERROR: configuring google signin ', error);
    }
  }

  async hasGooglePlayServices() {
    const isThere = await googleSignIn.hasPlayServices().catch(() => false);
    if (!isThere) throw new Error(googleSignIn.noPlayServicesCode);
    return true;
  }

  /** What can't be found out counts as yes, so that a sign-out is tried. */
  isUserSignedIn() {
    try {
      return Promise.resolve(googleSignIn.isSignedIn());
    } catch (error) {
      report('ERROR: isSignedIn failed ', error);
      return Promise.resolve(true);
    }
  }

  /** Begins signed out, so that the customer chooses the account each time. */
  signInUser(onSuccess: OnSuccess<GoogleAccount>, onFailure?: OnFailure) {
    const signIn = async () => {
      try {
        await this.hasGooglePlayServices();
        return await googleSignIn.signIn();
      } catch (error) {
        const kind = googleSignIn.kindOf(error);
        if (kind === 'cancelled' || kind === 'in progress') return undefined;
        report('ERROR: google sign in failed ', error);
        onFailure?.(error);
        return undefined;
      }
    };
    return this.signOutUser(
      async () => {
        const account = await signIn();
        if (account) await onSuccess(account);
      },
      (error) => {
        captureMessage('ERROR: sign out failed before new log in');
        onFailure?.(error);
      },
    );
  }

  async silentlySignInUser(onSuccess: OnSuccess<GoogleAccount>, onFailure?: OnFailure) {
    let account: GoogleAccount;
    try {
      account = await googleSignIn.signInSilently();
    } catch (error) {
      const kind = googleSignIn.kindOf(error);
      if (kind === 'sign-in required') return this.signInUser(onSuccess, onFailure);
      if (kind === 'in progress') return;
      onFailure?.(error);
      report('ERROR: google silent sign in failed ', error);
      return;
    }
    await onSuccess(account);
  }

  async signOutUser(onSuccess: OnSuccess<void>, onFailure?: OnFailure) {
    try {
      if (await this.isUserSignedIn()) await googleSignIn.signOut();
    } catch (error) {
      report('ERROR: google sign out failed ', error);
      onFailure?.(error);
      return;
    }
    await onSuccess();
  }
}

export const GoogleSigninClass = new Service();
if (googleSignIn.isConfigured) GoogleSigninClass.initialize();
