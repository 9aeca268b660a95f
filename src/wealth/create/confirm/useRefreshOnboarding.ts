import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { selectOnboardingInfo } from '@/store/user/onboardingSelectors';

/** A first portfolio of a product line can complete its onboarding, which only the user information tells. */
export function useRefreshOnboarding() {
  const dispatch = useAppDispatch();
  const onboarding = useAppSelector(selectOnboardingInfo);
  return ({ isManaged }: { isManaged: boolean }) => {
    const isFirstManaged = isManaged && !onboarding?.managedPortfolioOnboardingCompleted;
    if (!onboarding?.cashOnboardingCompleted || isFirstManaged) dispatch(fetchUserInfoData());
  };
}
