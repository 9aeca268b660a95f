import { useTranslations } from '@/localisation/context';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { SectionCard } from '@/wealth/dashboard/shared/SectionCard';

import type { ChangingSectionProps } from './sectionProps';

/** Whether a portfolio's dividends are paid out or reinvested. */
export function DividendOptionSection({ portfolio }: ChangingSectionProps) {
  const texts = useTranslations().portfolio_details_screen.dividend_option;
  if (!portfolio.dividendOption || portfolio.status === PortfolioStatusEnum.DORMANT) return null;
  return (
    <SectionCard title={texts.title_text}>
      <ZUITextView variant="Body2-Reg">{texts[portfolio.dividendOption]}</ZUITextView>
    </SectionCard>
  );
}
