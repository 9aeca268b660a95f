import type { TabStorage } from './tabStorage.types';

export const tabStorage: TabStorage | undefined = {
  getString: (key) => sessionStorage.getItem(key) ?? undefined,
  set: (key, value) => sessionStorage.setItem(key, value),
  remove: (key) => sessionStorage.removeItem(key),
};
