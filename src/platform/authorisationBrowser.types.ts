export type AuthorisationResult =
  /** The customer has closed the page. */
  | { type: 'cancel' }
  /** The app has closed it. */
  | { type: 'dismiss' }
  /** It has arrived at the return address. Phones may tell that as an incoming link instead. */
  | { type: 'success'; url: string };

interface AuthorisationPage {
  url: string;
  returnAddress: string;
  /** For a frame of our own; phones bring theirs. */
  title: string;
  cancelText: string;
}

/** Shows somebody else's login page above the app. */
export interface AuthorisationBrowser {
  isAvailable: () => Promise<boolean>;
  open: (page: AuthorisationPage) => Promise<AuthorisationResult>;
  close: () => void;
}
