import {
  addNotificationResponseReceivedListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type NotificationResponse,
  requestPermissionsAsync,
  setNotificationHandler,
} from 'expo-notifications';

import { storage } from './storage';

/** "blocked": the customer isn't asked any more, and only the settings can change it. */
export type PushAnswer = 'granted' | 'declined' | 'blocked';

// Unless told otherwise, a phone shows no message of the app that is open.
setNotificationHandler({
  handleNotification: () =>
    Promise.resolve({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
});

const LAST_TAPPED = 'lastTappedMessage';

/**
 * What came with a tapped message, once: Android hands the last one over again whenever it makes the app's screen
 * anew, after a change of the text size or in a later process.
 */
function takeData({ notification }: NotificationResponse): Record<string, unknown> | undefined {
  const { identifier, content, trigger } = notification.request;
  const message = `${identifier} ${notification.date}`;
  if (message === storage.getString(LAST_TAPPED)) return undefined;
  try {
    storage.set(LAST_TAPPED, message);
  } catch {
    // A phone without room for that may open the page again.
  }
  // iPhones have everything that was sent in the payload, and in the data only what the sender has put into "body".
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { ...payload, ...content.data };
}

export const push = {
  hasPermission: async () => (await getPermissionsAsync()).granted,
  requestPermission: async () => (await requestPermissionsAsync()).granted,
  /** For a tap on "Allow". */
  ask: async (): Promise<PushAnswer> => {
    const { granted, canAskAgain } = await getPermissionsAsync();
    if (!granted && !canAskAgain) return 'blocked';
    return (await requestPermissionsAsync()).granted ? 'granted' : 'declined';
  },
  /** Whether messages can come at all. */
  canReceive: true,
  /** Registers the phone with its maker's push service, which knows it by this token. */
  getToken: async () => String((await getDevicePushTokenAsync()).data),
  /** What came with the message that opened the app. */
  getInitialNotification: async () => {
    const response = getLastNotificationResponse();
    return response ? takeData(response) : undefined;
  },
  /** Messages tapped while the app runs. Answers the function that ends it. */
  onNotificationOpened: (listener: (data: Record<string, unknown>) => void) => {
    const subscription = addNotificationResponseReceivedListener((response) => {
      const data = takeData(response);
      if (data) listener(data);
    });
    return () => subscription.remove();
  },
};
