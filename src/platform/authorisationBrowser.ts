import * as WebBrowser from 'expo-web-browser';
import { Platform } from 'react-native';

import type { AuthorisationBrowser } from './authorisationBrowser.types';

/** A link that closes the browser may be told just after the closing. */
const LINK_DELAY = 300;

const options: WebBrowser.WebBrowserOpenOptions = {
  dismissButtonStyle: 'cancel',
  readerMode: false,
  presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
  enableBarCollapsing: Platform.OS === 'android',
  secondaryToolbarColor: 'black',
  enableDefaultShareMenuItem: true,
  // The customer switches to the identity app and back.
  showInRecents: true,
};

export const authorisationBrowser: AuthorisationBrowser = {
  async isAvailable() {
    if (Platform.OS !== 'android') return true;
    const { browserPackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },

  async open({ url, returnAddress }) {
    // Android's plain browser doesn't say when it is closed; its session does, but not by whom.
    const result =
      Platform.OS === 'android'
        ? await WebBrowser.openAuthSessionAsync(url, returnAddress, options)
        : await WebBrowser.openBrowserAsync(url, options);
    if (result.type === 'success') return result;
    if (Platform.OS === 'ios' && result.type === WebBrowser.WebBrowserResultType.DISMISS)
      return { type: 'dismiss' };
    await new Promise((resolve) => setTimeout(resolve, LINK_DELAY));
    return { type: 'cancel' };
  },

  close() {
    // On Android the link has brought the app to the front. iOS refuses when nothing is open.
    if (Platform.OS === 'ios') Promise.resolve(WebBrowser.dismissBrowser()).catch(() => {});
  },
};
