import { isAxiosError } from 'axios';

import { client, streaming } from '@/app/request/client';
import { inProcess } from '@/app/request/inProcess';
import { getApiUrl } from '@/app/request/urls/selectors';
import type { AuthErrorBody, LoginResponse } from '@/auth/store/requests';
import { enterApp, storeSession } from '@/auth/store/session';
import { LOGIN_METHOD } from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';
import { TIME_STAMP_HEADER } from '@/constants/headers';
import { updateUserLocalePreferences } from '@/localisation/store/slice';
import { makeStore } from '@/store/makeStore';
import type { Backend } from '@backend/index';

/** A store of its own whose requests go to the given backend, with one of its customers logged in. */
export async function signIn(backend: Backend, id: string) {
  client.defaults.adapter = inProcess(backend.fetch);
  streaming.fetch = async (url, init) => backend.fetch(new Request(url, init));
  const store = makeStore();
  const { email, region } = backend.customer(id);
  store.dispatch(updateUserLocalePreferences({ countryCode: region }));

  const post = async <Answer>(path: string, body: object) => {
    const headers = { [TIME_STAMP_HEADER]: Date.now() };
    const url = getApiUrl(store.getState()) + path;
    return (await client.post<Answer>(url, body, { headers })).data;
  };
  const { password, code } = backend.accounts();
  const data = await post<LoginResponse>(ApiUrls.LOGIN_URL, { email, password }).catch(
    async (error: unknown) => {
      const token = isAxiosError<AuthErrorBody>(error) && error.response?.data.details?.mfa_token;
      if (!token) throw error;
      await post(ApiUrls.GENERATE_OTP, { token });
      return post<LoginResponse>(ApiUrls.VALIDATE_LOGIN_OTP, { token, otp: code });
    },
  );
  store.dispatch(storeSession(data, { loginMethod: LOGIN_METHOD.PASSWORD }));
  store.dispatch(enterApp());
  return { store };
}
