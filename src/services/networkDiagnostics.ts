import { STORAGE_KEYS } from '@/constants/storageKeys';

import { captureMessage, describeError } from './crashReporting';
import { keyValueStorage } from './storage/keyValueStorage';

export const LOG_TAGS = { USED_FASTFETCH: 'usedFastFetch' } as const;

interface NetworkData {
  isInitSuccessful?: boolean;
  isServerPingSuccessful?: boolean;
  isLoginSuccessful?: boolean;
  errors: { apiName: string; error: unknown }[];
}

const KEPT_ERRORS = 20;
/** Another version of the app may have stored it in another form: that must not keep anybody from the login. */
const read = (): NetworkData => {
  const stored = keyValueStorage.getJSON<NetworkData>(STORAGE_KEYS.API_NETWORK_DATA);
  return Array.isArray(stored?.errors) ? stored : { errors: [] };
};
const note = (changes: Partial<NetworkData>) => {
  keyValueStorage.setJSON(STORAGE_KEYS.API_NETWORK_DATA, { ...read(), ...changes });
  keyValueStorage.setBoolean(STORAGE_KEYS.API_NETWORK_DATA_SENT, false);
};

/**
 * Remembers what failed on the way to the services. While nothing gets through no report does either, so it is
 * sent after the next login that works.
 */
export const networkDiagnostics = {
  setInitSuccess: (isInitSuccessful: boolean) => note({ isInitSuccessful }),
  setServerPingSuccess: (isServerPingSuccessful: boolean) => note({ isServerPingSuccessful }),
  setLoginSuccess: (isLoginSuccessful: boolean) => note({ isLoginSuccessful }),
  processNetworkErrorData: ({ apiName, error }: { apiName: string; error: unknown }) =>
    note({
      errors: [...read().errors, { apiName, error: describeError(error) }].slice(-KEPT_ERRORS),
    }),
  sendRecoveryEventIfNeeded: () => {
    const { errors, ...outcomes } = read();
    const isSent = keyValueStorage.getBoolean(STORAGE_KEYS.API_NETWORK_DATA_SENT) ?? false;
    if (errors.length === 0 || isSent) return;
    captureMessage('Recovered after network errors', { errors, ...outcomes });
    keyValueStorage.setBoolean(STORAGE_KEYS.API_NETWORK_DATA_SENT, true);
  },
  resetSentryLogsData: () => {
    keyValueStorage.delete(STORAGE_KEYS.API_NETWORK_DATA);
    keyValueStorage.delete(STORAGE_KEYS.API_NETWORK_DATA_SENT);
  },
};
