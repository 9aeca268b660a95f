import { startProductOnboarding } from '@/app/init/requests';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { COUNTRIES } from '@/constants/countries';
import { OnboardingRoutes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { networkStatus } from '@/services/network';
import { useAppDispatch } from '@/store/hooks';
import { clearUserInfoData } from '@/store/user/slice';

import type { analytics } from './analytics';
import { useSocialSignIn } from './social/useSocialSignIn';

/** Leads whoever has no account yet to the region's way in. */
export function useRegister(events: ReturnType<typeof analytics>) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { appCountry, countryConstants } = useLocale();
  const isSocialSignInOn = useSocialSignIn();

  return () => {
    dispatch(clearUserInfoData());
    if (!networkStatus.getNetworkStatus()) return;
    if (appCountry === COUNTRIES.AU) {
      const [product] = countryConstants.AVAILABLE_PRODUCTS;
      dispatch(startProductOnboarding(product, { social_signin: isSocialSignInOn }));
    } else {
      // Hong Kong's sign-up begins with the account itself.
      const hasSignUp = countryConstants.AVAILABLE_PRODUCTS.length > 1;
      navigation.navigate(OnboardingRoutes.ONBOARDING_CONTAINER, {
        screen: hasSignUp ? OnboardingRoutes.SIGN_UP : OnboardingRoutes.CREATE_ACCOUNT,
      });
    }
    logAnalytics(events.CREATE_ACCOUNT_CLICK_EVENT);
  };
}
