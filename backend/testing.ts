import { otpHeaderKey, TIME_STAMP_HEADER } from '@/constants/headers';

import { routes } from './http/service';
import type { Backend } from './index';

interface Options {
  /** Only where several take a body, or none. */
  method?: string;
  /** Fills the placeholders of the path. */
  path?: Record<string, string>;
  query?: Record<string, string>;
  headers?: Record<string, string>;
}

// oxlint-disable-next-line typescript/no-explicit-any -- A test says itself what it expects in it.
type Body = any;

const used = new Set<Backend>();
afterEach(() => {
  for (const backend of used) backend.check();
  used.clear();
});

/** Sends requests as the app does: `await app('LOGIN_URL', { email, password })`. */
export function appOf(backend: Backend, token = '') {
  used.add(backend);
  return async (
    key: string,
    body?: unknown,
    { method, path = {}, query, headers }: Options = {},
  ) => {
    const found = routes.filter((one) => one.key === key && one.method === (method ?? one.method));
    const route = found.find((one) => (one.method === 'GET') === (body === undefined)) ?? found[0];
    if (!route) throw new Error(`No route answers ${key}`);
    const address = route.path.replace(/{{(\w+)}}/g, (_all, name: string) => path[name] ?? '');
    const search = query ? `?${new URLSearchParams(query).toString()}` : '';
    const response = await backend.fetch(
      new Request(`http://localhost/${route.service}${address}${search}`, {
        method: route.method,
        headers: { authorization: `Bearer ${token}`, [TIME_STAMP_HEADER]: '1', ...headers },
        body: body === undefined ? undefined : JSON.stringify(body),
      }),
    );
    const text = await response.text();
    return { status: response.status, body: (text ? JSON.parse(text) : undefined) as Body };
  };
}

/** The app of a demo customer who has logged in with a password alone. */
export async function logIn(backend: Backend, id: string) {
  const { email } = backend.customer(id);
  const { password } = backend.accounts();
  const { body } = await appOf(backend)('LOGIN_URL', { email, password });
  return appOf(backend, body.access_token);
}

/** Headers with a code that the customer has just been sent, for what takes one. */
export async function proofOf(backend: Backend, app: ReturnType<typeof appOf>) {
  await app('IDENTITY_GENERATE_OTP', {});
  return { [otpHeaderKey]: backend.outbox().at(-1)?.code ?? '' };
}
