import { Linking, Platform } from 'react-native';

import { APP_STORE_ID } from '@/constants/build';

import { device } from './device';
import { inAppUpdate } from './inAppUpdate';

const pages = {
  appStore: `itms-apps://apps.apple.com/app/id${APP_STORE_ID}`,
  playStore: `market://details?id=${device.bundleId}`,
  huaweiGallery: `appmarket://details?id=${device.bundleId}`,
};

export const openStorePage = (store: keyof typeof pages) => Linking.openURL(pages[store]);

/**
 * Updates the app, true once that is done. Where that can't be done inside the app, the store's page opens.
 * Declining fails with "RESULT_CANCELED".
 */
export async function checkUpdate() {
  if (Platform.OS === 'android')
    try {
      await inAppUpdate.start();
      return true;
    } catch (error) {
      if (inAppUpdate.isCancelled(error)) throw error;
    }
  await openStorePage(Platform.OS === 'ios' ? 'appStore' : 'playStore');
  return false;
}
