import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';

export const screenLoad = ({
  id,
  currency,
  type,
  status,
  dividendOption,
}: Portfolio): AnalyticsEventTuple => [
  'screen_load',
  'portfolio_details',
  numbered('success', id, currency, type, status, dividendOption ?? ''),
  'Portfolio details screen load',
  'Portfolio details screen loaded successfully',
];

export const buttonClick = (
  button: 'add_funds' | 'withdraw' | 'edit_portfolio',
  { id, currency, type, status }: Portfolio,
): AnalyticsEventTuple => [
  'portfolio_details_button_clicks',
  `${button}_click`,
  numbered('success', id, currency, type, status),
  'Portfolio details screen clicks',
];
