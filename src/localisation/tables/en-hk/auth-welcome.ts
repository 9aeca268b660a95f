import type { authWelcome as singapore } from '@/localisation/tables/en-sg/auth-welcome';
import type { Changes } from '@/localisation/tables/texts';

export const authWelcome = {
  new_welcome_screen: { description: 'Managed portfolios and cash management in one app.' },
} satisfies Changes<typeof singapore>;
