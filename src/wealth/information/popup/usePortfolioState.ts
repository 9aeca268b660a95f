/*
 * Keeps a portfolio's settings in a reducer and returns them with its dispatch. Payloads are
 * merged by an effect, so they show one render after they arrive.
 */
import { useEffect, useReducer } from 'react';

import type { NewPortfolioData } from '@/constants/portfolios';

export const actionTypes = {
  change_portfolio: 'change_portfolio',
  update_forecastDetail: 'update_forecastDetail',
  update_state: 'update_state',
} as const;

type Typed = Pick<NewPortfolioData, 'type'>;

type PortfolioAction<Portfolio extends Typed = NewPortfolioData> =
  | { type: typeof actionTypes.change_portfolio; payload: Portfolio['type'] }
  | {
      type: typeof actionTypes.update_forecastDetail | typeof actionTypes.update_state;
      payload: Partial<Portfolio>;
    };

/**
 * Merges are shallow: fields that the payload doesn't name stay, a nested object is replaced
 * whole, and a field given as undefined overwrites the old value.
 */
function reducer<Portfolio extends Typed>(
  state: Portfolio,
  action: PortfolioAction<Portfolio>,
): Portfolio {
  switch (action.type) {
    case actionTypes.change_portfolio:
      return { ...state, type: action.payload };
    case actionTypes.update_forecastDetail:
    case actionTypes.update_state:
      return { ...state, ...action.payload };
    default:
      throw new Error();
  }
}

/**
 * The settings of the portfolio that a page shows. `initial` counts once; every new `payload`, such as the inputs
 * that the forecast hands back, is merged in.
 */
export function usePortfolioState<Portfolio extends Typed = NewPortfolioData>(
  initial: Portfolio,
  payload?: NoInfer<Partial<Portfolio>> | null,
) {
  const [state, dispatch] = useReducer(reducer<Portfolio>, initial);
  useEffect(() => {
    // Payloads are compared by reference. A new object with equal fields is merged again and
    // overrides changes made since, so callers should keep the object while its contents stand.
    if (payload) dispatch({ type: actionTypes.update_state, payload });
  }, [payload]);
  return [state, dispatch] as const;
}
