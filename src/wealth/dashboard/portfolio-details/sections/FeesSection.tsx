import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { logEvent } from '@/services/analytics/logEvent';

import { sectionClick } from './events';
import { FeesAccured } from './FeesAccured';
import type { SectionProps } from './sectionProps';
import { useTypeSwitch } from './useTypeSwitch';

export function FeesSection({ portfolio }: SectionProps) {
  const { id, type, currency, mgmtFees } = portfolio;
  const { navigate } = useAppNavigation();
  const isFeeCharged = useTypeSwitch(type, 'isFeeCharged');
  if (!mgmtFees?.length || !isFeeCharged) return null;
  const openFees = () => {
    navigate(Routes.FEES_PAID, { id, currency });
    logEvent(...sectionClick('fees_card_click', portfolio));
  };
  return <FeesAccured currency={currency} mgmtFees={mgmtFees} onPress={openFees} />;
}
