import * as LocalAuthentication from 'expo-local-authentication';

import { biometrics } from './biometrics';

const { SecurityLevel } = LocalAuthentication;

test.each([
  ['a weak face unlock', SecurityLevel.BIOMETRIC_WEAK, false],
  ['a fingerprint', SecurityLevel.BIOMETRIC_STRONG, true],
])('whether %s can guard a key', async (_, level, available) => {
  jest.spyOn(LocalAuthentication, 'isEnrolledAsync').mockResolvedValue(true);
  jest.spyOn(LocalAuthentication, 'getEnrolledLevelAsync').mockResolvedValue(level);
  jest.spyOn(LocalAuthentication, 'supportedAuthenticationTypesAsync').mockResolvedValue([2]);
  expect(await biometrics.getSensor()).toMatchObject({ available, secure: true });
});
