import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  TRANSFER_HISTORY_CONTANER: 'transfer_history_container',
  TRANSFER_CARD: 'transfer_card',
  INFO_TEXT: 'info_text',
  TRANSACTION_TYPE: 'transaction_type',
  AMOUNT: 'amount',
  DIVIDED: 'divided',
  TAX: 'tax',
  FRANKING_PERCENTAGE: 'franking_percentage',
  DATE: 'date',
  STATUS: 'status',
  INSTANT_BADGE: 'instant_badge',
});
