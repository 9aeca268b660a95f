import type { authSignup as singapore } from '@/localisation/tables/en-sg/auth-signup';
import type { Changes } from '@/localisation/tables/texts';

export const authSignup = {
  sign_up_screen: { description_text: 'Managed portfolios and cash in one account.' },
  create_account_screen: {
    ovra_country_text: 'Ovra Hong Kong',
    ovra_country_address_text: 'Regulated by the Securities and Futures Commission of Hong Kong',
    referral_code_text: 'Invitation or promo code (optional)',
  },
} satisfies Changes<typeof singapore>;
