/*
 * Turns login by biometrics on and off from the preferences. Turning it on takes two runs: the
 * first checks the sensor and opens the identity check, and the second, started by onVerified,
 * sets up the key with the token from that check. Turning it off takes a single run, which deletes
 * the key and then sets the profile, the biometrics status and analytics back. Steps answer with a
 * text to show or with undefined, and run hands that answer to a toast.
 */
import { useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import { LOGIN_METHOD } from '@/constants/auth';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useTranslations } from '@/localisation/context';
import { setAnalyticsUserProperty } from '@/services/analytics/identity';
import { BiometricsService, setBiometricsStatus } from '@/services/biometrics/BiometricsService';
import {
  AnalyticsBiometricsStatus,
  BiometricsInitiateDevicePayload,
} from '@/services/biometrics/constants';
import { selectHasScreenLock } from '@/services/biometrics/selectHasScreenLock';
import { updateDeviceInfo } from '@/services/device/deviceInfoSlice';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { BiometricLoginStatus } from '@/shared/verification/otpSource';
import type { IdentityProof } from '@/shared/verification/VerifyIdentityPopup';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserProfile } from '@/store/user/slice';
import { showToast } from '@/ui/feedback/showToast';

/**
 * Read from storage at each call, so turnOn sees the status as it stands after the attempt.
 */
const wasCancelled = () =>
  keyValueStorage.getString(STORAGE_KEYS.ANALYTICS_BIOMETRICS_STATUS) ===
  AnalyticsBiometricsStatus.SKIPPED;

/** Logging in and confirming withdrawals with the phone's own key. */
export function useScreenLock() {
  const dispatch = useAppDispatch();
  const { brand_refresh, login_password_screen, otp_screen } = useTranslations();
  const { failed_text } = brand_refresh.app_preferences_screen.screen_lock;
  const { submitSteps, isSubmitting } = useSubmit();
  const isOn = useAppSelector(selectHasScreenLock);
  const [isVerifying, setVerifying] = useState(false);

  // The id is cleared only once the keys are gone: if deleting throws, credentialId stays as it
  // was.
  const forgetKey = async () => {
    await BiometricsService.deleteKeys();
    dispatch(updateDeviceInfo({ credentialId: undefined }));
  };

  // Each step answers what went wrong, if the customer doesn't know it already.

  /** From then on the key stands in for codes, so it takes one first. */
  const askWhoItIs = async () => {
    // Without a sensor the identity check never opens, and the text returned here ends up in the
    // toast.
    if (!(await BiometricsService.isSensorAvailable()).available)
      return login_password_screen.biometric_retry_text;
    setVerifying(true);
    return undefined;
  };

  // The token is optional because a proof may come without one; initiate then gets undefined.
  const turnOn = async (token?: string) => {
    const { login_by_fingerprint_caption: promptMessage, dismiss_cta: cancelButtonText } =
      otp_screen.fingerprint_login;
    const end = await BiometricsService.initiate({ promptMessage, cancelButtonText }, token);
    if (end === BiometricsInitiateDevicePayload.FINISH_SUCCESS) {
      setAnalyticsUserProperty('login_method', LOGIN_METHOD.PREFERENCES);
      return undefined;
    }
    // Whatever key there is now, the server doesn't know it.
    await forgetKey();
    // Backing out is the customer's own choice, so it shows no error. The key has been forgotten
    // by then in either case.
    return wasCancelled() ? undefined : failed_text;
  };

  // The key goes first: if that throws, the profile and the analytics property still name the old
  // method.
  const turnOff = async () => {
    await forgetKey();
    dispatch(updateUserProfile({ loginMethod: LOGIN_METHOD.PASSWORD }));
    setBiometricsStatus(BiometricLoginStatus.DISABLED);
    setAnalyticsUserProperty('login_method', LOGIN_METHOD.PASSWORD);
    return undefined;
  };
  const tell = (problem: string | undefined) => {
    if (problem) showToast(problem, { type: 'error' });
  };

  // Both ends meet in tell: onDone gives it the step's own answer, onRefused the general failure
  // text.
  const run = (step: () => Promise<string | undefined>) =>
    submitSteps(step, { lookAt: null, onDone: tell, onRefused: () => tell(failed_text) });

  return {
    isOn,
    isChanging: isSubmitting,
    // From off, this only opens the identity check; isOn can't change before onVerified has run
    // turnOn.
    toggle: () => run(isOn ? turnOff : askWhoItIs),
    isVerifying,
    stopVerifying: () => setVerifying(false),
    onVerified: (proof?: IdentityProof) => {
      // The check closes before the key is set up, so the two prompts don't overlap.
      setVerifying(false);
      run(() => turnOn(proof?.access_token));
    },
  };
}
