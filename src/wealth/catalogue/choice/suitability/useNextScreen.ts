import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { LOADER_TAG } from '@/constants/names';
import { NO_DEPOSITS } from '@/constants/plannedDeposits';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useOpenPlan } from '@/shared/funding/useOpenPlan';
import { useAppSelector } from '@/store/hooks';
import { selectSuitabilityDataId } from '@/store/user/onboardingSelectors';
import type { PendingPortfolio } from '@/store/user/records';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';
import { toNewPortfolio } from '@/wealth/catalogue/choice/chosenPortfolio';
import type { SuitabilityParams } from '@/wealth/catalogue/choice/params';
import { useOpenKidsStep } from '@/wealth/catalogue/choice/useOpenKidsStep';
import { logPortfolioCreated } from '@/wealth/create/confirm/confirmationEvents';
import { prepareForm, toRequest } from '@/wealth/create/confirm/portfolio/form';
import { useCreatePortfolio } from '@/wealth/create/confirm/useCreatePortfolio';
import { useHandOver } from '@/wealth/create/confirm/useHandOver';
import { useRefreshOnboarding } from '@/wealth/create/confirm/useRefreshOnboarding';

/** Where the verdict leads a customer who is through the onboarding. */
export function useNextScreen(
  chosen: PendingPortfolio,
  params: SuitabilityParams,
  isSuitable: boolean,
) {
  const { navigate, replace, pop } = useAppNavigation();
  const openPlan = useOpenPlan();
  const { isEnabled } = useFeatureToggle();
  const metadata = useAppSelector(getPortfolioMetadata);
  const suitabilityDataId = useAppSelector(selectSuitabilityDataId) ?? null;
  const refreshOnboarding = useRefreshOnboarding();
  const { sourceScreen = Routes.TAB_HOME, withdrawingPortfolioId } = params;
  const openKidsStep = useOpenKidsStep(params.isKidsFlow);
  const handOver = useHandOver({ withdrawingPortfolioId });
  const { create, isCreating } = useCreatePortfolio(LOADER_TAG.ONBOARDING_PROCEED, {
    onCreated: (body) => {
      refreshOnboarding({ isManaged: true });
      logPortfolioCreated(body, params);
    },
    goOn: (portfolioId, body) => {
      if (!handOver(portfolioId, body)) openPlan({ sourceScreen: Routes.DASHBOARD, portfolioId });
    },
  });

  function navigateToNextScreen() {
    const portfolio = { ...toNewPortfolio(chosen, metadata), ...params.plan, suitabilityDataId };
    const road = { portfolio, sourceScreen, withdrawingPortfolioId };
    const mix = { etfList: params.etfList, isThemeCustomization: params.isThemeCustomization };
    const hasTransferPlans = isEnabled('transferPlan');
    // A yes has nothing to come back to; a warning stays in the stack.
    const open = isSuitable ? replace : navigate;

    if (openKidsStep)
      openKidsStep(open, { portfolio, ...mix, goBack: params.goBack, sourceScreen });
    else if (getIsGuaranteedPortfolio(chosen.type)) open(OnboardingRoutes.PORTFOLIO_OVERVIEW, road);
    else if (hasTransferPlans)
      create({
        ...toRequest(prepareForm(portfolio, metadata), { portfolio, ...mix }, suitabilityDataId),
        ...NO_DEPOSITS,
      });
    else
      navigate(Routes.CONFIRM_PORTFOLIO_NATIVE, {
        ...road,
        ...mix,
        goBack: isSuitable ? toRouteCallback(() => pop(2)) : undefined,
      });
  }
  return { navigateToNextScreen, isCreating };
}
