import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { WithdrawalPage } from '@/funding/withdrawals/managed/WithdrawalPage';

import { WithdrawalForm } from './WithdrawalForm';

/** Takes money out of a managed portfolio to a bank account. */
export function WealthFundWithdrawal() {
  const params = useParams(Routes.FUND_WITHDRAWAL);
  return (
    <WithdrawalPage portfolioId={params.id}>
      {(portfolio) => <WithdrawalForm key={portfolio.id} portfolio={portfolio} params={params} />}
    </WithdrawalPage>
  );
}
