import { PortfolioStatusEnum } from '@/store/portfolio/constants';

import { CardFigures } from './CardFigures';
import { CardFrame } from './CardFrame';
import type { PortfolioCardProps } from './cardProps';
import { DormantFigures } from './DormantFigures';
import { PortfolioStatusRow } from './PortfolioStatusRow';

/** A managed or flexible cash portfolio in a list. */
export function PortfolioCard(card: PortfolioCardProps) {
  const { portfolio } = card;
  if (portfolio.status === PortfolioStatusEnum.INACTIVE)
    return (
      <CardFrame
        {...card}
        renderFooter={(addFunds) => (
          <PortfolioStatusRow
            portfolio={portfolio}
            showAddFund={Boolean(addFunds)}
            onAddFunds={addFunds}
          />
        )}
      />
    );
  const Figures = portfolio.status === PortfolioStatusEnum.DORMANT ? DormantFigures : CardFigures;
  return (
    <CardFrame {...card}>
      <Figures portfolio={portfolio} />
    </CardFrame>
  );
}
