import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, type RouteName } from '@/constants/routes';
import { useAppDispatch } from '@/store/hooks';
import { fetchKycDetails } from '@/store/user/kycThunks';
import { navigateToExtensionOnboarding } from '@/store/user/accountThunks';
import { enableExtensionFlowType } from '@/store/user/settingThunks';
import { setOnboardingProduct } from '@/store/user/slice';

/**
 * Leads a customer on to the steps that a further product line asks for. With `shouldReplace` they take the place of
 * the screen; a caller that knows the next step opens it itself, in `onStarted`.
 */
export function useExtensionOnboarding() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

  return (product: ProductEnum, shouldReplace = false, onStarted?: () => void) => {
    const open = shouldReplace ? navigation.replace : navigation.navigate;
    const openStep = (screen: RouteName, params?: object) =>
      open(OnboardingRoutes.ONBOARDING_CONTAINER, { screen, params });
    const openCustomPortfolio = (portfolioType: string) =>
      openStep(OnboardingRoutes.CHOOSE_PAYMENT_METHOD, { portfolioType });
    dispatch(setOnboardingProduct(product));
    const openActiveStep = () =>
      dispatch(navigateToExtensionOnboarding(openCustomPortfolio, openStep));
    const goOn = () => dispatch(fetchKycDetails(openActiveStep, undefined, true));
    dispatch(enableExtensionFlowType({ serviceType: product }, onStarted ?? goOn));
  };
}
