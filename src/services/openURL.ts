import { Linking, Platform } from 'react-native';

import { APP_BASE_URL, PRODUCTION_WEB_APP_URL, SITE_URL } from '@/constants/links';
import { openPage } from '@/platform/pageBrowser';

import { isWithin } from './addresses';
import { captureException } from './crashReporting';

const SETTINGS = 'app-settings:';
const OUTSIDE = /^(?:https?|mailto|tel|sms):/i;

/**
 * Android keeps the customer in the app with these. On an iPhone the page would lie on the sheet that led to it: closing
 * that takes the page away in its place, and the empty sheet stays and covers the app.
 */
const standsAboveApp = (url: string) =>
  Platform.OS === 'android' &&
  [SITE_URL, APP_BASE_URL, PRODUCTION_WEB_APP_URL].some((site) => isWithin(url, site));

/** Hands an address to the phone. Some come from services, so only those that do no harm are opened. */
export async function openURLOrFail(url: string): Promise<void> {
  if (url.startsWith(SETTINGS)) await Linking.openSettings();
  else if (standsAboveApp(url)) await openPage(url);
  else if (OUTSIDE.test(url)) await Linking.openURL(url);
  else throw new Error(`No address to open: ${url}`);
}

/** A failure is reported only. */
export const openURL = (url: string): Promise<void> =>
  openURLOrFail(url).catch((error: unknown) => captureException(error));

export const openAppSettings = () => openURL(SETTINGS);
