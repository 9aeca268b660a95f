/*
 * Holds the fixed analytics event that the referrals screen logs when it mounts.
 */
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

export const REFERRALS_SCREEN_LOAD: AnalyticsEventTuple = [
  'screen_load',
  'promotions',
  numbered('success'),
  'Screen load',
  'Referral screen loaded successfully',
];
