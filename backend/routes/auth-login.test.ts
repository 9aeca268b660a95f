/*
 * Tests how customers log in and what a session may do afterwards: passwords, regions, captchas,
 * codes, signatures of a phone, logouts and forgotten passwords. Each test creates a backend of
 * its own, so that failed tries, messages and sessions don't carry over to the next. Requests go
 * mostly through appOf, with an access token or as a guest, and codes and links are read from the
 * newest message in the outbox. Within a test the order matters, since later steps rely on what
 * earlier ones have used up.
 */
import { generateKeyPairSync, sign } from 'node:crypto';

import { ApiUrls } from '@/constants/endpoints';
import {
  CAPTCHA_HEADER_NAME,
  credentialHeaderKey,
  IDEMPOTENCY_HEADER,
  otpHeaderKey,
  otpModeHeaderKey,
  regionHeaderKey,
  signatureHeaderKey,
  timestampHeaderKey,
} from '@/constants/headers';
import { type Backend, createBackend } from '@backend/index';
import { appOf, logIn, proofOf } from '@backend/testing';

const password = 'Ovra-demo-26';

// That an address is unverified, 62003, is told only to somebody with the right password. With a
// wrong one the answer is the same 6000 as for an address that nobody has, so it doesn't give away
// who has an account. For Wei the password is right but not enough, hence 401.
test.each([
  ['the right password', 'mei', password, 200, undefined],
  ['a wrong password', 'mei', 'wrong', 400, 6000],
  ['nobody’s address', 'nobody', password, 400, 6000],
  ['an unverified address', 'priya', password, 400, 62003],
  ['an unverified address and a wrong password', 'priya', 'wrong', 400, 6000],
  ['a second factor', 'wei', password, 401, 62001],
])('login with %s', async (_name, id, typed, status, code) => {
  const app = appOf(createBackend());
  const answer = await app('LOGIN_URL', { email: `${id}@demo.example`, password: typed });
  // Rows with a code expect a refusal; the one without expects the user.
  expect(answer).toMatchObject({ status, body: code ? { code } : { user: { id } } });
});

test('another region’s app lets nobody in, and says why only to who has the password', async () => {
  const backend = createBackend();
  const app = appOf(backend);
  // Hides the imported `logIn` within this test, because the body of a refusal is wanted here, and
  // not an app with a session.
  const logIn = async (id: string, region: string, typed = password) => {
    const body = { email: `${id}@demo.example`, password: typed };
    return (await app('LOGIN_URL', body, { headers: { [regionHeaderKey]: region } })).body;
  };
  // The password is checked before the region: a wrong one gets the usual 6000 and no word about
  // Australia.
  expect(await logIn('olivia', 'sg', 'wrong')).toMatchObject({ code: 6000 });
  // More often than wrong passwords may be tried.
  for (const [id, region, name] of [
    ['olivia', 'sg', 'Australia'],
    ['olivia', 'hk', 'Australia'],
    ['chloe', 'au', 'Hong Kong'],
    ['chloe', 'sg', 'Hong Kong'],
    ['wei', 'hk', 'Singapore'],
  ] as const)
    expect(await logIn(id, region)).toMatchObject({
      code: 60_000,
      message: expect.stringMatching(`^This account is in ${name}.`),
    });
  expect(backend.outbox()).toEqual([]);
  // Olivia has one wrong password and two refusals for her region behind her, three in all. That
  // she gets in without a captcha shows that refusals for the region don't count as wrong
  // passwords.
  expect(await logIn('olivia', 'au')).toMatchObject({ user: { id: 'olivia' } });

  // A link may lead the app elsewhere on the way. The code is good for the next try.
  const { mfa_token: token } = (await logIn('wei', 'sg')).details;
  await app('GENERATE_OTP', { token });
  const fields = { token, otp: backend.outbox().at(-1)?.code };
  const enter = (region: string) =>
    app('VALIDATE_LOGIN_OTP', fields, { headers: { [regionHeaderKey]: region } });
  expect(await enter('au')).toMatchObject({ status: 403 });
  expect(await enter('sg')).toMatchObject({ status: 200 });
});

