import { useEffect, useEffectEvent, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import type { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import type { DiscoverTabKey } from '@/trade/discover/home/discoverTabs';

type SeenKey = (typeof STORAGE_KEYS)['SMART_ORDER_VISITED' | 'UCITS_INTRO_VISITED'];

/** Introduces a tab of Discover once on a phone. Showing it counts as seen; after that it leads straight on. */
export function useWalkthrough(seenKey: SeenKey, tab: DiscoverTabKey) {
  const navigation = useAppNavigation();
  const [wasSeen] = useState(() => keyValueStorage.getBoolean(seenKey));
  const getStarted = () => navigation.navigate(ActRoutes.DISCOVER, { exchange: tab });
  const close = () => navigation.navigate(ActRoutes.DISCOVER);
  const skip = useEffectEvent(getStarted);
  useEffect(() => {
    keyValueStorage.setBoolean(seenKey, true);
    if (wasSeen) skip();
  }, [seenKey, wasSeen]);
  return { wasSeen, getStarted, close };
}
