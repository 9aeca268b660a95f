import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const WITHDRAWAL_EVENTS = {
  WITHDRAWAL_SUCCESS: (portfolioId, currency, type, kind) => [
    'withdraw_funds',
    'withdrawal_success',
    numbered('success', portfolioId, currency, type, kind),
    'Withdraw funds request',
    'Withdrawal requested successfully',
  ],
  WITHDRAWAL_ERROR: (portfolioId, currency, type, kind) => [
    'withdraw_funds',
    'withdrawal_error',
    numbered('failure', portfolioId, currency, type, kind),
    'Withdraw funds request',
    'Withdrawal request failed',
  ],
  DOCUMENT_UPLOADED: () => [
    'withdraw_funds_click',
    'document_upload',
    numbered('success'),
    'Withdrawal document upload',
    'Document uploaded successfully',
  ],
  DOCUMENT_DELETED: () => [
    'withdraw_funds_click',
    'document_delete',
    numbered('success'),
    'Withdrawal document delete',
    'Document deleted successfully',
  ],
} satisfies EventTable;
