/*
 * Builds the analytics event for a press in one of the sections. Callers spread the result into
 * logEvent, so the order of its entries is fixed by that function's parameters.
 */
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';

const SCREEN_CLICKS = 'Portfolio details screen clicks';

/** Action → what was pressed, and the event's description. */
const CLICKS = {
  composition_card_click: ['Composition card', SCREEN_CLICKS],
  composition_edit_click: ['Edit composition', SCREEN_CLICKS],
  dividend_paid_history_card_click: ['Payout card', SCREEN_CLICKS],
  dividends_card_click: ['Dividends card', SCREEN_CLICKS],
  rebalance_history_card_click: ['Rebalance history card', 'Rebalance history card click'],
  rebates_card_click: ['Rebates card', SCREEN_CLICKS],
  fees_card_click: ['Fees card', SCREEN_CLICKS],
} as const;

/**
 * For 'fees_card_click' the tuple ends with 'Portfolio details screen clicks' and 'Fees card
 * clicked successfully'. A new action needs an entry in CLICKS before it compiles here.
 */
export function sectionClick(
  action: keyof typeof CLICKS,
  { id, currency, type, status }: Portfolio,
): AnalyticsEventTuple {
  const [pressed, description] = CLICKS[action];
  return [
    'portfolio_details_button_clicks',
    action,
    numbered('success', id, currency, type, status),
    description,
    `${pressed} clicked successfully`,
  ];
}