test('three wrong passwords in a row ask for a captcha, each good for one try', async () => {
  const app = appOf(createBackend());
  const tryWith = async (typed: string, captcha?: string) => {
    const headers = captcha ? { [CAPTCHA_HEADER_NAME]: captcha } : undefined;
    // However it is typed, it is the same address.
    const email = typed === password ? 'mei@demo.example' : ' Mei@demo.example';
    return (await app('LOGIN_URL', { email, password: typed }, { headers })).status;
  };
  for (let tries = 0; tries < 3; tries += 1) expect(await tryWith('wrong')).toBe(400);
  // The right password doesn't help here: after three failures the captcha is asked for first.
  expect(await tryWith(password)).toBe(428);
  // The captcha lets this try through to the password, which is wrong. That uses "first" up, so
  // the next line gets 428 even with the right password.
  expect(await tryWith('wrong', 'first')).toBe(400);
  expect(await tryWith(password, 'first')).toBe(428);
  expect(await tryWith(password, 'second')).toBe(200);
  // The login has set the count back: a wrong password is a plain 400 again, without a call for a
  // captcha.
  expect(await tryWith('wrong')).toBe(400);
});

test('the second factor takes a code of the channel that it was sent to', async () => {
  const backend = createBackend();
  const app = appOf(backend);
  const login = await app('LOGIN_URL', { email: 'wei@demo.example', password });
  expect(login.body.details).toMatchObject({ phone: '+65 ****0456', email: 'w***@demo.example' });
  const token = login.body.details.mfa_token;

  expect(await app('GENERATE_OTP', { token, otpMode: 'CALL' })).toMatchObject({ status: 200 });
  const otp = backend.outbox().at(-1)?.code;
  // Without `otpMode` the code isn't taken as one from a call, hence 61001. The refusal doesn't
  // use it up: the next request sends the same code with its channel and gets in.
  expect(await app('VALIDATE_LOGIN_OTP', { token, otp })).toMatchObject({ body: { code: 61001 } });
  const { body } = await app('VALIDATE_LOGIN_OTP', { token, otp, otpMode: 'CALL' });
  expect(await appOf(backend, body.access_token)('ACCOUNT_USER_INFO')).toMatchObject({
    body: { info: { userDetails: { firstName: 'Wei' } } },
  });

  // The way is closed behind the customer.
  expect(await app('GENERATE_OTP', { token })).toMatchObject({ body: { code: 62002 } });
});

/** Past the second factor. */
async function logInWithCode(backend: Backend, id: string) {
  // For accounts with a second factor, whose first answer is a refusal that carries `mfa_token`.
  // The token ties the three requests together. The session that comes out may enrol a phone at
  // once, unlike one from a password alone.
  const guest = appOf(backend);
  const login = await guest('LOGIN_URL', { email: `${id}@demo.example`, password });
  const { mfa_token: token } = login.body.details;
  await guest('GENERATE_OTP', { token });
  const otp = backend.outbox().at(-1)?.code;
  const { body } = await guest('VALIDATE_LOGIN_OTP', { token, otp });
  return appOf(backend, body.access_token);
}

