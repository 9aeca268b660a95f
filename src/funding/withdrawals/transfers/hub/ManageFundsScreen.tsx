import { useParams } from '@/app/navigation/useParams';
import { useFreshMoney } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTransferTargets } from '@/funding/withdrawals/transfers/useTransferTargets';
import { useTranslations } from '@/localisation/context';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { getIsPortfoliosInfoFetched } from '@/store/ui/selectors';
import { loadPortfolios } from '@/store/user/accountThunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { _ManageFunds } from './_ManageFunds';
import { ManageFunds } from './ManageFunds';

/** The funds hub. A link may name a portfolio that isn't the customer's: then it asks for one of theirs. */
export function ManageFundsScreen() {
  const { portfolioId, sourceScreen } = useParams(Routes.MANAGE_FUNDS);
  const { title } = useTranslations().manageFunds;
  const { isEnabled } = useFeatureToggle();
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  const isFetched = useAppSelector(getIsPortfoliosInfoFetched);
  const { isLoading, hasFailed, retry } = useStoreLoad(loadPortfolios(), {
    isEnabled: !isFetched && !portfolio,
  });
  useFreshMoney(portfolioId);
  useTransferTargets();

  if (isLoading || hasFailed)
    return (
      <PageWrapper product={ProductEnum.WEALTH} title={title}>
        {hasFailed ? <LoadFailed onRetry={retry} /> : <Loader />}
      </PageWrapper>
    );
  if (portfolio && !isEnabled('transferPlan'))
    return <_ManageFunds key={portfolio.id} portfolio={portfolio} sourceScreen={sourceScreen} />;
  return <ManageFunds key={portfolio?.id} portfolio={portfolio} sourceScreen={sourceScreen} />;
}
