import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { URLS_KEYS } from '@/constants/urlKeys';
import { Check } from '@/forms-charts/icons/Check';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ic_free_quick_withdrawal, ic_stable_returns } from '@/wealth/catalogue/landing/cashIcons';
import { LearnMore } from '@/wealth/catalogue/landing/LearnMore';
import {
  ic_accrual_of_returns,
  ic_fee_rebates,
  ic_noMin,
  ic_trailer_free_rebates,
} from '@/wealth/catalogue/usp-icons/uspIcons';
import { FeatureTiles, type Tile } from '@/wealth/create/summary/cards/FeatureTiles';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { useSellingPoints } from '@/wealth/information/popup/shared/useSellingPoints';

import { Heading } from './Heading';
import { Points } from './Points';

interface CashHeaderProps {
  portfolioType: string;
  showTitle: boolean;
}

/** What a cash portfolio is good for. A type without tiles lists its selling points. */
export function CashHeader({ portfolioType, showTitle }: CashHeaderProps) {
  const { portfolioData, portfolioCash } = useTranslations();
  const texts = portfolioData.cashPage;
  const points = useSellingPoints(portfolioType).map(({ text }) => text);
  const noLockup = { icon: ic_trailer_free_rebates, text: texts.no_lockup_text };
  const tilesByType: Partial<Record<string, Tile[]>> = {
    [T.PLOVA_HK_USD]: [
      noLockup,
      {
        icon: ic_stable_returns,
        text: texts.stable_returns_text,
        description: (
          <Interpolate
            str={texts.stable_returns_description_text}
            components={{
              learnMoreComponent: <LearnMore header="" url={URLS_KEYS.FUNDS_IN_HKD_OR_USD} />,
            }}
          />
        ),
      },
      { icon: ic_accrual_of_returns, text: texts.maximum_return_text },
      { icon: ic_fee_rebates, text: texts.trailer_fee_rebate_text },
    ],
    [T.CASH]: [
      noLockup,
      { icon: ic_noMin, text: texts.noMinBalance },
      { icon: ic_free_quick_withdrawal, text: texts.free_quick_withdrawals_text },
      { icon: ic_fee_rebates, text: texts.trailerFree },
    ],
  };
  const tiles = tilesByType[portfolioType];
  return (
    <Heading title={showTitle ? texts.pageTitle : undefined}>
      <SummaryText>{portfolioCash.pageSubText}</SummaryText>
      {tiles ? <FeatureTiles tiles={tiles} /> : <Points icon={Check} texts={points} />}
    </Heading>
  );
}
