import { Image } from 'expo-image';

import { captureMessage } from '@/services/crashReporting';

import { DeepLinkService } from './deepLinkService';
import { describeLink } from './linkFunctions';

/** Follows a link that the app or its server has made. Back leads to where the customer was. */
export function brNavigate(url?: string) {
  if (!url) return;
  try {
    DeepLinkService.setDeepLinkData({ url, isAuthPath: true, skipDelay: true });
  } catch (error) {
    const text = 'ERROR common homepage link navigation failed, url: ';
    captureMessage(text + describeLink(url), { error });
  }
}

/** Loads a picture before it is shown. */
export function preFetchImage(url?: string) {
  if (url) Image.prefetch(url).catch(() => false);
}
