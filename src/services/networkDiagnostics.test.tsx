import { STORAGE_KEYS } from '@/constants/storageKeys';

import { networkDiagnostics } from './networkDiagnostics';
import { keyValueStorage } from './storage/keyValueStorage';

test.each([[{}], [null], ['text'], [{ errors: 5 }]])('a stored %j keeps nobody out', (stored) => {
  keyValueStorage.setJSON(STORAGE_KEYS.API_NETWORK_DATA, stored);
  expect(() => networkDiagnostics.sendRecoveryEventIfNeeded()).not.toThrow();
  networkDiagnostics.processNetworkErrorData({ apiName: 'LOGIN', error: new Error('lost') });
  expect(keyValueStorage.getJSON(STORAGE_KEYS.API_NETWORK_DATA)).toMatchObject({
    errors: [{ apiName: 'LOGIN' }],
  });
});
