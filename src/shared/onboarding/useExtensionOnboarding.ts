import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { Failure } from '@/app/request/apiAction';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, type RouteName } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { navigateToExtensionOnboarding } from '@/store/user/accountThunks';
import { fetchOnboardingSteps, turnToOnboarding } from '@/store/user/kycThunks';
import {
  selectActiveOnboardingScreenRoute,
  selectOnboardingInfo,
} from '@/store/user/onboardingSelectors';
import { selectIsAtOnboardingStarted } from '@/store/user/selectors';
import { enableExtensionFlowType } from '@/store/user/settingThunks';
import { showToast } from '@/ui/feedback/showToast';

/**
 * Leads a customer on to the steps that a further product line asks for, by way of its intro where they haven't
 * begun yet. `isFromIntro`: the steps take the intro's place. A caller that knows the next step opens it itself, in
 * `onStarted`.
 */
export function useExtensionOnboarding() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { somethingWentWrong } = useTranslations().settings;
  const readState = () => dispatch((_, getState) => getState());
  const fail = ({ response }: Failure) =>
    showToast(response?.data?.message || somethingWentWrong, { type: 'error' });

  return (product: ProductEnum, isFromIntro = false, onStarted?: () => void) => {
    if (!isFromIntro && !onStarted && !hasBegun(readState(), product))
      return navigation.navigate(OnboardingRoutes.PRODUCT_INTRO, { product });

    const open = isFromIntro ? navigation.replace : navigation.navigate;
    const openStep = (screen: RouteName, params?: object) =>
      open(OnboardingRoutes.ONBOARDING_CONTAINER, { screen, params });
    const openCustomPortfolio = (portfolioType: string) =>
      openStep(OnboardingRoutes.CHOOSE_PAYMENT_METHOD, { portfolioType });
    const openActiveStep = () => {
      if (selectActiveOnboardingScreenRoute(readState()))
        dispatch(navigateToExtensionOnboarding(openCustomPortfolio, openStep));
      // It was finished on another phone meanwhile.
      else if (isFromIntro) navigation.goBack();
    };
    const goOn = () => dispatch(fetchOnboardingSteps(product, openActiveStep, fail, true));
    dispatch(turnToOnboarding(product));
    dispatch(enableExtensionFlowType({ serviceType: product }, onStarted ?? goOn, fail));
  };
}

function hasBegun(state: RootState, product: ProductEnum) {
  if (product === ProductEnum.ACTIVE_TRADING) return selectIsAtOnboardingStarted(state);
  const info = selectOnboardingInfo(state);
  const isDone =
    product === ProductEnum.CASH
      ? info?.cashOnboardingCompleted
      : info?.managedPortfolioOnboardingCompleted;
  return typeof isDone === 'boolean';
}
