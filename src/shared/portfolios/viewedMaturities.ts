import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

/** Ids of the portfolios whose end has been told, kept on the phone. */
export const viewedMaturities = {
  read: () => keyValueStorage.getString(STORAGE_KEYS.VIEWED_MATURING_PORTFOLIOS) ?? '',
  listeners: new Set<() => void>(),
  subscribe: (listener: () => void) => {
    viewedMaturities.listeners.add(listener);
    return () => void viewedMaturities.listeners.delete(listener);
  },
  add: (id: number) => {
    keyValueStorage.setString(
      STORAGE_KEYS.VIEWED_MATURING_PORTFOLIOS,
      [viewedMaturities.read(), id].filter(Boolean).join(','),
    );
    viewedMaturities.listeners.forEach((listener) => listener());
  },
};

/** The home has told the customer of the end of this portfolio's term. */
export const wasMaturityTold = (id: number) =>
  viewedMaturities.read().split(',').includes(String(id));
