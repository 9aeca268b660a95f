import { fireEvent, screen } from '@testing-library/react-native';

import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { watchBodies } from '@/testing/watchBodies';
import { createBackend } from '@backend/index';

import { OnboardingScreenFooter } from './OnboardingScreenFooter';
import { useSendStep } from './useSendStep';

/** `reply` takes the place of the backend's answer. */
async function sendTwice(reply?: object) {
  const backend = createBackend();
  const { fetch } = backend;
  backend.fetch = async (request) =>
    reply && request.method === 'PATCH' ? Response.json(reply) : fetch(request);
  const { store } = await signIn(backend, 'arjun');
  const bodies = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
  const [goOn, onRefused] = [jest.fn(), jest.fn()];
  function Step() {
    const { send } = useSendStep(goOn);
    const submit = () => send({ currentStep: 'getStarted' }, { onRefused });
    return <OnboardingScreenFooter onPrimarySubmit={() => [submit(), submit()]} />;
  }
  renderScreen(store, Step);
  fireEvent.press(await screen.findByRole('button'));
  await settle();
  return { store, bodies, goOn, onRefused };
}

test('a step is sent once, and goes on when it is saved', async () => {
  const { bodies, goOn } = await sendTwice();
  expect(bodies).toMatchObject([{ currentStep: 'getStarted', kycSource: 'MOBILE' }]);
  expect(goOn).toHaveBeenCalledTimes(1);
});

test('a refusal that comes as an answer is a refusal', async () => {
  const { goOn, onRefused, store } = await sendTwice({ status: '400', data: { message: 'No.' } });
  expect(onRefused).toHaveBeenCalledWith('No.', expect.anything());
  expect(goOn).not.toHaveBeenCalled();
  expect(getIsUserAuthenticated(store.getState())).toBe(true);
});

test('an answer that says the login has ended logs out', async () => {
  const { goOn, store } = await sendTwice({ status: '401', data: { message: 'Log in.' } });
  expect(goOn).not.toHaveBeenCalled();
  expect(getIsUserAuthenticated(store.getState())).toBe(false);
});
