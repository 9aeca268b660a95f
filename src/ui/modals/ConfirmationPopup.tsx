import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/ui/press/AppButton';
import { TextButton } from '@/ui/press/TextButton';
import { spacing } from '@/ui/theme/appTheme';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';

import { Modal } from './Modal';

interface ConfirmationPopupProps {
  modalVisible?: boolean;
  modalTheme?: AppSupportedThemes;
  testID?: string;
  children?: ReactNode;
  submitText?: string;
  submitTestID?: string;
  onSubmit?: () => void;
  isDisabledSubmitButton?: boolean;
  dismissText?: string;
  onDismiss?: () => void;
}

/** A question of the older screens with two answers side by side. Only they close it. */
export function ConfirmationPopup({
  modalVisible = false,
  modalTheme = 'dark',
  testID,
  children,
  submitText,
  submitTestID,
  onSubmit,
  isDisabledSubmitButton = false,
  dismissText = '',
  onDismiss,
}: ConfirmationPopupProps) {
  return (
    <Modal visible={modalVisible} modalTheme={modalTheme} testID={testID}>
      <Modal.Body>
        <View style={styles.body}>{children}</View>
      </Modal.Body>
      <Modal.Footer>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <TextButton fullWidth type="secondary" onPress={onDismiss}>
              {dismissText}
            </TextButton>
          </View>
          <View style={styles.button}>
            <AppButton
              fullWidth
              testID={submitTestID}
              disabled={isDisabledSubmitButton}
              onPress={onSubmit}
            >
              {submitText}
            </AppButton>
          </View>
        </View>
      </Modal.Footer>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { marginBottom: spacing.xxl },
  buttons: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  button: { width: '50%' },
});
