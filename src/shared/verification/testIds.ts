import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  VERIFY_CTA: 'verify_cta',
  OTP_INPUT_TEXT: 'otp_input_text',
  RESEND_OTP: 'resend_otp',
});
