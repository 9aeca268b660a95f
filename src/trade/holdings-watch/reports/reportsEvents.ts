import type { EventTable } from '@/services/analytics/eventTable';

const click = (action: string, description: string) =>
  ['reports_clicks', action, [], description] as const;

export const REPORTS_EVENTS = {
  tradeConfirmationClick: () =>
    click('tr_reports_trade_confirmations_click', 'Trade Confirmations click'),
  monthlyStatemenntClick: () =>
    click('tr_reports_monthly_statements_click', 'Monthly statements click'),
  portfolioStatemenntClick: () =>
    click('tr_reports_portfolio_statements_click', 'Portfolio statements click'),
} satisfies EventTable;
