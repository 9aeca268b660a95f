import { ZUIToggleSwitch } from '@/ui/controls/ZUIToggleSwitch';
import { MenuItem } from '@/ui/press/MenuItem';
import { addPackage } from '@/ui/testIds';

import { ic_lock } from './icons';

const ScreenLockSectionTestIds = addPackage({
  CONTAINER: 'screen_lock_section_container',
  TOGGLE_SWITCH: 'screen_lock_section_toggle_switch',
});

interface RenderScreenLockSwitchProps {
  caption: string;
  description: string;
  otpSwitchValue: boolean;
  toggleSwitchFingerprint: () => void;
  showLoader: boolean;
}

export function RenderScreenLockSwitch({
  caption,
  description,
  otpSwitchValue,
  toggleSwitchFingerprint,
  showLoader,
}: RenderScreenLockSwitchProps) {
  return (
    <MenuItem
      caption={caption}
      description={description}
      icon={ic_lock}
      testID={ScreenLockSectionTestIds.CONTAINER}
      renderActionComponent={() => (
        <ZUIToggleSwitch
          aria-label={caption}
          isOn={otpSwitchValue}
          showLoader={showLoader}
          testID={ScreenLockSectionTestIds.TOGGLE_SWITCH}
          onToggle={toggleSwitchFingerprint}
        />
      )}
    />
  );
}
