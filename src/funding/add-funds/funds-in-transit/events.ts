import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const FIT_EVENTS = {
  screenLoad: (desc: string) => [
    'screen_load',
    'funds_in_transit',
    numbered(desc),
    'Funds in transfer screen viewed',
  ],
  cancelWithdrawalClick: (desc: string) => [
    'funds_in_transit_clicks',
    'withdrawal_cancel_click',
    numbered(desc),
    "'Cancel request' clicked on withdrawal card on funds in transit screen",
  ],
} satisfies EventTable<string>;
