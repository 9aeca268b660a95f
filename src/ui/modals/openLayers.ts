import { useEffect, useSyncExternalStore } from 'react';

let openLayers = 0;
const listeners = new Set<() => void>();

function count(change: number) {
  openLayers += change;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Counts the calling layer as open for as long as it is drawn. */
export function useOpenLayer() {
  useEffect(() => {
    count(1);
    return () => count(-1);
  }, []);
}

/** Whether a sheet, dialog or menu covers the page. What opens unasked waits for it. */
export const useIsAnyLayerOpen = () => useSyncExternalStore(subscribe, () => openLayers > 0);
