import { engagement } from '@/platform/marketing';

/** Push and in-app messages, and the links that they carry. */
export const MoEngageService = {
  /** Answers the function that stops it. */
  setListener: (listener: (link: string) => void) => engagement.onLink(listener),
  registerForPush: () => engagement.registerForPush(),
  logout: () => engagement.logout(),
  appInstalled: () => engagement.track('App Installed'),
  appUpdated: () => engagement.track('App Updated'),
};
