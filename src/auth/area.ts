// What loads together when the first of these screens opens.
export { CaptchaModal } from './login/captcha/CaptchaModal';
export { ForgotPassword } from './login/forgot/ForgotPassword';
export { LoginScreen } from './login/LoginScreen';
export { ContactOtpScreen } from './login/otp/contact/ContactOtpScreen';
export { OtpScreen } from './login/otp/OtpScreen';
export { LoginPassword } from './login/password/LoginPassword';
