import { randomUUID } from 'expo-crypto';

import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { device } from '@/platform/device';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

const UNIQUE_ID = 'deviceUniqueId';

/** Ours, not the phone's: it names this installation and nothing else. */
function getUniqueId(): string {
  const stored = keyValueStorage.getString(UNIQUE_ID);
  if (stored) return stored;
  const id = randomUUID();
  keyValueStorage.setString(UNIQUE_ID, id);
  return id;
}

export const deviceInfo = {
  getBundleId: () => device.bundleId,
  getVersion: () => device.version,
  getBuildNumber: () => device.buildNumber,
  getReadableVersion: () => `${device.version}.${device.buildNumber}`,
  getInstallerPackageName: () => device.installerPackageName,
  getUniqueId,
  getDeviceId: () => device.deviceId,
  getModel: () => device.model,
  getSystemName: () => device.systemName,
  getSystemVersion: () => device.systemVersion,
  isPinOrFingerprintSet: () => device.isLockSet(),
};

/** @public */
export const isIphoneX = () => device.hasNotch;
export const getSentryRelease = () => `${device.bundleId}@${device.version}+${device.buildNumber}`;
export const getAppEnvironment = () => (IS_BUILD_FOR_STORE ? 'production' : 'staging');
