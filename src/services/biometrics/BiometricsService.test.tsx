import { signWithOptions } from '@sbaiahmed1/react-native-biometrics';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { biometrics } from '@/platform/biometrics';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { BiometricsService, ENROLLMENT } from './BiometricsService';

beforeEach(() => {
  BiometricsService.isPromptOngoing = false;
});

const prompt = { promptMessage: 'Confirm', cancelButtonText: 'Not now' };
const sign = (force?: boolean) =>
  BiometricsService.createSignature({ ...prompt, payload: 'text' }, force, 0);

test('a second prompt is refused while the first is open, the third opens again', async () => {
  let finish: (result: { success: boolean; signature: string }) => void = () => {};
  jest
    .mocked(signWithOptions)
    .mockImplementationOnce(() => new Promise((resolve) => (finish = resolve)));
  const first = sign();
  expect(await sign()).toEqual({ success: false, error: 'Duplicate prompt' });
  expect(await sign()).toMatchObject({ success: true });
  expect(await sign(true)).toMatchObject({ success: true });
  finish({ success: true, signature: 'first' });
  expect(await first).toEqual({ success: true, signature: 'first' });
});

test.each([
  ['the server can’t be asked', 'INIT', 'INITIAL_DEVICE_ENROLL_FAILURE', 'initialiazation_failed'],
  ['the customer says no', 'USER_CANCELED', 'NO_SUCCESS_CREATING_SIG', 'cancelled_with_skip'],
  [
    'the sensor is locked',
    'BIOMETRIC_LOCKOUT',
    'NO_SUCCESS_CREATING_SIG',
    'creating_sign_resolved_error Too many attempts',
  ],
  // The mocked key signs nothing that the server would take.
  ['the server refuses', 'FINISH', 'FINISH_FAILURE', 'finish_device_enrollment_failed'],
])(
  'when %s the enrolment ends once and leaves the login as it was',
  async (_name, at, end, status) => {
    const backend = createBackend();
    // Whose login takes a code, so that no other is needed.
    const { store } = await signIn(backend, 'wei');
    if (at === 'INIT') backend.faults.next('INITIATINGDEVICESENROLLMENT', { status: 500 });
    if (/^(USER|BIOMETRIC)_/.test(at))
      jest.mocked(signWithOptions).mockResolvedValueOnce({
        success: false,
        errorCode: at,
        error: 'Too many attempts',
      });
    const events: string[] = [];
    const stop = BiometricsService.addEventListener(ENROLLMENT, (event) => events.push(event));
    await BiometricsService.initiate(prompt);
    stop();

    expect(events[0]).toBe('INITIAL_START');
    expect(events.at(-1)).toBe(end);
    expect(keyValueStorage.getString(STORAGE_KEYS.ANALYTICS_BIOMETRICS_STATUS)).toBe(status);
    expect(store.getState().userReducer.profile.loginMethod).toBe('PASSWORD');
    expect(store.getState().deviceInfoReducer.deviceInfo.credentialId).toBeUndefined();
  },
);

test('a fingerprint that the customer has set up since the start is found', async () => {
  const getSensor = jest.spyOn(biometrics, 'getSensor');
  getSensor.mockResolvedValueOnce({ available: false, secure: true });
  await BiometricsService.init();
  getSensor.mockResolvedValueOnce({ available: true, secure: true });
  expect(await BiometricsService.isSensorAvailable()).toMatchObject({ available: true });
});
