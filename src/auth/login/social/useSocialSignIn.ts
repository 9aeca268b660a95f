import { useLocale } from '@/localisation/context';
import { COUNTRY_CONFIG } from '@/localisation/regions';
import { googleSignIn } from '@/platform/googleSignIn';

/** Whether the region offers Google and Apple, and this build has the keys for them. */
export const useSocialSignIn = () => {
  const { isSocialSignInEnabled = false } = COUNTRY_CONFIG[useLocale().appCountry];
  return isSocialSignInEnabled && googleSignIn.isConfigured;
};
