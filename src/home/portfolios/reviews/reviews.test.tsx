import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Routes } from '@/constants/routes';
import { resetAppAction } from '@/store/actions';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

test('an agreement that was accepted isn’t asked for by the next start', async () => {
  const { store } = await openScreen('siti', Routes.MP_HOME_TAB, undefined, (backend) =>
    backend.situation('new contract', 'siti'),
  );
  fireEvent.press(await screen.findByText('I Agree'));
  expect(await screen.findByText('Contract Accepted')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('I Agree')).toBeNull());
  act(() => void store.dispatch(resetAppAction()));
  await settle();
  expect(screen.queryByText('I Agree')).toBeNull();
});
