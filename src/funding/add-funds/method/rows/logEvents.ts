/*
 * Builds the analytics tuples for clicks on the add-funds tabs, all in one category, with the
 * action and description fixed for each event.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple, AnalyticsLabel } from '@/services/analytics/logEvent';

/**
 * The first call fixes the event when the module loads, the second takes the labels at the press:
 * copyClick(title) has the action tr_funds_transfer_bank_info_copy_click.
 */
const click =
  (action: string, description: string) =>
  (...labels: AnalyticsLabel['desc'][]): AnalyticsEventTuple => [
    'funds_transfer_clicks',
    `tr_funds_transfer_${action}_click`,
    numbered(...labels),
    description,
  ];

/** The brokerage's add-funds tabs in Singapore. The first label is the tab's title, but for `optionClick`. */
export const LOG_EVENTS = {
  optionClick: click('bottom_sheet_type', 'One-time/Regular bottom sheet'),
  freqTabClick: click('top_nav_type', 'Top navigation tabs clicked on Add funds page'),
  bankNameClick: click('top_nav_bank', 'Bank name clicked'),
  needHelpClick: click('need_help_button', '"Need help?" button click'),
  confirmClick: click('I_have_set_it_up_button', '"I have set it up" button click'),
  copyClick: click('bank_info_copy', 'Copy click'),
} satisfies EventTable;
