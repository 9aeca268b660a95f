/*
 * Tells the customer that the camera isn't allowed, and offers to dismiss the message or to open
 * the app's settings. The parent holds `visible`, so the popup closes only when the parent reacts
 * to `onCancel`.
 */
import { useTranslations } from '@/localisation/context';
import { openAppSettings } from '@/services/openURL';
import type { PermissionErrorProps } from '@/shared/documents/PermissionError';
import { Modal } from '@/ui/modals/Modal';
import { AppButton } from '@/ui/press/AppButton';
import { TextButton } from '@/ui/press/TextButton';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

import { type DocTheme, uploadThemes } from './uploadThemes';

/** `PermissionError` of the older design. */
export function CameraPermissionErrorPopup({
  visible,
  onCancel,
  docTheme = 'light',
}: PermissionErrorProps & { docTheme?: DocTheme }) {
  const { general } = useTranslations();
  // One `docTheme` sets both the modal and these colours, which keeps the text readable on its
  // background.
  const { text, accent } = uploadThemes[docTheme];
  // Dismissing, the system's request to close and the text button all end in `onCancel`. Opening
  // the settings doesn't call it, so the popup is still there when the customer returns, unless
  // the parent has hidden it.
  return (
    <Modal visible={visible} modalTheme={docTheme} onDismiss={onCancel} onRequestClose={onCancel}>
      <Modal.Body>
        <AppText variant="body2" color={text} style={{ marginBottom: spacing.xxl }}>
          {general.camera_permission_deny_text}
        </AppText>
      </Modal.Body>
      <Modal.Footer>
        <TextButton type="primary" color={accent} onPress={onCancel}>
          {general.dismiss_cta}
        </TextButton>
        <AppButton fullWidth onPress={openAppSettings}>
          {general.app_settings_cta}
        </AppButton>
      </Modal.Footer>
    </Modal>
  );
}
