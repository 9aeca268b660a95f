import { OnboardingRoutes } from '@/constants/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsManagedOnboardingCompleted } from '@/store/user/onboardingSelectors';
import { clearSuitabilityDetails, setUserOnboardingPortfolio } from '@/store/user/slice';

import { getIsThemed } from './chosenPortfolio';
import type { SuitabilityParams } from './params';
import { usePendingChoice } from './usePendingChoice';
import { useQuestionsFirst } from './useQuestionsFirst';

/** To the verdict on a portfolio. Who is still to be assessed gets it in the onboarding, which takes over the choice. */
export function useOpenSuitability() {
  const dispatch = useAppDispatch();
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  const askFirst = useQuestionsFirst();
  const { updatePendingPortfolioData } = usePendingChoice();
  return (type: string, params: SuitabilityParams, theme?: string | null) => {
    if (!isOnboarded)
      return updatePendingPortfolioData(
        type,
        getIsThemed(type),
        theme ?? undefined,
        params.isKidsFlow,
      );
    // Not every way here has led through the questions.
    askFirst(type, params.sourceScreen, (open) => {
      dispatch(setUserOnboardingPortfolio({ type }));
      dispatch(clearSuitabilityDetails());
      open(OnboardingRoutes.PORTFOLIO_SUITABILITY, { ...params, portfolioType: type });
    });
  };
}
