import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

/** The terms whose end has been told beforehand, kept on the phone. */
export const viewedMaturities = {
  read: () => keyValueStorage.getString(STORAGE_KEYS.VIEWED_MATURING_PORTFOLIOS) ?? '',
  listeners: new Set<() => void>(),
  subscribe: (listener: () => void) => {
    viewedMaturities.listeners.add(listener);
    return () => void viewedMaturities.listeners.delete(listener);
  },
  add: (term: string) => {
    keyValueStorage.setString(
      STORAGE_KEYS.VIEWED_MATURING_PORTFOLIOS,
      [viewedMaturities.read(), term].filter(Boolean).join(','),
    );
    viewedMaturities.listeners.forEach((listener) => listener());
  },
};
