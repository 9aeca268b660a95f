import { useActTranslations } from '@/localisation/context';
import { ActHeader } from '@/ui/bars/ActHeader';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { AlertSettingsContainer } from './AlertSettingsContainer';

export function ActAlertScreen() {
  const { alert_settings_caption } = useActTranslations().alert_settings_screen;
  return (
    <ScreenWrapper>
      <ActHeader title={alert_settings_caption} />
      <AlertSettingsContainer />
    </ScreenWrapper>
  );
}
