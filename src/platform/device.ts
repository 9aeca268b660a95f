import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import * as LocalAuthentication from 'expo-local-authentication';
import { AppState, Platform } from 'react-native';

import type { Device } from './device.types';

// The lock is only known after asking, and may change while the app is in the background.
let isLockSet = false;
const askForLock = () =>
  void LocalAuthentication.getEnrolledLevelAsync().then(
    (level) => (isLockSet = level !== LocalAuthentication.SecurityLevel.NONE),
    () => (isLockSet = false),
  );
askForLock();
AppState.addEventListener('change', (state) => {
  if (state === 'active') askForLock();
});

/** From the iPhone X on, but for the SE; those without one are named in this list of model ids. */
const withoutNotch = /^iPhone(?:[1-9],|10,[1245]$|12,8$|14,6$)/;

export const device: Device = {
  bundleId: Application.applicationId ?? '',
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '0',
  installerPackageName: Platform.OS === 'ios' ? 'AppStore' : 'com.android.vending',
  deviceId: ExpoDevice.modelId ?? ExpoDevice.designName ?? 'unknown',
  model: ExpoDevice.modelName ?? 'unknown',
  systemName: ExpoDevice.osName ?? Platform.OS,
  systemVersion: ExpoDevice.osVersion ?? '',
  hasNotch: Platform.OS === 'ios' && !withoutNotch.test(ExpoDevice.modelId ?? ''),
  isLockSet: () => isLockSet,
};
