import { isAxiosError } from 'axios';

import {
  type AuthErrorBody,
  authRequests,
  type LoginRequest,
  type LoginResponse,
} from '@/auth/store/requests';
import { isStatus } from '@/constants/apiStatus';
import type { OtpType, SignupMethod } from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';

/** How a login request ended. */
export type LoginOutcome =
  | { kind: 'in'; answer: LoginResponse | undefined }
  /** The server has something to say: a wrong password, a second factor to pass. */
  | { kind: 'refused'; error: unknown; refusal: AuthErrorBody }
  | { kind: 'captcha' | 'offline' | 'timeout' | 'failed'; error: unknown };

const readError = (error: unknown) =>
  isAxiosError<AuthErrorBody | undefined>(error) ? error : undefined;

export async function sendLogin(
  data: LoginRequest,
  method: SignupMethod,
  baseUrl: string,
  captchaToken?: string,
): Promise<LoginOutcome> {
  try {
    const { data: answer } = await authRequests.getLoginData(data, baseUrl, method, captchaToken);
    return { kind: 'in', answer };
  } catch (error) {
    const { code, response } = readError(error) ?? {};
    if (code === 'ECONNABORTED') return { kind: 'timeout', error };
    if (isStatus(response?.status, 'INVOKE_CAPTCHA_FLOW')) return { kind: 'captcha', error };
    const refusal = response?.data;
    return refusal?.code ? { kind: 'refused', error, refusal } : { kind: 'failed', error };
  }
}

export interface RequestFailure {
  error: unknown;
  /** Empty when no answer came. */
  refusal: AuthErrorBody;
}

const readFailure = (error: unknown): RequestFailure => ({
  error,
  refusal: readError(error)?.response?.data ?? {},
});

/** Answers nothing once the server has taken it. */
async function failureOf(pending: Promise<unknown>): Promise<RequestFailure | undefined> {
  try {
    await pending;
    return undefined;
  } catch (error) {
    return readFailure(error);
  }
}

/** Has a code of the login sent; by SMS unless a mode is given. */
export const requestLoginCode = (data: { token: string; otpMode?: OtpType }, baseUrl: string) =>
  failureOf(authRequests.getData(data, baseUrl + ApiUrls.GENERATE_OTP));

export const requestPasswordReset = (email: string, baseUrl: string) =>
  failureOf(authRequests.getData({ email }, baseUrl + ApiUrls.FORGOT_PASSWORD));

/** Checks a code, which has to have come the given way. */
export async function checkLoginCode(
  data: { token: string; otp: string; otpMode?: OtpType },
  baseUrl: string,
): Promise<{ answer: LoginResponse } | RequestFailure> {
  try {
    const url = baseUrl + ApiUrls.VALIDATE_LOGIN_OTP;
    return { answer: (await authRequests.getData<LoginResponse>(data, url)).data };
  } catch (error) {
    return readFailure(error);
  }
}
