import { addPackage } from '@/ui/testIds';

export const selectNumberTestIDs = addPackage({
  MOBILE: 'mobile',
  CONTAINER: 'select_container',
  INFO_CONTAINER: 'container',
  ERROR_MESSAGE: 'error_message',
});

export const verifyNumberTestIDs = addPackage({
  CONTAINER: 'verify_container',
  OTP: 'input_otp',
  EDIT_NUMBER: 'edit_number_button',
  GET_VOICE_BUTTON: 'get_voice_otp_button',
  RESEND_BUTTON: 'resend_otp_button',
  CLEAR_BUTTON: 'clear_button',
  HELP_BUTON: 'need_help_button',
});
