/*
 * Ties the shared code entry to the analytics of the redeem screens: one event when the screen
 * mounts and one for each outcome that the entry reports.
 */
import { useEffect } from 'react';

import { logAnalytics } from '@/services/analytics/logEvent';
import { REDEEM_EVENTS as redeemAnalytics } from '@/settings/event-tables/redeemEvents';
import { useCodeEntry } from '@/shared/promotions/useCodeEntry';

/**
 * Derived from the hook, so the page's props follow whatever the entry returns.
 */
export type RedeemEntry = ReturnType<typeof useRedeem>;

/** What both redeem screens do. */
export function useRedeem(start?: string) {
  useEffect(() => logAnalytics(redeemAnalytics.REDEEM_SCREEN_LOAD()), []);
  return useCodeEntry({
    start,
    onOutcome: (result, message) =>
      logAnalytics(redeemAnalytics.APPLY_PROMO_CLICK(result, message)),
  });
}
