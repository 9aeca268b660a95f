import { restartApp } from '@/platform/restart';
import { secrets } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { PERSONAL_KEYS } from '@/services/storage/personalKeys';

/** As after a fresh installation. The running store would write itself back, so it is paused first. */
export async function clearAllData() {
  // It is in memory since the start. Imported in the ordinary way, it would also start in tests, beside their own.
  const { clearPersistedStoreData, persistor } = await import('@/store');
  await persistor.flush();
  persistor.pause();
  await clearPersistedStoreData();
  storage.clearAll();
  // In a browser these lie apart, in the tab.
  PERSONAL_KEYS.forEach(keyValueStorage.delete);
  secrets.set('accessToken', '');
  await restartApp();
}
