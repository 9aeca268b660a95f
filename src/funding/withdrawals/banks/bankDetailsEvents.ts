/*
 * Builds the analytics events for deleting a bank account, from the first click to confirming or
 * cancelling.
 */
import type { EventTable } from '@/services/analytics/eventTable';

/**
 * Puts the shared prefix before the action: delete_bank_account_click becomes
 * tr_menu_settings_bank_details_delete_bank_account_click. The const assertion keeps the tuple's
 * exact shape for the check against EventTable.
 */
const click = (action: string, description: string) =>
  ['settings_clicks', `tr_menu_settings_bank_details_${action}`, [], description] as const;

/** Deleting a bank account. */
export const VIEW_BANK_DETAILS_EVENTS = {
  deleteBankAccount: () =>
    click('delete_bank_account_click', 'Bank details delete bank account click'),
  deleteBankAccountConfirmClick: () =>
    click(
      'delete_bank_account_connfirm_click',
      'Bank details delete bank account confirm button click',
    ),
  deleteBankAccountCancelClick: () =>
    click(
      'delete_bank_account_cancel_click',
      'Bank details delete bank account cancel button click',
    ),
} satisfies EventTable;
