/*
 * Shows a message in a light modal with one or two buttons, and serves several popups of the older
 * onboarding screens. The modal is controlled: it reports presses through its callbacks and stays
 * open until the parent sets visible to false. The presence of a secondary text picks the layout.
 */
import type { ReactNode } from 'react';

import { Modal } from '@/ui/modals/Modal';
import { AppButton } from '@/ui/press/AppButton';
import { TextButton } from '@/ui/press/TextButton';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { lightTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({
  MODAL: 'modal',
  MESSAGE_TEXT: 'message_text',
  PRIMARY_CTA: 'primary_cta',
  SECONDARY_CTA: 'secondary_cta',
  CTA: 'cta',
});

interface MessageModalProps {
  visible: boolean;
  message?: ReactNode;
  primaryText: string;
  onPrimarySubmit: () => void;
  /**
   * Decides whether the second button exists; a handler without a text is not shown.
   */
  secondaryText?: string;
  onSecondarySubmit?: () => void;
  /** Without it only the buttons answer. */
  onDismiss?: () => void;
  /**
   * Lets a screen that holds several of these modals tell them apart in tests.
   */
  testID?: string;
}

/** A message of the older design with one answer, or two. */
export function MessageModal({
  visible,
  message,
  primaryText,
  onPrimarySubmit,
  secondaryText,
  onSecondarySubmit,
  onDismiss,
  testID = testIds.MODAL,
}: MessageModalProps) {
  // Built once because both footers use it. Its test ID depends on the layout: 'cta' when it
  // stands alone, 'primary_cta' beside a second button.
  const primary = (
    <AppButton
      fullWidth
      testID={secondaryText ? testIds.PRIMARY_CTA : testIds.CTA}
      onPress={onPrimarySubmit}
    >
      {primaryText}
    </AppButton>
  );
  // One callback serves both ways of closing the modal, including the Android back button, which
  // React Native reports through onRequestClose.
  return (
    <Modal
      visible={visible}
      modalTheme="light"
      testID={testID}
      onDismiss={onDismiss}
      onRequestClose={onDismiss}
    >
      <Modal.Body style={{ marginBottom: spacing.l }}>
        <AppText variant="body2" color={lightTheme.colors.B01} testID={testIds.MESSAGE_TEXT}>
          {message}
        </AppText>
      </Modal.Body>
      {secondaryText ? (
        <Modal.Footer>
          <TextButton
            type="accent"
            color={lightTheme.colors.B07}
            testID={testIds.SECONDARY_CTA}
            onPress={onSecondarySubmit}
          >
            {secondaryText}
          </TextButton>
          {primary}
        </Modal.Footer>
      ) : (
        <Modal.Footer>{primary}</Modal.Footer>
      )}
    </Modal>
  );
}
/**
 * A second name for the same component, under which the review screen imports it.
 */
export { MessageModal as EditMyInfoPopup };
