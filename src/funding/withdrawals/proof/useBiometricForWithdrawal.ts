/*
 * Turns one biometric prompt into the headers that accompany a withdrawal request. The hook
 * gathers the prompt text, user id and credential id; the function it returns stamps the time, has
 * the phone sign and reports through one of two callbacks. useProvenSubmit sends the request from
 * the first, asks for a typed code from the second, and takes silence as a cancellation.
 */
import { Platform } from 'react-native';

import {
  credentialHeaderKey,
  otpModeHeaderKey,
  signatureHeaderKey,
  timestampHeaderKey,
} from '@/constants/headers';
import { useTranslations } from '@/localisation/context';
import { BiometricsService } from '@/services/biometrics/BiometricsService';
import { createSignatureErrors } from '@/services/biometrics/constants';
import { getDeviceInfo } from '@/services/device/deviceInfoSlice';
import { useAppSelector } from '@/store/hooks';
import { getUserId } from '@/store/user/selectors';

/**
 * Matched against the error in a returned result; a thrown one goes to onError whatever it is.
 */
const SILENT_ERRORS: (string | undefined)[] = [
  createSignatureErrors.duplicatePrompt,
  createSignatureErrors.userCancellation,
];

/** After a prompt has closed, none opens for so long. */
const RELEASE_DELAY = Platform.OS === 'ios' ? 1000 : 0;

/** Has the enrolled phone sign for a withdrawal. When the prompt is cancelled, neither callback runs. */
export function useBiometricForWithdrawal(prompt?: string) {
  const { login_password_screen, general } = useTranslations();
  const promptMessage = prompt ?? login_password_screen.fingerprint_login_confirm_text;
  const userId = useAppSelector(getUserId);
  const { credentialId = '' } = useAppSelector(getDeviceInfo);

  return async function withdrawWithBiometric(
    onSigned: (headers: Record<string, string>) => void,
    onError: (error: unknown) => void,
  ) {
    // Read once, because the signed payload and the timestamp header must agree: at 1700000000000,
    // user 42 signs "42@1700000000000".
    const timestamp = String(Date.now());
    const headers = {
      [otpModeHeaderKey]: 'BIOMETRIC',
      [credentialHeaderKey]: credentialId,
      [timestampHeaderKey]: timestamp,
    };
    let result;
    try {
      result = await BiometricsService.createSignature(
        {
          promptMessage,
          cancelButtonText: general.dismiss_cta,
          payload: `${userId}@${timestamp}`,
        },
        false,
        RELEASE_DELAY,
      );
    } catch (error) {
      return onError(error);
    }
    const { signature, error } = result;
    if (signature) onSigned({ ...headers, [signatureHeaderKey]: signature });
    else if (!SILENT_ERRORS.includes(error)) onError(`error msg ${error}`);
  };
}
