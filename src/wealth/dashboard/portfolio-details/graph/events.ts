/*
 * Builds the analytics tuples for presses on the graph's periods and payouts.
 */
import { named } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';

import type { GraphFilter } from './getGraphFilters';

const CATEGORY = 'portfolio_details_button_clicks';

export const GRAPH_EVENTS = {
  // The three-month filter, for example, gives Label1 as 3_month and ends in "3 month filter
  // clicked successfully". The portfolio adds its id and type.
  FILTER_CLICK: (
    { Label1, Outcome }: GraphFilter,
    { id, type }: Portfolio,
  ): AnalyticsEventTuple => [
    CATEGORY,
    'graph_filter_click',
    named({ Label1, Label2: id, Label4: type }),
    'Portfolio details screen clicks',
    `${Outcome} filter clicked successfully`,
  ],
  DIVIDEND_PAID_CLICK: (): AnalyticsEventTuple => [
    CATEGORY,
    'graph_dividend_paid_click',
    [],
    'Portfolio details graph click',
    'Graph dividend payout clicked successfully',
  ],
};
