/*
 * Chooses between the monthly and the quarterly label, and keeps the flag for that choice out of
 * PayoutRow's props.
 */
import { useTranslations } from '@/localisation/context';

import { type PayoutProps, PayoutRow } from './PayoutRow';

/** A payout that was made. */
export function PortfolioDetailsDividendQuarterlyPayout({
  isRendoPortfolio,
  ...payout
}: PayoutProps & { isRendoPortfolio: boolean }) {
  const texts = useTranslations().payoutHistory;
  return (
    <PayoutRow label={isRendoPortfolio ? texts.monthlyPayout : texts.quarterlyPayout} {...payout} />
  );
}
