import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { canLockIn } from '@/shared/portfolios/LockInButton';

import type { PortfolioCardProps } from './cardProps';
import { GuaranteedCard } from './guaranteed/GuaranteedCard';
import { getMaturityPeriod } from './guaranteed/maturityPeriod';
import { PortfolioLockInNudge } from './guaranteed/PortfolioLockInNudge';

/** A fixed-term cash portfolio in a list, for accounts without the newer look. */
export function GuaranteedPortfolioCardLegacy(card: PortfolioCardProps) {
  const { navigate } = useAppNavigation();
  const { portfolio } = card;
  const { id, type, status } = portfolio;
  const lockIn = () => {
    logEvent(
      'portfolio_group_button_clicks',
      'inactive_portfolio_card_lock_in_click',
      numbered(type, status, id),
      'Lock in on inactive card on portfolio group dashboard details screen',
    );
    navigate(Routes.FD_LOCKIN_CONFIRMATION, { portfolioId: id });
  };
  return (
    <GuaranteedCard
      {...card}
      kidsFrame="tab"
      lockIn={
        <PortfolioLockInNudge
          maturityPeriod={getMaturityPeriod(portfolio)}
          rate={portfolio.guaranteedPortfolioDetails?.lockInRate}
          isDisabled={!canLockIn(portfolio)}
          onPress={lockIn}
        />
      }
    />
  );
}
