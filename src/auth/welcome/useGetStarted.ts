import { startProductOnboarding } from '@/app/init/requests';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSocialSignIn } from '@/auth/login/social/useSocialSignIn';
import { COUNTRIES } from '@/constants/countries';
import { OnboardingRoutes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { clearUserInfoData } from '@/store/user/slice';

/** Hong Kong's way in has no choice of products, so it begins with the account itself. */
const FIRST_STEP = {
  [COUNTRIES.SG]: OnboardingRoutes.SIGN_UP,
  [COUNTRIES.HK]: OnboardingRoutes.CREATE_ACCOUNT,
};

/** Leads a newcomer to the sign-up of the region. */
export function useGetStarted() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { appCountry, countryConstants } = useLocale();
  const isSocialSignInOn = useSocialSignIn();

  return () => {
    dispatch(clearUserInfoData());
    if (appCountry === COUNTRIES.AU) {
      const [product] = countryConstants.AVAILABLE_PRODUCTS;
      dispatch(startProductOnboarding(product, { social_signin: isSocialSignInOn }));
    } else {
      navigate(OnboardingRoutes.ONBOARDING_CONTAINER, { screen: FIRST_STEP[appCountry] });
    }
  };
}
