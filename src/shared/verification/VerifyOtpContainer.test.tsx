import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { VerifyIdentityPopup } from './VerifyIdentityPopup';

test('a code that came by phone counts also after the step was closed and opened again', async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  const onSuccess = jest.fn();
  const open = async () => {
    const step = renderScreen(store, () => <VerifyIdentityPopup onSuccess={onSuccess} />);
    await settle();
    return step;
  };
  // Whose text message doesn't go out may ask for a call at once.
  backend.faults.next('IDENTITY_GENERATE_OTP', { status: 500 });
  const step = await open();
  fireEvent.press(screen.getByRole('button', { name: 'Call me' }));
  await settle();
  step.unmount();

  await open();
  expect(screen.getByText(/^Please wait/)).toBeOnTheScreen();
  const { channel, code = '' } = backend.outbox().at(-1) ?? {};
  expect(channel).toBe('CALL');
  fireEvent.changeText(screen.getByTestId('otp_input_text'), code);
  await settle();
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
