import { useActTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface TransferLaterPopupProps {
  isVisible: boolean;
  onDismiss: () => void;
  onProceed: () => void;
}

export function TransferLaterPopup({ isVisible, onDismiss, onProceed }: TransferLaterPopupProps) {
  const styles = useStyles();
  const texts = useActTranslations().add_funds_screen.transfer_later_modal;
  const proceed = () => {
    onDismiss();
    onProceed();
  };
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={texts.modal_title}
      showCloseBtn={false}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.message}>
        {texts.message_text}
      </ZUITextView>
      <ZUIButton uppercase size="large" onPress={proceed}>
        {texts.proceed_cta}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  message: { marginTop: spacing.s2, marginBottom: spacing.s6 },
}));
