import { apiAction, type ApiOptions } from '@/app/request/apiAction';
import type { OTP_TYPES } from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';

/** With `data` no code went out: the customer has to wait. */
export type OtpWaitReply =
  | { status?: boolean; data?: { message: string; details: { waitTime: number } } }
  | undefined;

interface EmailCodeRequest {
  /** The e-mail token of the sign-up, or of a login that found the address unverified. */
  token: string;
  /** Left out, the code comes by e-mail. */
  otpMode?: typeof OTP_TYPES.CALL;
  /** A new address, in place of the pending one. */
  email?: string;
}

export const signUpApi = {
  /** Sends the code that verifies an e-mail address. */
  verifyEmail:
    (
      data: EmailCodeRequest,
      onSuccess: ApiOptions<OtpWaitReply>['onSuccess'],
      onFailure: ApiOptions<OtpWaitReply>['onFailure'],
      overrides: Partial<ApiOptions<OtpWaitReply>> = {},
    ): AppThunk =>
    (dispatch) => {
      dispatch(
        apiAction<OtpWaitReply>({
          url: ApiUrls.VERIFY_EMAIL,
          method: 'POST',
          data,
          showLoader: true,
          onSuccess,
          onFailure,
          ...overrides,
        }),
      );
    },
};
