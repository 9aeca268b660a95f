/*
 * Holds the analytics events of the referral card, each a function that returns the parts of its
 * event in a fixed order.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const REFERRAL_CARD_ANALYTICS = {
  navigateToReferralClick: () => [
    'homepage_button_clicks',
    'referral_card_click',
    numbered('success'),
    'Referral card clicks',
    'Learn more clicked successfully',
  ],
  // The type of `code` comes from `EventTable`. A code of AB12 is passed on as "Referral code
  // :AB12".
  shareCTAClick: (code) => [
    'homepage_button_clicks',
    'referral_card_share_click',
    numbered('success', `Referral code :${code}`),
    'Referral card clicks',
    'Share button clicked successfully',
  ],
} satisfies EventTable;
