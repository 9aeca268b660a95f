import { useStoreLoad } from '@/app/request/useStoreLoad';
import { getPrtfStandingInstructionList } from '@/funding/recurring/store/standingInstructionsSelectors';
import { useTranslations } from '@/localisation/context';
import { useDescribeTerms } from '@/shared/funding/useDescribeTerms';
import { useDescribeTransfers } from '@/shared/funding/useDescribeTransfers';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppSelector } from '@/store/hooks';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

/** What else ends with a portfolio that is deleted: its recurring transfers, and payouts of terms. */
export function EndingNote({ portfolioId }: { portfolioId: number }) {
  const { spacing } = useTheme();
  const texts = useTranslations().grouped_portfolio_details_screen.delete_portfolio_modal;
  const describeTransfers = useDescribeTransfers();
  const transfers = useAppSelector((state) => getPrtfStandingInstructionList(state, portfolioId));
  const { hasFailed } = useStoreLoad(getStandingInstructionDetails());
  const termsText = useDescribeTerms('transferToPortfolioId', portfolioId);
  const hasTransfers = hasFailed || transfers.length > 0;
  if (!termsText && !hasTransfers) return null;
  return (
    <ZUITextView variant="Body2-Reg" style={{ marginTop: spacing.s3 }}>
      {[termsText, hasTransfers && describeTransfers(texts.ending_text, transfers)]
        .filter(Boolean)
        .join('\n')}
    </ZUITextView>
  );
}
