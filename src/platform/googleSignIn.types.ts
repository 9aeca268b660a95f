export interface GoogleAccount {
  /** For our backend, which checks it. */
  idToken: string;
  user: { givenName: string; familyName: string; email: string };
}

/** Kinds of failures that are no faults. */
export type GoogleFailure = 'cancelled' | 'in progress' | 'no play services' | 'sign-in required';

export interface GoogleSignIn {
  /** The build has the keys for it. */
  readonly isConfigured: boolean;
  configure(): void;
  /** Lets the system offer an update when they are too old. */
  hasPlayServices(): Promise<boolean>;
  isSignedIn(): boolean;
  /** Asks for the account. */
  signIn(): Promise<GoogleAccount>;
  /** Takes the account of an earlier sign-in. */
  signInSilently(): Promise<GoogleAccount>;
  signOut(): Promise<void>;
  kindOf(error: unknown): GoogleFailure | undefined;
  /** The service's own code for missing Play services. */
  readonly noPlayServicesCode: string;
}
