import { type EventTable, named } from '@/services/analytics/eventTable';

export const LOW_RISK_EVENTS = {
  SCREEN_LOAD: () => [
    'screen_load',
    'add_new_portfolios',
    named({ flow: 'cross_sell' }),
    'Suggested new portfolios screen load',
  ],
} satisfies EventTable;
