import type { authSignup as singapore } from '@/localisation/tables/en-sg/auth-signup';
import type { Changes } from '@/localisation/tables/texts';

export const authSignup = {
  create_account_screen: {
    ovra_country_text: 'Ovra Australia',
    ovra_country_address_text: 'Regulated by the Australian Securities and Investments Commission',
  },
  select_mobile_number_screen: { search_country_placeholder: 'Search country' },
} satisfies Changes<typeof singapore>;
