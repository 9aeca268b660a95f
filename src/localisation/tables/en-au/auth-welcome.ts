import type { authWelcome as singapore } from '@/localisation/tables/en-sg/auth-welcome';
import type { Changes } from '@/localisation/tables/texts';

export const authWelcome = {
  new_welcome_screen: { description: 'Invest in shares and ETFs from one app.' },
  product_walkthrough: { us_stocks_text: 'Invest in US shares and ETFs' },
} satisfies Changes<typeof singapore>;
