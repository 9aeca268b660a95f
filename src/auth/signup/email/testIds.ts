import { addPackage } from '@/ui/testIds';

export const verifyEmailTestIds = addPackage({
  CONTAINER: 'container',
  OTP_TEXT_TITLE: 'otp_text_title',
  USER_EMAIL_TXT: 'user_email_txt',
  EDIT_TXT: 'edit_txt',
  OTP_INPUT_FIELD: 'otp_input_field',
  RESEND_OTP_BUTTON: 'resend_otp_button',
  GET_NEW_CODE: 'get_new_code',
  NEED_HELP: 'need_help',
});

export const editEmailNewTestIds = addPackage({
  CONTAINER: 'edit-email-new-container',
  INPUT_CONTAINER: 'edit-email-new-input-container',
  INPUT: 'edit-email-new-input',
  UPDATE_BUTTON: 'edit-email-new-update-button',
});

export const editEmailTestIds = addPackage({
  CONTAINER: 'edit-email-container',
  INPUT_CONTAINER: 'edit-email-input-container',
  INPUT: 'edit-email-input',
  UPDATE_BUTTON: 'edit-email-update-button',
});
