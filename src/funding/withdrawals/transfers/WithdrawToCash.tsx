import { getPortfolioLabels } from '@/app/init/store/selectors';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { FundSuccessModal } from '@/shared/common-wallet/FundSuccessModal';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsPortfoliosInfoFetched } from '@/store/ui/selectors';
import { loadPortfolios } from '@/store/user/accountThunks';
import { useGetGuaranteedTransferPortfolios } from '@/wealth/guaranteed-cash/guaranteed/useGetGuaranteedTransferPortfolios';

import { TransferFundsForm } from './form/TransferFundsForm';
import { TransferPage } from './TransferPage';
import { useTransfer } from './useTransfer';

/** Moves money out of an investment portfolio into a cash portfolio, which is made for it where there is none. */
export function WithdrawToCash() {
  const { portfolioId } = useParams(Routes.WITHDRAW_TO_CASH);
  const title = useTranslations().forms.labels.manage_funds.withdraw_to_plova_text;
  // Without the whole list a second cash portfolio would be made.
  const isListed = useAppSelector(getIsPortfoliosInfoFetched);
  const list = useStoreLoad(loadPortfolios(), { isEnabled: !isListed });
  return (
    <TransferPage
      title={title}
      portfolioId={portfolioId}
      isLoading={!isListed}
      onRetry={list.hasFailed ? list.retry : undefined}
    >
      {(portfolio) => <Withdrawal key={portfolio.id} title={title} portfolio={portfolio} />}
    </TransferPage>
  );
}

function Withdrawal({ title, portfolio }: { title: string; portfolio: Portfolio }) {
  const portfolioLabels = useAppSelector(getPortfolioLabels);
  const portfolios = useGetGuaranteedTransferPortfolios({
    sourcePortfolioId: portfolio.id,
    isCashTransfer: true,
  });
  const { transfer, isSubmitting, success, goBack } = useTransfer(portfolio, {
    kind: 'withdraw_to_cash',
    trace: SENTRY_TRANSACTIONS.WEALTH_WITHDRAW_TO_CASH,
    previousScreen: Routes.WITHDRAW_TO_CASH,
  });
  return (
    <>
      <TransferFundsForm
        isCashTransfer
        title={title}
        portfolio={portfolio}
        portfolios={portfolios}
        portfolioLabels={portfolioLabels}
        showLoader={isSubmitting}
        onBackPress={goBack}
        onFormSubmit={transfer}
      />
      <FundSuccessModal {...success} />
    </>
  );
}
