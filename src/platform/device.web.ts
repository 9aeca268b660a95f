import Constants from 'expo-constants';

import type { Device } from './device.types';

const agent = typeof navigator === 'undefined' ? '' : navigator.userAgent;
const [, browser = 'Browser', browserVersion = ''] =
  /(Firefox|Edg|Chrome|Version)\/(\d+)/.exec(agent) ?? [];

export const device: Device = {
  bundleId: Constants.expoConfig?.android?.package ?? 'web',
  version: Constants.expoConfig?.version ?? '0',
  buildNumber: '1',
  installerPackageName: 'web',
  deviceId: 'browser',
  model: browser === 'Version' ? 'Safari' : browser,
  systemName: 'Web',
  systemVersion: browserVersion,
  hasNotch: false,
  // A browser doesn't tell; the device key has its own check.
  isLockSet: () => true,
};
