import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import { FundSource } from '@/store/portfolio/constants';

const click = (
  action: string,
  fundSource: FundSource,
  description: string,
): AnalyticsEventTuple => [
  'bank_settings_button_clicks',
  action,
  numbered(fundSource === FundSource.CASH ? 'bank' : 'srs'),
  description,
];

export const BANK_LIST_EVENTS = {
  addNewClick: [
    'bank_settings_button_clicks',
    'bank_settings_add_new_click',
    [],
    'Click on "Add New" from Bank Details screen',
  ],
  bankTypeClick: (fundSource: FundSource) =>
    click('bank_settings_select_account_type', fundSource, 'Click on an option for Add New Bank'),
  confirmClick: (fundSource: FundSource) =>
    click(
      'bank_settings_account_confirmed',
      fundSource,
      'Bank account saved after Review and Confirm',
    ),
} satisfies EventTable<FundSource>;
