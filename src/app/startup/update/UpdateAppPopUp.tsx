import { useState } from 'react';

import { checkUpdate, openStorePage } from '@/platform/appUpdate';
import { captureException } from '@/services/crashReporting';
import { deviceInfo } from '@/services/device/deviceInfo';
import { deviceUtils } from '@/ui/theme/device';

import { ForceUpdateView } from './ForceUpdateView';

const PLAY_STORE_INSTALLER = 'com.android.vending';
const RESULT_IN_APP_UPDATE_FAILED = 'RESULT_IN_APP_UPDATE_FAILED';
const RESULT_CANCELED = 'RESULT_CANCELED';

interface UpdateAppPopUpProps {
  scaleAnimationDialog: boolean;
  /** Closes it. */
  onPress: () => void;
}

/** Whoever got the app from the store updates inside it; on other Android phones the customer picks a store. */
export function UpdateAppPopUp({ scaleAnimationDialog, onPress }: UpdateAppPopUpProps) {
  const [isStarting, setStarting] = useState(false);
  const isFromPlayStore = deviceInfo.getInstallerPackageName() === PLAY_STORE_INSTALLER;

  const update = async () => {
    setStarting(true);
    try {
      if (await checkUpdate()) onPress();
    } catch (error) {
      // Declining is a choice; the prompt stays, since the backend refuses this version.
      if (!(error instanceof Error && error.message === RESULT_CANCELED)) {
        captureException(error, { result: RESULT_IN_APP_UPDATE_FAILED });
        await openStorePage(deviceUtils.isIOS ? 'appStore' : 'playStore').catch(() => undefined);
      }
    } finally {
      setStarting(false);
    }
  };

  return (
    <ForceUpdateView
      isVisible={scaleAnimationDialog}
      showHuaweiStoreOption={deviceUtils.isAndroid && !isFromPlayStore}
      onPlayStorePress={() => openStorePage('playStore')}
      onHuaweiStorePress={() => openStorePage('huaweiGallery')}
      onUpdateNowPress={update}
      showLoader={isStarting}
    />
  );
}
