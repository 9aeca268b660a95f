import { isAxiosError } from 'axios';

import { apiCache } from '@/app/request/apiCache';
import { client, streaming } from '@/app/request/client';
import { inProcess } from '@/app/request/inProcess';
import { getApiUrl } from '@/app/request/urls/selectors';
import type { AuthErrorBody, LoginResponse } from '@/auth/store/requests';
import { enterApp, storeSession } from '@/auth/store/session';
import { LOGIN_METHOD } from '@/constants/auth';
import { ApiUrls } from '@/constants/endpoints';
import { TIME_STAMP_HEADER } from '@/constants/headers';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { updateUserLocalePreferences } from '@/localisation/store/slice';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { type AppStore, makeStore } from '@/store/makeStore';
import type { Backend } from '@backend/index';

let answering: Backend;
// One for all: the HTTP client never lets go of an adapter's function, which would hold its backend for good.
const adapter = inProcess((request) => answering.fetch(request));

/** A fresh store, whose requests go to the given backend. */
export function storeOver(backend: Backend) {
  answering = backend;
  client.defaults.adapter = adapter;
  streaming.fetch = async (url, init) => backend.fetch(new Request(url, init));
  // They remember what an earlier store has loaded and sent.
  apiCache.clearCache();
  keyValueStorage.delete(STORAGE_KEYS.UNANSWERED_CHANGES);
  return makeStore();
}

/** A store of its own whose requests go to the given backend, with one of its customers logged in. */
export async function signIn(backend: Backend, id: string) {
  const store = storeOver(backend);
  const customer = backend.customer(id);
  store.dispatch(updateUserLocalePreferences({ countryCode: customer.region }));
  // As the app: this one never tells the services what it reads in.
  customer.language = 'EN';
  await logIn(store, backend, id);
  return { store };
}

/** Logs a customer in, past the login's screens. */
export async function logIn(store: AppStore, backend: Backend, id: string) {
  const { email } = backend.customer(id);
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
}
