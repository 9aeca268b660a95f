import { addPackage } from '@/ui/testIds';

export const SelectMobileNumberTestIds = addPackage({
  SELECT_MOBILE_NUMBER: 'select-mobile-number',
  SELECT_MOBILE_NUMBER_CONTAINER: 'select-mobile-number-container',
  COUNTRY_CODE: 'country_code',
  MOBILE: 'mobile',
  ERROR_MESSAGE: 'error_message',
  COUNTRY_CODE_BUTTON: 'country_code_button',
  COUNTRY_CODE_MODAL: 'country_code_modal',
  COUNTRY_CODE_SEARCH: 'country_code_search',
});

export const VerifyMobileNumberTestIds = addPackage({
  OTP: 'otp',
  VERIFY_MOBILE_NUMBER: 'verify-mobile-number',
  VERIFY_MOBILE_NUMBER_CONTAINER: 'verify-mobile-number-container',
  RESEND_OTP: 'resend-otp',
  CHANGE_NUMBER: 'change-number',
  NEED_HELP: 'need-help',
});
