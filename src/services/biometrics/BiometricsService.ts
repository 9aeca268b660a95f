import { api, type EnrollmentPayload } from '@/auth/store/deviceEnrollment';
import { LOGIN_METHOD } from '@/constants/auth';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { biometrics } from '@/platform/biometrics';
import type { BiometricSensor } from '@/platform/biometrics.types';
import { deviceKey } from '@/platform/deviceKey';
import { logEventMoEngage } from '@/services/analytics/logEvent';
import { captureException } from '@/services/crashReporting';
import { deviceInfo } from '@/services/device/deviceInfo';
import { updateDeviceInfo } from '@/services/device/deviceInfoSlice';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { endTransaction } from '@/services/tracing';
import { getStore } from '@/store/access';
import { getProfile } from '@/store/user/selectors';
import { updateUserDetails } from '@/store/user/slice';

import {
  AnalyticsBiometricsStatus,
  BiometricsInitiateDevicePayload as Progress,
  createSignatureErrors,
  type EnrollmentEvent,
} from './constants';

export interface PromptOptions {
  promptMessage: string;
  cancelButtonText: string;
}
interface SignatureOptions extends PromptOptions {
  payload: string;
}
interface SignatureResult {
  success: boolean;
  signature?: string;
  error?: string;
}

const SIGNATURE_STATUS: Partial<Record<string, string>> = {
  [createSignatureErrors.userCancellation]: AnalyticsBiometricsStatus.SKIPPED,
  [createSignatureErrors.duplicatePrompt]: AnalyticsBiometricsStatus.DUPLICATE_PROMPT,
};

/** What the enrolment tells its progress under. */
export const ENROLLMENT = 'initiate_device';
type Listener = (payload: EnrollmentEvent) => void;

export const setBiometricsStatus = (status: string) =>
  keyValueStorage.setString(STORAGE_KEYS.ANALYTICS_BIOMETRICS_STATUS, status);

/**
 * Logging in and confirming with face or finger. The phone holds a key that it uses only for its owner; the
 * server knows the key's other half and checks what it has signed.
 */
class Service {
  /** A guarded prompt is open, or was a moment ago. */
  isPromptOngoing = false;
  private sensor: BiometricSensor | undefined;
  private readonly listeners = new Map<string, Listener[]>();

  constructor() {
    void this.init();
  }

