import { API_STATUS } from '@/constants/apiStatus';
import { OTP_TYPES } from '@/constants/auth';
import {
  credentialHeaderKey,
  otpHeaderKey,
  otpModeHeaderKey,
  signatureHeaderKey,
  timestampHeaderKey,
} from '@/constants/headers';
import { takeCode } from '@backend/world/customer/codes';
import { customerOfSignature } from '@backend/world/customer/devices';

import { otpMode, read } from './read';
import { refuse } from './refusal';
import type { Call } from './service';

/**
 * Whoever moves money out shows that they hold the phone: by a code, or by its signature. Some
 * requests carry the code in their body, the others in their headers.
 */
export function checkProof(
  { world, customer, headers }: Pick<Call, 'world' | 'customer' | 'headers'>,
  given: { otp?: string; otpMode?: string } = {},
): void {
  const header = (name: string) => headers.get(name) ?? '';
  const mode = header(otpModeHeaderKey) || given.otpMode;
  if (mode === 'BIOMETRIC') {
    customerOfSignature(world, {
      credentialId: header(credentialHeaderKey),
      payload: `${customer.id}@${header(timestampHeaderKey)}`,
      signature: header(signatureHeaderKey),
    });
    return;
  }
  const code = header(otpHeaderKey) || given.otp;
  if (!code) throw refuse(API_STATUS.OTP_VERIFY, 'Please confirm this with a code.');
  const channel = read({ mode }, { mode: otpMode }).mode ?? OTP_TYPES.SMS;
  takeCode(world, customer, 'identity', code, { channel });
}
