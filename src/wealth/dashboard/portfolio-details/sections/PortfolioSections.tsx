import { CashCompositionSection } from './composition/CashCompositionSection';
import { Composition } from './composition/Composition';
import { DividendsSection } from './DividendsSection';
import { FeesSection } from './FeesSection';
import { DividendPayoutSection } from './payout/DividendPayoutSection';
import { RebalancingCard } from './rebalancing/RebalancingCard';
import { RebalancingHistorySection } from './rebalancing/RebalancingHistorySection';
import { RebatesSection } from './RebatesSection';
import type { CompositionSectionProps } from './sectionProps';
import { TransactionsSections } from './TransactionsSections';

interface PortfolioSectionsProps extends CompositionSectionProps {
  /** Not every account pays a fee on flexible cash. */
  showFeesPaidCard: boolean;
}

/** The cards that lead to a portfolio's own screens. Each knows whether it has anything to show. */
export function PortfolioSections({
  portfolio,
  sourceScreen,
  showFeesPaidCard,
}: PortfolioSectionsProps) {
  return (
    <>
      <RebalancingCard portfolio={portfolio} />
      <Composition portfolio={portfolio} sourceScreen={sourceScreen} />
      <CashCompositionSection portfolio={portfolio} sourceScreen={sourceScreen} />
      <DividendPayoutSection portfolio={portfolio} />
      <DividendsSection portfolio={portfolio} />
      <TransactionsSections portfolio={portfolio} />
      <RebalancingHistorySection portfolio={portfolio} />
      <RebatesSection portfolio={portfolio} />
      {showFeesPaidCard && <FeesSection portfolio={portfolio} />}
    </>
  );
}
