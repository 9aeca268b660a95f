import { step, useSubmit } from '@/app/product/useSubmit';
import { ProductEnum } from '@/constants/products';
import { selectAppCountry } from '@/localisation/store/selectors';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hideLoaderAction, showLoaderAction } from '@/store/ui/slice';
import { updatePendingPortfolio } from '@/store/user/accountThunks';
import { fetchKycDetails, fetchWealthKycDetails, turnToOnboarding } from '@/store/user/kycThunks';
import { leaveRecommender } from '@/store/user/settingThunks';
import { clearSuitabilityDetails, setUserOnboardingPortfolio } from '@/store/user/slice';

import { toPendingPortfolio } from './chosenPortfolio';
import { useResumeOnboarding } from './useResumeOnboarding';

const QUIETLY = { showLoader: false };

/**
 * During the onboarding nothing is created: the account remembers the choice, and the flow goes on. Without
 * `navigateToKYCScreen`, the choice is made outside of it and leads there.
 */
export function usePendingChoice(navigateToKYCScreen?: NavigateToKYCScreen) {
  const resume = useResumeOnboarding();
  const goOn = navigateToKYCScreen ?? resume;
  const dispatch = useAppDispatch();
  const region = useAppSelector(selectAppCountry);
  const { submitSteps, isSubmitting } = useSubmit();

  const updatePendingPortfolioData = (
    portfolioType: string,
    isThemePortfolio: boolean,
    theme?: string,
    isKidsFlow = false,
  ) => {
    const pendingPortfolio = {
      ...toPendingPortfolio(portfolioType, region, isThemePortfolio, theme),
      // Within the onboarding, it is for whom the last one was.
      ...(!navigateToKYCScreen && { isKidsFlow }),
    };
    const store = async () => {
      dispatch(showLoaderAction());
      // The catalogue is open also to somebody who was last led to another product, or by the recommender.
      dispatch(turnToOnboarding(ProductEnum.WEALTH));
      await step((done, failed) => dispatch(leaveRecommender(done, failed)));
      await step((done, failed) =>
        dispatch(updatePendingPortfolio({ pendingPortfolio }, done, failed, QUIETLY)),
      );
      dispatch(setUserOnboardingPortfolio({ type: portfolioType }));
      dispatch(clearSuitabilityDetails());
      await step((done, failed) => dispatch(fetchWealthKycDetails(done, failed, true)));
    };
    submitSteps(() => store().finally(() => dispatch(hideLoaderAction())), {
      lookAt: null,
      onDone: () => goOn({ navScreenProps: { portfolioType } }),
    });
  };

  const updatePendingCashPortfolio = (type: string) =>
    submitSteps(
      async () => {
        const choice = { plovaExtensionPendingPortfolio: { type } };
        await step((done, failed) =>
          dispatch(updatePendingPortfolio(choice, done, failed, QUIETLY, true)),
        );
        dispatch(turnToOnboarding(ProductEnum.CASH));
        await step((done, failed) => dispatch(fetchKycDetails(done, failed, true)));
      },
      { lookAt: null, onDone: () => goOn() },
    );

  return { updatePendingPortfolioData, updatePendingCashPortfolio, isStoring: isSubmitting };
}
