import type { fundingAddFunds as singapore } from '@/localisation/tables/en-sg/funding-add-funds';
import type { Changes } from '@/localisation/tables/texts';

export const fundingAddFunds = {
  add_fund_screen_new: {
    business_days_description: 'UEN, bank transfer, wire transfer, online remittance ',
    link_bank_account_text: 'Link bank account',
  },
  add_fund_method_screen: {
    currency_label_text: 'Transfer currency',
    ovra_payee_setup_text:
      'Log in to your online banking account and enter the account details shown here.',
  },
} satisfies Changes<typeof singapore>;
