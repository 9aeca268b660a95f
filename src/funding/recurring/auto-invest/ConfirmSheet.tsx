/*
 * Draws a bottom sheet with a question, a confirm button and a cancel button. It keeps no state of
 * its own: the caller opens and closes it through isVisible, hears the answer through the two
 * callbacks and reports progress through isBusy.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ConfirmSheetProps {
  isVisible: boolean;
  title: string;
  text: string;
  confirmText: string;
  /**
   * Gives the confirm button its critical look, as for a delete.
   */
  isDestructive?: boolean;
  /**
   * Withholds onDismiss from the sheet and disables the cancel button. The caller has to clear it
   * after a failure as well, or the customer is left with a sheet that neither way closes.
   */
  isBusy?: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
  testID?: string;
  confirmTestID: string;
  cancelTestID: string;
}

/** Asks before an auto-investment changes. While the answer is under way it can't be closed. */
export function ConfirmSheet({
  isVisible,
  title,
  text,
  confirmText,
  isDestructive = false,
  isBusy = false,
  onConfirm,
  onDismiss,
  testID,
  confirmTestID,
  cancelTestID,
}: ConfirmSheetProps) {
  const styles = useStyles();
  const { recurring } = useTranslations();
  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      title={title}
      testID={testID}
      onDismiss={isBusy ? undefined : onDismiss}
    >
      <TextView color="materialOnSurfaceVariant">{text}</TextView>
      <View style={styles.buttons}>
        <ZelButton
          type={isDestructive ? 'critical' : 'primary'}
          showLoader={isBusy}
          testID={confirmTestID}
          onPress={onConfirm}
        >
          {confirmText}
        </ZelButton>
        <ZelButton variant="secondary" disabled={isBusy} testID={cancelTestID} onPress={onDismiss}>
          {recurring.cancel}
        </ZelButton>
      </View>
    </ZelBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { gap: spacing.s2, marginTop: spacing.s6 },
}));
