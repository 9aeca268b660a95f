import type { Backend } from '@backend/index';

/** For tests: what the settings of a test build name. */
export function setTestValues(backend: Backend) {
  const { password, code } = backend.accounts();
  Object.assign(process.env, { EXPO_PUBLIC_UAT_PASSWORD: password, EXPO_PUBLIC_UAT_OTP: code });
}
