import { askInPage } from './askInPage.web';
import { type Biometrics, BiometryTypes } from './biometrics.types';

export const biometrics: Biometrics = {
  getSensor: () => {
    const available = globalThis.crypto?.subtle !== undefined;
    const biometryType = available ? BiometryTypes.Biometrics : undefined;
    return Promise.resolve({ available, biometryType, secure: available });
  },
  confirm: async (prompt, cancel) => ({ success: await askInPage(prompt, cancel) }),
};
