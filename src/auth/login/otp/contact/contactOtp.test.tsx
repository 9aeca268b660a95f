import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { updateDetailsGenerateOtps } from '@/auth/store/contactRequests';
import { crashReporter } from '@/platform/crashReporter';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

import { EditAccountDetailsOtpContainer } from './EditAccountDetailsOtpContainer';

test('a new number and a new address each need their code, whichever answer comes first', async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  const params = { phone: '+65-98765432', email: 'mei.lim@mail.example' };
  const app = await logIn(backend, 'mei');
  await app('IDENTITY_GENERATE_OTP', {});
  const otp = backend.outbox().at(-1)?.code;
  const { access_token: token } = (await app('IDENTITY_VERIFY_OTP', { otp })).body;
  await new Promise<void>((resolve, reject) => {
    store.dispatch(updateDetailsGenerateOtps({ ...params, token }, () => resolve(), reject));
  });
  const codeTo = (to: string) => backend.outbox().findLast((one) => one.to === to)?.code;
  const [phoneCode, emailCode] = [codeTo(params.phone), codeTo(params.email)];

  const leave = jest.fn();
  const endings = { onUpdated: leave, onUnknown: jest.fn(), onRefused: jest.fn() };
  renderScreen(store, () => <EditAccountDetailsOtpContainer {...params} {...endings} />);
  const [phone, email] = await screen.findAllByTestId('otp_input_text');
  if (!phone || !email) throw new Error('Two fields were expected');
  fireEvent.changeText(email, phoneCode === emailCode ? '0000' : phoneCode);
  expect(await screen.findByText('This code is not right. Please check it.')).toBeOnTheScreen();

  const answer = backend.faults.hold('UPDATE_DETAILS_VALIDATE_OTP');
  fireEvent.changeText(phone, phoneCode);
  fireEvent.changeText(email, emailCode);
  await waitFor(() => expect(screen.getAllByTestId('otp_input_text')).toHaveLength(1));
  answer();
  expect(await screen.findByText('Mobile number successfully updated')).toBeOnTheScreen();
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
  expect(backend.customer('mei').email).toBe(params.email);
  expect(backend.customer('mei').mobile).toMatchObject({ number: '98765432', verified: true });
  expect(store.getState().userReducer).toMatchObject({
    profile: { email: params.email },
    userInfo: { mobileDetails: { mobileNumber: '98765432' } },
  });
});

test('a code that could not be sent is reported, without the new address', async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  backend.faults.next('UPDATE_DETAILS_GENERATE_OTP', { status: 500 });
  const email = 'mei.lim@mail.example';
  await new Promise<unknown>((resolve, reject) => {
    store.dispatch(updateDetailsGenerateOtps({ email }, reject, resolve));
  });
  const { records } = crashReporter;
  expect(records.at(-1)?.text).toBe('request to /account/contact/code failed');
  expect(JSON.stringify(records)).not.toContain(email);
});
