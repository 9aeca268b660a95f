/*
 * Joins the goal, its projection and its linked holdings from the store with the live value of
 * those holdings in AUD, and leaves the arithmetic to getGoalFigures.
 */
import { CURRENCIES } from '@/constants/countries';
import {
  selectGoalData,
  selectGoalLinkedHoldingsData,
  selectGoalProjection,
} from '@/goals-kids/store/goalSelectors';
import { useAppSelector } from '@/store/hooks';
import { selectLiveHoldingsValue } from '@/store/prices/selectors';
import { useFocusedSelector } from '@/store/prices/useFocusedSelector';

import { getGoalFigures } from './goalFigures';

/** The goal and how far it has come, at the prices of the moment. */
export function useGoalData() {
  const holdings = useAppSelector(selectGoalLinkedHoldingsData);
  const goal = useAppSelector(selectGoalData);
  const projection = useAppSelector(selectGoalProjection);
  // While this is undefined, getGoalFigures falls back to the current value in the projection.
  const liveValue = useFocusedSelector((state) =>
    selectLiveHoldingsValue(state, holdings, CURRENCIES.AUD),
  );
  return getGoalFigures(goal, projection, liveValue);
}
