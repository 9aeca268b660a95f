/*
 * Logs the back press and then picks its target from the route params: the theme choice, the
 * portfolio choice or the screen underneath.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { PortfolioType } from '@/constants/portfolios';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getIsPortfolioTheme } from '@/utils/portfolios';

import { ADD_PORTFOLIO_EVENTS } from './events';
import type { AddPortfolioParams } from './params';

/** Where back leads from a summary. One that opened straight after the onboarding has the home under it. */
export function useGoBack(params: AddPortfolioParams) {
  const { isChooseCustom, prevScreen, sourceScreen } = params;
  const portfolioType = params.portfolioType as PortfolioType;
  const navigation = useAppNavigation();

  return () => {
    logAnalytics(ADD_PORTFOLIO_EVENTS.BACK_CLICK(portfolioType));
    // Comes first, so `prevScreen` has no say for a theme opened this way.
    if (isChooseCustom && getIsPortfolioTheme(portfolioType)) {
      // Takes the summary off the stack before the return, so that it isn't left lying under the
      // theme choice.
      navigation.pop(1);
      navigation.returnTo(Routes.CHOOSE_THEME_PORTFOLIO, {
        portfolioType,
        sourceScreen,
        isChooseCustom,
      });
    } else if (prevScreen === OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO)
      navigation.navigate(Routes.CHOOSE_PORTFOLIO_NEW);
    else navigation.goBack();
  };
}
