import { useEffect, useState } from 'react';

import { useMessages } from '@/auth/login/otp/useMessages';
import { useCode } from '@/auth/signup/code/useCode';
import { signUpApi } from '@/auth/store/signUpApi';
import { GA_STATUS_CODES } from '@/constants/analytics';
import { OTP_TYPES, type OtpType } from '@/constants/auth';
import { ANDROID_OTP_FORMAT } from '@/constants/patterns';
import { logAnalytics } from '@/services/analytics/logEvent';
import { captureException } from '@/services/crashReporting';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';

import { mobileAnalytics as events } from './analytics';
import { formatPhone } from './phone';

const NOTICE_TIME = 4000;

/** Sends and checks the code for the mobile number that was entered last. */
export function useMobileCode(onVerified: () => void) {
  const dispatch = useAppDispatch();
  const details = useAppSelector((state) => state.userReducer.userInfo.mobileDetails);
  // The server's record of a verified number would start the entry anew.
  const [phone] = useState(() => formatPhone(details ?? {}));
  const [lastMode, setLastMode] = useState<OtpType>(OTP_TYPES.SMS);
  const [isCalling, setCalling] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setCalling(false), NOTICE_TIME);
    return () => clearTimeout(timer);
  }, [isCalling]);
  const bodyFor = (mode: OtpType) => ({
    phone,
    ...(mode === OTP_TYPES.CALL && { otpMode: mode }),
  });

  const code = useCode<unknown>({
    check: (otp, { onSuccess, onFailure, onFinish }) => {
      const body = { ...bodyFor(lastMode), otp };
      dispatch(signUpApi.validateMobileNumber(body, onSuccess, onFailure, { onFinish }));
    },
    send: (mode, { onSuccess, onFailure, onFinish }) => {
      logAnalytics(events.resendOtpClick);
      dispatch(signUpApi.generateMobileOtp(bodyFor(mode), onSuccess, onFailure, { onFinish }));
    },
    onSent: (mode) => {
      setLastMode(mode);
      setCalling(mode === OTP_TYPES.CALL);
    },
    onRight: () => {
      dispatch(fetchUserInfoData());
      logAnalytics(events.otpVerfied(GA_STATUS_CODES.SUCCESS));
      logAnalytics(events.verifyOtpClick);
      onVerified();
    },
    onWrong: (message) => logAnalytics(events.otpVerfied(GA_STATUS_CODES.FAILURE, message)),
  });

  /** Takes the code out of a message that has just arrived. */
  const checkMessage = (text: string) => {
    try {
      const found = ANDROID_OTP_FORMAT.exec(text)?.[1];
      if (found) code.verifyOtp(found);
      logAnalytics(events.autofill(found !== undefined));
    } catch (error) {
      captureException(error);
    }
  };
  useMessages(checkMessage);

  return { ...code, phone, isCalling, hideCallNotice: () => setCalling(false) };
}
