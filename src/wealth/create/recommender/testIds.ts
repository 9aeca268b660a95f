/*
 * Holds the test ids of the recommender's results, basket and theme selection in three tables.
 * Each goes through `addPackage`, and components refer to the keys, not the strings.
 */
import { addPackage } from '@/ui/testIds';

/**
 * Used by several components of the results page, so changing a string here also changes what
 * tests have to look for.
 */
export const resultTestIds = addPackage({
  REC_TOOLTIP_CONTAINER: 'rec_tooltip_container',
  RESULT_DESC_CONTAINER: 'result_desc_container',
  RECRESULT_HEADER: 'recresult_header',
  RECRESULT_DESCRIPTION: 'recresult_description',
  RECRESULT_IMAGE: 'recresult_image',
  RESULT_CARD_CONTAINER: 'result_card_container',
  RESULT_CARD_HEADER: 'result_card_header',
  RESULT_CARD_VALUE: 'result_card_value',
  RESULT_CARD_DESC: 'result_card_desc',
  RESULT_ACCORDIAN_CONTAINER: 'result_accordian_container',
  HIST_RETURN_CONTAINER: 'hist_return_container',
});

/**
 * The editable and the disabled percentage have separate ids, which lets a test tell the two
 * states apart.
 */
export const basketTestIds = addPackage({
  ADD_THEME_BUTTON: 'add_theme_button',
  RESULT_BASKET_PORT_CATEGORY: 'result_basket_port_category',
  EDIT_CTA: 'edit_cta',
  RESULT_BASKET_PORT_NAME: 'result_basket_port_name',
  RESULT_BASKET_PORT_DESC: 'result_basket_port_desc',
  EDIT_PERCENTAGE: 'edit_percentage',
  EDIT_PERCENTAGE_DISABLED: 'edit_percentage_disabled',
});

/**
 * Ids for choosing themes, kept apart because `CONTAINER` is too general a key for a shared table.
 */
export const themeTestIDs = addPackage({
  CONTAINER: 'CONTAINER_SELECT_THEME',
  CHECKBOX: 'select_theme_checkbox',
  PORTFOLIO_TOOLTIP: 'portfolio_tooltip',
  PORTFOLIO_LABEL: 'portfolio_label',
  PORTFOLIO_POPUP: 'portfolio_popup',
});
