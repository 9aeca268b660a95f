import { type EventTable, named, numbered } from './eventTable';

// Recurring transfers into a managed portfolio. The brokerage's recurring buys have tables of their own.

const CLICKS = 'auto_invest_clicks';

export const AUTO_INVEST_INTRO_EVENTS = {
  nudgeClick: (source, portfolioType) => [
    CLICKS,
    'auto_invest_nudge_click',
    numbered(source, portfolioType),
  ],
  screenLoad: ['screen_load', 'auto_invest_discovery', []],
  faqScreenLoad: ['screen_load', 'auto_invest_faqs', []],
  calculateReturnsClick: (source) => [
    CLICKS,
    'calculate_potential_returns_click',
    numbered(source),
  ],
  faqViewAllClick: [CLICKS, 'view_all_faqs_click', []],
  setupNowClick: (source) => [CLICKS, 'setup_now_click', numbered(source)],
} satisfies EventTable;

export const AUTO_INVEST_PROJECTIONS_EVENTS = {
  screenLoad: ['screen_load', 'auto_invest_projections', []],
} satisfies EventTable;

export const AUTO_INVEST_LIST_EVENTS = {
  screenLoad: ['screen_load', 'all_auto_investments', []],
  addNewClick: (source) => [CLICKS, 'add_new_click', numbered(source)],
} satisfies EventTable;

/** Of one auto-investment, by where its money comes from. */
export function AUTO_INVEST_DETAILS_EVENTS(source?: string) {
  const labels = source ? named({ Label2: source.toLocaleLowerCase() }) : [];
  return {
    screenLoad: ['screen_load', 'auto_invest_details', []],
    topUpClick: [CLICKS, 'top_up_cash_portfolio_click', []],
    editFrequencyClick: [CLICKS, 'auto_invest_edit_frequency_click', labels],
    editAmountClick: [CLICKS, 'auto_invest_edit_amount_click', labels],
    skipClick: [CLICKS, 'auto_invest_skip_click', labels],
    skipConfirmClick: [CLICKS, 'auto_invest_skip_confirm_click', labels],
    skipCancelClick: [CLICKS, 'auto_invest_skip_cancel_click', labels],
    pauseClick: [CLICKS, 'auto_invest_pause_click', labels],
    pauseConfirmClick: [CLICKS, 'auto_invest_pause_confirm_click', labels],
    pauseCancelClick: [CLICKS, 'auto_invest_pause_cancel_click', labels],
    resumeClick: [CLICKS, 'auto_invest_resume_click', labels],
    resumeConfirmClick: [CLICKS, 'auto_invest_resume_confirm_click', labels],
    resumeCancelClick: [CLICKS, 'auto_invest_resume_cancel_click', labels],
    deleteClick: [CLICKS, 'auto_invest_delete_click', labels],
    deleteConfirmClick: [CLICKS, 'auto_invest_delete_confirm_click', labels],
    deleteCancelClick: [CLICKS, 'auto_invest_delete_cancel_click', labels],
  } satisfies EventTable;
}

export const AUTO_INVEST_SETUP_EVENTS = {
  screenLoad: ['screen_load', 'auto_invest_setup', []],
  successScreenLoad: (frequency, sourceType, target) => [
    'screen_load',
    'auto_invest_setup_confirmation',
    numbered(frequency, sourceType, target),
  ],
  addPortfolioClick: [CLICKS, 'add_portfolio_click', []],
  createCashPortfolioClick: [CLICKS, 'create_cash_portfolio_click', []],
  viewAllClick: [
    CLICKS,
    'view_all_auto_investments_click',
    numbered('auto_invest_setup_confirmation'),
  ],
  updateConfirmClick: (source) => [CLICKS, 'auto_invest_confirm_click', named({ Label2: source })],
} satisfies EventTable;
