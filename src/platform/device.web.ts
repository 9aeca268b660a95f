import Constants from 'expo-constants';

import type { Device } from './device.types';

const agent = typeof navigator === 'undefined' ? '' : navigator.userAgent;
const [, browser = 'Browser', browserVersion = ''] =
  /(Firefox|Edg|Chrome|Version)\/(\d+)/.exec(agent) ?? [];

export const device: Device = {
  bundleId: Constants.expoConfig?.android?.package ?? 'web',
  version: Constants.expoConfig?.version ?? '0',
  buildNumber: '1',
  // A page needs no store: it takes the branch of phones that update inside the app.
  installerPackageName: 'com.android.vending',
  deviceId: 'browser',
  model: browser === 'Version' ? 'Safari' : browser,
  systemName: 'Web',
  systemVersion: browserVersion,
  hasNotch: false,
  // A browser doesn't tell; the device key has its own check.
  isLockSet: () => true,
};
