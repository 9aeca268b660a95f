import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { didDeepLinkOpenApp, getDeepLinkUrl } from '@/store/ui/selectors';
import { resetDeeplinkData, setDidDeepLinkOpenApp } from '@/store/ui/slice';

export interface PortfolioOfScreen {
  portfolioId?: string;
  /** The customer has it, so it can be shown. */
  isValidPortfolioId?: boolean;
}

/**
 * A link may open the app on a portfolio's inner screen, with nothing behind it. Leaving it then leads to the
 * portfolio, or to the dashboard, instead of out of the app.
 */
export function usePortfolioLeaving({
  portfolioId,
  isValidPortfolioId = false,
}: PortfolioOfScreen) {
  const dispatch = useAppDispatch();
  const { replace } = useAppNavigation();
  const isFromLink = useAppSelector(didDeepLinkOpenApp);
  const isLinkPending = Boolean(useAppSelector(getDeepLinkUrl));
  const [isLeaving, setLeaving] = useState(false);
  const hasNothingBehind = isFromLink && !isLinkPending && Boolean(portfolioId);
  usePreventRemove(hasNothingBehind && !isLeaving, () => setLeaving(true));

  useEffect(() => {
    if (!isLeaving) return;
    dispatch(resetDeeplinkData());
    dispatch(setDidDeepLinkOpenApp(false));
    replace(isValidPortfolioId ? Routes.ACTIVE_PORTFOLIO : Routes.DASHBOARD, { portfolioId });
    // Once, with what was true then.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isLeaving]);
}
