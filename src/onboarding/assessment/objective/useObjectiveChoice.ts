import { useEffect, useEffectEvent } from 'react';

import { objectiveLabels } from '@/onboarding/assessment/store/events';
import type { InvestmentObjective } from '@/onboarding/assessment/store/options';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { setInvestmentObjective } from '@/store/user/slice';

import { eventActions, OBJECTIVE_EVENTS as EVENTS } from './events';
import { useEventLabels } from './useEventLabels';

/** A choice leads on at once. The server hears of it with the form's answers. */
export function useObjectiveChoice(navigateToKYCScreen: NavigateToKYCScreen) {
  const dispatch = useAppDispatch();
  const { portfolioType, origin, flowType } = useEventLabels();
  const logLoad = useEffectEvent(() => logAnalytics(EVENTS.CHOOSER_LOAD(origin, flowType)));
  useEffect(() => {
    logLoad();
  }, []);

  return (objectiveType: InvestmentObjective) => {
    logAnalytics(
      EVENTS.OBJECTIVE_CLICK(eventActions[objectiveType], portfolioType, origin, flowType),
    );
    navigateToKYCScreen({
      navScreenProps: { objectiveType, investmentObjective: objectiveLabels[objectiveType] },
    });
    dispatch(setInvestmentObjective(objectiveType));
  };
}
