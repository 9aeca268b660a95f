import type { EventTable } from '@/services/analytics/eventTable';

/** Besides the load of the screen, which has a table of its own. */
export const REFERRAL_INVITE_BODY_EVENTS = {
  shareClick: () => [
    'referral_button_clicks',
    'referral_share_click',
    [],
    'Referral invite Screen share button clicks',
    'Share button clicked successfully',
  ],
} satisfies EventTable<string>;
