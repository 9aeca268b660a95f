/*
 * Builds the analytics tuples for the back and select buttons of the summary; each entry is a
 * function that still waits for the portfolio type.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const click =
  (action: string, name: string) =>
  (portfolioType: string): AnalyticsEventTuple => [
    'add_portfolio_page_clicks',
    action,
    numbered(portfolioType),
    'Add portfolio page clicks',
    `${name} button clicked successfully`,
  ];

export const ADD_PORTFOLIO_EVENTS = {
  BACK_CLICK: click('back_click', 'Back'),
  SELECT_CLICK: click('select_click', 'Select'),
} satisfies EventTable<string>;