test('a phone logs in with a signature, each counts once, and stands in for codes after one', async () => {
  const backend = createBackend();
  const app = await logInWithCode(backend, 'wei');
  const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
  const signed = (content: string) =>
    sign('sha256', Buffer.from(content), privateKey).toString('base64');
  const begin = async (by = app) => by('INITIATINGDEVICESENROLLMENT', { deviceId: 'phone' });
  const { challenge } = (await begin()).body;
  // Only the public half goes to the backend, in SPKI form as DER and written in base64. The test
  // keeps the private key and signs in the phone's place.
  const key = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
  // The signature is genuine but over another text, so the enrolment has to fail. The challenge
  // outlives that failure, as the second try uses it again with the right signature.
  const enrolment = { publicKey: key, challenge, signature: signed('something else') };
  expect((await app('FINISHDEVICEENROLLMENT', enrolment)).status).toBe(400);
  const { body } = await app('FINISHDEVICEENROLLMENT', {
    ...enrolment,
    signature: signed(challenge),
  });

  // The owner gets a mail about each new phone, and so learns of one that somebody else has
  // enrolled.
  expect(backend.outbox().at(-1)).toMatchObject({
    to: 'wei@demo.example',
    text: expect.stringMatching(/can now log in/),
  });

  // A payload is the customer's id, "@" and a time in milliseconds. It is sent in the open next to
  // its signature.
  const proof = (payload: string) => ({
    credentialId: body.credential_id,
    payload,
    signature: signed(payload),
  });
  const guest = appOf(backend);
  const tomorrow = backend.clock.now() + 24 * 60 * 60_000;
  // A wrong clock is no reason to enrol the phone anew, nor does it shut the phone out.
  const early = await guest('VALIDATEDEVICE', proof(`wei@${tomorrow}`));
  expect([early.status, early.body.code]).toEqual([400, 60_000]);
  // 100 is accepted although tomorrow's time was tried before it, so a refused time isn't
  // remembered. Once accepted, the same payload is refused on the next line.
  expect((await guest('VALIDATEDEVICE', proof('wei@100'))).body.user.id).toBe('wei');
  expect((await guest('VALIDATEDEVICE', proof('wei@100'))).status).toBe(400);
  // Signed with the right key, but the payload names Mei while the credential is Wei's. The two
  // have to agree.
  expect((await guest('VALIDATEDEVICE', proof('mei@200'))).body.code).toBe(62002);

  // `code` is spread last, so that its mode replaces BIOMETRIC. The time is part of the account
  // number too, which makes the accounts of 1001 and 1002 different.
  const addBank = async (time: string, code = {}) => {
    const headers = {
      [otpModeHeaderKey]: 'BIOMETRIC',
      [credentialHeaderKey]: body.credential_id,
      [timestampHeaderKey]: time,
      [signatureHeaderKey]: signed(`wei@${time}`),
      ...code,
    };
    const account = {
      accountName: 'Wei Tan',
      accountNumber: `005123${time}`,
      bankName: 'DBS Bank',
    };
    return (await app('BANK_DETAIL', account, { method: 'POST', headers })).status;
  };
  // A new phone's signature isn't enough for this yet. With a code beside it the same request
  // passes, and from then on the signature does alone, as 1002 shows.
  expect(await addBank('1001')).toBe(400);
  const code = { ...(await proofOf(backend, app)), [otpModeHeaderKey]: 'SMS' };
  expect(await addBank('1001', code)).toBe(200);
  expect(await addBank('1002')).toBe(200);

  // Neither an open session nor the phone's own makes another one trusted.
  const { access_token: own } = (await guest('VALIDATEDEVICE', proof('wei@2000'))).body;
  expect((await begin(appOf(backend, own))).body.code).toBe(62002);
  // The session that enrolled the phone at the start may not begin another enrolment an hour after
  // its login: a code counts only for a while.
  backend.clock.advance('1 hour');
  expect((await begin()).body.code).toBe(62002);
});

test.each(['INITIATINGDEVICESENROLLMENT', 'TOTP_SETUP'])(
  'after a login with a password alone, %s takes a code',
  async (key) => {
    const backend = createBackend();
    const app = await logIn(backend, 'mei');
    expect((await app(key, { token: '' })).body.code).toBe(62002);
    // proofOf gives headers, but here the code travels in a body, so only its value is taken.
    // IDENTITY_VERIFY_OTP turns it into the token that the request was refused without.
    const { [otpHeaderKey]: otp } = await proofOf(backend, app);
    const { body } = await app('IDENTITY_VERIFY_OTP', { otp });
    expect((await app(key, { token: body.access_token })).status).toBe(200);
  },
);

test('a session ends with its logout or when it is told to', async () => {
  const backend = createBackend();
  const phone = await logIn(backend, 'mei');
  const tablet = await logIn(backend, 'mei');

  const keyed = { headers: { [IDEMPOTENCY_HEADER]: 'key' } };
  // Sends the same key each time it is called, so that the second call is a repetition of the
  // first.
  const speakEnglish = async () => phone('ACCOUNT_PREFERRED_LANGUAGE', { language: 'EN' }, keyed);
  expect((await speakEnglish()).status).toBe(200);
  // The key stands for that request alone.
  await phone('MOENGAGE_PUSH_NOTIFICATION', { optedIn: false }, keyed);
  // Had the key alone decided, this request would have got the answer of the one before, and the
  // setting would have stayed as it was.
  expect(backend.customer('mei').isPushOptedIn).toBe(false);

  expect((await phone('LOGOUT_URL', 'mei')).status).toBe(200);
  expect((await phone('ACCOUNT_USER_INFO')).status).toBe(401);
  // A repetition needs a living session as well: after the logout it gets 401, and not the 200 of
  // the first time.
  expect((await speakEnglish()).status).toBe(401);
  // The logout ended the phone's session only; the tablet has its own.
  expect((await tablet('ACCOUNT_USER_INFO')).status).toBe(200);

  // The next request for this address is made to fail with 401. That ends the session itself, so a
  // different request is refused afterwards too.
  backend.faults.next('ACCOUNT_CONFIG_URL', { status: 401 });
  expect((await tablet('ACCOUNT_CONFIG_URL')).status).toBe(401);
  expect((await tablet('ACCOUNT_USER_INFO')).status).toBe(401);
});

