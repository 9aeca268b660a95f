import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const PayoutConfirmationPopupTestIds = addPackage({
  CANCEL_BUTTON: 'payout_confirmation_cancel_button',
  SUBMIT_BUTTON: 'payout_confirmation_submit_button',
});

interface ConfirmationPopupProps {
  showConfirmModal: boolean;
  title: string;
  messageText: string;
  onClose: () => void;
  onSubmit: () => void;
  testID?: string;
}

/** Says what a switch means before it is made. */
export function ConfirmationPopup({
  showConfirmModal,
  title,
  messageText,
  onClose,
  onSubmit,
  testID,
}: ConfirmationPopupProps) {
  const styles = useStyles();
  const texts = useTranslations().confirmationPopup;
  const button = { uppercase: true, size: 'medium', containerStyle: styles.button } as const;
  return (
    <ZUIBottomSheet
      isVisible={showConfirmModal}
      title={title}
      showCloseBtn={false}
      testID={testID}
      onDismiss={onClose}
    >
      <ZUITextView variant="Body2-Reg">{messageText}</ZUITextView>
      <View style={styles.buttons}>
        <ZUIButton
          {...button}
          variant="outlined"
          testID={PayoutConfirmationPopupTestIds.CANCEL_BUTTON}
          onPress={onClose}
        >
          {texts.cancel}
        </ZUIButton>
        <ZUIButton
          {...button}
          testID={PayoutConfirmationPopupTestIds.SUBMIT_BUTTON}
          onPress={onSubmit}
        >
          {texts.change}
        </ZUIButton>
      </View>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { flexDirection: 'row', gap: spacing.s3, marginTop: spacing.s6 },
  button: { flex: 1 },
}));
