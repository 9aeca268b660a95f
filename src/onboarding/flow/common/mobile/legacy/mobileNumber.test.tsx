import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { renderApp } from '@/testing/renderApp';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

/** Somebody on the recommender's road, which has the older design, is asked for the number. */
async function openStep() {
  const { backend } = renderApp();
  backend.putAtStep('arjun', {
    step: 'mobileVerification',
    variant: 'DEFAULT',
    selection: 'PORTFOLIO_AI',
  });
  await screen.findByRole('button', { name: /^log in$/i });
  press(/^log in$/i);
  fireEvent.changeText(await screen.findByLabelText('Email address'), 'arjun@demo.example');
  fireEvent.changeText(screen.getByLabelText('Password'), backend.accounts().password);
  press('Log in');

  fireEvent.changeText(await screen.findByLabelText('Mobile number'), '8123 4567');
  press('Send code');
  await screen.findByText('+65 81234567');
  return backend;
}
const enterLastCode = (backend: Awaited<ReturnType<typeof openStep>>) =>
  fireEvent.changeText(screen.getByTestId('otp_input_text'), backend.outbox().at(-1)?.code);
async function askForCall() {
  const call = () => screen.getByRole('button', { name: 'Call me instead' });
  await waitFor(() => expect(call()).toBeEnabled(), { interval: 1000 });
  fireEvent.press(call());
}

test('a call that didn’t go out leaves the code of the message in force', async () => {
  const backend = await openStep();
  await askForCall();
  expect(await screen.findByText(/^Please wait 30 seconds/)).toBeOnTheScreen();
  expect(screen.queryByText('We’re calling you')).toBeNull();
  enterLastCode(backend);
  expect(await screen.findByText('Mobile number verified')).toBeOnTheScreen();
  expect(backend.customer('arjun').mobile).toMatchObject({ number: '81234567', verified: true });
});

test('the code of a call is checked as one', async () => {
  const backend = await openStep();
  backend.clock.advance('1 minute');
  await askForCall();
  expect(await screen.findByText('We’re calling you')).toBeOnTheScreen();
  enterLastCode(backend);
  expect(await screen.findByText('Mobile number verified')).toBeOnTheScreen();
  expect(backend.outbox()).toMatchObject([{ channel: 'SMS' }, { channel: 'CALL' }]);
});
