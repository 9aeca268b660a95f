import type { Navigate } from '@/app/navigation/routeParams';
import type { PortfolioType } from '@/constants/portfolios';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { clearSuitabilityDetails, setUserOnboardingPortfolio } from '@/store/user/slice';
import { getIsPortfolioTheme } from '@/utils/portfolios';

import type { SuitabilityParams } from './params';
import { useQuestionsFirst } from './useQuestionsFirst';

/** Starts the way of a further managed portfolio: the questions if they are due, then whether it suits. */
export function useSuitabilityCheck(
  road: Pick<SuitabilityParams, 'sourceScreen' | 'withdrawingPortfolioId' | 'isKidsFlow'>,
) {
  const dispatch = useAppDispatch();
  const { CUSTOM_USD } = useLocale().countryConstants.PORTFOLIOS;
  const askFirst = useQuestionsFirst();

  const check = (portfolioType: PortfolioType, open: Navigate) => {
    dispatch(setUserOnboardingPortfolio({ type: portfolioType }));
    dispatch(clearSuitabilityDetails());
    // What these hold can be changed, so their summary comes before the verdict.
    if (portfolioType === CUSTOM_USD || getIsPortfolioTheme(portfolioType))
      open(Routes.ADD_PORTFOLIO, {
        portfolioType,
        checkSuitability: true,
        sourceScreen: road.sourceScreen,
        withdrawingPortfolioId: road.withdrawingPortfolioId,
        isKidsFlow: road.isKidsFlow,
      });
    else open(OnboardingRoutes.PORTFOLIO_SUITABILITY, { ...road, portfolioType });
  };

  return function checkIsOnboardingQuestionRequired(chosen: string) {
    askFirst(chosen, road.sourceScreen, (open) => check(chosen as PortfolioType, open));
  };
}
