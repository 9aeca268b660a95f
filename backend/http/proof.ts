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
import { checkSignature, confirmDevice } from '@backend/world/customer/devices';

import { otpMode, read } from './read';
import { refuse } from './refusal';
import type { Call } from './service';

/** What comes along has to be right, also where it isn't needed. */
export const hasProof = ({ headers }: Pick<Call, 'headers'>) =>
  headers.has(otpHeaderKey) || headers.has(otpModeHeaderKey);

/**
 * Whoever moves money out shows that they hold the phone: by a code, or by its signature once a
 * code has come with one. Some requests carry the code in their body, the others in their headers.
 */
export function checkProof(
  { world, customer, headers }: Pick<Call, 'world' | 'customer' | 'headers'>,
  given: { otp?: string; otpMode?: string } = {},
): void {
  const header = (name: string) => headers.get(name) ?? '';
  const signature = {
    credentialId: header(credentialHeaderKey),
    payload: `${customer.id}@${header(timestampHeaderKey)}`,
    signature: header(signatureHeaderKey),
  };
  const code = given.otp || header(otpHeaderKey);
  const mode = given.otpMode || header(otpModeHeaderKey) || undefined;
  if (!code && mode === 'BIOMETRIC') return checkSignature(world, signature);
  if (!code) throw refuse(API_STATUS.OTP_VERIFY, 'Please confirm this with a code.');
  const channel = read({ mode }, { mode: otpMode }).mode ?? OTP_TYPES.SMS;
  takeCode(world, customer, 'identity', code, { channel });
  confirmDevice(world, signature);
}
