import * as SecureStore from 'expo-secure-store';

import { crashReporter } from './crashReporter';

const report = (error: unknown) =>
  crashReporter.record({ kind: 'exception', level: 'error', text: String(error) });

/** The phone's secure storage. It may fail: damaged, or before the phone's first unlock. That is reported. */
export const secureStore = {
  /** Nothing where there is none, or it can't be had. */
  get: (name: string) => {
    try {
      return SecureStore.getItem(name) ?? undefined;
    } catch (error) {
      report(error);
      return undefined;
    }
  },
  /** Answers whether it is kept. */
  set: (name: string, value: string) => {
    try {
      SecureStore.setItem(name, value, {
        keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
      });
      return true;
    } catch (error) {
      report(error);
      return false;
    }
  },
};
