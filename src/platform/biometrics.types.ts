export const BiometryTypes = {
  TouchID: 'TouchID',
  FaceID: 'FaceID',
  /** Android doesn't say which. */
  Biometrics: 'Biometrics',
} as const;
export type BiometryType = keyof typeof BiometryTypes;

export interface BiometricSensor {
  /** Face or finger can be asked for now, and can guard a key. */
  available: boolean;
  /** What the phone has, also where the app may not use it. */
  biometryType?: BiometryType;
  /** The phone has a lock. */
  secure: boolean;
  error?: string;
}

export interface Biometrics {
  getSensor(): Promise<BiometricSensor>;
  /** Asks for face or finger, for nothing but the answer. */
  confirm(prompt: string, cancel: string): Promise<{ success: boolean; error?: string }>;
}
