import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getMonthlyPastValues } from '@/wealth/catalogue/store/selectors';

import { getAverageReturn } from './averageReturn';
import { PromotionCard } from './PromotionCard';

interface CrossSellCardProps {
  type: string;
  onClick: () => void;
}

/** Offers a managed portfolio, with what it earned so far. */
export function CrossSellCard({ type, onClick }: CrossSellCardProps) {
  const { portfolios_tab: texts, general } = useTranslations();
  const { name = '', iconV2 } = useAppSelector((state) =>
    getPortfolioNameAndIconByType(state, type),
  );
  const average = getAverageReturn(useAppSelector(getMonthlyPastValues)?.[type]);
  const cards: Partial<Record<string, { description_text: string; benefits: readonly string[] }>> =
    {
      [PORTFOLIO_TYPES.REITS]: texts.marlo_cross_sell_card,
      [PORTFOLIO_TYPES.GLOBAL]: texts.global_risk_managed_cross_sell_card,
    };
  const card = cards[type] ?? texts.global_equity_100_cross_sell_card;
  return (
    <PromotionCard
      icon={iconV2}
      caption={name}
      description={average && interpolate(card.description_text, { return: average })}
      points={card.benefits}
      ctaText={general.add_portfolio_cta}
      onPress={onClick}
    />
  );
}
