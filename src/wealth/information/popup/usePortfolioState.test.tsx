/*
 * Runs the hook through a late payload, two dispatches and another render, to pin down which write
 * wins.
 */
import { act, renderHook } from '@testing-library/react-native';

import {
  defaultPortfolioData,
  type NewPortfolioData,
  PORTFOLIO_TYPES,
} from '@/constants/portfolios';

import { actionTypes, usePortfolioState } from './usePortfolioState';

test('inputs that are handed back are merged once, and later changes stay', () => {
  const { result, rerender } = renderHook(
    ({ payload }: { payload?: Partial<NewPortfolioData> }) =>
      usePortfolioState({ ...defaultPortfolioData }, payload),
    { initialProps: {} },
  );
  const payload = { depositMonthly: 200, goalPeriod: 3 };
  rerender({ payload });
  const dispatch = result.current[1];
  act(() => dispatch({ type: actionTypes.change_portfolio, payload: PORTFOLIO_TYPES.REITS100 }));
  act(() => dispatch({ type: actionTypes.update_forecastDetail, payload: { goalPeriod: 7 } }));
  // The same object comes in again, so the effect doesn't run and `goalPeriod` stays 7. Merging it
  // a second time would bring back 3.
  rerender({ payload });
  expect(result.current[0]).toEqual({
    ...defaultPortfolioData,
    type: 'REIT',
    depositMonthly: 200,
    goalPeriod: 7,
  });
});
