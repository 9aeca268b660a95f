import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SMART_BASKETS_ROUTE_KEY } from '@/constants/discover';
import { ActRoutes } from '@/constants/routes';
import { selectGoalData, selectGoalMeta } from '@/goals-kids/store/goalSelectors';
import { useAppSelector } from '@/store/hooks';

/** Where the screens of a goal lead to. */
export function useGoalWays() {
  const navigation = useAppNavigation();
  const goal = useAppSelector(selectGoalData);
  const goalMeta = useAppSelector(selectGoalMeta);
  const ownYears = goal?.duration.value;
  return {
    /** The baskets that suit the time until a goal, the account's own unless told. */
    openBaskets: (years?: number) =>
      navigation.navigate(ActRoutes.DISCOVER, {
        defaultTab: SMART_BASKETS_ROUTE_KEY,
        investmentPeriod: years ?? ownYears,
      }),
    openMarkets: () => navigation.navigate(ActRoutes.DISCOVER, { defaultTab: 'discover' }),
    /** Without its scales a goal can't be changed. */
    reviewGoal:
      goal && goalMeta
        ? () =>
            navigation.navigate(ActRoutes.GOAL_SETUP, { goal, goalMeta, editExistingGoal: true })
        : undefined,
  };
}
