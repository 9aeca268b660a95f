import type { PushAnswer } from './push';

// A page gets no push messages, so it doesn't ask for any.
const no = () => Promise.resolve(false);

export const push = {
  canReceive: false,
  hasPermission: no,
  requestPermission: no,
  ask: (): Promise<PushAnswer> => Promise.resolve('declined'),
  getToken: () => Promise.resolve(''),
  getInitialNotification: () => Promise.resolve(undefined),
  onNotificationOpened: () => () => {},
};
