import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { formatFigure } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { logEvent } from '@/services/analytics/logEvent';
import { getIsDadoriVadiPortfolio } from '@/utils/portfolios';
import { SectionCard, SectionRow } from '@/wealth/dashboard/shared/SectionCard';

import { sectionClick } from './events';
import type { SectionProps } from './sectionProps';

/** What the holdings have paid into the portfolio. The partner's fund has a card of its own. */
export function DividendsSection({ portfolio }: SectionProps) {
  const { currency, template, dividendsBySecurity, totalDividend } = portfolio;
  const { navigate } = useAppNavigation();
  const texts = useTranslations().portfoliosDetailsActive;
  if (!dividendsBySecurity?.length || !totalDividend || getIsDadoriVadiPortfolio(template))
    return null;
  const openDividends = () => {
    navigate(Routes.DIVIDENDS, { currency, dividendsBySecurity, totalDividend });
    logEvent(...sectionClick('dividends_card_click', portfolio));
  };
  return (
    <SectionCard title={texts.dividendRoutingLable} onPress={openDividends}>
      <SectionRow
        label={texts.dividendsReceived}
        value={getCurrencySign(currency) + formatFigure(totalDividend)}
      />
    </SectionCard>
  );
}
