/** Says that something is done, above a tick. */
export { OtpSuccessPopup as SuccessPopup } from '@/auth/login/otp/OtpSuccessPopup';
