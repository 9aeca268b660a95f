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
  add_funds_screen: {
    wealth_fund_processing_info_text: 'Funds take <highlight>1–5 business days</highlight>.',
  },
  add_fund_success_screen: {
    processing_description: 'We check your funds. This takes 1–5 business days.',
  },
  at: { manage_funds_screen: { withdraw_funds_desc_text: 'To your bank account' } },
} satisfies Changes<typeof singapore>;
