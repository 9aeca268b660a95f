/*
 * Builds the tuples that the add-funds screen hands to analytics: a fixed one for the load, and
 * functions for clicks whose title, portfolio or category is known only at the time.
 */
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';

export const screenLoadEventData: AnalyticsEventTuple = [
  'screen_load',
  'add_funds',
  numbered('success'),
  'Add funds screen load',
  'Add funds screen loaded successfully',
];

/**
 * Without a portfolio, numbered still gets five arguments, the last three of them undefined.
 */
export const getAddFundsClickSuccessEventData = (
  title: string,
  portfolioId?: number | string,
  portfolio?: Portfolio,
): AnalyticsEventTuple => [
  'add_funds_button_clicks',
  'tab_click',
  numbered(title, portfolioId, portfolio?.currency, portfolio?.type, portfolio?.status),
  'Add funds button clicks',
  `Add funds ${title} clicked successfully`,
];

/**
 * Works in two calls: the action and button are fixed first, the category is given per click. With
 * 'confirm deposit' the label reads 'confirm deposit button click'.
 */
const buttonClick =
  (action: string, button: string) =>
  (category: string): AnalyticsEventTuple => [
    category,
    action,
    numbered('success'),
    `${button} button click`,
    `${button} button clicked successfully`,
  ];

export const getConfirmDepositEventData = buttonClick(
  'confirm_deposit_button_click',
  'confirm deposit',
);
export const getSkipTransferEventData = buttonClick(
  'transferred_later_button_click',
  'transferred later',
);
