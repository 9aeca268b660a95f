import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, type RouteName } from '@/constants/routes';
import { useAppDispatch } from '@/store/hooks';
import { fetchKycDetails } from '@/store/user/kycThunks';
import { navigateToExtensionOnboarding } from '@/store/user/accountThunks';
import { enableExtensionFlowType } from '@/store/user/settingThunks';
import { setOnboardingProduct } from '@/store/user/slice';

/** Leads a customer on to the steps that a further product line asks for. */
export function useExtensionOnboarding() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const openStep = (screen: RouteName, params?: object) =>
    navigation.navigate(OnboardingRoutes.ONBOARDING_CONTAINER, { screen, params });
  const openCustomPortfolio = (portfolioType: string) =>
    openStep(OnboardingRoutes.CHOOSE_PAYMENT_METHOD, { portfolioType });

  return (product: ProductEnum) => {
    dispatch(setOnboardingProduct(product));
    const openActiveStep = () =>
      dispatch(navigateToExtensionOnboarding(openCustomPortfolio, openStep));
    dispatch(
      enableExtensionFlowType({ serviceType: product }, () =>
        dispatch(fetchKycDetails(openActiveStep, undefined, true)),
      ),
    );
  };
}
