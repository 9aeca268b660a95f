/*
 * Shows the rebalancing history as a card and opens the full list on a press, which it also logs.
 * Portfolios without any history get no card, nor do custom ones, even if they have been
 * rebalanced.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { logEvent } from '@/services/analytics/logEvent';
import { rawDateToRequiredDateWith } from '@/services/rawDates';
import { getIsCustomPortfolio } from '@/utils/portfolios';
import { sectionClick } from '@/wealth/dashboard/portfolio-details/sections/events';
import type { SectionProps } from '@/wealth/dashboard/portfolio-details/sections/sectionProps';

import { ReblancingHistory } from './ReblancingHistory';

export function RebalancingHistorySection({ portfolio }: SectionProps) {
  const { id, type, theme, rebalanceHistory } = portfolio;
  const { navigate } = useAppNavigation();
  if (!rebalanceHistory?.length || getIsCustomPortfolio(type, theme)) return null;
  // The screen receives the entries unformatted and complete, whereas the card below is given
  // nothing but formatted dates.
  const openHistory = () => {
    navigate(Routes.REBALANCING_HISTORY, {
      portfolioId: id,
      rebalancingHistory: rebalanceHistory,
    });
    logEvent(...sectionClick('rebalance_history_card_click', portfolio));
  };
  return (
    <ReblancingHistory
      history={rebalanceHistory.map(({ date }) => rawDateToRequiredDateWith(date))}
      expandRebalancingHistory={openHistory}
    />
  );
}
