import { useTranslations } from '@/localisation/context';
import type { ReceiptFacts } from '@/ui/surfaces/Receipt';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

import { FundSuccessModal } from './FundSuccessModal';

interface CommonWalletAddFundsSuccessProps extends ReceiptFacts {
  isVisible?: boolean;
  portfolioType?: string;
  onDone: () => void;
}

/** Money from the brokerage has arrived in a portfolio. The caller hides it. */
export function CommonWalletAddFundsSuccess({
  isVisible = false,
  portfolioType,
  ...receipt
}: CommonWalletAddFundsSuccessProps) {
  const texts = useTranslations().common_bank_success_popuo;
  return (
    <FundSuccessModal
      {...receipt}
      isVisible={isVisible}
      caption={texts.title_text}
      message={getIsGuaranteedPortfolio(portfolioType) ? texts.lock_in_text : texts.caption_text}
    />
  );
}
