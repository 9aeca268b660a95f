import type { authLogin as singapore } from '@/localisation/tables/en-sg/auth-login';
import type { Changes } from '@/localisation/tables/texts';

export const authLogin = {
  // Nothing is traded here.
  login_screen: { description_text: 'Log in to see your portfolios and your cash.' },
} satisfies Changes<typeof singapore>;
