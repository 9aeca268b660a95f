import { useEffect, useRef, useState } from 'react';

import { enterApp } from '@/auth/store/session';
import { isMethodSocial, LOGIN_METHOD } from '@/constants/auth';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { useTranslations } from '@/localisation/context';
import type { BiometricSensor } from '@/platform/biometrics.types';
import { setAnalyticsUserProperty } from '@/services/analytics/identity';
import { logAnalytics, logEventMoEngage } from '@/services/analytics/logEvent';
import { BiometricsService, ENROLLMENT } from '@/services/biometrics/BiometricsService';
import {
  BiometricsInitiateDevicePayload as Progress,
  type EnrollmentEvent,
} from '@/services/biometrics/constants';
import { networkStatus } from '@/services/network';
import { startTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';
import { updateUserProfile } from '@/store/user/slice';

import { otpAnalytics } from './analytics';

/** Until the phone's prompt covers what the screen has to say. */
const START_DELAY = 1500;

export interface Wish {
  isBioCheckboxEnabled?: boolean;
  /** Biometric login was set up before this login, and stays so. */
  shouldRetainPreference?: boolean;
}

/** What follows a code that was right: the app, after registering this phone if that was asked for. */
export function useDeviceRegistration({ isBioCheckboxEnabled, shouldRetainPreference }: Wish) {
  const dispatch = useAppDispatch();
  const { fingerprint_login: texts } = useTranslations().otp_screen;
  const { loginMethod: known } = useAppSelector(getProfile);
  const [isRegistering, setRegistering] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const sensor = useRef<BiometricSensor>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const finish = () => {
    startTransaction(SENTRY_TRANSACTIONS.LOGIN_POST_OTP);
    dispatch(enterApp());
  };
  const skipOnAuthentication = () => {
    const { PREFERENCES, PASSWORD } = LOGIN_METHOD;
    const other = shouldRetainPreference ? PREFERENCES : PASSWORD;
    const loginMethod = known && isMethodSocial(known) ? known : other;
    setAnalyticsUserProperty('login_method', loginMethod);
    dispatch(updateUserProfile({ loginMethod }));
    finish();
  };

  const follow = (event: EnrollmentEvent) => {
    switch (event) {
      case Progress.INITIAL_START:
      case Progress.FINISH_START:
        setLoading(true);
        break;
      case Progress.INITIAL_DEVICE_ENROLL_SUCCESS:
        setLoading(false);
        break;
      case Progress.SIG_CREATION_SUCCESS:
        logAnalytics(otpAnalytics.ENABLE_BIOMETRICS_IMPRESSION(sensor.current?.biometryType));
        break;
      case Progress.KEY_CREATION_SUCCESS:
        break;
      case Progress.FINISH_SUCCESS:
        setLoading(false);
        setAnalyticsUserProperty('login_method', LOGIN_METHOD.PREFERENCES);
        finish();
        break;
      case Progress.SIG_CREATION_FAILURE:
      case Progress.KEY_CREATION_FAILURE:
        setLoading(false);
        logAnalytics(otpAnalytics.SKIP_BIOMETRICS);
        skipOnAuthentication();
        break;
      default:
        logEventMoEngage('key_creation_failure', [{ name: 'error', desc: event }]);
        setLoading(false);
        skipOnAuthentication();
    }
  };
  const latestFollow = useRef(follow);
  useEffect(() => {
    latestFollow.current = follow;
  });

  useEffect(() => {
    BiometricsService.isSensorAvailable().then(
      (found) => {
        sensor.current = found;
      },
      () => {},
    );
    const unsubscribe = BiometricsService.addEventListener(ENROLLMENT, (event) =>
      latestFollow.current(event),
    );
    return () => {
      unsubscribe();
      clearTimeout(timer.current);
    };
  }, []);

  const retriveDeviceChallenge = (token?: string) => {
    setRegistering(true);
    timer.current = setTimeout(() => {
      setRegistering(false);
      logEventMoEngage('initiated_device_registration');
      const { login_by_fingerprint_caption: promptMessage, dismiss_cta: cancelButtonText } = texts;
      void BiometricsService.initiate({ promptMessage, cancelButtonText }, token);
    }, START_DELAY);
  };

  return {
    isRegistering,
    isLoading,
    skipOnAuthentication,
    /** `token` is that of an identity check, which only a login without a code needs. */
    continueLogin: (token?: string) => {
      const canRegister = sensor.current?.available && networkStatus.getNetworkStatus();
      if (isBioCheckboxEnabled && canRegister) retriveDeviceChallenge(token);
      else skipOnAuthentication();
    },
  };
}
