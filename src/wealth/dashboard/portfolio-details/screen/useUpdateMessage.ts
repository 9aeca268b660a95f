import { useEffect, useState } from 'react';

import type { Portfolio } from '@/store/portfolio/records';

const MESSAGE_TIME = 3000;

/** Called by whatever changes the portfolio, once it has been fetched anew. */
export type OnFetchPortfolioSuccess = (portfolio?: Portfolio, showMessage?: boolean) => void;

/** Says for a while that the portfolio was updated. Each update starts the time anew. */
export function useUpdateMessage(refreshData: () => void) {
  const [update, setUpdate] = useState<{ showMessage: boolean }>();
  useEffect(() => {
    if (!update) return;
    const timer = setTimeout(() => setUpdate(undefined), MESSAGE_TIME);
    return () => clearTimeout(timer);
  }, [update]);

  const onFetchPrtfSuccessAfterUpdate: OnFetchPortfolioSuccess = (_, showMessage) => {
    setUpdate({ showMessage: showMessage ?? true });
    refreshData();
  };
  return { isMessageShown: update?.showMessage ?? false, onFetchPrtfSuccessAfterUpdate };
}
