import { addPackage } from '@/ui/testIds';

export const fromPortfolioTestIDs = addPackage({
  SELECTED_FROM_PORTFOLIO_ITEM: 'selected_from_portfolio_item',
  PORTFOLIO_ITEM: 'portfolio_item',
  NEXT_CTA: 'next_cta',
  ADD_PORTFOLIO_CTA: 'add_portfolio_cta',
  CREATE_PORTFOLIO_CTA: 'create_portfolio_cta',
  COACHMARK_CONTAINER: 'coachmark_container',
  BANK_ACCOUNT_TAG: 'bank_account_tag',
});

export const addFundsScreenTestIDs = addPackage({
  CONTAINER: 'autoinvest_add_funds_container',
  PAYMENT_CATEGORY_CARDS_CONTAINER: 'autoinvest_payment_category_cards_container',
  PAYMENT_CATEGORY_CARD_HEADER: 'autoinvest_payment_category_card_header',
});

export const cardHeaderTestIDs = addPackage({
  CONTAINER: 'autoinvest_card_header_container',
  TITLE: 'autoinvest_card_header_title',
  BADGE: 'autoinvest_card_header_badge',
});

export const toPortfolioTestIDs = addPackage({
  SELECTED_TO_PORTFOLIO_ITEM: 'selected_to_portfolio_item',
  PORTFOLIO_ITEM: 'portfolio_item',
  NEXT_CTA: 'next_cta',
  ADD_PORTFOLIO_CTA: 'add_portfolio_cta',
});

export const autoInvestSuccessTestIDs = addPackage({
  VIEW_ALL_CTA: 'view_all_cta',
  HOME_CTA: 'home_cta',
  DATA_LABEL: 'data_label',
  DATA_VALUE: 'data_value',
  FROM_PORTFOLIO: 'from_portfolio',
  TO_PORTFOLIO: 'to_portfolio',
});
