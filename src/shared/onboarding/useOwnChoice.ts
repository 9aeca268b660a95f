import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { OnboardingRoutes } from '@/constants/routes';
import { ONBOARDING_STEP_STATUS, StepKeys } from '@/onboarding/flow/store/steps';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { getKycDetails, selectActiveOnboardingScreenRoute } from '@/store/user/onboardingSelectors';
import { leaveRecommender } from '@/store/user/settingThunks';

/** The catalogue, or what the server asks before it. */
function selectChoiceScreen(state: RootState) {
  const choice = getKycDetails(state).accountSetupStatus?.find(
    ({ key }) => key === StepKeys.CHOOSE_PORTFOLIO,
  );
  const isAhead = choice?.status === ONBOARDING_STEP_STATUS.INCOMPLETE;
  return (isAhead && selectActiveOnboardingScreenRoute(state)) || OnboardingRoutes.SELECT_PORTFOLIO;
}

/** Leads back to the choice of a managed portfolio, from the recommender or from one that can't be had. */
export function useOwnChoice() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { submit } = useSubmit();
  return () =>
    submit((done, failed) => dispatch(leaveRecommender(done, failed)), {
      lookAt: null,
      onDone: () =>
        navigate(OnboardingRoutes.ONBOARDING_CONTAINER, {
          screen: dispatch((_, getState) => selectChoiceScreen(getState())),
        }),
    });
}
