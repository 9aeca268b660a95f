import { type AxiosResponse, isAxiosError } from 'axios';

import { client } from '@/app/request/client';
import { isStatus } from '@/constants/apiStatus';
import { type OtpType, SIGNUP_METHOD, type SignupMethod } from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';
import {
  bearer,
  CAPTCHA_HEADER_NAME,
  regionHeaderKey,
  TIME_STAMP_HEADER,
} from '@/constants/headers';
import { API_REQUEST_TIMEOUT } from '@/constants/limits';
import { selectAppCountry } from '@/localisation/store/selectors';
import { captureMessage } from '@/services/crashReporting';
import { getStore } from '@/store/access';

// The login road talks to the server directly and reads the answers itself: a refusal here is a step of the
// road (a code to enter, an address to verify), not the end of a session.

/** Whoever gets this is in. */
export interface LoginResponse {
  access_token: string;
  user: { id: string; email: string; firstName: string; lastName: string };
}
/** What the backend calls it. */
export type LoginAnswer = LoginResponse;

/** The body of a refused login, of a code that wasn't sent, or of one that wasn't right. */
export interface AuthErrorBody {
  code?: number;
  /** For the customer, shown as it comes. */
  message?: string;
  details?: {
    /** Allows the second factor. */
    mfa_token?: string;
    /** How its code can be sent. */
    otpModes?: OtpType[];
    phone?: string;
    /** The address as the server shows it, partly hidden. */
    email?: string;
    /** Of an address that waits for its verification. */
    email_token?: string;
    /** Seconds until another code may be asked for. */
    waitTime?: number;
  };
}

export type LoginRequest =
  | { email: string; password: string }
  /** Apple's login comes with the code by which it can be ended with the account. */
  | { idToken: string; authorizationCode?: string };

/** The server lets nobody into another region's app. */
export const regionHeader = () => ({ [regionHeaderKey]: selectAppCountry(getStore().getState()) });

/** Read anew for each request: the server refuses one that is too old. */
const stamped = (headers?: Record<string, string>) => ({
  headers: { ...headers, ...regionHeader(), [TIME_STAMP_HEADER]: Date.now() },
});

const SOCIAL_FLAGS: Partial<Record<SignupMethod, Record<string, string>>> = {
  [SIGNUP_METHOD.GOOGLE]: { googleSignIn: 'true' },
  [SIGNUP_METHOD.APPLE]: { appleSignIn: 'true' },
};

const refusalOf = (error: unknown): AxiosResponse<AuthErrorBody> | undefined =>
  isAxiosError<AuthErrorBody>(error) ? error.response : undefined;

/** Answers the body, or what the server said instead of it; nothing when it couldn't be reached. */
async function settle<Answer>(pending: Promise<AxiosResponse<Answer>>, report?: string) {
  try {
    return (await pending).data;
  } catch (error) {
    if (report) captureMessage(report, { error });
    return refusalOf(error);
  }
}

export const authRequests = {
  /** Asks for a code of the login, or checks one. */
  getData: <Answer = unknown>(data: object, url: string) =>
    client.post<Answer>(url, data, stamped()),

  getLoginData: (
    data: LoginRequest,
    baseUrl: string,
    method: SignupMethod,
    captchaToken?: string,
  ) =>
    client.post<LoginResponse | undefined>(baseUrl + ApiUrls.LOGIN_URL, data, {
      ...stamped({
        'content-type': 'application/json',
        ...(captchaToken && { [CAPTCHA_HEADER_NAME]: captchaToken }),
      }),
      params: SOCIAL_FLAGS[method],
      timeout: API_REQUEST_TIMEOUT,
    }),

  logout: (accessToken: string, data: unknown, url: string) =>
    settle(
      client.post<unknown>(url, data, {
        ...stamped(bearer(accessToken)),
        timeout: API_REQUEST_TIMEOUT,
      }),
      'Logout api failed',
    ),

  /** A code for a customer who is logged in. */
  authGenerateOtp: (data: object, accessToken: string, url: string) =>
    settle(
      client.post<unknown>(url, data, stamped(bearer(accessToken))),
      'Generate OTP API request failed',
    ),

  verifyEmail: async (url: string, data: object) => {
    try {
      return await client.post<unknown>(url, data);
    } catch (error) {
      captureMessage('Verify email API request failed', { error });
      const refusal = refusalOf(error);
      return isStatus(refusal?.status, 'UNAUTHORIZED') ? 401 : refusal;
    }
  },
};

/** Logs in with a signature of this phone, see `BiometricsService`. */
export const validateDevice = (
  baseUrl: string,
  data: Record<'credentialId' | 'payload' | 'signature', string>,
) =>
  settle(
    client.post<LoginResponse>(
      baseUrl + ApiUrls.VALIDATEDEVICE,
      data,
      stamped({ Accept: 'application/vnd.ovra.v2+json' }),
    ),
  );
