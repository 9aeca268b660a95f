import { useEffect, useEffectEvent } from 'react';

import { logAnalytics } from '@/services/analytics/logEvent';

export function useLogOnMount(event: Parameters<typeof logAnalytics>[0]) {
  const log = useEffectEvent(() => logAnalytics(event));
  useEffect(() => {
    log();
  }, []);
}
