import { deviceInfo } from '@/services/device/deviceInfo';
import { updateDeviceInfo } from '@/services/device/deviceInfoSlice';
import { deviceUtils } from '@/ui/theme/device';

import { createTimeUuid } from './timeUuid';

/** Notes which phone and which build somebody logs in with. */
export const retrieveDeviceInfo = () =>
  updateDeviceInfo({
    uuid: createTimeUuid(),
    versionCode: Number(deviceInfo.getBuildNumber()),
    versionName: deviceInfo.getVersion(),
    os: deviceUtils.isIOS ? 'ios' : 'android',
  });
