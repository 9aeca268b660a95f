import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'not_suitable_portfolio_page_clicks';
const DESCRIPTION = 'Not suitable portfolio page clicks';

export const SUITABILITY_EVENTS = {
  VIEW_SUITABLE_PORTFOLIOS_CLICK: (portfolioType, riskPreference) => [
    CLICKS,
    'view_suitable_portfolios_click',
    numbered(portfolioType, riskPreference),
    DESCRIPTION,
  ],
  POPUP_VIEW_SUITABLE_PORTFOLIOS_CLICK: (portfolioType, riskPreference, reason) => [
    CLICKS,
    'popup_view_suitable_portfolios_click',
    numbered(portfolioType, riskPreference, reason),
    DESCRIPTION,
  ],
} satisfies EventTable;
