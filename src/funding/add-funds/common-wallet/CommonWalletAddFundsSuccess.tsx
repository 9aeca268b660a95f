import { useTranslations } from '@/localisation/context';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { useTheme } from '@/ui/theme/useTheme';

/** Money from the brokerage has arrived in a portfolio. The caller hides it. */
export function CommonWalletAddFundsSuccess({ isVisible = false }: { isVisible?: boolean }) {
  const { colors } = useTheme();
  const texts = useTranslations().common_bank_success_popuo;
  return (
    <FullScreenSuccessModal
      isVisible={isVisible}
      statusBarColor={colors.G01}
      caption={texts.title_text}
      subCaption={texts.caption_text}
      subCaptionVariant="Body2-Reg"
    />
  );
}
