import { fireEvent, screen } from '@testing-library/react-native';

import { saveClientInfoDetails, selectClientInfo } from '@/services/device/clientInfoSlice';
import { expectConsoleError } from '@/testing/consoleErrors';
import { renderApp } from '@/testing/renderApp';
import { settle } from '@/testing/settle';

const welcome = () => screen.findByRole('heading', { name: /Grow your wealth/ });

test('stored data that breaks the whole app is got rid of with Retry', async () => {
  expectConsoleError(/forceUpdate/);
  renderApp((store) => store.dispatch(saveClientInfoDetails(null as never)));
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await welcome()).toBeOnTheScreen();
});

test('an empty answer for the client info isn’t kept', async () => {
  const { store } = renderApp((_, { faults }) => faults.next('CLIENT_INFO', { body: null }));
  await welcome();
  await settle();
  expect(selectClientInfo(store.getState())).toEqual({});
});
