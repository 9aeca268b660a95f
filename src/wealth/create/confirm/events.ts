/*
 * Builds the analytics tuples for the steps of a guaranteed portfolio. Nothing is sent from here:
 * a caller passes the finished tuple to `logAnalytics`.
 */
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple, AnalyticsLabel } from '@/services/analytics/logEvent';

type Value = AnalyticsLabel['desc'];

/**
 * The values become labels in the order they are given, so swapping two arguments changes what is
 * reported.
 */
const click = (action: string, description: string, ...values: Value[]): AnalyticsEventTuple => [
  'confirm_portfolio_dashboard_clicks',
  action,
  numbered(...values),
  description,
];

export const GUARANTEED_OVERVIEW_EVENTS = {
  // The term page passes the portfolio type first and the pressed term second.
  CLICK_TENOR: (first: Value, second: Value) =>
    click('confirm_portfolio_tenor_click', 'Click on tenors', first, second),
  CLICK_CALCULATOR: (value: Value) =>
    click('confirm_portfolio_calculator_click', 'Click on calculator', value),
  CLICK_NEXT: (value: Value) =>
    click('confirm_portfolio_step1_next_click', 'Click on NEXT on step 1 of overview', value),
  CHANGE_PORTFOLIO_NAME: (value: Value) =>
    click('confirm_portfolio_name_change', 'Changes portfolio name', value),
  CHANGE_INVEST_AMOUNT: (value: Value) =>
    click('confirm_portfolio_amount_change', 'Changes investment amount', value),
};
