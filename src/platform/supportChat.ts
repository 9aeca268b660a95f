import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

import type { OpenSupportChat } from './supportChat.types';

/** The phone's own browser sheet, which has a control to close it. */
export const openSupportChat: OpenSupportChat = async (url) => {
  await openBrowserAsync(url, { presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET });
};
