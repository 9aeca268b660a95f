import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface SRSDepositPopupProps {
  isVisible: boolean;
  onDismiss: () => void;
  onProceed: () => void;
}

/** Says how money gets from an SRS account into a portfolio. */
export function SRSDepositPopup({ onProceed, ...sheet }: SRSDepositPopupProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().grouped_portfolio_details_screen.srs_deposit_modal;
  return (
    <ZUIBottomSheetModal {...sheet} title={texts.caption_text} showCloseBtn>
      <ZUITextView variant="Body2-Reg">{texts.description_text}</ZUITextView>
      <ZUIButton
        uppercase
        textVariant="Label2-Wide"
        containerStyle={{ marginTop: spacing.s6 }}
        onPress={onProceed}
      >
        {texts.proceed_cta}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}