test.each([
  ['none', ''],
  ['one of somebody else’s making', 'session.mei.0.x.forged'],
  ['one that was made for something else', 'email'],
])('a request needs a session, not %s', async (_name, token) => {
  const backend = createBackend();
  const priya = await appOf(backend)('LOGIN_URL', { email: 'priya@demo.example', password });
  // "email" in the table is only a mark, as the token doesn't exist before Priya's refused login
  // hands it out. It is genuine, yet no session.
  const used = token === 'email' ? priya.body.details.email_token : token;
  expect((await appOf(backend, used)('ACCOUNT_USER_INFO')).status).toBe(401);
});

test('a forgotten password is replaced through the mail, once, and ends what the old one began', async () => {
  const backend = createBackend();
  const app = appOf(backend);
  const phone = await logIn(backend, 'mei');
  // Placed there directly, without an enrolment, so that the new password has a phone to remove.
  backend.customer('mei').devices = [
    { credentialId: 'phone', publicKey: '', lastUsed: 0, isConfirmed: true },
  ];
  // An unknown address gets the same 200, so the answer doesn't tell whether there is an account.
  // Only the empty outbox shows the difference.
  expect((await app('FORGOT_PASSWORD', { email: 'nobody@demo.example' })).status).toBe(200);
  expect(backend.outbox()).toEqual([]);
  await app('FORGOT_PASSWORD', { email: 'mei@demo.example' });

  const link = /http\S+/.exec(backend.outbox().at(-1)?.text ?? '')?.[0] ?? '';
  // The link is a full address, so it goes straight to the backend as the mail has it, token
  // included.
  const choose = async (typed: string) =>
    backend.fetch(new Request(link, { method: 'POST', body: JSON.stringify({ password: typed }) }));
  // A password that is refused changes nothing: the session goes on, and the link still works for
  // the next choice.
  expect((await choose('weak')).status).toBe(400);
  expect((await phone('ACCOUNT_USER_INFO')).status).toBe(200);
  expect((await choose('Another-1')).status).toBe(200);
  expect((await phone('ACCOUNT_USER_INFO')).status).toBe(401);
  expect(backend.customer('mei').devices).toEqual([]);
  // The link was used up by the change, so even a good password is refused now.
  expect((await choose('Another-2')).status).toBe(400);

  const login = async (typed: string) =>
    (await app('LOGIN_URL', { email: 'mei@demo.example', password: typed })).status;
  expect(await login(password)).toBe(400);
  expect(await login('Another-1')).toBe(200);
});

test.each([
  ['http://localhost', {}],
  ['http://thief.example', {}],
  ['http://localhost', { host: 'thief.example', 'x-forwarded-host': 'thief.example' }],
])('the mail leads to the backend, whatever address was asked: %s %j', async (address, headers) => {
  // The link in the mail holds a token that can replace the password. Where it leads must come
  // from this setting, and not from the address or the host headers of a request, which its sender
  // can choose.
  const backend = createBackend({ address: 'https://ovra.example' });
  const request = new Request(`${address}/backend${ApiUrls.FORGOT_PASSWORD}`, {
    method: 'POST',
    headers,
    body: JSON.stringify({ email: 'mei@demo.example' }),
  });
  expect((await backend.fetch(request)).status).toBe(200);
  // The space in front makes sure that the link begins with this address, and doesn't just contain
  // it further on.
  expect(backend.outbox().at(-1)?.text).toContain(' https://ovra.example/web/new-password?token=');
});
