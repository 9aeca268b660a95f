import { ProductEnum } from '@/constants/products';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { resumeOnboarding } from '@/store/user/kycThunks';
import { selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { getIsPlovaPortfolio } from '@/utils/portfolios';

import { getIsThemed } from './chosenPortfolio';
import { usePendingChoice } from './usePendingChoice';

/**
 * Nobody gets a portfolio before we know who they are. A banner or a link can bring a newcomer to the catalogue all the
 * same: for them this is the way on from a choice, into the onboarding. For everybody else it is nothing.
 */
export function useNewcomersWay() {
  const dispatch = useAppDispatch();
  const { isSG } = useProductAndCountry();
  const info = useAppSelector(selectOnboardingInfo);
  const { updatePendingPortfolioData } = usePendingChoice();
  if (!info || info.commonOnboardingCompleted) return undefined;
  return (type: string) => {
    // There the steps towards cash begin with its choice.
    if (isSG && getIsPlovaPortfolio(type)) dispatch(resumeOnboarding(ProductEnum.CASH));
    else updatePendingPortfolioData(type, getIsThemed(type));
  };
}
