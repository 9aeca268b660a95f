/*
 * Names the elements of the portfolio cards, their empty view and the tab section, so that tests
 * can find them.
 */
import { addPackage } from '@/ui/testIds';

export const portfolioCardTestIDs = addPackage({
  CARD: 'card',
  TP_WAITING_FUNDS: 'tp_waiting_funds',
  WAITING_FUNDS: 'waiting_funds',
  ADD_FUNDS: 'add_funds',
  KEBAB_MENU_ICON: 'kebab_menu_icon',
  PORTFOLIO_NAME: 'portfolio_name',
  PORTFOLIO_LABEL: 'portfolio_label',
  PORTFOLIO_LABEL_VALUE: 'portfolio_label_value',
  PORTFOLIO_ICON: 'portfolio_icon',
  DIVIDEND_CAPTION: 'dividend_caption',
  DORMANT_SINCE_DATE: 'dormant_since_date',
  DIVIDEND_AMOUNT: 'dividend_amount',
  CURRENT_VALUE_CAPTION: 'current_value_caption',
  CURRENT_VALUE_AMOUNT: 'current_value_amount',
  CLOSING_VALUE_CAPTION: 'closing_value_caption',
  CLOSING_VALUE_AMOUNT: 'closing_value_amount',
  PORTFOLIO_RETURN_CAPTION: 'portfolio_return_caption',
  PORTFOLIO_RETURN_AMOUNT: 'portfolio_return_amount',
  PORTFOLIO_BANNER: 'portfolio_banner',
});

/**
 * The last value ends in an underscore, unlike its neighbours, so it reads as the beginning of a
 * longer ID and does not look complete alone.
 */
export const cmEmptyViewTestIds = addPackage({
  EMPTY_VIEW_CONTAINER: 'empty_view_container',
  EMPTY_VIEW_TEXT: 'empty_view_text',
  EMPTY_VIEW_DESCRIPTION: 'empty_view_description',
  EXPLORE_CTA: 'explore_cta',
  EMPTY_VIEW_ADD_PORTFOLIO_CARD: 'empty_view_add_portfolio_card_',
});

/**
 * This one does not go through addPackage, so its ID is exactly 'srs_cta'. Wrapping it like the
 * two above could change what tests look up.
 */
export const cardsTabSectionTestIDs = { SRS_CTA: 'srs_cta' };
