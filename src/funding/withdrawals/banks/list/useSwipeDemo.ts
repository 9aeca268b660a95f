/*
 * Opens the first card by timer and closes it again, then remembers that this was shown. The
 * caller must attach the returned ref to that card.
 */
import { useEffect, useRef } from 'react';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import type { SwipeRowHandle } from '@/ui/surfaces/SwipeRow';

const KEY = STORAGE_KEYS.SHOW_BANK_DETAIL_DELETE_ANIMATION;
const OPENS_AT = 700;
const CLOSES_AT = 1800;

/** The first card slides aside once by itself, to show how an account is deleted. */
export function useSwipeDemo(canDelete: boolean) {
  const firstCard = useRef<SwipeRowHandle>(null);
  useEffect(() => {
    // A flag that was never stored doesn't stop the demo.
    if (!canDelete || keyValueStorage.getBoolean(KEY) === false) return;
    const timers = [
      setTimeout(() => firstCard.current?.openRight(), OPENS_AT),
      setTimeout(() => {
        // The flag is stored only here, 1100 ms after opening, so leaving earlier lets the demo
        // run again next time.
        firstCard.current?.close();
        keyValueStorage.setBoolean(KEY, false);
      }, CLOSES_AT),
    ];
    return () => timers.forEach(clearTimeout);
  }, [canDelete]);
  return firstCard;
}
