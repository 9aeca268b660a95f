import { FundSuccessModal } from '@/funding/add-funds/method/FundSuccessModal';
import { useTranslations } from '@/localisation/context';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

/** Money from the brokerage has arrived in a portfolio. The caller hides it. */
export function CommonWalletAddFundsSuccess({
  isVisible = false,
  portfolioType,
}: {
  isVisible?: boolean;
  portfolioType?: string;
}) {
  const texts = useTranslations().common_bank_success_popuo;
  return (
    <FundSuccessModal
      isVisible={isVisible}
      caption={texts.title_text}
      message={getIsGuaranteedPortfolio(portfolioType) ? texts.lock_in_text : texts.caption_text}
    />
  );
}
