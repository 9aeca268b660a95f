import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import type { ContactOtpParams } from './otp/contact/ContactOtpScreen';
import type { OtpParams } from './otp/OtpScreen';
import type { LoginPasswordParams } from './password/LoginPassword';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.LOGIN]: { disableBackHandling?: boolean };
    [Routes.LOGIN_PASSWORD]: LoginPasswordParams;
    [Routes.BR_OTP]: OtpParams;
    [Routes.OTP]: ContactOtpParams;
    [Routes.FORGOT_PASSWORD]: NoParams;
  }
}

const area = () => import('@/auth/area');

export const loginScreens = {
  [Routes.LOGIN]: screenOf(area, 'LoginScreen', { for: 'guests' }),
  [Routes.LOGIN_PASSWORD]: screenOf(area, 'LoginPassword', { for: 'guests' }),
  [Routes.BR_OTP]: screenOf(area, 'OtpScreen', { for: 'guests' }),
  [Routes.OTP]: screenOf(area, 'ContactOtpScreen'),
  [Routes.FORGOT_PASSWORD]: screenOf(area, 'ForgotPassword', { for: 'guests' }),
} satisfies Screens;
