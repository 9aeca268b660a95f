import { useEffect, useEffectEvent } from 'react';

import {
  type AnalyticsEventTuple,
  logAnalytics,
  logAnalyticsScreenView,
} from '@/services/analytics/logEvent';

/** Logs once that a document form is shown. */
export function useDocumentsShown(screenLoad: AnalyticsEventTuple) {
  const log = useEffectEvent(() => {
    logAnalyticsScreenView('Upload Documents');
    logAnalytics(screenLoad);
  });
  useEffect(() => log(), []);
}
