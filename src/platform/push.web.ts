import type { PushAnswer } from './push';

// A browser asks only after a tap, so the start doesn't ask at all.
const isGranted = () =>
  Promise.resolve(typeof Notification !== 'undefined' && Notification.permission === 'granted');

export const push = {
  hasPermission: isGranted,
  requestPermission: isGranted,
  ask: async (): Promise<PushAnswer> => {
    if (typeof Notification === 'undefined' || Notification.permission === 'denied')
      return 'blocked';
    return (await Notification.requestPermission()) === 'granted' ? 'granted' : 'declined';
  },
  hasSettingsPage: false,
  /** A page gets no push messages. */
  getToken: () => Promise.resolve(''),
  getInitialNotification: () => Promise.resolve(undefined),
  onNotificationOpened: () => () => {},
};
