import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { Routes } from '@/constants/routes';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsManagedOnboardingCompleted } from '@/store/user/onboardingSelectors';
import { leaveRecommender } from '@/store/user/settingThunks';
import { getIsAIPortfolio, getIsPortfolioTheme } from '@/utils/portfolios';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';

import { logChoosePortfolio } from './choiceEvents';
import { getIsThemed, getOffersSrs } from './chosenPortfolio';
import { usePendingChoice } from './usePendingChoice';
import { useSuitabilityCheck } from './useSuitabilityCheck';

/** What follows when a managed portfolio is confirmed on the onboarding's list. */
export function useCategoryChoice(navigateToKYCScreen: NavigateToKYCScreen, sourceScreen?: string) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { submit } = useSubmit();
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  // Only the unified onboarding shows a theme's summary before it takes the theme.
  const [isUnified] = useUnifiedOnboarding();
  const checkSuitability = useSuitabilityCheck({ sourceScreen });
  const { updatePendingPortfolioData } = usePendingChoice(navigateToKYCScreen);

  const updateFlowTypeIfRequired = (goOn: () => void) =>
    submit((done, failed) => dispatch(leaveRecommender(done, failed)), {
      lookAt: null,
      onDone: goOn,
    });

  const onSubmit = ({ portfolioType, config }: CatalogueEntry, selectedPortfolioType?: string) => {
    if (getIsPortfolioTheme(portfolioType) && isUnified)
      navigate(Routes.ADD_PORTFOLIO, {
        portfolioType,
        checkSuitability: false,
        onSubmit: toRouteCallback(updatePendingPortfolioData),
      });
    else if (getOffersSrs(config))
      navigateToKYCScreen({ navScreenProps: { isSRS: true, config, selectedPortfolioType } });
    else updatePendingPortfolioData(portfolioType, getIsThemed(portfolioType));
  };

  const setting = isOnboarded ? 'Dashboard' : 'Onboarding';
  const onPortfolioConfirm = (entry: CatalogueEntry, fundingType?: string) => {
    const { portfolioType, fundType } = entry;
    if (getIsAIPortfolio(portfolioType)) updatePendingPortfolioData(portfolioType, true, fundType);
    else if (isOnboarded) checkSuitability(fundingType ?? portfolioType);
    else updateFlowTypeIfRequired(() => onSubmit(entry, fundingType));
    logChoosePortfolio(entry, setting);
  };
  return { onPortfolioConfirm, setting } as const;
}
