import { type EventTable, numbered } from './eventTable';

export const CASH_BALANCE_POPUP_EVENTS = {
  earnInterestCtaClick: () => ['cash_balance_modal_clicks', 'tr_earn_interest_click', []],
} satisfies EventTable;

const CATEGORY = 'interest_income_clicks';

export const INTEREST_INCOME_EVENTS = {
  introModalCtaClick: () => [CATEGORY, 'tr_interest_intro_cta_click', []],
} satisfies EventTable;

export const INTEREST_INCOME_DETAILS_EVENTS = {
  onSlideToStartEarning: () => [CATEGORY, 'tr_interest_start_earning_slide', []],
} satisfies EventTable;

export const INTEREST_INCOME_DASHBOARD_EVENTS = {
  convertSgdCtaClick: () => [CATEGORY, 'tr_interest_convert_sgd_click', []],
  topUpCtaClick: () => [CATEGORY, 'tr_interest_top_up_click', []],
} satisfies EventTable;

export const FAQ_EVENTS = {
  faqClick: (screenName) => [CATEGORY, 'tr_interest_faq_click', numbered(screenName)],
  faqCrossClick: (screenName) => [CATEGORY, 'tr_interest_faq_cross_click', numbered(screenName)],
} satisfies EventTable;
