import { apiAction, type ApiOptions, fillPath, type PlainPath } from '@/app/request/apiAction';
import {
  type OTP_TYPES,
  type ReferrerSource,
  SIGNUP_METHOD,
  type SIGNUP_CHANNELS,
  type SignupMethod,
} from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';
import {
  CAPTCHA_ACTION_HEADER,
  CAPTCHA_HEADER_NAME,
  CAPTCHA_TOKEN_HEADER,
} from '@/constants/headers';
import type { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { attribution } from '@/platform/marketing';
import type { AppThunk } from '@/store/types';

import { type LoginResponse, regionHeader } from './requests';

export interface SignUpRequest {
  email: string;
  /** Of a sign-up by e-mail. */
  password?: string;
  /** Only one that the server has confirmed. */
  promoCode?: string | null;
  firstName?: string;
  lastName?: string;
  /** Google's or Apple's proof of who somebody is. */
  idToken?: string;
  /** By which Apple's login can be ended with the account. */
  authorizationCode?: string;
  /** The product that the invitation was for. */
  referrerSource: ReferrerSource | null;
  channel: (typeof SIGNUP_CHANNELS)[keyof typeof SIGNUP_CHANNELS] | null;
  partner: null;
  channelInfo: { landingPage: '/login' };
  raFlowVersion: 2;
  subscribeToMarketingCommunications: boolean;
  preferredLanguage?: string;
  hkPortfolioSelectorNewFlow?: boolean;
  onboardingFlowType?: OnboardingFlowTypeVariants;
  appsflyerId?: string;
}

export interface SignUpReply {
  user: LoginResponse['user'];
  /** Stands for the address in every request about its verification. */
  emailToken: string;
  emailVerified: boolean;
  /** There once nothing is left to prove. */
  access_token?: string;
}

export interface PromoReply {
  isValid: boolean;
  /** What the code brings. */
  message?: string;
}

/** Why no code went out. */
export interface CodeRefusal {
  message: string;
  code?: number;
  /** Seconds until another one may be asked for. */
  details?: { waitTime?: number };
}
export type OtpWaitReply = { status?: boolean; data?: CodeRefusal } | undefined;

type CallMode = { otpMode?: typeof OTP_TYPES.CALL };

interface EmailCodeRequest extends CallMode {
  /** The e-mail token of the sign-up, or of a login that found the address unverified. */
  token: string;
  /** A new address, in place of the pending one. */
  email?: string;
}

interface SignUpOptions {
  /** For the brokerage. */
  isAt?: boolean;
  signupMethod?: SignupMethod;
  /** Of the captcha that runs unseen, and what it was made for. */
  captchaToken?: string;
  captchaActionName?: string;
  version?: number;
  /** Of the captcha that the customer solved. */
  manualCaptchaToken?: string;
}

type OnSuccess<Reply> = ApiOptions<Reply>['onSuccess'];
type OnFailure = ApiOptions<unknown>['onFailure'];

/** A request whose outcome the calling screen reads itself. */
const post =
  <Request, Reply>(url: PlainPath) =>
  (
    data: Request,
    onSuccess: OnSuccess<Reply>,
    onFailure: OnFailure,
    overrides: Partial<ApiOptions<Reply>> = {},
  ): AppThunk =>
  (dispatch) => {
    const options = { url, method: 'POST', data, showLoader: true, onSuccess, onFailure } as const;
    dispatch(apiAction<Reply>({ ...options, customHeaders: regionHeader(), ...overrides }));
  };

/** Nobody waits for the attribution service longer than this. */
const LONGEST_WAIT = 2000;
const getAttributionId = () =>
  Promise.race([
    attribution.getDeviceId().catch(() => undefined),
    new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), LONGEST_WAIT)),
  ]);

const SOCIAL_FLAGS: Partial<Record<SignupMethod, Record<string, string>>> = {
  [SIGNUP_METHOD.GOOGLE]: { googleSignup: 'true' },
  [SIGNUP_METHOD.APPLE]: { appleSignup: 'true' },
};

export const signUpApi = {
  postSignUp:
    (
      body: SignUpRequest,
      {
        isAt,
        signupMethod = SIGNUP_METHOD.EMAIL,
        captchaToken,
        captchaActionName = '',
        version,
        manualCaptchaToken,
      }: SignUpOptions,
      callbacks: Pick<ApiOptions<SignUpReply | undefined>, 'onSuccess' | 'onFailure' | 'onFinish'>,
    ): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const appsflyerId = await getAttributionId();
      dispatch(
        apiAction<SignUpReply | undefined>({
          ...callbacks,
          url: ApiUrls.SIGNUP,
          method: 'POST',
          data: { ...body, ...(appsflyerId && { appsflyerId }) },
          params: { ...(isAt && { isAt: 'true' }), ...SOCIAL_FLAGS[signupMethod] },
          customHeaders: {
            ...regionHeader(),
            ...(captchaToken && {
              [CAPTCHA_TOKEN_HEADER]: captchaToken,
              [CAPTCHA_ACTION_HEADER]: captchaActionName,
            }),
            ...(manualCaptchaToken && { [CAPTCHA_HEADER_NAME]: manualCaptchaToken }),
          },
          version,
          showLoader: true,
        }),
      );
    },

  fetchPromoCode:
    (code: string, onSuccess: OnSuccess<PromoReply>, onFailure: OnFailure): AppThunk =>
    (dispatch) => {
      dispatch(
        apiAction<PromoReply>({
          url: fillPath(`${ApiUrls.PROMO_VALIDATE}{{query}}`, { query: code }),
          customHeaders: regionHeader(),
          onSuccess,
          onFailure,
        }),
      );
    },

  /** Sends the code that verifies an e-mail address. */
  verifyEmail: post<EmailCodeRequest, OtpWaitReply>(ApiUrls.VERIFY_EMAIL),
  /** Whoever has the right code is logged in. */
  validateEmail: post<{ token: string; otp: string; email: string }, LoginResponse>(
    ApiUrls.VALIDATE_EMAIL,
  ),
  generateMobileOtp: post<CallMode & { phone: string }, OtpWaitReply>(ApiUrls.KYCVERIFYMOBILE),
  validateMobileNumber: post<CallMode & { phone: string; otp: string }, unknown>(
    ApiUrls.KYCVERIFYOTP,
  ),
};
