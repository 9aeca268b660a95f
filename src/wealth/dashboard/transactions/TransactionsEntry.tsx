/*
 * Connects the transactions card to navigation and analytics for one portfolio. Pressing the card
 * opens the full list and then logs the click, both from the same params object.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';

import { cardClickEvent } from './events';
import { GroupedTransactionsCard } from './GroupedTransactionsCard';

/** The card of the latest transactions, leading to all of them. */
export function TransactionsEntry({ portfolio }: { portfolio: Portfolio }) {
  const { navigate } = useAppNavigation();
  const { id, currency, type, status } = portfolio;
  const openAll = () => {
    // Any status other than ACTIVE counts as dormant when the previous screen is named.
    const isActive = status === PortfolioStatusEnum.ACTIVE;
    const previousScreen = isActive ? Routes.ACTIVE_PORTFOLIO : Routes.DormantPortfolio;
    // One object serves both calls, so a field changed here changes the route's params and the
    // logged event alike.
    const params = { id, currency, type, status, previousScreen };
    navigate(Routes.TRANSACTIONS, params);
    logAnalytics(cardClickEvent(params));
  };
  return (
    <GroupedTransactionsCard currency={currency} portfolioId={id} onExpandTransactions={openAll} />
  );
}
