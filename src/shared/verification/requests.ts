import { apiAction, type ApiOptions } from '@/app/request/apiAction';
import type { OtpWaitReply } from '@/auth/store/signUpApi';
import { OTP_TYPES, type OtpType } from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';
import {
  credentialHeaderKey,
  otpModeHeaderKey,
  signatureHeaderKey,
  TIME_STAMP_HEADER,
  timestampHeaderKey,
} from '@/constants/headers';
import { BiometricsService, type PromptOptions } from '@/services/biometrics/BiometricsService';
import { createSignatureErrors } from '@/services/biometrics/constants';

type Callbacks = Pick<ApiOptions<OtpWaitReply>, 'onSuccess' | 'onFailure' | 'onFinish'>;

/** Sends a code to the number of the customer who is logged in. */
export const generateIdentityOtp = (otpMode: OtpType, callbacks: Callbacks) =>
  apiAction<OtpWaitReply>({
    url: ApiUrls.IDENTITY_GENERATE_OTP,
    method: 'POST',
    data: otpMode === OTP_TYPES.CALL ? { otpMode } : {},
    customHeaders: { [TIME_STAMP_HEADER]: String(Date.now()) },
    showLoader: false,
    ...callbacks,
  });

/** Asks for face or finger. Answers nothing when the prompt is closed, and fails when the phone can't sign. */
export async function getSignedHeaders(
  userId: unknown,
  credentialId: string,
  prompt: PromptOptions,
) {
  const timestamp = String(Date.now());
  const payload = `${String(userId)}@${timestamp}`;
  // Forced: the guard against double prompts would swallow a second try right after a cancelled one.
  const { signature, error } = await BiometricsService.createSignature(
    { ...prompt, payload },
    true,
  );
  if (error === createSignatureErrors.userCancellation) return undefined;
  if (!signature) throw new Error(`The phone doesn't sign: ${error}`);
  return {
    [otpModeHeaderKey]: 'BIOMETRIC',
    [credentialHeaderKey]: credentialId,
    [timestampHeaderKey]: timestamp,
    [signatureHeaderKey]: signature,
  };
}
