import { useRef } from 'react';

import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { NO_DEPOSITS } from '@/constants/plannedDeposits';
import { Routes } from '@/constants/routes';
import { named } from '@/services/analytics/eventTable';
import { logEventMoEngage } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { createPortfolio } from '@/store/portfolio/createPortfolio';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolioDetails } from '@/utils/portfolioDetails';
import { toNewPortfolio } from '@/wealth/catalogue/choice/chosenPortfolio';
import { useRefreshOnboarding } from '@/wealth/create/confirm/useRefreshOnboarding';

/**
 * Creates a flexible cash portfolio and leads on to its funding. The screen stays in the stack: who comes back and
 * presses again is led to the portfolio that is there, and can still open one of another type.
 */
export function useCreateCashPortfolio({ showLoader }: { showLoader: boolean }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const metadata = useAppSelector(getPortfolioMetadata);
  const refreshOnboarding = useRefreshOnboarding();
  const { submit, isSubmitting } = useSubmit();
  const createdIds = useRef(new Map<string, string>());

  const createCashPortfolio = (type: string) => {
    const openAddFunds = () =>
      navigate(Routes.ADD_FUNDS, {
        portfolioId: createdIds.current.get(type),
        previousScreen: Routes.CONFIRM_PORTFOLIO_NATIVE,
        sourceScreen: Routes.TAB_HOME,
        portfolioType: type,
      });
    if (createdIds.current.has(type)) return openAddFunds();

    const body = { ...toNewPortfolio({ type }, metadata), ...NO_DEPOSITS };
    submit<Portfolio>(
      (done, failed) => dispatch(createPortfolio(body, done, failed, undefined, showLoader)),
      {
        lookAt: 'portfolios',
        onDone: ({ id }) => {
          createdIds.current.set(type, String(id));
          refreshOnboarding({ isManaged: false });
          const theme = getPortfolioDetails(metadata, type)?.theme;
          logEventMoEngage('wl_portfolio_created', named({ portfolio_type: theme || type }));
          openAddFunds();
        },
      },
    );
  };
  return { createCashPortfolio, isCreating: isSubmitting };
}
