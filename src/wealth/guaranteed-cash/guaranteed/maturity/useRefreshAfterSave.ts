import { useEffect, useRef } from 'react';

import { catchUp } from '@/app/request/catchUp';
import { useAppDispatch } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { fetchPortfolioDetails, loadPortfolio } from '@/store/portfolio/thunks';
import { reloadPlace } from '@/store/reloadPlace';
import { loadPortfolios } from '@/store/user/accountThunks';
import { useDelay } from '@/ui/hooks/useDelay';

/** Loads a portfolio and the list anew after a while. `onEnd` gets nothing where the portfolio couldn't be had. */
export function useRefreshAfterSave(portfolioId: number) {
  const dispatch = useAppDispatch();
  const after = useDelay();
  const due = useRef<object>(undefined);
  useEffect(
    () => () => {
      // Who leaves early must still find the change in the list.
      if (due.current) dispatch(reloadPlace('portfolios'));
      due.current = undefined;
    },
    [dispatch],
  );

  return (delay: number, onEnd: (portfolio?: Portfolio) => void) => {
    const refresh = {};
    due.current = refresh;
    const end = (portfolio?: Portfolio) => {
      if (due.current !== refresh) return;
      due.current = undefined;
      onEnd(portfolio);
    };
    after(delay, () => {
      const endWithout = () => {
        end();
        dispatch(catchUp(loadPortfolio(portfolioId)));
      };
      dispatch(fetchPortfolioDetails(portfolioId, end, endWithout, false));
      dispatch(catchUp(loadPortfolios()));
    });
  };
}
