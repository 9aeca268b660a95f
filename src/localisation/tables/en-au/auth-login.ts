import type { authLogin as singapore } from '@/localisation/tables/en-sg/auth-login';
import type { Changes } from '@/localisation/tables/texts';

export const authLogin = {
  login_screen: { description_text: 'Log in to see your holdings and place orders.' },
  otp_screen: {
    voice_otp_message_text: 'We’re calling you with your code',
    verified_text: 'Code verified. Next, set up face or fingerprint login.',
  },
  general: { otp_section: { title_text: 'Enter the 4 digit code', resend_cta: 'Resend code' } },
} satisfies Changes<typeof singapore>;
