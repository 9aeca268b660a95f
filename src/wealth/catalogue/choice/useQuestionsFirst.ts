import { toRouteCallback } from '@/app/navigation/RouteCallback';
import type { Navigate } from '@/app/navigation/routeParams';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { getFinancialAssessmentData } from '@/store/user/onboardingSelectors';
import { setUserOnboardingPortfolio } from '@/store/user/slice';

import { useIsCkaTestRequired } from './useIsCkaTestRequired';

/** Asks what is still to be known of the customer before a portfolio is judged. `goOn` gets the way to open a screen. */
export function useQuestionsFirst() {
  const dispatch = useAppDispatch();
  const { navigate, replace } = useAppNavigation();
  const { isSG } = useProductAndCountry();
  const isAssessed = Boolean(useAppSelector(getFinancialAssessmentData)?.riskPreference);
  const isCkaTestRequired = useIsCkaTestRequired();

  return (type: string, sourceScreen: string | undefined, goOn: (open: Navigate) => void) => {
    // Only Singapore has the questionnaire.
    if (!isSG || (isAssessed && !isCkaTestRequired(type))) return goOn(navigate);
    dispatch(setUserOnboardingPortfolio({ type }));
    // Intro, questions, knowledge assessment and verdict take each other's place.
    const toVerdict = { onSubmit: toRouteCallback(() => goOn(replace)) };
    const toKnowledge = {
      onSubmit: toRouteCallback(() =>
        replace(Routes.INVESTMENT_KNOWLEDGE_DASHBOARD, {
          ...toVerdict,
          product: ProductEnum.WEALTH,
          sourceScreen,
        }),
      ),
    };
    const questions = isCkaTestRequired(type) ? toKnowledge : toVerdict;
    navigate(Routes.NEW_SUITABILITY_INTRO, {
      onSubmit: toRouteCallback(() => replace(Routes.NEW_SUITABILITY, questions)),
    });
  };
}
