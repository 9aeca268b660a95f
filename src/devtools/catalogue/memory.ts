import { useSyncExternalStore } from 'react';

/** A value that outlives the screen, and is gone when the app is. */
export function createMemory<Value>(initial: Value) {
  let value = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set: (next: Value) => {
      value = next;
      for (const listener of listeners) listener();
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

type Memory<Value> = Pick<ReturnType<typeof createMemory<Value>>, 'get' | 'subscribe'>;

export const useMemory = <Value>({ subscribe, get }: Memory<Value>) =>
  useSyncExternalStore(subscribe, get);
