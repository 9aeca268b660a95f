import { startProductOnboarding } from '@/app/init/requests';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSocialSignIn } from '@/auth/login/social/useSocialSignIn';
import { onboardingAnalyticsEvents } from '@/auth/store/onboardingAnalytics';
import { COUNTRIES } from '@/constants/countries';
import { OnboardingRoutes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { logAnalytics, logEvent } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';

/** Starts the region's road for somebody without an account. */
export function useNewToOvra() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { appCountry, countryConstants } = useLocale();
  const isSocialSignInOn = useSocialSignIn();

  const onNewToOvra = () => {
    const [product] = countryConstants.AVAILABLE_PRODUCTS;
    logAnalytics(onboardingAnalyticsEvents.ONBOARDING_INTRO_ANALYTICS.newToOvraClick);
    logEvent('ac_onboarding_new_start', 'click', [], '', '', false);
    if (appCountry === COUNTRIES.AU)
      dispatch(startProductOnboarding(product, { social_signin: isSocialSignInOn }));
    else if (appCountry === COUNTRIES.HK)
      navigate(OnboardingRoutes.PRODUCT_WALKTHROUGH, { product });
    else navigate(OnboardingRoutes.SIGN_UP);
  };
  return onNewToOvra;
}
