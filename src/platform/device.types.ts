/** What the phone tells about itself and the installed app; all of it is known at once. */
export interface Device {
  bundleId: string;
  version: string;
  buildNumber: string;
  installerPackageName: string;
  deviceId: string;
  model: string;
  systemName: string;
  systemVersion: string;
  hasNotch: boolean;
  /** Whether a PIN, pattern, finger or face unlocks the phone. */
  isLockSet: () => boolean;
}
