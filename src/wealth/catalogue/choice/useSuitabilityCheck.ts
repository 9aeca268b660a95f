import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { PortfolioType } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { getFinancialAssessmentData } from '@/store/user/onboardingSelectors';
import { clearSuitabilityDetails, setUserOnboardingPortfolio } from '@/store/user/slice';
import { getIsPortfolioTheme } from '@/utils/portfolios';

import type { SuitabilityParams } from './params';
import { useIsCkaTestRequired } from './useIsCkaTestRequired';

/** Starts the way of a further managed portfolio: the questions if they are due, then whether it suits. */
export function useSuitabilityCheck(
  road: Pick<SuitabilityParams, 'sourceScreen' | 'withdrawingPortfolioId' | 'isKidsFlow'>,
) {
  const dispatch = useAppDispatch();
  const { navigate, replace } = useAppNavigation();
  const { isSG } = useProductAndCountry();
  const { CUSTOM_USD } = useLocale().countryConstants.PORTFOLIOS;
  const isAssessed = Boolean(useAppSelector(getFinancialAssessmentData)?.riskPreference);
  const isCkaTestRequired = useIsCkaTestRequired();

  const check = (portfolioType: PortfolioType, open: typeof navigate) => {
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
    const type = chosen as PortfolioType;
    // Only Singapore has the questionnaire.
    if (!isSG || (isAssessed && !isCkaTestRequired(type))) return check(type, navigate);
    dispatch(setUserOnboardingPortfolio({ type }));
    // Intro, questions, knowledge assessment and verdict take each other's place.
    const toVerdict = { onSubmit: toRouteCallback(() => check(type, replace)) };
    const toKnowledge = {
      onSubmit: toRouteCallback(() =>
        replace(Routes.INVESTMENT_KNOWLEDGE_DASHBOARD, {
          ...toVerdict,
          product: ProductEnum.WEALTH,
          sourceScreen: road.sourceScreen,
        }),
      ),
    };
    const questions = isCkaTestRequired(type) ? toKnowledge : toVerdict;
    navigate(Routes.NEW_SUITABILITY_INTRO, {
      onSubmit: toRouteCallback(() => replace(Routes.NEW_SUITABILITY, questions)),
    });
  };
}
