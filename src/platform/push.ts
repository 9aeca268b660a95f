import {
  addNotificationResponseReceivedListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-notifications';

export const push = {
  hasPermission: async () => (await getPermissionsAsync()).granted,
  requestPermission: async () => (await requestPermissionsAsync()).granted,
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
