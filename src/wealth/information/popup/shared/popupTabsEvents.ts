import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const POPUP_TABS_EVENTS = {
  VIEW_SECTION_CLICK: (portfolioType: string, tab: string) => [
    'ra_intro_portfolio_view_portfolio_clicks',
    'portfolio_card_view_portfolio_section_click',
    numbered(portfolioType, tab),
    'View portfolio summary section click',
  ],
} satisfies EventTable<string>;
