import { canLockIn, LockInButton } from '@/shared/portfolios/LockInButton';

import type { PortfolioCardProps } from './cardProps';
import { GuaranteedCard } from './guaranteed/GuaranteedCard';

/** A fixed-term cash portfolio in a list. */
export function GuaranteedPortfolioCard(card: PortfolioCardProps) {
  const { portfolio } = card;
  return (
    <GuaranteedCard
      {...card}
      kidsFrame="inside"
      lockIn={canLockIn(portfolio) && <LockInButton size="medium" portfolio={portfolio} />}
    />
  );
}
