import { type EventTable, named, numbered } from './eventTable';

export const ACCOUNT_SETTINGS_EVENTS = {
  ACCOUNT_STATEMENT_CLICK: [
    'account_settings_button_clicks',
    'account_statements_section_click',
    numbered('success'),
    'Account statements section clicked',
    'Account statements section clicked successfully',
  ],
  PERSONAL_DETAILS_CLICK: [
    'account_settings_button_clicks',
    'personal_details_click',
    numbered('success'),
    'Account information - Personal details section clicked',
    'Account information - Personal details section clicked successfully',
  ],
  BANK_DETAILS_CLICK: [
    'account_settings_button_clicks',
    'bank_details_click',
    numbered('success'),
    'Account information - Bank details section clicked',
    'Account information - Bank details section clicked successfully',
  ],
  REGION_AND_LANGUAGE_SELECTED: (country, language) => [
    'region_and_language_selected',
    'region_and_language_selected',
    numbered('success', country, language),
    'region and language selected',
    'region and language selected successfully',
  ],
  manage_funds_click: [
    'account_settings_button_clicks',
    'manage_funds_click',
    numbered('success'),
    'manage funds click from account settings',
    'manage funds click from account settings successfully',
  ],
  language_preference: [
    'account_settings_button_clicks',
    'language_preference_click',
    numbered('success'),
    'language preference click from account settings',
    'language preference from account settings clicked successfully',
  ],
  accredited_investor: [
    'account_settings_button_clicks',
    'opt_in_as_ai_click',
    numbered('success'),
    'opt in as an accredited/professional investor clicked',
    'opt in as an accredited/professional investor clicked successfully',
  ],
} satisfies EventTable;

export const ACCOUNT_STATEMENTS_EVENTS = {
  DOWNLOAD_ACCOUNT_STATEMENT: (statement, period) => [
    'account_settings_button_clicks',
    'download_account_statement',
    numbered('success', statement, period),
    'download account statement clicked',
    'download account statement clicked successfully',
  ],
} satisfies EventTable;

export const REFERRAL_EVENTS = {
  ADD_PROMO_CLICK: (result, message = '') => [
    'wl_promotions_click',
    'add_promo_click',
    named({ result, message }),
    'Add click',
  ],
} satisfies EventTable;

export const REFERRAL_HISTORY_EVENTS = {
  promoDetailsClick: () => [
    'promotions_clicks',
    'know_more_icon_click',
    numbered('success'),
    'back clicked on promo history screen ',
    'back clicked on promo history screen successfully',
  ],
} satisfies EventTable;
