import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { selectAccountNudges } from '@/store/portfolio/selectors';
import { setPortfolioNudges } from '@/store/portfolio/slice';
import { fetchAccountInfo } from '@/store/user/accountThunks';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

test('a closed warning stays away until there is another cause for it', async () => {
  const { backend, store } = await openScreen('ava', Routes.DASHBOARD);
  const isWarned = () => screen.queryByText('Your account is being closed') !== null;
  const close = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  const turn = async (status: 'ACTIVE' | 'DELETION_REQUESTED') => {
    backend.customer('ava').status = status;
    act(() => store.dispatch(fetchAccountInfo()));
    await settle();
  };
  await turn('DELETION_REQUESTED');
  close();
  await turn('DELETION_REQUESTED');
  expect(isWarned()).toBe(false);

  const nudges = selectAccountNudges(store.getState());
  const others = nudges.map((nudge) => ({ ...nudge, nudgeSubTitle: 'Another reason' }));
  act(() => void store.dispatch(setPortfolioNudges(others)));
  expect(isWarned()).toBe(true);
  close();

  await turn('ACTIVE');
  await turn('DELETION_REQUESTED');
  expect(isWarned()).toBe(true);
});

test.each([
  ['mei', 'trade blocked', 'Your brokerage account is blocked'],
  ['olivia', 'trade blocked', 'Your brokerage account is blocked'],
  ['siti', 'documents overdue', 'We need a few more documents'],
  ['chloe', 'documents overdue', 'We need a few more documents'],
])('the home tells %s of “%s”, and whom to ask', async (id, situation, title) => {
  await openScreen(id, Routes.DASHBOARD, undefined, (backend) => backend.situation(situation, id));
  expect(screen.getByText(title)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Contact us' }));
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.CONTACT);
});

test('a blocked account takes no funds', async () => {
  await openScreen('olivia', Routes.DASHBOARD, undefined, (backend) =>
    backend.situation('trade blocked', 'olivia'),
  );
  fireEvent.press(screen.getByRole('button', { name: 'Add funds' }));
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.TRADE_BLOCKED_USER);
});

test('a new tab, which knows of no warnings at first, remembers which ones were closed', async () => {
  const open = async () => {
    await openScreen('ava', Routes.DASHBOARD, undefined, (backend) => {
      backend.customer('ava').status = 'DELETION_REQUESTED';
    });
    return screen.queryByRole('button', { name: 'Close' });
  };
  const close = await open();
  fireEvent.press(close ?? screen.root);
  screen.unmount();
  expect(await open()).toBeNull();
});
