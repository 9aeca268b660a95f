// Automated tests find elements by these. Text that a caller appends to an identifier extends its
// name, and the same name gives the same identifier in every table.

const PREFIX = '';

/**
 * For a lone identifier that belongs to no table. `addPackage` goes through it as well, so the
 * prefix is applied in one place.
 */
export const addPrefixToID = (name: string) => `${PREFIX}${name}`;

/** Turns a table of names into a table of identifiers. */
export function addPackage<Table extends Record<string, string>>(names: Table) {
  // Keys stay as they are and only the values pass through `addPrefixToID`.
  const entries = Object.entries(names).map(([key, name]) => [key, addPrefixToID(name)]);
  // `Object.fromEntries` forgets which keys went in. The cast brings them back, so a misspelt key
  // fails to compile; the values are typed as plain strings.
  return Object.fromEntries(entries) as { [Key in keyof Table]: string };
}

export const UpdateAppPopUpTestIds = addPackage({
  FORCE_UPDATE_POPUP: 'force_update_popup',
  INLINE_LOADER: 'inline_loader',
});

export const UpdateContractPopUpTestIds = addPackage({
  UPDATE_CONTRACT_POPUP_MODAL_TITLE: 'update_contract_popup_modal_title',
  UPDATE_CONTRACT_POPUP_UPDATE_BUTTON: 'update_contract_popup_update_button',
  UPDATE_CONTRACT_POPUP_DOWNLOAD_PDF_CTA: 'update_contract_popup_download_pdf_cta',
  UPDATE_CONTRACT_POPUP_EMAIL_CTA: 'update_contract_popup_email_cta',
  UPDATE_CONTRACT_POPUP_CLOSE_BUTTON: 'update_contract_popup_close_button',
  UPDATE_CONTRACT_POPUP_MODAL: 'update_contract_popup_modal',
  UPDATE_CONTRACT_POPUP_LOADER: 'update_contract_popup_loader',
});

export const ToastTestIds = addPackage({
  TOAST_TEXT: 'toast_text',
  TOAST_CONTAINER: 'toast_container',
  TOAST_TEXT_CONTAINER: 'toast_text_container',
  TOAST_VIEW_CONTAINER: 'toast_view_container',
});

export const HELP_BTN_TEST_ID = addPrefixToID('help_btn');

/**
 * Names such as `container` and `modal` are general, so a test may have to search within the
 * dropdown.
 */
export const SelectCountryDropdownTestIds = addPackage({
  COUNTRY_SEARCH: 'country_search',
  COUNTRY_ITEM: 'country_item',
  CONTAINER: 'container',
  CUSTOM_INPUT: 'custom_input',
  MODAL: 'modal',
  COUNTRY_ITEM_TEXT: 'country_item_text',
  COUNTRY_FILTER: 'country_filter',
});

/**
 * The key `EACH_DATE` differs from its name, `monthly_calendar_each_date`; tests see the name.
 */
export const calenderViewTestIds = addPackage({
  WEEKLY_CALENDAR: 'weekly_calendar',
  MONTHLY_CALENDAR: 'monthly_calendar',
  CALENDAR_CONTAINER: 'calendar_container',
  EACH_DATE: 'monthly_calendar_each_date',
  WEEK_DAY: 'week_day',
});

export const DEV_MENU_BTN_TEST_ID = addPrefixToID('dev_menu_cta');

/** @public */
export const topBannerTestIDs = addPackage({
  CLOSE_ICON: 'close_btn',
  BANNER: 'top_banner',
});

/** @public */
export const transactionTestIds = addPackage({
  CONTAINER: 'transaction_component',
  TRANSACTION_TYPE: 'transaction_type',
  FROM: 'from',
  TO: 'to',
  AMOUNT: 'amount',
  TIMESTAMP: 'timestamp',
});

export const choiceSheetTestIDs = addPackage({
  PRIMARY_CTA: 'primary_cta',
  SECONDARY_CTA: 'secondary_cta',
});

export const formTestIds = addPackage({
  TEXT_INPUT_BOX: 'text_input_box',
});

/**
 * Here too the key and the name part ways: `UPDATE_CTA` stands for `submit_cta`.
 */
export const autoInvestSetupTestIds = addPackage({
  UPDATE_CTA: 'submit_cta',
  FREQUENCY_ITEM: 'frequency_item',
});

export const baseDropdownTestIDs = addPackage({
  PRESSABLE_COMPONENT: 'pressable_component',
});

/**
 * `CONTAINER` is `dropdown_container` here, so it does not meet the `container` of
 * `SelectCountryDropdownTestIds`.
 */
export const bottomSheetTestId = addPackage({
  DROPDOWN: 'dropdown',
  CONTAINER: 'dropdown_container',
  SCROLL_LIST: 'scroll_list',
  TOOLTIP: 'tooltip',
  TOOLTIP_TEXT: 'tooltip_text',
  ITEM: 'item',
});

export const tooltipTestIDs = addPackage({ TOOLTIP_CTA: 'tooltip_cta' });

/**
 * Holds the same two names as `choiceSheetTestIDs`. With a popup and a sheet mounted together, a
 * search for `primary_cta` can match in both.
 */
export const choicePopupTestIDs = addPackage({
  PRIMARY_CTA: 'primary_cta',
  SECONDARY_CTA: 'secondary_cta',
});

/** The home's greeting. */
export const TopBarTestIds = addPackage({ HELLO_NAME: 'hello_name' });
