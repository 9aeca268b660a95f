import type { fundingWithdrawals as singapore } from '@/localisation/tables/en-sg/funding-withdrawals';
import type { Changes } from '@/localisation/tables/texts';

export const fundingWithdrawals = {
  internalTransfer: { buttonText: 'Transfer between Ovra portfolios' },
  brand_refresh: {
    bank_details_screen: {
      bank_form: { swift_code_placeholder_text: 'Only for a bank abroad' },
    },
  },
} satisfies Changes<typeof singapore>;
