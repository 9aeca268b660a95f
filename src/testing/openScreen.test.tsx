import { act, screen } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';

import { openScreen } from './openScreen';

test.each([
  ['goBack', () => navigationRef.goBack()],
  ['navigate', () => navigation.navigate(Routes.DASHBOARD)],
])('the home is drawn only when %s leads back to it', async (_, leave) => {
  const { store } = await openScreen('mei', ActRoutes.NOTIFICATIONS);
  expect(screen.getAllByText('View orders')).not.toHaveLength(0);
  expect(store.getState().userReducer.isUserInfoDataFetched).toBe(true);
  expect(screen.queryAllByRole('tab', { includeHiddenElements: true })).toHaveLength(0);

  act(leave);
  await screen.findByRole('heading', { name: 'Hello, Mei' });
});

test('a prepared fault meets the screen’s first request', async () => {
  await openScreen('mei', ActRoutes.NOTIFICATIONS, undefined, ({ faults }) =>
    faults.next('FETCH_NOTIFICATIONS', { status: 500 }),
  );
  expect(screen.getByText('Retry')).toBeOnTheScreen();
});

test.each([
  ['mei', ActRoutes.WATCHLIST],
  ['chloe', Routes.MENU],
] as const)('for %s the tab %s opens in the home', async (account, tab) => {
  await openScreen(account, tab);
  expect(navigationRef.getCurrentRoute()?.name).toBe(tab);
});
