import {
  addNotificationResponseReceivedListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-notifications';

/** "blocked": the customer isn't asked any more, and only the settings can change it. */
export type PushAnswer = 'granted' | 'declined' | 'blocked';

export const push = {
  hasPermission: async () => (await getPermissionsAsync()).granted,
  requestPermission: async () => (await requestPermissionsAsync()).granted,
  /** For a tap on "Allow". */
  ask: async (): Promise<PushAnswer> => {
    const { granted, canAskAgain } = await getPermissionsAsync();
    if (!granted && !canAskAgain) return 'blocked';
    return (await requestPermissionsAsync()).granted ? 'granted' : 'declined';
  },
  /** The app can open the page on which the permission is kept. */
  hasSettingsPage: true,
  /** Registers the phone with its maker's push service, which knows it by this token. */
  getToken: async () => String((await getDevicePushTokenAsync()).data),
  /** What came with the message that opened the app. */
  getInitialNotification: async () =>
    getLastNotificationResponse()?.notification.request.content.data,
  /** Messages tapped while the app runs. Answers the function that ends it. */
  onNotificationOpened: (listener: (data: Record<string, unknown>) => void) => {
    const subscription = addNotificationResponseReceivedListener(({ notification }) =>
      listener(notification.request.content.data ?? {}),
    );
    return () => subscription.remove();
  },
};
