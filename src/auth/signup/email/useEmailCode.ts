import { useState } from 'react';

import { showSuccess } from '@/auth/signup/showSuccess';
import { dropInvitation } from '@/auth/signup/submission/useSignUpContext';
import { PRODUCT_TYPES } from '@/auth/store/productTypes';
import type { LoginResponse } from '@/auth/store/requests';
import { enterApp, storeSession } from '@/auth/store/session';
import { type CodeRefusal, signUpApi } from '@/auth/store/signUpApi';
import { GA_STATUS_CODES } from '@/constants/analytics';
import { OTP_TYPES } from '@/constants/auth';
import { useLocale } from '@/localisation/context';
import { logAnalytics, logEvent, logEventMoEngage } from '@/services/analytics/logEvent';
import { useCode } from '@/shared/verification/useCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchAccountConfig, fetchUserInfoData } from '@/store/user/accountThunks';
import {
  selectCurrentProduct,
  selectUserEmail,
  selectUserEmailToken,
} from '@/store/user/selectors';

import { VERIFY_EMAIL_EVENTS as events } from './analytics';
import { orLogIn } from './orLogIn';

/** Sends and checks the code for a new address. The right one logs its owner in. */
export function useEmailCode(
  refusal?: CodeRefusal,
  setLoading: (isLoading: boolean) => void = () => {},
) {
  const dispatch = useAppDispatch();
  const { appCountry } = useLocale();
  const email = useAppSelector(selectUserEmail) ?? '';
  const token = useAppSelector(selectUserEmailToken) ?? '';
  const product = useAppSelector(selectCurrentProduct);
  const [isVerified, setVerified] = useState(false);

  const logIn = (reply: LoginResponse) => {
    dropInvitation();
    dispatch(storeSession(reply, { email }));
    dispatch(fetchUserInfoData());
    dispatch(fetchAccountConfig());
    logAnalytics(events.verifyOtpClick(GA_STATUS_CODES.SUCCESS));
    logAnalytics(events.successScreenLoad());
    showSuccess(setVerified, () => {
      setLoading(false);
      dispatch(enterApp());
      logAnalytics(events.successScreenLoad());
    });
    logEvent('registration_verified');
    logEventMoEngage('email_verified', [
      { name: 'product', desc: PRODUCT_TYPES[product] },
      { name: 'user_country', desc: appCountry },
    ]);
  };

  const code = useCode<LoginResponse>({
    refusal,
    check: (otp, { onSuccess, onFailure, onFinish }) => {
      setLoading(true);
      const fail = orLogIn(onFailure);
      dispatch(signUpApi.validateEmail({ token, otp, email }, onSuccess, fail, { onFinish }));
    },
    send: (mode, { onSuccess, onFailure, onFinish }) => {
      setLoading(true);
      logAnalytics(events.resendOtpClick());
      const body = { token, ...(mode === OTP_TYPES.CALL && { otpMode: mode }) };
      const finish = () => {
        setLoading(false);
        onFinish();
      };
      dispatch(signUpApi.verifyEmail(body, onSuccess, orLogIn(onFailure), { onFinish: finish }));
    },
    onRight: logIn,
    onWrong: (message) => {
      setLoading(false);
      logAnalytics(events.verifyOtpClick(GA_STATUS_CODES.FAILURE, message));
    },
  });
  return { ...code, email, isVerified };
}
