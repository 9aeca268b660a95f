import { useState } from 'react';

import { showSuccess } from '@/auth/signup/showSuccess';
import { signUpApi } from '@/auth/store/signUpApi';
import { GA_STATUS_CODES } from '@/constants/analytics';
import { OTP_TYPES, type OtpType } from '@/constants/auth';
import { ANDROID_OTP_FORMAT } from '@/constants/patterns';
import { ProductEnum } from '@/constants/products';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { captureException } from '@/services/crashReporting';
import { useCode } from '@/shared/verification/useCode';
import { useMessages } from '@/shared/verification/useMessages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { fetchAtKycDetails, fetchWealthKycDetails } from '@/store/user/kycThunks';
import { selectCurrentProduct } from '@/store/user/selectors';

import { mobileAnalytics as events } from './analytics';

const codeIn = (message: string) => ANDROID_OTP_FORMAT.exec(message)?.[1];

export interface MobileCodeProps {
  phone: string;
  navigateToKYCScreen: NavigateToKYCScreen;
}

/** Sends and checks the code for a mobile number, and goes on a while after the right one. */
export function useMobileCode({ phone, navigateToKYCScreen }: MobileCodeProps, onCall: () => void) {
  const dispatch = useAppDispatch();
  const product = useAppSelector(selectCurrentProduct);
  const [lastMode, setLastMode] = useState<OtpType>(OTP_TYPES.SMS);
  const [isChecking, setChecking] = useState(false);
  const [isVerified, setVerified] = useState(false);
  const goOn = () => {
    logAnalytics(events.successScreenLoad);
    navigateToKYCScreen();
    const isWealth = product === ProductEnum.WEALTH;
    dispatch(isWealth ? fetchWealthKycDetails() : fetchAtKycDetails(undefined, true));
  };
  const bodyFor = (mode: OtpType) => ({
    phone,
    ...(mode === OTP_TYPES.CALL && { otpMode: mode }),
  });

  const code = useCode<unknown>({
    check: (otp, { onSuccess, onFailure, onFinish }) => {
      const body = { ...bodyFor(lastMode), otp };
      const finish = () => {
        setChecking(false);
        onFinish();
      };
      setChecking(true);
      dispatch(signUpApi.validateMobileNumber(body, onSuccess, onFailure, { onFinish: finish }));
    },
    send: (mode, { onSuccess, onFailure, onFinish }) => {
      logAnalytics(events.resendOtpClick);
      dispatch(signUpApi.generateMobileOtp(bodyFor(mode), onSuccess, onFailure, { onFinish }));
    },
    onSent: (mode) => {
      setLastMode(mode);
      if (mode === OTP_TYPES.CALL) onCall();
    },
    onRight: () => {
      dispatch(fetchUserInfoData());
      logAnalytics(events.otpVerfied(GA_STATUS_CODES.SUCCESS));
      logAnalytics(events.verifyOtpClick);
      showSuccess(setVerified, goOn);
    },
    onWrong: (message) => logAnalytics(events.otpVerfied(GA_STATUS_CODES.FAILURE, message)),
  });

  /** Takes the code out of a message that has just arrived. */
  const checkMessage = (text: string) => {
    try {
      const found = codeIn(text);
      if (found) code.verifyOtp(found);
      logAnalytics(events.autofill(found !== undefined));
    } catch (error) {
      captureException(error);
    }
  };
  useMessages(checkMessage);

  const editNumber = () => navigateToKYCScreen({ navScreenProps: { isEditNumber: true } });
  return { ...code, address: phone.replace('-', ' '), isChecking, isVerified, editNumber };
}
