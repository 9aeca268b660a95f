import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { formatAmountValue, getCurrencySymbol } from '@/localisation/amounts';
import type { Portfolio } from '@/store/portfolio/records';

import { DeletePortfolioPopup } from './DeletePortfolioPopup';
import { type DeletionObstacle, getReceivedDeposit } from './deletionObstacle';

interface DepositObstaclePopupsProps {
  portfolio: Portfolio;
  shown: DeletionObstacle | undefined;
  onClose: () => void;
}

/** Says that money is on its way into the portfolio that was to be deleted. */
export function DepositObstaclePopups({ portfolio, shown, onClose }: DepositObstaclePopupsProps) {
  const { navigate } = useAppNavigation();
  const deposit = getReceivedDeposit(portfolio);
  return (
    <>
      <DeletePortfolioPopup
        type="RECIEVED"
        visible={shown === 'received'}
        values={{
          currency: getCurrencySymbol(deposit?.currency),
          totalAmount: formatAmountValue(deposit?.amount),
          method: deposit?.from,
        }}
        onSubmit={onClose}
        onDismiss={onClose}
      />
      <DeletePortfolioPopup
        type="PROGRESS"
        visible={shown === 'inPlan'}
        onDismiss={onClose}
        onSubmit={() => {
          onClose();
          navigate(Routes.EDIT_TRANSFER_PLAN, { sourceScreen: Routes.TAB_PORTFOLIOS });
        }}
      />
    </>
  );
}
