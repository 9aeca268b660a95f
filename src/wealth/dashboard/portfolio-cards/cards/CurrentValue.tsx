import type { GroupedPortfolio } from '@/store/portfolio/records';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';
import { PortfolioValue } from '@/wealth/dashboard/shared/PortfolioValue';

import { useCardTitles } from './useCardTitles';

export function CurrentValue({ portfolio }: { portfolio: GroupedPortfolio }) {
  const titles = useCardTitles();
  return (
    <PortfolioValue
      caption={titles.currentValue}
      amount={portfolio.currentValue.value}
      currency={portfolio.currency}
      showInSameColor
      labelTestID={ids.CURRENT_VALUE_CAPTION}
      amountTestID={ids.CURRENT_VALUE_AMOUNT}
    />
  );
}
