import { type EventTable, numbered } from '@/services/analytics/eventTable';

/** The kind says where the money goes: "internal_transfer", "trade_transfer" or "withdraw_to_cash". */
export const TRANSFER_EVENTS = {
  screenLoad: (kind, id, currency, type) => [
    'screen_load',
    String(kind),
    numbered('success', id, currency, type),
    'Transfer screen',
  ],
  transferClick: (kind, id, currency, type, part, amount) => [
    'transfer_funds_click',
    `${kind}_request_click`,
    [
      ...numbered('success', id, currency, type, part),
      { name: 'Label6', desc: amount, isAmount: true },
    ],
    'Transfer button clicks',
    'Transfer requested successfully',
  ],
} satisfies EventTable;
