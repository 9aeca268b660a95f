import {
  CAPTCHA_HEADER_NAME,
  CAPTCHA_TOKEN_HEADER,
  clientHeaderKeys,
  regionHeaderKey,
} from '@/constants/headers';
import { createBackend } from '@backend/index';
import { appOf } from '@backend/testing';

type App = ReturnType<typeof appOf>;
/** The last message that went out. */
type Last = () => { text: string; code?: string } | undefined;

const captcha = { [CAPTCHA_TOKEN_HEADER]: 'unseen' };
const newcomer = { email: 'Ann@mail.example', password: 'Abcdef1!', firstName: 'Ann' };

/** The query of the link to a new password. */
const linkIn = (mail?: { text: string }) => ({
  token: /token=(\S+)/.exec(mail?.text ?? '')?.[1] ?? '',
});

test('a sign-up is through once the address is verified', async () => {
  const backend = createBackend();
  const app = appOf(backend);
  const { body } = await app('SIGNUP', newcomer, { headers: captcha });
  expect(body).toMatchObject({ emailVerified: false, user: { email: 'ann@mail.example' } });
  expect(body).not.toHaveProperty('access_token');

  // The first code is on its way, so the next one has to wait. A corrected address needn't.
  const token = body.emailToken;
  expect(await app('VERIFY_EMAIL', { token })).toMatchObject({
    status: 200,
    body: { status: true, data: { details: { waitTime: 30 } } },
  });
  await app('FORGOT_PASSWORD', newcomer);
  const query = linkIn(backend.outbox().at(-1));
  expect(await app('VERIFY_EMAIL', { token, email: 'ann.lee@mail.example' })).toEqual({
    status: 200,
    body: undefined,
  });
  expect((await app('/new-password', { password: 'Other-123' }, { query })).status).toBe(400);

  const otp = backend.outbox().at(-1)?.code;
  const { access_token } = (await app('VALIDATE_EMAIL', { token, otp, email: '' })).body;
  const { info } = (await appOf(backend, access_token)('ACCOUNT_USER_INFO')).body;
  expect(info).toMatchObject({ commonOnboardingCompleted: null, onboardingFlowType: 'UNIFIED' });
  expect((await app('VERIFY_EMAIL', { token, email: 'x@mail.example' })).body.code).toBe(62002);
});

test.each([
  ['an address that is taken', { email: 'MEI@demo.example' }],
  ['no address', { email: 'ann' }],
  ['a weak password', { password: 'abc' }],
  ['an unknown promotion', { promoCode: 'FREE' }],
])('no sign-up with %s', async (_name, change) => {
  const backend = createBackend();
  const app = appOf(backend);
  const refused = await app('SIGNUP', { ...newcomer, ...change }, { headers: captcha });
  expect(refused.status).toBe(400);
  expect((await app('SIGNUP', newcomer, { headers: captcha })).status).toBe(200);
});

test('Google vouches for an address, Apple’s has to be verified', async () => {
  const app = appOf(createBackend());
  const user = { email: 'kim@mail.example', givenName: 'Kim', familyName: 'Lee' };
  const tokenOf = async (provider: string) =>
    (await app('/sign-in/{{provider}}', user, { path: { provider } })).body.idToken;
  const google = { query: { googleSignup: 'true' }, headers: captcha };
  const apple = { query: { appleSignup: 'true' }, headers: captcha };

  expect((await app('SIGNUP', { ...user, idToken: await tokenOf('apple') }, google)).status).toBe(
    400,
  );
  const { body } = await app('SIGNUP', { ...user, idToken: await tokenOf('google') }, google);
  expect(body).toMatchObject({ emailVerified: true, access_token: expect.any(String) });
  const login = { query: { googleSignIn: 'true' } };
  expect((await app('LOGIN_URL', { idToken: await tokenOf('google') }, login)).status).toBe(200);

  user.email = 'relay@mail.example';
  const other = await app('SIGNUP', { ...user, idToken: await tokenOf('apple') }, apple);
  expect(other.body.emailVerified).toBe(false);
});

test('whoever signs up belongs to the region that their tab shows, or that their app asked for last', async () => {
  const backend = createBackend();
  const app = appOf(backend);
  const headers = { [clientHeaderKeys.ID]: 'phone', ...captcha };
  await app('INIT', undefined, { query: { locale: 'en-au' }, headers });
  const { body } = await app('SIGNUP', newcomer, { headers });
  expect(backend.customer(body.user.id).region).toBe('au');

  const inTab = { [regionHeaderKey]: 'sg', ...headers };
  const other = await app('SIGNUP', { ...newcomer, email }, { headers: inTab });
  expect(backend.customer(other.body.user.id).region).toBe('sg');
});

