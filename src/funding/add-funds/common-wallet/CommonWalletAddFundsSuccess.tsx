import { FundSuccessModal } from '@/funding/add-funds/method/FundSuccessModal';
import { useTranslations } from '@/localisation/context';

/** Money from the brokerage has arrived in a portfolio. The caller hides it. */
export function CommonWalletAddFundsSuccess({ isVisible = false }: { isVisible?: boolean }) {
  const texts = useTranslations().common_bank_success_popuo;
  return (
    <FundSuccessModal
      isVisible={isVisible}
      caption={texts.title_text}
      message={texts.caption_text}
    />
  );
}
