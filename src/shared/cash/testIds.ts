import { addPackage } from '@/ui/testIds';

export const cashBalanceModalTestIds = addPackage({
  CONTAINER: 'cash_balance_modal_container',
  CLOSE_CTA: 'cash_balance_modal_close_cta',
  EXCHANGE_SECTION: 'cash_balance_modal_exchange_section',
  EXCHANGE_TITLE: 'cash_balance_modal_exchange_title',
  EXCHANGE_BALANCE: 'cash_balance_modal_exchange_balance',
  EXCHANGE_BALANCE_VALUE: 'cash_balance_modal_exchange_balance_value',
  SETTLED_EXCHANGE_BALANCE: 'cash_balance_modal_settled_exchange_balance',
  UNSETTLED_EXCHANGE_BALANCE: 'cash_balance_modal_unsettled_exchange_balance',
  FX_SECTION: 'cash_balance_modal_fx_section',
  TOTAL_VALUE: 'cash_balance_modal_total_value',
});
