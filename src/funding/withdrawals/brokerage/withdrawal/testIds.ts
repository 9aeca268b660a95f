import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  BALANCE: 'balance',
  WITHDRAW_ALL_CTA: 'withdraw_all_cta',
  BANK_SELECT_ICON: 'bank_select_icon',
  USD_INFO: 'usd_info',
  CONVERT_CURRECY_CHIP: 'convert_currency_chip',
  AMOUNT_INPUT: 'amount_input',
});

export const reviewModalTestIds = addPackage({ CONFIRM_CTA: 'confirm_cta' });
