// A browser asks only after a tap, so the start doesn't ask at all.
const isGranted = () =>
  Promise.resolve(typeof Notification !== 'undefined' && Notification.permission === 'granted');

export const push = {
  hasPermission: isGranted,
  requestPermission: isGranted,
  /** A page gets no push messages. */
  getToken: () => Promise.resolve(''),
  getInitialNotification: () => Promise.resolve(undefined),
  onNotificationOpened: () => () => {},
};
