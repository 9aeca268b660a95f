/*
 * Builds the analytics events of the goal screens, one table for each screen or pop-up, and sends
 * nothing itself. A caller picks a builder, calls it and hands the result to logAnalytics, as in
 * logAnalytics(EVENTS.unlinkCtaClick()). Each builder returns a tuple that starts with two strings
 * for the kind of event and the thing that happened, followed by the list of its details. Details
 * that vary go through numbered, and an event without details carries an empty list. The satisfies
 * clauses check the tables against EventTable while keeping the exact keys and parameters of each
 * builder for its callers.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';

import type { CardType } from './goalConstants';

/** The optional first investment has no card of its own. */
type SetupInput = CardType | 'firstInvestment';

/**
 * Translates the keys used in the app into the labels that are reported, which differ for two of
 * them: GOAL becomes GOAL_AMOUNT and firstInvestment becomes FIRST_INVESTMENT. Because of the
 * Record type, a new card type without a label here doesn't compile.
 */
const INPUT_LABELS: Record<SetupInput, string> = {
  GOAL: 'GOAL_AMOUNT',
  HORIZON: 'HORIZON',
  MONTHLY_INVESTMENT: 'MONTHLY_INVESTMENT',
  firstInvestment: 'FIRST_INVESTMENT',
};
/**
 * The leading details shared by the checkbox and its tooltip. They are spread into numbered, so
 * their order here is the order in which they are reported.
 */
const INFLATION = ['GOAL_AMOUNT', 'adjust_for_inflation'];

/**
 * These builders declare their own parameter types. The type argument never allows that: a
 * function that takes a CardType, or any other narrower type, still fits a table whose parameters
 * are never.
 */
export const GOAL_SETUP_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_goal', []],
  goalCardClick: (card: SetupInput) => [
    'tr_goal_click',
    'tr_goal_card_click',
    numbered(INPUT_LABELS[card]),
  ],
  goalCardSlide: (card: SetupInput) => [
    'tr_goal_click',
    'tr_goal_card_slide',
    numbered(INPUT_LABELS[card]),
  ],
  // Reported as a click on a card, like goalCardClick, and told apart by its details: GOAL_AMOUNT,
  // adjust_for_inflation and then the value that was passed in.
  inflationCheckboxClick: (value: string) => [
    'tr_goal_click',
    'tr_goal_card_click',
    numbered(...INFLATION, value),
  ],
  inflationToolTipClick: () => [
    'tr_goal_click',
    'tr_goal_card_tooltip_click',
    numbered(...INFLATION),
  ],
  createGoalCtaClick: (first: string, second = '') => [
    'tr_goal_click',
    'tr_create_goal_button_click',
    numbered(first, second),
  ],
} satisfies EventTable<never>;

/**
 * The label of slide has no annotation, since satisfies gives it the parameter type of EventTable.
 * A builder that needs another type must go into a table checked with never, as above.
 */
export const ADVANCE_OPTIONS_EVENTS = {
  advanceOptionsClick: () => ['tr_goal_click', 'tr_goal_advance_options_click', []],
  modalLoad: () => ['component_load', 'tr_goal_advance_option_pop_up', []],
  slide: (label) => ['tr_goal_advance_option_click', 'tr_advance_options_slide', numbered(label)],
  setDefaultClick: () => ['tr_goal_advance_option_click', 'tr_set_to_default_click', []],
  saveCtaClick: () => ['tr_goal_advance_option_click', 'tr_save_button_click', []],
} satisfies EventTable;

export const GOAL_SUCCESS_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_deposit_created', [], ''],
  smartBasketCtaClick: () => [
    'tr_goal_created_click',
    'tr_invest_in_smart_baskets_button_click',
    [],
  ],
  otherAssetsCtaClick: () => [
    'tr_goal_created_click',
    'tr_invest_in_other_assets_button_click',
    [],
  ],
} satisfies EventTable;

