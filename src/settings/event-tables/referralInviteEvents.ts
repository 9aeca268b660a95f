import { type EventTable, named } from '@/services/analytics/eventTable';

export const REFERRAL_INVITE_EVENTS = {
  screenLoad: (source?: string, page_rendered?: string) => [
    'screen_load',
    'referral',
    named({ source, page_rendered }),
    'Screen load',
    'Referral screen loaded successfully',
  ],
} satisfies EventTable<string>;
