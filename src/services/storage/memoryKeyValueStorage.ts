import { COUNTRIES, LANGUAGES } from '@/constants/countries';
import { STORAGE_KEYS } from '@/constants/storageKeys';

const values = new Map<string, unknown>([
  [STORAGE_KEYS.APP_COUNTRY, COUNTRIES.SG],
  [STORAGE_KEYS.APP_LANGUAGE, LANGUAGES.ENGLISH],
]);

const set = (key: string, value: unknown) => void values.set(key, value);
const setJSON = (key: string, value: unknown) => set(key, JSON.stringify(value));
const getJSON = <T>(key: string): T | undefined => {
  const text = values.get(key);
  return typeof text === 'string' ? (JSON.parse(text) as T) : undefined;
};

/** The operations of the phone's store, for code that has none: it forgets everything when the app ends. */
export const memoryKeyValueStorage = {
  setString: (key: string, value: string) => set(key, value),
  getString: (key: string) => values.get(key) as string | undefined,
  setBoolean: (key: string, value: boolean) => set(key, value),
  getBoolean: (key: string) => values.get(key) as boolean | undefined,
  setNumber: (key: string, value: number) => set(key, value),
  getNumber: (key: string) => values.get(key) as number | undefined,
  setJSON,
  getJSON,
  // Unlike on the phone, items are JSON here, so a text is read back by the operation that wrote it.
  setItem: (key: string, value: unknown) => Promise.resolve(setJSON(key, value)),
  getItem: <T>(key: string) => Promise.resolve(getJSON<T>(key)),
  getInstance: () => values,
};
