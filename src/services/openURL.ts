import { Linking } from 'react-native';

import { APP_BASE_URL, PRODUCTION_WEB_APP_URL, SITE_URL } from '@/constants/links';
import { openPage } from '@/platform/pageBrowser';

import { isWithin } from './addresses';
import { captureException } from './crashReporting';

const SETTINGS = 'app-settings:';
const OUTSIDE = /^(?:https?|mailto|tel|sms):/i;

const isOurPage = (url: string) =>
  [SITE_URL, APP_BASE_URL, PRODUCTION_WEB_APP_URL].some((site) => isWithin(url, site));

/** Hands an address to the phone. Some come from services, so only those that do no harm are opened. */
export async function openURLOrFail(url: string): Promise<void> {
  if (url.startsWith(SETTINGS)) await Linking.openSettings();
  else if (isOurPage(url)) await openPage(url);
  else if (OUTSIDE.test(url)) await Linking.openURL(url);
  else throw new Error(`No address to open: ${url}`);
}

/** A failure is reported only. */
export const openURL = (url: string): Promise<void> =>
  openURLOrFail(url).catch((error: unknown) => captureException(error));

export const openAppSettings = () => openURL(SETTINGS);
