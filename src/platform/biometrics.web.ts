import { type Biometrics, BiometryTypes } from './biometrics.types';
import { deviceKey } from './deviceKey';

// A browser's key signs without asking, so there is nothing to ask for here either.
export const biometrics: Biometrics = {
  getSensor: async () => {
    const available = await deviceKey.available();
    return {
      available,
      biometryType: available ? BiometryTypes.Biometrics : undefined,
      secure: available,
    };
  },
  confirm: () => Promise.resolve({ success: true }),
};
