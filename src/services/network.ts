import { useSyncExternalStore } from 'react';

import { watchNetworkState } from '@/platform/networkState';

type Listener = (isConnected: boolean) => void;

const listeners = new Set<Listener>();
let isConnected = true;

watchNetworkState((next) => {
  if (next === isConnected) return;
  isConnected = next;
  listeners.forEach((listener) => listener(next));
});

/** Whether the phone has a connection. Screens ask before they send something. */
export const networkStatus = {
  getNetworkStatus: () => isConnected,
  get isNetworkConnected() {
    return isConnected;
  },
  /** Told of every change. Answers the function that removes the listener. */
  subscribe: (listener: Listener) => {
    listeners.add(listener);
    return () => networkStatus.clearNetworkListener(listener);
  },
  clearNetworkListener: (listener: Listener) => void listeners.delete(listener),
};

export const useNetworkStatus = () =>
  useSyncExternalStore(networkStatus.subscribe, networkStatus.getNetworkStatus);
