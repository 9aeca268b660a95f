import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { PromotionCard } from './PromotionCard';

interface CashCrossSellProps {
  /** Percent a year; nothing while it isn't known. */
  plovaYield: number | undefined;
  portfolioType: string;
  onClick: () => void;
}

/** Offers a flexible cash portfolio. */
export function CashCrossSell({ plovaYield, portfolioType, onClick }: CashCrossSellProps) {
  const texts = useTranslations().portfolios_tab.plova_cross_sell_card;
  const { name = '', iconV2 } = useAppSelector((state) =>
    getPortfolioNameAndIconByType(state, portfolioType),
  );
  return (
    <PromotionCard
      icon={iconV2}
      caption={name}
      description={
        plovaYield !== undefined && (
          <Interpolate
            str={texts.description_text}
            values={{ plovaYield }}
            components={{ component: <ZUITextView variant="Sub2-Semi" color="GR02" /> }}
          />
        )
      }
      ctaText={texts.create_portfolio_cta}
      onPress={onClick}
    />
  );
}
