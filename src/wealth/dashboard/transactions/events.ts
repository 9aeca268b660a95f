import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

import type { TransactionsParams } from './params';

const portfolioLabels = ({ id, currency, type, status }: TransactionsParams) =>
  numbered('success', id, currency, type, status);

export const LOG_EVENTS = {
  screenLoadEvent: (portfolio: TransactionsParams): AnalyticsEventTuple => [
    'screen_load',
    'transactions',
    portfolioLabels(portfolio),
    'Cards open clicks',
    'Transactions loaded successfully',
  ],
  helpClickEvent: (portfolio: TransactionsParams): AnalyticsEventTuple => [
    'portfolio_details_button_clicks',
    'transactions_help_click',
    portfolioLabels(portfolio),
    'Cards open clicks',
    'Transactions need help clicked successfully',
  ],
  viewMoreClickEvent: (typeName: string): AnalyticsEventTuple => [
    'portfolio_details_transaction_clicks',
    'transaction_view_more_arrow_click',
    numbered(typeName),
    'Click on arrow',
  ],
};

export const cardClickEvent = (portfolio: TransactionsParams): AnalyticsEventTuple => [
  'portfolio_details_button_clicks',
  'transactions_card_click',
  portfolioLabels(portfolio),
  'Portfolio details screen clicks',
  'Transactions card clicked successfully',
];

export const DETAILS_LOG_EVENTS = {
  screenLoadEvent: (typeName: string): AnalyticsEventTuple => [
    'screen_load',
    'transaction_detail',
    numbered(typeName),
    'Screen load of transaction detail',
  ],
};
