import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { whileAway } from '@/testing/whileAway';

const DETAILS = { portfolioId: 100_107 };

async function pressAddFunds() {
  screen
    .getAllByRole('button', { name: 'Add funds' })
    .slice(-1)
    .forEach((button) => fireEvent.press(button));
  await settle();
}

it('starts no second transfer while one runs, also on a page opened anew', async () => {
  const { backend } = await openScreen('mei', Routes.ACTIVE_PORTFOLIO, DETAILS);
  const sent = watchBodies(backend, 'WITHDRAW_FUND', 'POST');
  backend.faults.next('WITHDRAW_FUND', { delay: 60_000 });
  const transfer = async () => {
    await pressAddFunds();
    // The first sheet is still closing when the second opens.
    fireEvent.changeText(await screen.findByLabelText(/^Amount/), '250');
    await pressAddFunds();
  };
  await transfer();
  act(() => navigationRef.dispatch(StackActions.push(Routes.ACTIVE_PORTFOLIO, DETAILS)));
  await settle();
  await transfer();
  expect(sent).toHaveLength(1);
});

it('offers the cash for a fixed term once its rate is confirmed, and says that it came', async () => {
  const { backend } = await openScreen(
    'mei',
    Routes.ACTIVE_PORTFOLIO,
    { portfolioId: 190_002 },
    (backend) => backend.situation('term not funded', 'mei'),
  );
  await pressAddFunds();
  expect(screen.queryByText('Brokerage cash')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /Confirm rate/i }));
  fireEvent.changeText(await screen.findByLabelText(/^Amount/), '250');
  await pressAddFunds();
  await screen.findByText('Funds added');
  // By then the page offers to lock the money in.
  await whileAway(() => backend.clock.advance('1 hour'));
  expect(await screen.findByText('Funds added')).toBeOnTheScreen();
});
