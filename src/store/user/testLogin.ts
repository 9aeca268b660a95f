import { isAxiosError } from 'axios';

import { getApiUrl } from '@/app/request/urls/selectors';
import { type AuthErrorBody, authRequests, type LoginResponse } from '@/auth/store/requests';
import { enterApp, storeSession } from '@/auth/store/session';
import { isStatus } from '@/constants/apiStatus';
import { LOGIN_METHOD, SIGNUP_METHOD } from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';
import { forgetCustomer } from '@/store/account/logout';
import type { AppThunk } from '@/store/types';

import { getAccessToken } from './selectors';

// Logs test accounts in with one tap. Builds for the store hold neither their password nor their code: the condition
// stands beside each setting, so that the bundler leaves it out.

/** Of every test account. Never shown. */
export const getTestPassword = () =>
  process.env.EXPO_PUBLIC_STORE_BUILD === 'true'
    ? ''
    : (process.env.EXPO_PUBLIC_UAT_PASSWORD ?? '');
/** The one-time code that the test environments accept for all. Never shown. */
export const getTestCode = () =>
  process.env.EXPO_PUBLIC_STORE_BUILD === 'true' ? '' : (process.env.EXPO_PUBLIC_UAT_OTP ?? '');

/** The second factor of a test account. */
const validateUATUserOTP =
  (
    mfaToken: string,
    onSuccess: (answer: LoginResponse) => void,
    onFailure?: () => void,
  ): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const baseUrl = getApiUrl(getState());
    const otp = getTestCode();
    let answer: LoginResponse;
    try {
      await authRequests.getData({ token: mfaToken }, baseUrl + ApiUrls.GENERATE_OTP);
      const url = baseUrl + ApiUrls.VALIDATE_LOGIN_OTP;
      answer = (await authRequests.getData<LoginResponse>({ token: mfaToken, otp }, url)).data;
    } catch {
      onFailure?.();
      return;
    }
    onSuccess(answer);
  };

export const loginUATUser =
  (email: string, onSuccess?: () => void, onFailure?: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Also somebody whose session has expired. Done later, it would take the new customer's data with it.
    if (getAccessToken(getState())) await dispatch(forgetCustomer());
    const enter = (answer: LoginResponse) => {
      dispatch(storeSession(answer, { loginMethod: LOGIN_METHOD.PASSWORD }));
      dispatch(enterApp());
      onSuccess?.();
    };
    const password = getTestPassword();
    let answer: LoginResponse | undefined;
    try {
      const baseUrl = getApiUrl(getState());
      const login = { email, password };
      answer = (await authRequests.getLoginData(login, baseUrl, SIGNUP_METHOD.EMAIL)).data;
    } catch (error) {
      const refusal = isAxiosError<AuthErrorBody>(error) ? error.response : undefined;
      const mfaToken = refusal?.data?.details?.mfa_token;
      if (mfaToken && isStatus(refusal?.status, 'UNAUTHORIZED'))
        await dispatch(validateUATUserOTP(mfaToken, enter, onFailure));
      else onFailure?.();
      return;
    }
    if (answer) enter(answer);
    else onFailure?.();
  };
