import {
  authenticateAsync,
  AuthenticationType,
  getEnrolledLevelAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';

import { type Biometrics, type BiometryType, BiometryTypes } from './biometrics.types';

function typeOf(supported: AuthenticationType[]): BiometryType | undefined {
  if (supported.length === 0) return undefined;
  if (Platform.OS !== 'ios') return BiometryTypes.Biometrics;
  return supported.includes(AuthenticationType.FACIAL_RECOGNITION)
    ? BiometryTypes.FaceID
    : BiometryTypes.TouchID;
}

export const biometrics: Biometrics = {
  getSensor: async () => {
    const [isEnrolled, level, supported] = await Promise.all([
      isEnrolledAsync(),
      getEnrolledLevelAsync(),
      supportedAuthenticationTypesAsync(),
    ]);
    return {
      // Android lets a weak one, such as many a face unlock, guard no key.
      available: isEnrolled && level !== SecurityLevel.BIOMETRIC_WEAK,
      biometryType: typeOf(supported),
      secure: level !== SecurityLevel.NONE,
    };
  },
  confirm: async (promptMessage, cancelLabel) => {
    const result = await authenticateAsync({ promptMessage, cancelLabel });
    return result.success ? { success: true } : { success: false, error: result.error };
  },
};
