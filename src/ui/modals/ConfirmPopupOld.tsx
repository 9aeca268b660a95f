import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppButton } from '@/ui/press/AppButton';
import { TextButton } from '@/ui/press/TextButton';
import { addPackage } from '@/ui/testIds';
import { spacing } from '@/ui/theme/appTheme';

import { Modal } from './Modal';

export const testIds = addPackage({
  BODY_TEXT: 'body_text',
  DISMISS_BUTTON: 'dismiss_button',
  SUBMIT_BUTTON: 'submit_button',
});

interface ConfirmPopupOldProps {
  modalVisible?: boolean;
  modalTheme?: 'light' | 'dark';
  children?: ReactNode;
  bodyStyles?: StyleProp<ViewStyle>;
  submitText?: string;
  onSubmit?: () => void;
  /** Without it there is no button that dismisses. */
  dismissText?: string;
  onDismiss?: () => void;
}

/** A question of the older screens. Only its buttons answer it. */
export function ConfirmPopupOld({
  modalVisible = false,
  modalTheme = 'dark',
  children,
  bodyStyles,
  submitText,
  onSubmit,
  dismissText = '',
  onDismiss,
}: ConfirmPopupOldProps) {
  return (
    <Modal visible={modalVisible} modalTheme={modalTheme}>
      <Modal.Body>
        <View testID={testIds.BODY_TEXT} style={[styles.body, bodyStyles]}>
          {children}
        </View>
      </Modal.Body>
      <Modal.Footer>
        {dismissText !== '' && (
          <TextButton
            type="accent"
            color={modalTheme === 'light' ? 'BT.6' : 'F.4'}
            testID={testIds.DISMISS_BUTTON}
            onPress={onDismiss}
          >
            {dismissText}
          </TextButton>
        )}
        <AppButton
          fullWidth
          testID={testIds.SUBMIT_BUTTON}
          style={styles.submitButton}
          onPress={onSubmit}
        >
          {submitText}
        </AppButton>
      </Modal.Footer>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { marginBottom: spacing.xxl },
  submitButton: { minWidth: 165 },
});
