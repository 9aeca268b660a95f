import { apiAction, type ApiOptions } from '@/app/request/apiAction';
import { isUnknown } from '@/app/request/outcome';
import { OTP_TYPES, type OtpType } from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';
import { captureMessage } from '@/services/crashReporting';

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
      onFailure: (error, message) => {
        captureMessage(`request to ${url} failed`, { error });
        onFailure?.(error, message);
      },
      onFinish,
    });

const requestCodes = post<ContactCodeRequest>(ApiUrls.UPDATE_DETAILS_GENERATE_OTP);

/** The way of the last code to a new number. It still counts for who closes its entry and opens it again. */
export const lastCode: { mode: OtpType } = { mode: OTP_TYPES.SMS };

/** Sends a code to an address or number that a customer wants to be reached at from now on. */
export const updateDetailsGenerateOtps: typeof requestCodes = (
  data,
  onSuccess,
  onFailure,
  ...rest
) => {
  const { phone, otpMode = OTP_TYPES.SMS } = data;
  const keepMode = () => {
    if (phone) lastCode.mode = otpMode;
  };
  return requestCodes(
    data,
    () => {
      keepMode();
      onSuccess();
    },
    (failure, message) => {
      // A text message may come all the same, and would be refused as the code of an earlier call.
      if (otpMode === OTP_TYPES.SMS && isUnknown(failure)) keepMode();
      onFailure?.(failure, message);
    },
    ...rest,
  );
};

/** The right code makes the change. */
export const updateDetailsValidateOtps = post<{ email?: Proof; phone?: Proof }>(
  ApiUrls.UPDATE_DETAILS_VALIDATE_OTP,
);
