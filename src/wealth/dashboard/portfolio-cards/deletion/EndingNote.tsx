import { useStoreLoad } from '@/app/request/useStoreLoad';
import { getPrtfStandingInstructionList } from '@/funding/recurring/store/standingInstructionsSelectors';
import { useTranslations } from '@/localisation/context';
import { useDescribeTerms } from '@/shared/funding/useDescribeTerms';
import { useDescribeTransfers } from '@/shared/funding/useDescribeTransfers';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppSelector } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

/**
 * What else ends with a portfolio that is deleted: its recurring transfers, and payouts of terms. Money that its owner has
 * sent brings it back.
 */
export function EndingNote({ portfolio }: { portfolio: Portfolio }) {
  const { spacing } = useTheme();
  const texts = useTranslations().grouped_portfolio_details_screen.delete_portfolio_modal;
  const describeTransfers = useDescribeTransfers();
  const transfers = useAppSelector((state) => getPrtfStandingInstructionList(state, portfolio.id));
  const { hasFailed } = useStoreLoad(getStandingInstructionDetails());
  const termsText = useDescribeTerms('transferToPortfolioId', portfolio.id);
  const hasTransfers = hasFailed || transfers.length > 0;
  // Money of the retirement scheme is only collected, and that ends.
  const isSent = portfolio.isTransferInProgress && portfolio.fundSource !== FundSource.SRS;
  if (!isSent && !termsText && !hasTransfers) return null;
  return (
    <ZUITextView variant="Body2-Reg" style={{ marginTop: spacing.s3 }}>
      {[
        isSent && texts.sent_text,
        termsText,
        hasTransfers && describeTransfers(texts.ending_text, transfers),
      ]
        .filter(Boolean)
        .join('\n')}
    </ZUITextView>
  );
}
