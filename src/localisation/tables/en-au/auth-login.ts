import type { authLogin as singapore } from '@/localisation/tables/en-sg/auth-login';
import type { Changes } from '@/localisation/tables/texts';

export const authLogin = {
  login_screen: { description_text: 'Log in to see your holdings and place orders.' },
} satisfies Changes<typeof singapore>;
