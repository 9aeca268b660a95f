import { addPackage } from '@/ui/testIds';

export const loginTestIds = addPackage({
  EMAIL: 'login_email',
  PASSWORD: 'login_password',
  LOGIN_CTA: 'login_cta',
  FORGOT_PASSWORD: 'forgot_password',
  NEED_HELP: 'need_help',
  GOOGLE_CTA: 'google_login_cta',
  APPLE_CTA: 'apple_login_cta',
  CREATE_ACCOUNT: 'create_account',
  ERROR_TEXT: 'login_error_text',
  NOT_YOU: 'not_you',
  CAPTCHA: 'captcha_widget',
  BIOMETRIC_CTA: 'biometric_cta',
  BIOMETRIC_CHECKBOX: 'biometric_checkbox',
});
