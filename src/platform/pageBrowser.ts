import {
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserPresentationStyle,
} from 'expo-web-browser';
import { Platform } from 'react-native';

/**
 * Shows a web page above the app, in the phone's own browser sheet. Unless Android is told which browser, it hands an
 * address that the app answers back to the app.
 */
export async function openPage(url: string) {
  const isAndroid = Platform.OS === 'android';
  const browsers = isAndroid ? await getCustomTabsSupportingBrowsersAsync() : undefined;
  await openBrowserAsync(url, {
    // Some phones have none that can show it above the app.
    browserPackage: browsers?.preferredBrowserPackage ?? browsers?.browserPackages[0],
    presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
  });
}
