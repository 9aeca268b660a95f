import {
  getDevicePushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-notifications';

export const push = {
  hasPermission: async () => (await getPermissionsAsync()).granted,
  requestPermission: async () => (await requestPermissionsAsync()).granted,
  /** Registers the phone with its maker's push service, which knows it by this token. */
  getToken: async () => String((await getDevicePushTokenAsync()).data),
};
