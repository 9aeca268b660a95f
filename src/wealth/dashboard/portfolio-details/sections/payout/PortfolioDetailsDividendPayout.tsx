/*
 * Adds the label for a due payout and leaves formatting and layout to PayoutRow.
 */
import { useTranslations } from '@/localisation/context';

import { type PayoutProps, PayoutRow } from './PayoutRow';

/** The payout to come. */
export function PortfolioDetailsDividendPayout(payout: PayoutProps) {
  const texts = useTranslations().payoutHistory;
  return <PayoutRow label={texts.nextPayout} {...payout} />;
}
