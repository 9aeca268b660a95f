/*
 * Fills the payout card with at most two rows. A payout that is due takes the first, followed by
 * one past payout; if none is due, two past payouts are shown. The same income flag selects the
 * due payout and the label of the past ones.
 */
import { Fragment } from 'react';

import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { SectionCard } from '@/wealth/dashboard/shared/SectionCard';

import { getNextPayout } from './getNextPayout';
import { PortfolioDetailsDividendPayout } from './PortfolioDetailsDividendPayout';
import { PortfolioDetailsDividendQuarterlyPayout } from './PortfolioDetailsDividendQuarterlyPayout';

interface DividendPayoutCardProps extends Pick<
  Portfolio,
  'currency' | 'dividendOption' | 'dividendPayout'
> {
  /** An income portfolio. */
  isRendoPortfolio: boolean;
  expandPayout: () => void;
}

export function DividendPayoutCard({
  currency,
  dividendOption,
  dividendPayout,
  isRendoPortfolio,
  expandPayout,
}: DividendPayoutCardProps) {
  const texts = useTranslations().payoutHistory;
  if (!dividendPayout) return null;
  const next = getNextPayout({ dividendOption, dividendPayout }, isRendoPortfolio);
  // Past payouts are taken from the front of the list, so its order decides which are seen. A
  // divider precedes each row but the first: with a payout due, that includes the past row at
  // index 0. If the list is empty, the due payout stands alone without a divider.
  return (
    <SectionCard title={texts.dividendPayout} onPress={expandPayout}>
      {next && (
        <PortfolioDetailsDividendPayout
          currency={currency}
          nextPayoutAmount={next.amount}
          nextPayoutDate={next.date}
        />
      )}
      {dividendPayout.all.slice(0, next ? 1 : 2).map(({ date, amount }, index) => (
        <Fragment key={index}>
          {(next || index > 0) && <ZUIDivider />}
          <PortfolioDetailsDividendQuarterlyPayout
            isRendoPortfolio={isRendoPortfolio}
            currency={currency}
            nextPayoutAmount={amount}
            nextPayoutDate={date}
          />
        </Fragment>
      ))}
    </SectionCard>
  );
}