  addEventListener(event: string, listener: Listener) {
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener]);
    return () => {
      const others = this.listeners.get(event)?.filter((one) => one !== listener) ?? [];
      this.listeners.set(event, others);
    };
  }

  emit(event: string, payload: EnrollmentEvent) {
    this.listeners.get(event)?.forEach((listener) => listener(payload));
  }

  async init() {
    try {
      this.sensor ??= await biometrics.getSensor();
    } catch {
      // Whoever needs the sensor asks again.
    }
  }

  isSensorAvailable(): Promise<BiometricSensor> {
    // Where there was none at the start, the customer may have set it up since.
    return this.sensor?.available ? Promise.resolve(this.sensor) : biometrics.getSensor();
  }

  async createKeys() {
    const publicKey = await deviceKey.create();
    keyValueStorage.setString(STORAGE_KEYS.BIOMETRIC_PUB_KEY, publicKey);
    return { publicKey };
  }

  biometricKeysExist() {
    const keysExist = Boolean(keyValueStorage.getString(STORAGE_KEYS.BIOMETRIC_PUB_KEY));
    return Promise.resolve({ keysExist });
  }

  async deleteKeys() {
    await deviceKey.remove();
    keyValueStorage.delete(STORAGE_KEYS.BIOMETRIC_PUB_KEY);
  }

  /** Opens no second prompt over the first one, unless forced to. */
  async createSignature(options: SignatureOptions, force = false, releaseDelay = 1000) {
    if (!force && this.isPromptOngoing) {
      this.isPromptOngoing = false;
      return { success: false, error: createSignatureErrors.duplicatePrompt } as SignatureResult;
    }
    this.isPromptOngoing = true;
    try {
      return await this.createSignatureManually(options);
    } finally {
      setTimeout(() => {
        this.isPromptOngoing = false;
      }, releaseDelay);
    }
  }

  async createSignatureManually({
    promptMessage,
    cancelButtonText,
    payload,
  }: SignatureOptions): Promise<SignatureResult> {
    endTransaction(SENTRY_TRANSACTIONS.BIOMETRIC_LOGIN);
    const { signature, isCancelled, error } = await deviceKey.sign(
      payload,
      promptMessage,
      cancelButtonText,
    );
    if (signature) return { success: true, signature };
    return { success: false, error: isCancelled ? createSignatureErrors.userCancellation : error };
  }

  simplePrompt({ promptMessage, cancelButtonText }: PromptOptions) {
    endTransaction(SENTRY_TRANSACTIONS.BIOMETRIC_LOGIN);
    return biometrics.confirm(promptMessage, cancelButtonText);
  }

  /**
   * Enrols this phone. How it goes is told to the listeners; exactly one of the events ends it, which is also the answer.
   * `token` is that of an identity check.
   */
  async initiate(options: PromptOptions, token?: string): Promise<EnrollmentEvent> {
    const tell = (event: EnrollmentEvent) => this.emit(ENROLLMENT, event);
    const stop = (event: EnrollmentEvent, status: string, error?: unknown) => {
      if (error) captureException(error);
      setBiometricsStatus(status);
      tell(event);
      return event;
    };
    const { INITIAL_DEVICE_ENROLL_FAILURE, KEY_CREATION_FAILURE, SIG_CREATION_FAILURE } = Progress;

    tell(Progress.INITIAL_START);
    let challenge: string | undefined;
    try {
      ({ challenge } = await api.deviceEnrollment.initiateDeviceEnrollment({
        deviceId: deviceInfo.getUniqueId(),
        os: deviceInfo.getSystemName(),
        versionName: deviceInfo.getVersion(),
        token,
      }));
    } catch (error) {
      return stop(INITIAL_DEVICE_ENROLL_FAILURE, AnalyticsBiometricsStatus.INIT_FAILED, error);
    }
    tell(Progress.INITIAL_DEVICE_ENROLL_SUCCESS);
    if (!challenge)
      return stop(Progress.NO_CHALLENGE, AnalyticsBiometricsStatus.INIT_FAILED_NO_CERT);

    let publicKey: string;
    try {
      ({ publicKey } = await this.createKeys());
    } catch (error) {
      return stop(KEY_CREATION_FAILURE, AnalyticsBiometricsStatus.KEY_CREATION_FAILED, error);
    }
    // The server knows only the key before, which the phone has no more.
    getStore().dispatch(updateDeviceInfo({ credentialId: undefined }));
    tell(Progress.KEY_CREATION_SUCCESS);

    let result: SignatureResult;
    try {
      result = await this.createSignature({ ...options, payload: challenge });
    } catch (error) {
      return stop(SIG_CREATION_FAILURE, AnalyticsBiometricsStatus.CREATING_SIGN_REJECTED, error);
    }
    const { signature, error = '' } = result;
    if (!signature)
      return stop(
        Progress.NO_SUCCESS_CREATING_SIG,
        SIGNATURE_STATUS[error] ?? `${AnalyticsBiometricsStatus.CREATING_SIGN_ERROR} ${error}`,
      );
    tell(Progress.SIG_CREATION_SUCCESS);
    return this.finishDeviceEnrollment({ publicKey, challenge, signature });
  }

  async finishDeviceEnrollment(payload: EnrollmentPayload) {
    this.emit(ENROLLMENT, Progress.FINISH_START);
    const store = getStore();
    const { userId } = getProfile(store.getState());
    try {
      const { credential_id: credentialId } =
        await api.deviceEnrollment.finishDeviceEnrollment(payload);
      if (!credentialId) throw new Error('The enrolment has no credential id');
      if (getProfile(store.getState()).userId !== userId) throw new Error('The customer has left');
      this.emit(ENROLLMENT, Progress.FINISH_SUCCESS);
      setBiometricsStatus(AnalyticsBiometricsStatus.SET_UP);
      store.dispatch(updateDeviceInfo({ ...payload, credentialId }));
      const profile = getProfile(store.getState());
      store.dispatch(updateUserDetails({ ...profile, loginMethod: LOGIN_METHOD.PREFERENCES }));
      logEventMoEngage('bl_device_registered', [
        { name: 'credential_id', desc: credentialId.slice(0, 5) },
      ]);
      return Progress.FINISH_SUCCESS;
    } catch (error) {
      captureException(error);
      this.emit(ENROLLMENT, Progress.FINISH_FAILURE);
      setBiometricsStatus(AnalyticsBiometricsStatus.FINISH_FAILED);
      return Progress.FINISH_FAILURE;
    }
  }
}

export const BiometricsService = new Service();
