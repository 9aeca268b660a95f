export interface AppleAccount {
  /** For our backend, which checks it. */
  identityToken: string;
  email: string;
  fullName: { givenName: string; familyName: string };
}

export interface AppleSignIn {
  readonly isAvailable: boolean;
  /** Cancelling rejects like any other failure; `isCancelled` tells it apart. */
  signIn(): Promise<AppleAccount>;
  isCancelled(error: unknown): boolean;
}
