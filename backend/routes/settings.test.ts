import { createBackend } from '@backend/index';
import { appOf, logIn } from '@backend/testing';

const PASSWORD = 'Thief-1234';

test.each([
  ['address', 'email', 'lim@mail.example'],
  ['number', 'phone', '+65-91112222'],
])('with a new %s, the old one opens nothing, and hears of it', async (_name, field, value) => {
  const backend = createBackend();
  const mei = backend.customer('mei');
  mei.secondFactor = ['EMAIL', 'SMS'];
  const old = mei.email;
  const guest = appOf(backend);
  const last = () => backend.outbox().at(-1);
  const otpMode = field === 'email' ? 'EMAIL' : 'SMS';
  const begin = async (email: string) => {
    const password = backend.accounts().password;
    return (await guest('LOGIN_URL', { email, password })).body.details.mfa_token as string;
  };
  const enter = async () => {
    const token = await begin(old);
    await guest('GENERATE_OTP', { token, otpMode });
    const { body } = await guest('VALIDATE_LOGIN_OTP', { token, otpMode, otp: last()?.code });
    return appOf(backend, body.access_token);
  };
  const [phone, other] = [await enter(), await enter()];
  await guest('FORGOT_PASSWORD', { email: old });
  const link = /http\S+/.exec(last()?.text ?? '')?.[0] ?? '';
  await guest('GENERATE_OTP', { token: await begin(old), otpMode });
  const code = last()?.code;

  await phone('IDENTITY_GENERATE_OTP', {});
  const { body } = await phone('IDENTITY_VERIFY_OTP', { otp: last()?.code });
  await phone('UPDATE_DETAILS_GENERATE_OTP', { token: body.access_token, [field]: value });
  const proof = { value, otp: last()?.code };
  expect((await phone('UPDATE_DETAILS_VALIDATE_OTP', { [field]: proof })).status).toBe(200);

  expect(last()).toMatchObject({ channel: 'EMAIL', to: old });
  expect((await phone('ACCOUNT_USER_INFO')).status).toBe(200);
  expect((await other('ACCOUNT_USER_INFO')).status).toBe(401);
  const choice = { method: 'POST', body: JSON.stringify({ password: PASSWORD }) };
  expect((await backend.fetch(new Request(link, choice))).status).toBe(400);
  const token = await begin(mei.email);
  expect((await guest('VALIDATE_LOGIN_OTP', { token, otpMode, otp: code })).status).toBe(400);
});

test('whoever changes both details can have another code for the second one', async () => {
  const backend = createBackend();
  const mei = await logIn(backend, 'mei');
  const last = () => backend.outbox().at(-1)?.code;
  await mei('IDENTITY_GENERATE_OTP', {});
  const { access_token: token } = (await mei('IDENTITY_VERIFY_OTP', { otp: last() })).body;
  const [email, value] = ['lim@mail.example', '+65-91112222'];
  await mei('UPDATE_DETAILS_GENERATE_OTP', { token, email, phone: value });
  await mei('UPDATE_DETAILS_VALIDATE_OTP', { phone: { value, otp: last() } });
  // The old number hears of the new one, and so does the mailbox.
  const { mobile } = createBackend().customer('mei');
  const warned = backend.outbox().filter(({ text }) => text.includes('were changed'));
  expect(warned.map(({ channel, to }) => [channel, to])).toEqual([
    ['SMS', `+65-${mobile?.number}`],
    ['EMAIL', 'mei@demo.example'],
  ]);
  backend.clock.advance('30 seconds');
  expect((await mei('UPDATE_DETAILS_GENERATE_OTP', { token, email })).status).toBe(200);
  await mei('UPDATE_DETAILS_VALIDATE_OTP', { email: { value: email, otp: last() } });
  expect(backend.customer('mei')).toMatchObject({ email, mobile: { number: '91112222' } });
});

test('with an authenticator, a password alone opens nothing on another phone', async () => {
  const backend = createBackend();
  const { password, code } = backend.accounts();
  const phone = await logIn(backend, 'mei');
  await phone('IDENTITY_GENERATE_OTP', {});
  const { body } = await phone('IDENTITY_VERIFY_OTP', { otp: code });
  await phone('TOTP_SETUP', { token: body.access_token });
  const other = () => appOf(backend)('LOGIN_URL', { email: 'mei@demo.example', password });
  expect((await other()).status).toBe(200);
  await phone('TOTP_VERIFY', { previousCode: code, currentCode: code });
  const otpModes = ['SMS', 'CALL', 'EMAIL'];
  expect(await other()).toMatchObject({ status: 401, body: { details: { otpModes } } });
});

test('a month’s statement is there once the month is over where the customer lives', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const latest = async () => (await app('ACCOUNT_STATEMENTS')).body[0];
  backend.clock.set('2026-04-30T15:59:00Z');
  expect(await latest()).toMatchObject({ year: '2026', month: 3 });
  backend.clock.advance('1 minute');
  expect(await latest()).toMatchObject({ year: '2026', month: 4 });
});
