import { storage } from '@/platform/storage';
import { tabStorage } from '@/platform/tabStorage';
import { captureException } from '@/services/crashReporting';

import { PERSONAL_KEYS } from './personalKeys';

type Value = string | number | boolean;

/** What the phone had no room for: kept until the app ends, so that it works on as if it were stored. */
const unstored = new Map<string, Value>();

const placeOfText = (key: string) =>
  tabStorage && PERSONAL_KEYS.includes(key) ? tabStorage : storage;

function write(key: string, value: Value) {
  try {
    if (typeof value === 'string') placeOfText(key).set(key, value);
    else storage.set(key, value);
    unstored.delete(key);
  } catch (error) {
    if (unstored.size === 0) captureException(error, { key });
    unstored.set(key, value);
  }
}

function remove(key: string) {
  unstored.delete(key);
  storage.remove(key);
  tabStorage?.remove(key);
}

const getString = (key: string) => {
  const kept = unstored.get(key);
  return typeof kept === 'string' ? kept : placeOfText(key).getString(key);
};

/**
 * Small values that outlive the app's run and answer at once. A key is read with the operation of the kind
 * that wrote it; what was never written reads as nothing, also for flags.
 */
export const keyValueStorage = {
  setString: (key: string, value: string) => write(key, value),
  getString,
  setBoolean: (key: string, value: boolean) => write(key, value),
  getBoolean: (key: string) => {
    const kept = unstored.get(key);
    return typeof kept === 'boolean' ? kept : storage.getBoolean(key);
  },
  setNumber: (key: string, value: number) => write(key, value),
  getNumber: (key: string) => {
    const kept = unstored.get(key);
    return typeof kept === 'number' ? kept : storage.getNumber(key);
  },
  setJSON: (key: string, value: unknown) => write(key, JSON.stringify(value)),
  /** Text that isn't JSON reads as nothing. */
  getJSON: <T>(key: string): T | undefined => {
    const text = getString(key);
    if (text === undefined) return undefined;
    try {
      return JSON.parse(text) as T;
    } catch (error) {
      captureException(error, { key });
      return undefined;
    }
  },
  setItem: (key: string, value: string) => Promise.resolve(write(key, value)),
  getItem: (key: string, callback?: (error: null, value: string | undefined) => void) => {
    const value = getString(key);
    callback?.(null, value);
    return Promise.resolve(value);
  },
  delete: remove,
  /** Deletes every key that isn't named. */
  keepOnly: (kept: readonly string[]) => {
    const held = [...storage.getAllKeys(), ...unstored.keys(), ...PERSONAL_KEYS];
    for (const key of held) if (!kept.includes(key)) remove(key);
  },
  multiGet: (keys: string[]) => keys.map((key) => [key, getString(key)] as const),
};
