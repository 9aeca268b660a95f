import { addPackage } from '@/ui/testIds';

/** Of the hub that may have no portfolio. */
export const testIds = addPackage({
  MANAGE_FUNDS_HOME_CONTAINER: 'manage_funds_container',
  RADIO_BTN: 'radio_btn',
  ADD_FUNDS_OPTION: 'add_funds',
  WITHDRAW_FUND_OPTION: 'withdraw',
  WITHDRAW_TO_CASH_OPTION: 'withdraw_to_cash',
  RECURRING_TRANSFER_OPTION: 'recurring_transfer',
  INTERNAL_TRANSFER_OPTION: 'internal_transfer',
  INTERNAL_TRANSFER_OPTION_DISABLED: 'internal_transfer_disabled',
  PROCEED_CTA: 'proceed_cta',
});

/** Of one portfolio's hub. */
export const portfolioHubTestIDs = addPackage({
  INTERNAL_TRANSFER: 'internal_transfer_option',
  INTERNAL_TRANSFER_DISABLED: 'internal_transfer_option_disabled',
  WITHDRAW_TO_CASH: 'withdraw_to_cash_option',
  TRADE_TRANSFER: 'trade_transfer_option',
});
