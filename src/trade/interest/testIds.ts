/*
 * Names the elements of the interest screens and sheets for tests, in one group for each part of
 * the interface. Each group goes through addPackage when the module loads, and components and
 * tests are meant to share the resulting constants instead of repeating strings. Keys recur
 * between groups, so the prefix inside the value is what tells them apart.
 */
import { addPackage } from '@/ui/testIds';

export const faqCtaTestIDs = addPackage({
  FAQ_BUTTON: 'interest_faq_button',
  MODAL: 'interest_faq_modal',
  SECTION: 'interest_faq_section',
  TITLE: 'interest_faq_title',
  CONTENT: 'interest_faq_content',
});

/**
 * The payout keys here also exist in the monthly group, with other values: DATE_CELL is
 * interest_dashboard_date_cell here and monthly_payout_date_cell there. A query therefore can't
 * mix up the two tables, even if both are mounted.
 */
export const interestIncomeDashboardTestIDs = addPackage({
  CONTAINER: 'interest_dashboard_container',
  TOTAL_EARNED: 'interest_dashboard_total_earned',
  VALUE_PILL: 'interest_dashboard_value_pill',
  PAYOUT_HEADER_ROW: 'interest_dashboard_payout_header_row',
  PAYOUT_ROW: 'interest_dashboard_payout_row',
  DATE_CELL: 'interest_dashboard_date_cell',
  BALANCE_CELL: 'interest_dashboard_balance_cell',
  EARNINGS_CELL: 'interest_dashboard_earnings_cell',
  VIEW_ALL_CTA: 'interest_dashboard_view_all_cta',
  CONVERSION_CARD: 'interest_dashboard_conversion_card',
  PENDING_PROGRESS: 'interest_dashboard_pending_progress',
  PENDING_PROGRESS_CTA: 'interest_dashboard_pending_progress_cta',
  MINIMUM_BALANCE_NOTE: 'interest_dashboard_minimum_balance_note',
});

export const interestRateTestIDs = addPackage({
  MODAL: 'interest_rate_modal',
  DESCRIPTION: 'interest_rate_description',
});

export const interestIncomeTableTestIDs = addPackage({
  CONTAINER: 'interest_table_container',
  ROW: 'interest_table_row',
  TABLE_LABEL_HEADING: 'interest_table_label_heading',
  TABLE_LABEL: 'interest_table_label',
  TABLE_VALUE: 'interest_table_value',
});

/**
 * Takes its own prefix without "interest", unlike the other groups, so a search for interest_
 * misses these.
 */
export const monthlyPayoutTestIDs = addPackage({
  MODAL: 'monthly_payout_modal',
  SORT_CTA: 'monthly_payout_sort_cta',
  PAYOUT_HEADER_ROW: 'monthly_payout_header_row',
  PAYOUT_ROW: 'monthly_payout_row',
  DATE_CELL: 'monthly_payout_date_cell',
  BALANCE_CELL: 'monthly_payout_balance_cell',
  EARNINGS_CELL: 'monthly_payout_earnings_cell',
});

export const interestIncomeIntroModalTestIDs = addPackage({
  CONTAINER: 'interest_intro_container',
  EARLY_ACCESS_TEXT: 'interest_intro_early_access_text',
  DESCRIPTION: 'interest_intro_description',
  PROGRESS_CONTAINER: 'interest_intro_progress_container',
  POINT: 'interest_intro_point',
  IM_INTERESTED_CTA: 'interest_intro_im_interested_cta',
});

/**
 * POINT and CONTAINER also occur in the intro group; import the group that belongs to the rendered
 * component.
 */
export const interestIncomeDetailsTestIDs = addPackage({
  CONTAINER: 'interest_details_container',
  POINT: 'interest_details_point',
  SELECTED_BALANCE: 'interest_details_selected_balance',
  RATE_PILL: 'interest_details_rate_pill',
  EARNINGS_PILL: 'interest_details_earnings_pill',
  SLIDER_TRACK: 'interest_details_slider_track',
  ADD_FUNDS_NOTE: 'interest_details_add_funds_note',
  ADD_FUNDS_CTA: 'interest_details_add_funds_cta',
  SLIDE_CTA: 'interest_details_slide_cta',
});
