import { useTranslations } from '@/localisation/context';
import { VerifyIdentityPopup } from '@/shared/verification/VerifyIdentityPopup';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';

import { RenderScreenLockSwitch } from './RenderScreenLockSwitch';
import { useScreenLock } from './useScreenLock';

export function ScreenLockSection() {
  const { brand_refresh, general } = useTranslations();
  const { caption, description } = brand_refresh.app_preferences_screen.screen_lock;
  const lock = useScreenLock();
  return (
    <>
      <RenderScreenLockSwitch
        caption={caption}
        description={description}
        otpSwitchValue={lock.isOn}
        showLoader={lock.isChanging}
        toggleSwitchFingerprint={lock.toggle}
      />
      <ZUIBottomSheetModal
        avoidKeyboard
        isVisible={lock.isVerifying}
        title={general.otp_section.verify_its_you_caption}
        onDismiss={lock.stopVerifying}
      >
        <VerifyIdentityPopup onSuccess={lock.onVerified} />
      </ZUIBottomSheetModal>
    </>
  );
}