export const MY_GOALS_TAB_EVENTS = {
  screenLoad: (tab) => ['screen_load', 'tr_my_goal', numbered(tab)],
  tryItOutClick: () => ['tr_my_goal_click', 'tr_try_it_out_button_click', []],
  editMyGoalCardClick: () => ['tr_my_goal_click', 'tr_edit_my_goal_card_click', []],
  addInvestmentCtaClick: () => ['tr_my_goal_click', 'tr_add_investments_button_click', []],
  reviewGoalCtaClick: () => ['tr_my_goal_click', 'tr_review_goal_button_click', []],
  investMoreCtaClick: (source) => [
    'tr_my_goal_click',
    'tr_invest_more_button_click',
    numbered(source),
  ],
  monthlyProgressTooltipClick: () => ['tr_my_goal_click', 'tr_monthly_progress_tooltip_click', []],
  articleClick: (title) => ['tr_my_goal_click', 'tr_article_click', numbered(title)],
} satisfies EventTable;

export const LINKED_INVESTMENTS_TAB_EVENTS = {
  emptyViewLinkAssetsClick: () => ['tr_my_goal_click', 'tr_link_assets_button_click', []],
  recurringBuyCardClick: () => ['tr_my_goal_click', 'tr_recurring_buy_card_click', []],
  unlinkCtaClick: () => ['tr_my_goal_click', 'tr_unlink_click', []],
  exchangeClick: (exchange) => ['tr_my_goal_click', 'tr_exchange_click', numbered(exchange)],
  exploreCtaClick: () => ['tr_my_goal_click', 'tr_explore_button_click', []],
  linkedInvestmentClick: () => ['tr_my_goal_click', 'tr_linked_investment_click', []],
} satisfies EventTable;

/**
 * Covers two pop-ups in turn, the one that offers to edit or delete and the one that asks for
 * confirmation. The clicks of each have their own first string.
 */
export const EDIT_DELETE_GOAL_EVENTS = {
  goalManagePopUpLoad: () => ['component_load', 'tr_my_goal_manage_pop_up', []],
  editOptionClick: () => ['tr_my_goal_manage_click', 'tr_edit_goal', []],
  deleteOptionClick: () => ['tr_my_goal_manage_click', 'tr_delete_goal', []],
  confirmDeletePopUpLoad: () => ['component_load', 'tr_confirm_delete_pop_up', []],
  backClick: () => ['tr_my_goal_confirm_delete_click', 'tr_back_back', []],
  confirmDeleteClick: () => ['tr_my_goal_confirm_delete_click', 'tr_delete_button', []],
} satisfies EventTable;

/**
 * Turns the direction of the change into the single detail that all events of the table below
 * carry.
 */
const linkOrUnlink = (isLink: boolean) => numbered(isLink ? 'link' : 'unlink');

export const UPDATE_GOAL_POPUP_EVENTS = {
  componentLoad: (isLink: boolean) => [
    'component_load',
    'tr_update_goal_investments_pop_up',
    linkOrUnlink(isLink),
  ],
  // Despite its name, this is sent for both directions: with isLink true the detail is link,
  // otherwise unlink.
  unlinkInvestmentClick: (isLink: boolean) => [
    'tr_update_goal_investments_click',
    'tr_select_investment_click',
    linkOrUnlink(isLink),
  ],
  cancelCtaClick: (isLink: boolean) => [
    'tr_update_goal_investments_click',
    'tr_cancel_button_click',
    linkOrUnlink(isLink),
  ],
  saveCtaClick: (isLink: boolean) => [
    'tr_update_goal_investments_click',
    'tr_save_button_click',
    linkOrUnlink(isLink),
  ],
} satisfies EventTable<never>;

export const GOAL_TYPE_SELECTION_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_goal_type_selection', []],
  goalTypeClick: (name) => ['tr_goal_type_selection_click', 'tr_goal_type_click', numbered(name)],
  nextButtonClick: () => ['tr_goal_type_selection_click', 'tr_next_button_click', []],
} satisfies EventTable;

export const OFFTRACK_MODAL_EVENTS = {
  adjustMonthlyInvestment: () => [
    'tr_goal_off_track_click',
    'tr_adjust_monthly_investment_click',
    [],
  ],
  adjustTimeHorizon: () => ['tr_goal_off_track_click', 'tr_adjust_time_horizon_click', []],
  adjustTarget: () => ['tr_goal_off_track_click', 'tr_adjust_target_click', []],
} satisfies EventTable;
