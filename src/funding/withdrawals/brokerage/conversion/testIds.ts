/*
 * Holds the test IDs for the conversion form, the confirmation modal and the rate tooltip, each
 * table passed through addPackage on its own.
 */
import { addPackage } from '@/ui/testIds';

export const convertCurrencyContainerTestIDs = addPackage({
  FX_CONTAINER: 'fx_badge_container',
  RATE_TEXT: 'rate_text',
  FX_TOOLTIP: 'fx_rate_tooltip',
  CONTAINER: 'container',
  CURRENCY_DROPDOWN: 'currency_dropdown',
  CURRENCY_DROPDOWN_BTN: 'currency_dropdown_btn',
  CURRENCY_FROM: 'currency_from_btn',
  CURRENCY_TO: 'currency_to_btn',
  CONVERT_CTA: 'convert_cta_btn',
  SWAP_BTN: 'swap_btn',
  FROM_INPUT: 'from_input_field',
  TO_INPUT: 'to_input_field',
  BALANCE_TEXT: 'balance_text',
  CONVERT_ALL_CTA: 'convert_all_cta',
});

/**
 * The first three raw strings are the same as in the form's table, so take an ID from the table
 * that belongs to the view under test.
 */
export const confirmModalTestIDs = addPackage({
  FX_CONTAINER: 'fx_badge_container',
  RATE_TEXT: 'rate_text',
  FX_TOOLTIP: 'fx_rate_tooltip',
  WITHDRAW_CTA: 'withdraw_cta',
  VIEW_HISTORY_CTA: 'view_history_cta',
  START_TRADING_CTA: 'start_trading_cta',
  LATEST_BALANCE_TEXT: 'latest_balance_text',
  CONVERTED_TO_TEXT: 'converted_to_text',
});

export const rateTooltipTestIDs = addPackage({ EXCHANGE_RATE_MODAL: 'exchange_rate_modal' });
