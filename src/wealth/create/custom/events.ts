/*
 * Holds the analytics events of the custom portfolio pages, either as ready tuples or as functions
 * that build one from a label. The clicks go through one helper, which gives them a common event
 * name and derives the last text from the description.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

/**
 * The labels are optional: ADD_INVESTMENT passes none, and its tuple is built once, when the
 * module loads.
 */
const click = (action: string, description: string, ...labels: string[]): AnalyticsEventTuple => [
  'portfolio_data_clicks',
  action,
  numbered(...labels),
  description,
  `${description} successfully`,
];

export const CUSTOM_EVENTS = {
  CATEGORIES_LOAD: [
    'screen_load',
    'pick_investments_page',
    [],
    'Screen load for custom pick investments',
    'Screen load for custom pick investments successfully',
  ],
  CATEGORY_CLICK: (category) =>
    click('pick_investments_clicks', 'click events on custom pick investments', category),
  APPLY_FILTERS: (applied) =>
    click('apply_filter_clicks', 'Applied filters on ETF discovery page', applied),
  VIEW_MORE: (portfolioType) =>
    click('etf_view_more_clicks', 'Click on view more for ETFs', portfolioType),
  ADD_INVESTMENT: click(
    'custom_cart_add_investment_click',
    'Click on add investment  on custom cart page',
  ),
} satisfies EventTable<string>;
