import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple, AnalyticsLabel } from '@/services/analytics/logEvent';

const click = (
  action: string,
  description: string,
  labels: AnalyticsLabel[] = [],
): AnalyticsEventTuple => ['portfolio_details_button_clicks', action, labels, description];

export const REINVEST_BUTTONS_LOG_EVENTS = {
  MATURITY_DROPDOWN_CLICK: () =>
    click('maturity_dropdown_click', 'Click on Maturity instruction dropdown'),
  MATURITY_DROPDOWN_CHANGE: (chosen: string, inForce: string, stateMessage: string) =>
    click(
      'maturity_dropdown_change_click',
      'Selected from Maturity instruction dropdown',
      numbered(chosen, stateMessage, inForce),
    ),
  MATURITY_TOOLTIP_CLICK: (): AnalyticsEventTuple => [
    'portfolio_details_tooltip_clicks',
    'maturity_instruction_tooltip_click',
    [],
    'Click on maturity instruction tooltip',
  ],
  ADD_BANK_CLICK: () => click('add_bank_button_click', 'Click on add bank details button'),
  VIEW_BANK_CLICK: () => click('view_bank_button_click', 'Click on view bank details button'),
  SELECT_PORTFOLIO_CLICK: () => click('select_portfolio_click', 'Click on select portfolio button'),
  VIEW_PORTFOLIO_CLICK: () => click('view_portfolio_click', 'Click on view portfolio button'),
} satisfies EventTable<string>;

export const lockNewPortfolioClick = (label: string) =>
  click('lock_new_portfolio_click', "Click on Today's rate sticky button", numbered(label));
