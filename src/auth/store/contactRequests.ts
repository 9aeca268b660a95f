import { apiAction, type ApiOptions } from '@/app/request/apiAction';
import type { OTP_TYPES } from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';

type CallMode = { otpMode?: typeof OTP_TYPES.CALL };

interface ContactCodeRequest extends CallMode {
  /** From the brokerage's form. */
  isAt?: boolean;
  /** Of the identity check. Without it nothing is sent to a new address or number. */
  token?: string;
  /** Whichever is to change. */
  email?: string;
  phone?: string;
}

interface Proof extends CallMode {
  value: string;
  otp: string;
}

type Url = typeof ApiUrls.UPDATE_DETAILS_GENERATE_OTP | typeof ApiUrls.UPDATE_DETAILS_VALIDATE_OTP;

const post =
  <Request>(url: Url) =>
  (
    data: Request,
    onSuccess: () => void,
    onFailure: ApiOptions<unknown>['onFailure'],
    onFinish?: () => void,
  ) =>
    apiAction({
      method: 'POST',
      url,
      version: 2,
      data,
      onSuccess: () => onSuccess(),
      onFailure,
      onFinish,
    });

/** Sends a code to an address or number that a customer wants to be reached at from now on. */
export const updateDetailsGenerateOtps = post<ContactCodeRequest>(
  ApiUrls.UPDATE_DETAILS_GENERATE_OTP,
);
/** The right code makes the change. */
export const updateDetailsValidateOtps = post<{ email?: Proof; phone?: Proof }>(
  ApiUrls.UPDATE_DETAILS_VALIDATE_OTP,
);
