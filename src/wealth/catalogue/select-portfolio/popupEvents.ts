import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const PORTFOLIO_POPUP_EVENTS = {
  fundSourceTabChange: (first: string, second: string) => [
    'ra_intro_portfolio_view_portfolio_clicks',
    'portfolio_card_view_portfolio_type_click',
    numbered(second, first),
    'Click on SRS tab or Cash tab',
  ],
} satisfies EventTable<string>;
