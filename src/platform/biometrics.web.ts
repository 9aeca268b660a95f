import { askInPage } from './askInPage.web';
import { type Biometrics, BiometryTypes } from './biometrics.types';
import { deviceKey } from './deviceKey';

export const biometrics: Biometrics = {
  getSensor: async () => {
    const available = await deviceKey.available();
    return {
      available,
      biometryType: available ? BiometryTypes.Biometrics : undefined,
      secure: available,
    };
  },
  confirm: async (prompt, cancel) => ({ success: await askInPage(prompt, cancel) }),
};
