import type { ReactNode } from 'react';

import { useFreshMoney } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ProductEnum } from '@/constants/products';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import { loadPortfolio } from '@/store/portfolio/thunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';
import { PortfolioScreenWrapper } from '@/ui/wrappers/wealth/PortfolioScreenWrapper';

import { useTransferTargets } from './useTransferTargets';

interface TransferPageProps {
  title: string;
  portfolioId: PortfolioId | null | undefined;
  /** More is on its way that the form begins with. */
  isLoading?: boolean;
  /** That has failed. */
  onRetry?: () => void;
  children: (portfolio: Portfolio) => ReactNode;
}

/** Gives its children the portfolio that money is taken out of, with what it is worth now on its way. */
export function TransferPage({
  title,
  portfolioId,
  isLoading = false,
  onRetry,
  children,
}: TransferPageProps) {
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  const details = useStoreLoad(loadPortfolio(portfolioId ?? ''), {
    key: portfolioId,
    isEnabled: Boolean(portfolioId),
  });
  useFreshMoney(portfolioId);
  const targets = useTransferTargets();
  if (portfolio && !targets.isLoading && !isLoading)
    // No link opens it, so it leads back like any other screen: the wrapper isn't told the portfolio.
    return <PortfolioScreenWrapper useView>{children(portfolio)}</PortfolioScreenWrapper>;
  const retry = onRetry ?? (details.hasFailed || !portfolioId ? details.retry : undefined);
  return (
    <PageWrapper product={ProductEnum.WEALTH} title={title}>
      {retry ? <LoadFailed onRetry={retry} /> : <Loader />}
    </PageWrapper>
  );
}
