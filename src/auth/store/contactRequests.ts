import { ApiUrls } from '@/constants/endpoints';
import type { OTP_TYPES } from '@/constants/auth';

import { post } from './signUpApi';

type CallMode = { otpMode?: typeof OTP_TYPES.CALL };

interface ContactCodeRequest extends CallMode {
  /** Of the identity check. */
  token?: string;
  /** Whichever is to change. */
  email?: string;
  phone?: string;
}

interface Proof extends CallMode {
  value: string;
  otp: string;
}

/** Sends a code to an address or number that a customer wants to be reached at from now on. */
export const updateDetailsGenerateOtps = post<ContactCodeRequest, undefined>(
  ApiUrls.UPDATE_DETAILS_GENERATE_OTP,
);
/** The right code makes the change. */
export const updateDetailsValidateOtps = post<{ email?: Proof; phone?: Proof }, undefined>(
  ApiUrls.UPDATE_DETAILS_VALIDATE_OTP,
);
