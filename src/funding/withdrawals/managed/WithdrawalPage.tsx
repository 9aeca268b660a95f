import type { ReactNode } from 'react';

import { useFreshMoney } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import { loadPortfolio } from '@/store/portfolio/thunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

interface WithdrawalPageProps {
  portfolioId: PortfolioId | null | undefined;
  children: (portfolio: Portfolio) => ReactNode;
}

/** Gives its children the portfolio that money is taken out of, with what it is worth now on its way. */
export function WithdrawalPage({ portfolioId, children }: WithdrawalPageProps) {
  const { title } = useTranslations().preWithdrawalFunds;
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  const { hasFailed, retry } = useStoreLoad(loadPortfolio(portfolioId ?? ''), {
    key: portfolioId,
    isEnabled: Boolean(portfolioId),
  });
  useFreshMoney(portfolioId);
  const missing = hasFailed || !portfolioId ? <LoadFailed onRetry={retry} /> : <Loader />;
  return (
    <PageWrapper product={ProductEnum.WEALTH} title={title}>
      {portfolio ? children(portfolio) : missing}
    </PageWrapper>
  );
}
