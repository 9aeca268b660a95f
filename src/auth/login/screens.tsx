import { lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

const area = () => import('@/auth/area');

export const loginScreens: Screens = {
  [Routes.LOGIN]: {
    screen: lazy(async () => ({ default: (await area()).LoginScreen })),
    for: 'guests',
  },
  [Routes.LOGIN_PASSWORD]: {
    screen: lazy(async () => ({ default: (await area()).LoginPassword })),
    for: 'guests',
  },
  [Routes.BR_OTP]: {
    screen: lazy(async () => ({ default: (await area()).OtpScreen })),
    for: 'guests',
  },
  [Routes.OTP]: {
    screen: lazy(async () => ({ default: (await area()).ContactOtpScreen })),
    for: 'customers',
  },
  [Routes.FORGOT_PASSWORD]: {
    screen: lazy(async () => ({ default: (await area()).ForgotPassword })),
    for: 'guests',
  },
};
