import type { ReactNode } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import { fetchPortfolioDetails } from '@/store/portfolio/thunks';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

/** The frame of the pages that edit a portfolio. */
export function EditPage({ title, children }: { title?: string; children: ReactNode }) {
  const { editHeaderTitle } = useTranslations().editActivePortfolioPopup;
  return (
    <ZUIPageWrapper navigationBarProps={{ title: title ?? editHeaderTitle, showBackButton: true }}>
      {children}
    </ZUIPageWrapper>
  );
}

interface GateProps {
  portfolioId: PortfolioId;
  children: (portfolio: Portfolio) => ReactNode;
}

/** Gives its children the portfolio as the server has it when the edit begins. */
export function FreshPortfolio({ portfolioId, children }: GateProps) {
  const details = useDetails(portfolioId, true);
  return details.data ? children(details.data) : <Waiting {...details} />;
}

/** Gives its children the portfolio that the store holds, and loads it only if there is none. */
export function StoredPortfolio({ portfolioId, children }: GateProps) {
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  const details = useDetails(portfolioId, !portfolio);
  return portfolio ? children(portfolio) : <Waiting {...details} />;
}

function useDetails(portfolioId: PortfolioId, isEnabled: boolean) {
  const dispatch = useAppDispatch();
  return useLoad<Portfolio>(
    (done, failed) => dispatch(fetchPortfolioDetails(portfolioId, done, failed, false)),
    { key: portfolioId, isEnabled },
  );
}

const Waiting = ({ isLoading, retry }: { isLoading: boolean; retry: () => void }) => (
  <EditPage>
    {isLoading ? <Loader style={{ minHeight: 160 }} /> : <LoadFailed onRetry={retry} />}
  </EditPage>
);
