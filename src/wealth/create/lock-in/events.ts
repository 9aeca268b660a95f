/*
 * Builds the analytics entries of the lock-in pages, with the values that vary put through
 * numbered in a fixed order.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'lock_in_portfolio_button_clicks';

export const LOCK_IN_EVENTS = {
  tooltipClick: () => [CLICKS, 'lock_in_tooltip_click', [], 'Click on lock in tooltip'],
  // A missing message or option becomes an empty text, so the chosen option stays first of three
  // values.
  maturityChange: (option, stateMessage, currentOption) => [
    CLICKS,
    'maturity_dropdown_change_click',
    numbered(option, stateMessage ?? '', currentOption ?? ''),
    'Selected from Maturity instruction dropdown',
  ],
  successLoad: (rate) => [
    'screen_load',
    'locked_in_success',
    numbered(rate),
    'Lock in success screen load',
  ],
} satisfies EventTable;
