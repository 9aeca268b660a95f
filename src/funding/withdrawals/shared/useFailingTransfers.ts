import { useStoreLoad } from '@/app/request/useStoreLoad';
import { isTransferSource } from '@/funding/recurring/instructions/portfolioOptions';
import { useDescribeTransfers } from '@/funding/recurring/instructions/useDescribeTransfers';
import { getInstructionsFromPortfolio } from '@/funding/recurring/store/standingInstructionsSelectors';
import { useLocale } from '@/localisation/context';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';

/** What emptying the portfolio does to the recurring transfers that it pays for, if there are any. */
export function useFailingTransfers({ id, type }: Portfolio) {
  const { appCountry, strings } = useLocale();
  const describeTransfers = useDescribeTransfers();
  const transfers = useAppSelector((state) => getInstructionsFromPortfolio(state, id));
  const { hasFailed } = useStoreLoad(getStandingInstructionDetails(), {
    key: id,
    isEnabled: isTransferSource(type, appCountry),
  });
  return hasFailed || transfers.length > 0
    ? describeTransfers(strings.withdraw_funds_screen.failing_transfers_text, transfers)
    : undefined;
}
