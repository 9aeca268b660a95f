import { Linking, Platform } from 'react-native';

import { device } from './device';

const pages = {
  appStore: process.env.EXPO_PUBLIC_APP_STORE_URL ?? 'itms-apps://apps.apple.com/app/ovra',
  playStore: `market://details?id=${device.bundleId}`,
  huaweiGallery: `appmarket://details?id=${device.bundleId}`,
};

export const openStorePage = (store: keyof typeof pages) => Linking.openURL(pages[store]);

/**
 * Updates the app without leaving it, true once that is done. Fails with "RESULT_CANCELED" when the customer
 * declines. No build carries the store's own update service yet, so it leads to the store's page.
 */
export async function checkUpdate() {
  await openStorePage(Platform.OS === 'ios' ? 'appStore' : 'playStore');
  return false;
}
