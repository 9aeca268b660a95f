import type { Currency } from '@/constants/countries';
import { otpHeaderKey, TIME_STAMP_HEADER } from '@/constants/headers';

import { routes } from './http/service';
import type { Backend } from './index';
import { writeDocument } from './pages/document';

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
  const backends = [...used];
  // What is wrong in one of them is no fault of the next test.
  used.clear();
  for (const backend of backends) backend.check();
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

/** The token of a demo customer who has logged in, with a code where one is asked for. */
export async function openSession(backend: Backend, id: string): Promise<string> {
  const { email } = backend.customer(id);
  const { password, code: otp } = backend.accounts();
  const guest = appOf(backend);
  const { body } = await guest('LOGIN_URL', { email, password });
  const token: string | undefined = body.details?.mfa_token;
  if (!token) return body.access_token;
  await guest('GENERATE_OTP', { token });
  return (await guest('VALIDATE_LOGIN_OTP', { token, otp })).body.access_token;
}

/** The app of such a customer. */
export const logIn = async (backend: Backend, id: string) =>
  appOf(backend, await openSession(backend, id));

/** Headers with a code that the customer has just been sent, for what takes one. */
export async function proofOf(backend: Backend, app: ReturnType<typeof appOf>) {
  await app('IDENTITY_GENERATE_OTP', {});
  return { [otpHeaderKey]: backend.outbox().at(-1)?.code ?? '' };
}

/** The record of a file that the customer has just uploaded. */
export async function uploadFile(backend: Backend, app: ReturnType<typeof appOf>, name: string) {
  const { body } = await app('DOCUMENT_UPLOAD', { fileName: name, fileSize: 3 });
  await backend.fetch(new Request(body.put, { method: 'PUT', body: writeDocument(name) }));
  return { name, url: body.get as string, size: '1 MB', deleted: false };
}

const perDollar: Record<Currency, number> = { USD: 1, SGD: 1.34, HKD: 7.8, AUD: 1.52 };
export const inDollars = (amount: number, currency: Currency) => amount / perDollar[currency];
