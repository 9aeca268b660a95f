import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface PlovaDisclaimerProps {
  visible: boolean;
  onDismiss: () => void;
}

/** What a projected return is worth. */
export function PlovaDisclaimer({ visible, onDismiss }: PlovaDisclaimerProps) {
  const styles = useStyles();
  const texts = useTranslations().manage_funds_screen.plova_disclaimer_modal;
  return (
    <ZUIBottomSheetModal isVisible={visible} title={texts.caption} onDismiss={onDismiss}>
      <ZUITextView variant="Body2-Reg">{texts.description_text}</ZUITextView>
      <ZUIButton uppercase containerStyle={styles.button} onPress={onDismiss}>
        {texts.cta}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ button: { marginTop: spacing.s6 } }));
