import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { logEvent } from '@/services/analytics/logEvent';

import { CashRebatesCard } from './CashRebatesCard';
import { sectionClick } from './events';
import type { SectionProps } from './sectionProps';

export function RebatesSection({ portfolio }: SectionProps) {
  const { id, currency, cashRebates, totalCashRebate } = portfolio;
  const { navigate } = useAppNavigation();
  if (!cashRebates?.length || !totalCashRebate) return null;
  const openRebates = () => {
    navigate(Routes.CASH_REBATES, { portfolioId: id });
    logEvent(...sectionClick('rebates_card_click', portfolio));
  };
  return (
    <CashRebatesCard currency={currency} totalCashRebate={totalCashRebate} onPress={openRebates} />
  );
}
