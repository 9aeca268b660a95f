import { useEffect } from 'react';

import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { networkStatus } from '@/services/network';

const leave = (isConnected: boolean) => {
  const isThere = navigation.getCurrentRoute()?.name === Routes.NO_INTERNET_CONNECTION;
  if (!isConnected && !isThere) navigation.navigate(Routes.NO_INTERNET_CONNECTION);
};

/** Opens the no-internet screen when the phone loses its connection. Call it once the navigator is ready. */
export function useNoConnection(isReady: boolean) {
  useEffect(() => {
    if (!isReady) return;
    leave(networkStatus.getNetworkStatus());
    return networkStatus.subscribe(leave);
  }, [isReady]);
}
