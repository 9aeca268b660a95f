import { useEffect } from 'react';

import { loadArea } from '@/app/navigation/loadArea';
import { loadWealthDashboard } from '@/wealth/dashboard/load';

/** Loads the code of the details once a list has nothing else to do. */
export function usePreloadedDetails() {
  useEffect(() => {
    // Where the browser can't tell when that is, they load with the first tap.
    if (typeof requestIdleCallback !== 'function') return;
    const request = requestIdleCallback(() => void loadArea(loadWealthDashboard));
    return () => cancelIdleCallback(request);
  }, []);
}
