/*
 * Maps each analytics event of the ETF card to a function that builds its five strings, with the
 * variable part put through `numbered`. `satisfies` checks the table and types the parameters, yet
 * keeps the exact keys for callers.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const ETF_CARD_EVENTS = {
  EDIT_ALLOCATION: (symbol) => [
    'portfolio_data_clicks',
    'custom_cart_edit_allocation_click',
    numbered(symbol),
    'Click on edit allocation on custom cart page',
    'Click on edit allocation on custom cart page successfully',
  ],
  CLOSE_ALLOCATION: (symbol, choice) => [
    'portfolio_data_clicks',
    'custom_edit_allocation_clicks',
    numbered(symbol, choice),
    'Click on edit allocation pop-up on custom cart page',
    'Click on edit allocation pop-up on custom cart page successfully',
  ],
  VIEW_MORE: (portfolioType) => [
    'portfolio_data_clicks',
    'etf_view_more_clicks',
    numbered(portfolioType),
    'Click on view more for ETFs',
    'Click on view more for ETFs successfully',
  ],
} satisfies EventTable;
