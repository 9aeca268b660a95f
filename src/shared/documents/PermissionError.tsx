/*
 * Tells the customer that the camera isn't allowed and offers the way to the app's settings.
 * Opening them doesn't call `onCancel`, so `visible` stays as the owner has set it; the second
 * button and a dismissal both call it.
 */
import { useTranslations } from '@/localisation/context';
import { openAppSettings } from '@/services/openURL';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';

import { PopupQuestion } from './PopupQuestion';

export interface PermissionErrorProps {
  visible: boolean;
  onCancel: () => void;
}

/** Leads to the settings in which the camera is allowed. */
export function PermissionError({ visible, onCancel }: PermissionErrorProps) {
  const { general } = useTranslations();
  return (
    <ChoicePopup
      isVisible={visible}
      primaryText={general.app_settings_cta}
      onPrimaryPress={() => void openAppSettings()}
      secondaryText={general.dismiss_cta}
      onSecondaryPress={onCancel}
      onDismiss={onCancel}
    >
      <PopupQuestion>{general.camera_permission_deny_text}</PopupQuestion>
    </ChoicePopup>
  );
}
