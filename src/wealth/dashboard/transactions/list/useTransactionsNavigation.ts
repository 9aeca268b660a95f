import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { GroupedTransaction } from '@/store/portfolio/records';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { LOG_EVENTS } from '@/wealth/dashboard/transactions/events';
import type { TransactionsParams } from '@/wealth/dashboard/transactions/params';

const { ACTIVE_PORTFOLIO, DormantPortfolio } = Routes;

export const isOpenedFromDetails = ({ previousScreen }: TransactionsParams) =>
  previousScreen === ACTIVE_PORTFOLIO || previousScreen === DormantPortfolio;

/** The ways out of the list: into a row, and back, which always leads to the portfolio. */
export function useTransactionsNavigation(params: TransactionsParams) {
  const { navigate, replace, goBack, pop, getState } = useAppNavigation();

  const backToPortfolioDetails = () => {
    const isInStack = getState().routes.some(({ name }) => name === ACTIVE_PORTFOLIO);
    if (isOpenedFromDetails(params)) goBack();
    else (isInStack ? navigate : replace)(ACTIVE_PORTFOLIO, { portfolioId: params.id });
    return true;
  };
  useBackHandler(backToPortfolioDetails);

  const handleNavigation = (row: GroupedTransaction, transactionType: string) => {
    const { type, date: transactionDate, transaction_id: transactionId } = row;
    const opened = { ...params, type, transactionType, transactionDate, transactionId };
    if (row.redirectToPortfolio) {
      // The other portfolio takes the place of this one and its list.
      pop(2);
      navigate(ACTIVE_PORTFOLIO, { ...opened, portfolioId: row.redirectToPortfolio });
    } else {
      navigate(
        row.showTransferTimeline ? Routes.TRANSFER_TIMELINE : Routes.TRANSACTION_DETAILS,
        opened,
      );
    }
    logAnalytics(LOG_EVENTS.viewMoreClickEvent(transactionType));
  };

  return { backToPortfolioDetails, handleNavigation };
}
