import type { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { selectNextKid } from '@/goals-kids/store/kidsSelectors';
import { setSelectedKid } from '@/goals-kids/store/kidsSlice';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ConfirmPortfolioParams } from '@/wealth/create/confirm/params';

type Navigation = ReturnType<typeof useAppNavigation>;

/** Before a new portfolio is confirmed for a child, the customer says for which one. Nothing for any other portfolio. */
export function useOpenKidsStep(isKidsFlow = false) {
  const dispatch = useAppDispatch();
  const kid = useAppSelector(selectNextKid);
  // With them, children's portfolios are tagged once they exist.
  const hasTransferPlans = useFeatureToggle().isEnabled('transferPlan');
  if (!isKidsFlow || hasTransferPlans) return undefined;
  return (
    open: Navigation['navigate'],
    { sourceScreen, ...forChild }: Omit<ConfirmPortfolioParams, 'withdrawingPortfolioId'>,
  ) => {
    if (!kid) return open(Routes.ADD_CHILD_SCREEN, { ...forChild, sourceScreen });
    dispatch(setSelectedKid(kid));
    open(Routes.TAG_CHILD_SCREEN, { ...forChild, sourceScreen: Routes.PORTFOLIO_CARDS });
  };
}
