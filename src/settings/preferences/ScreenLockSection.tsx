import { useTranslations } from '@/localisation/context';

import { RenderScreenLockSwitch } from './RenderScreenLockSwitch';
import { useScreenLock } from './useScreenLock';

export function ScreenLockSection() {
  const { caption, description } =
    useTranslations().brand_refresh.app_preferences_screen.screen_lock;
  const { isOn, isChanging, toggle } = useScreenLock();
  return (
    <RenderScreenLockSwitch
      caption={caption}
      description={description}
      otpSwitchValue={isOn}
      showLoader={isChanging}
      toggleSwitchFingerprint={toggle}
    />
  );
}
