import { AxiosError } from 'axios';

import { client } from '@/app/request/client';
import { ApiUrls } from '@/constants/endpoints';

const MESSAGE = 'The creation of brokerage accounts is switched off in the developer menu.';

let guard: number | undefined;

/** Refuses to open brokerage accounts, to see the app without one. Until it is switched back, or the app ends. */
export const tradeAccountCreation = {
  isDisabled: () => guard !== undefined,
  setDisabled: (isDisabled: boolean) => {
    if (guard !== undefined) client.interceptors.request.eject(guard);
    guard = undefined;
    if (!isDisabled) return;
    guard = client.interceptors.request.use((config) => {
      if (!config.url?.endsWith(ApiUrls.CREATE_PORTFOLIO)) return config;
      const data = { message: MESSAGE };
      const response = { status: 403, statusText: '', data, config, headers: {} };
      throw new AxiosError(MESSAGE, AxiosError.ERR_BAD_REQUEST, config, undefined, response);
    });
  },
};