test('another region’s app lets in neither a code nor Google, which leaves the password as it is', async () => {
  const backend = createBackend();
  const app = appOf(backend);
  const [inHongKong, inSingapore] = ['hk', 'sg'].map((region) => ({
    headers: { ...captcha, [regionHeaderKey]: region },
  }));
  const { emailToken: token } = (await app('SIGNUP', { ...newcomer, email }, inHongKong)).body;
  const code = { token, otp: backend.outbox().at(-1)?.code };
  expect(await app('VALIDATE_EMAIL', code, inSingapore)).toMatchObject({ status: 403 });
  const google = { ...inSingapore, query: { googleSignIn: 'true' } };
  const idToken = await idTokenOf(app);
  expect(await app('LOGIN_URL', { idToken }, google)).toMatchObject({ status: 403 });
  expect((await app('LOGIN_URL', { ...newcomer, email }, inHongKong)).body.code).toBe(62003);
  expect(await app('VALIDATE_EMAIL', code, inHongKong)).toMatchObject({ status: 200 });
});

test('without the unseen captcha the customer solves one', async () => {
  const app = appOf(createBackend());
  expect((await app('SIGNUP', newcomer)).status).toBe(428);
  const headers = { [CAPTCHA_HEADER_NAME]: 'solved' };
  expect((await app('SIGNUP', newcomer, { headers })).status).toBe(200);
});

/** The roads of somebody whose address was named by another before. Each ends in the account, with its session. */
const roads = {
  'a sign-up': async (app: App, last: Last) => {
    const { body } = await app('SIGNUP', { email, password: 'Hers-123' }, { headers: captcha });
    return app('VALIDATE_EMAIL', { token: body.emailToken, otp: last()?.code });
  },
  'a sign-up with Google': async (app: App) => {
    const query = { googleSignup: 'true' };
    return app('SIGNUP', { email, idToken: await idTokenOf(app) }, { query, headers: captcha });
  },
  'a login with Google, and a code': async (app: App, last: Last) => {
    const query = { googleSignIn: 'true' };
    const { body } = await app('LOGIN_URL', { idToken: await idTokenOf(app) }, { query });
    return verify(app, body.details.email_token, last);
  },
  'a new password, and a code': async (app: App, last: Last) => {
    await app('FORGOT_PASSWORD', { email });
    const password = 'Hers-123';
    await app('/new-password', { password }, { query: linkIn(last()) });
    const { body } = await app('LOGIN_URL', { email, password });
    return verify(app, body.details.email_token, last);
  },
};
const verify = async (app: App, token: string, last: Last) => {
  await app('VERIFY_EMAIL', { token });
  return app('VALIDATE_EMAIL', { token, otp: last()?.code });
};
const email = 'ann@mail.example';
const idTokenOf = async (app: App): Promise<string> => {
  const user = { email, givenName: 'Ann', familyName: 'Lee' };
  return (await app('/sign-in/{{provider}}', user, { path: { provider: 'google' } })).body.idToken;
};

test.each(Object.entries(roads))(
  'whoever named an address first keeps no key to it: %s',
  async (_name, prove) => {
    const backend = createBackend();
    const app = appOf(backend);
    const signUp = async () => app('SIGNUP', { ...newcomer, email }, { headers: captcha });
    const token = (await signUp()).body.emailToken;
    // Nor does it help to use up all tries.
    for (let tries = 0; tries < 10; tries += 1) {
      await app('VERIFY_EMAIL', { token });
      await app('VALIDATE_EMAIL', { token, otp: 'wrong' });
      backend.clock.advance('3 minutes');
    }
    const { access_token } = (await prove(app, () => backend.outbox().at(-1))).body;
    expect((await appOf(backend, access_token)('ACCOUNT_USER_INFO')).status).toBe(200);

    const { password } = newcomer;
    for (const typed of [password, backend.accounts().password])
      expect((await app('LOGIN_URL', { email, password: typed })).body.code).toBe(6000);
    expect((await app('VERIFY_EMAIL', { token })).body.code).toBe(62002);
    expect((await signUp()).status).toBe(400);
  },
);

test('only a code that went to the address proves it', async () => {
  const backend = createBackend();
  const app = appOf(backend);
  const { body } = await app('SIGNUP', newcomer, { headers: captcha });
  const token = body.emailToken;
  for (let codes = 2; codes <= 5; codes += 1) {
    backend.clock.advance('30 seconds');
    await app('VERIFY_EMAIL', { token });
  }
  const otp = backend.outbox().at(-1)?.code;
  // So many codes are enough for now: none goes to the other address.
  const change = await app('VERIFY_EMAIL', { token, email: 'other@mail.example' });
  expect(change.body.data.details).toEqual({ waitTime: 60 });
  backend.clock.advance('1 minute');
  expect((await app('VALIDATE_EMAIL', { token, otp })).status).toBe(400);
});

test('whoever has signed up twice goes on with what they said last', async () => {
  const backend = createBackend();
  const app = appOf(backend);
  for (const firstName of ['An', 'Ann'])
    await app('SIGNUP', { ...newcomer, firstName }, { headers: captcha });
  const login = async () => app('LOGIN_URL', newcomer);
  const token = (await login()).body.details.email_token;
  const otp = backend.outbox().at(-1)?.code;
  const { user } = (await app('VALIDATE_EMAIL', { token, otp })).body;
  expect(user.firstName).toBe('Ann');
  expect((await login()).body.user).toEqual(user);
});
