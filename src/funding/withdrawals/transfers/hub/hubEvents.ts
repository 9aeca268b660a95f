import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { Portfolio } from '@/store/portfolio/records';

import type { FundsOptionKey } from './options';

export const optionClick = (key: FundsOptionKey, { id, currency, type, status }: Portfolio) =>
  [
    'manage_funds_clicks',
    `${key}_funds_click`,
    numbered('success', id, currency, type, status),
    'Manage funds screen clicks',
    `${key} funds clicked successfully`,
  ] as const;

const CLICKS = 'reassurance_widget_clicks';

export const REASSURANCE_EVENTS = {
  collapse: (type) => [
    CLICKS,
    'collapse_click',
    numbered(type),
    'Collapse click',
    'Collapse click successfully',
  ],
  learnMore: (type) => [
    CLICKS,
    'learn_more_click',
    numbered(type),
    'Learn more click',
    'Learn more click successfully',
  ],
  scheduleCall: (type) => [
    CLICKS,
    'schedule_call_click',
    numbered(type),
    'Schedule call click',
    'Schedule call click successfully',
  ],
  ok: (type) => [CLICKS, 'ok_click', numbered(type), 'Ok click', 'Ok click successfully'],
} satisfies EventTable;
