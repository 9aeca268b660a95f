import { BLITZLLAMA_API_KEY } from '@/constants/build';
import { surveys } from '@/platform/marketing';
import { getStore } from '@/store/access';
import { setBlitzllamaInitialized } from '@/store/ui/slice';

import { captureException } from './crashReporting';
import { logger } from './debugLogger';

/** Short surveys inside the app. When the service fails there simply are none. */
class Wrapper {
  private isInitialized = false;

  async init() {
    logger.log('Blitzllama: initializing service');
    try {
      await surveys.init(BLITZLLAMA_API_KEY);
      this.isInitialized = true;
    } catch (error) {
      captureException('Blitzllama initialization failed', { error });
    }
  }

  async createUser(id: string, email?: string, firstName?: string, lastName?: string) {
    try {
      if (!this.isInitialized) await this.init();
      await surveys.createUser(id);
      if (email) await surveys.setEmail(email);
      if (firstName && lastName) await surveys.setName(`${firstName} ${lastName}`);
      getStore().dispatch(setBlitzllamaInitialized(true));
    } catch (error) {
      captureException('Blitzllama create user failed', { error });
    }
  }

  logout() {
    surveys.logout();
    this.isInitialized = false;
    getStore().dispatch(setBlitzllamaInitialized(false));
  }
}

export const Blitzllama = new Wrapper();
