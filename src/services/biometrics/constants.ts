import type { ValueOf } from '@/constants/valueOf';

/** A signature that ends with one of these was stopped on purpose. */
export const createSignatureErrors = {
  duplicatePrompt: 'Duplicate prompt',
  userCancellation: 'User cancellation',
} as const;

/** How far the enrolment of this phone has come. */
export const BiometricsInitiateDevicePayload = {
  INITIAL_START: 'INITIAL_START',
  INITIAL_DEVICE_ENROLL_SUCCESS: 'INITIAL_DEVICE_ENROLL_SUCCESS',
  INITIAL_DEVICE_ENROLL_FAILURE: 'INITIAL_DEVICE_ENROLL_FAILURE',
  NO_CHALLENGE: 'NO_CHALLENGE',
  NO_SUCCESS_CREATING_SIG: 'NO_SUCCESS_CREATING_SIG',
  SIG_CREATION_FAILURE: 'SIG_CREATION_FAILURE',
  SIG_CREATION_SUCCESS: 'SIG_CREATION_SUCCESS',
  KEY_CREATION_FAILURE: 'KEY_CREATION_FAILURE',
  KEY_CREATION_SUCCESS: 'KEY_CREATION_SUCCESS',
  FINISH_START: 'FINISH_START',
  FINISH_SUCCESS: 'FINISH_SUCCESS',
  FINISH_FAILURE: 'FINISH_FAILURE',
} as const;
export type EnrollmentEvent = ValueOf<typeof BiometricsInitiateDevicePayload>;

/** The outcome of the last set-up or login, stored under `ANALYTICS_BIOMETRICS_STATUS`. */
export const AnalyticsBiometricsStatus = {
  SKIPPED: 'cancelled_with_skip',
  CREATING_SIGN_ERROR: 'creating_sign_resolved_error',
  CREATING_SIGN_REJECTED: 'creating_signature_rejected',
  INIT_FAILED: 'initialiazation_failed',
  INIT_FAILED_NO_CERT: 'initialiazation_failed_with_no_challenge',
  CANCELLED: 'cancelled',
  SET_UP: 'biometrics_set_up',
  FINISH_FAILED: 'finish_device_enrollment_failed',
  KEY_CREATION_FAILED: 'creating_keys_failed',
  DUPLICATE_PROMPT: 'Duplicate prompt',
  NO_FINGERPRINT_ENROLLED: 'no_fingerprint_enrolled',
} as const;
