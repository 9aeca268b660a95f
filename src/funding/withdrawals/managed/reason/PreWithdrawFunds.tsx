import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { WithdrawalPage } from '@/funding/withdrawals/managed/WithdrawalPage';

import { ReasonForm } from './ReasonForm';

/** Asks why money is taken out of a managed portfolio, before the form for it opens. */
export function PreWithdrawFunds() {
  const { portfolioId, ...road } = useParams(Routes.PRE_WITHDRAW_FUNDS);
  return (
    <WithdrawalPage portfolioId={portfolioId}>
      {(portfolio) => <ReasonForm key={portfolio.id} portfolio={portfolio} {...road} />}
    </WithdrawalPage>
  );
}
