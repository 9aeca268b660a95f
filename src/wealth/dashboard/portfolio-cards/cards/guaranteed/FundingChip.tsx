/*
 * Draws the chip that GuaranteedCard puts in its footer while the money is awaited or its deposit
 * is confirmed. Text and tone hang on one flag, so they can't disagree, while the test ID depends
 * on the plan alone.
 */
import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { getTermState } from '@/store/portfolio/term';
import { StatusChip } from '@/wealth/dashboard/portfolio-cards/cards/StatusChip';
import { useFundingState } from '@/wealth/dashboard/portfolio-cards/cards/useFundingState';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';

/** A guaranteed portfolio whose money hasn't arrived. */
export function FundingChip({ portfolio }: { portfolio: Portfolio }) {
  const texts = useTranslations().grouped_portfolio_details_screen;
  const { isInPlan } = useFundingState(portfolio);
  // Being in a plan outweighs the term's state: with DEPOSIT_CONFIRM and isInPlan true, the chip
  // still reads as waiting for funds.
  const isConfirmed =
    !isInPlan && getTermState(portfolio) === GuaranteedPortfolioStates.DEPOSIT_CONFIRM;
  return (
    <StatusChip
      text={isConfirmed ? texts.deposit_confirmation_text : texts.waiting_for_funds_text}
      tone={isConfirmed ? 'settled' : 'waiting'}
      testID={isInPlan ? ids.TP_WAITING_FUNDS : ids.WAITING_FUNDS}
    />
  );
}
