/*
 * Returns a function that takes the chosen portfolio type and sends it down one road, picked by
 * the params and by whether `navigateToKYCScreen` was given. With that callback the choice is
 * saved or stored as pending; without it, it goes to the confirm page, to cash creation or to the
 * suitability check. One inline loader covers the creating, submitting and storing.
 */
import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { selectAppCountry } from '@/localisation/store/selectors';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserOnboardingPortfolio } from '@/store/user/slice';
import { useCreateCashPortfolio } from '@/wealth/catalogue/choice/cash/useCreateCashPortfolio';
import {
  getIsThemed,
  toNewPortfolio,
  toPendingPortfolio,
} from '@/wealth/catalogue/choice/chosenPortfolio';
import type { FundingSourceParams } from '@/wealth/catalogue/choice/params';
import { saveSuitabilityStep } from '@/wealth/catalogue/choice/suitability/saveSuitabilityStep';
import { usePendingChoice } from '@/wealth/catalogue/choice/usePendingChoice';
import { useSuitabilityCheck } from '@/wealth/catalogue/choice/useSuitabilityCheck';

/** Goes on with the type that a funding source stands for. With `navigateToKYCScreen` nothing is created. */
export function useFundedChoice(
  params: Partial<FundingSourceParams>,
  navigateToKYCScreen?: NavigateToKYCScreen,
) {
  const { isSuitable, isCash, suitabilityPayload, sourceScreen, withdrawingPortfolioId } = params;
  // Passed on unchanged to the suitability check and the confirm page.
  const road = { sourceScreen, withdrawingPortfolioId };
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const region = useAppSelector(selectAppCountry);
  const metadata = useAppSelector(getPortfolioMetadata);
  const checkSuitability = useSuitabilityCheck(road);
  // Its own loader is off, since `isCreating` feeds the inline one below.
  const { createCashPortfolio, isCreating } = useCreateCashPortfolio({ showLoader: false });
  // The onboarding's own page has come from nowhere else.
  const pending = usePendingChoice(sourceScreen ? undefined : navigateToKYCScreen);
  const { submitSteps, isSubmitting } = useSubmit();
  useInlineLoader(LOADER_TAG.ONBOARDING_PROCEED, isCreating || isSubmitting || pending.isStoring);

  // Sets the type in the store first, for both ways on. Then it either saves the step and leaves
  // through `onDone`, or puts a portfolio together for the confirm page.
  const takeSuitable = (type: string) => {
    const chosen = toPendingPortfolio(type, region);
    dispatch(setUserOnboardingPortfolio({ type }));
    if (navigateToKYCScreen)
      return submitSteps(() => dispatch(saveSuitabilityStep(chosen)), {
        lookAt: null,
        // Wrapped so that nothing `onDone` may be given reaches `navigateToKYCScreen`.
        onDone: () => navigateToKYCScreen(),
      });
    // The SRS variant has a name of its own.
    const { name, goalObjective } = toNewPortfolio(chosen, metadata);
    // The payload is spread first, so the type, name and objective of the choice made here win
    // over any it carries. An undefined payload adds nothing.
    const portfolio = { ...suitabilityPayload, type: chosen.type, name, goalObjective };
    navigate(Routes.CONFIRM_PORTFOLIO_NATIVE, { portfolio, ...road });
  };

  // The order of the tests matters: with both `isSuitable` and `isCash` set, the type goes to
  // `takeSuitable` and no cash portfolio is created here. Cash is tested before the general cases,
  // since it has its own pending and creating calls.
  return (type: string) => {
    if (isSuitable) takeSuitable(type);
    else if (isCash && navigateToKYCScreen) pending.updatePendingCashPortfolio(type);
    else if (isCash) createCashPortfolio(type);
    else if (navigateToKYCScreen) pending.updatePendingPortfolioData(type, getIsThemed(type));
    else checkSuitability(type);
  };
}
