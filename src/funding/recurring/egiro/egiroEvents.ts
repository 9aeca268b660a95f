import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const withEntryPoint =
  (category: string, action: string) =>
  (entryPoint?: string): AnalyticsEventTuple => [category, action, numbered(entryPoint)];

export const EGIRO_EVENTS = {
  egiroBankSelection: () => ['add_funds_click', 'add_funds_egiro_click'],
  egiroBankConnectionInitiated: withEntryPoint('screen_load', 'egiro_bank_connection_initiated'),
  egiroConnectionCancelClick: withEntryPoint('egiro_click', 'egiro_bank_connection_cancel_click'),
  egiroMandateErrorScreenLoad: withEntryPoint('screen_load', 'egiro_mandate_fail'),
  egiroMandateErrorUseQrInsteadClick: withEntryPoint(
    'egiro_click',
    'egiro_mandate_fail_qrcode_click',
  ),
  egiroMandateErrorBackClick: withEntryPoint('egiro_click', 'egiro_mandate_fail_back_click'),
  egiroMandateSetupPageLoad: withEntryPoint('screen_load', 'egiro_mandate_setup_page'),
  egiroTransferInitiatedClick: withEntryPoint('egiro_click', 'linked_egiro_transfer_initiated'),
  egiroTransferInitiationFailure: withEntryPoint('screen_load', 'linked_egiro_transfer_failure'),
  bankAccountsPageLoad: () => ['screen_load', 'bank_accounts_page'],
  linkBankAccountClick: () => [
    'bank_account_click',
    'link_bank_account_click',
    numbered('empty_state'),
  ],
  linkNewAccountClick: () => [
    'bank_account_click',
    'link_new_account_click',
    numbered('non_empty_state'),
  ],
  egiroMandateSuccess: withEntryPoint('screen_load', 'egiro_mandate_setup_success'),
  egiroBankSelectionBankDetailsScreen: () => ['bank_account_click', 'select_bank_click'],
} satisfies EventTable<string>;
