import { Linking } from 'react-native';

import { captureException } from './crashReporting';

const SETTINGS = 'app-settings:';
const OUTSIDE = /^(?:https?|mailto|tel|sms):/i;

/** Hands an address to the phone. Some come from services, so only those that do no harm are opened. */
export async function openURLOrFail(url: string): Promise<void> {
  if (url.startsWith(SETTINGS)) await Linking.openSettings();
  else if (OUTSIDE.test(url)) await Linking.openURL(url);
  else throw new Error(`No address to open: ${url}`);
}

/** A failure is reported only. */
export const openURL = (url: string): Promise<void> =>
  openURLOrFail(url).catch((error: unknown) => captureException(error));

export const openAppSettings = () => openURL(SETTINGS);
