import { CAPTCHA_HEADER_NAME, CAPTCHA_TOKEN_HEADER, clientHeaderKeys } from '@/constants/headers';
import { createBackend } from '@backend/index';
import { appOf } from '@backend/testing';

const captcha = { [CAPTCHA_TOKEN_HEADER]: 'unseen' };
const newcomer = { email: 'Ann@mail.example', password: 'Abcdef1!', firstName: 'Ann' };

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
  expect(await app('VERIFY_EMAIL', { token, email: 'ann.lee@mail.example' })).toEqual({
    status: 200,
    body: undefined,
  });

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

test('whoever signs up belongs to the region that their app asked for last', async () => {
  const backend = createBackend();
  const app = appOf(backend);
  const headers = { [clientHeaderKeys.ID]: 'phone', ...captcha };
  await app('INIT', undefined, { query: { locale: 'en-au' }, headers });
  const { body } = await app('SIGNUP', newcomer, { headers });
  expect(backend.customer(body.user.id).region).toBe('au');
});

test('without the unseen captcha the customer solves one', async () => {
  const app = appOf(createBackend());
  expect((await app('SIGNUP', newcomer)).status).toBe(428);
  const headers = { [CAPTCHA_HEADER_NAME]: 'solved' };
  expect((await app('SIGNUP', newcomer, { headers })).status).toBe(200);
});
