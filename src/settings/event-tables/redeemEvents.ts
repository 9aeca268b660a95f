import { type EventTable, named } from '@/services/analytics/eventTable';

export const REDEEM_EVENTS = {
  REDEEM_SCREEN_LOAD: () => ['redeem_code', 'redeem_code', []],
  APPLY_PROMO_CLICK: (result?: string, message = '') => [
    'redeem_code',
    'apply_click',
    named({ result, message }),
  ],
  PROMO_STATUS_CLICK: () => ['redeem_code', 'promo_status_click', []],
} satisfies EventTable<string>;
