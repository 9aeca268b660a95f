/*
 * Runs the app against a test backend and checks when the promo appears. Refreshing the user's
 * data stands for the moment the app learns of an opened account.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';
import type { AppStore } from '@/store/makeStore';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

const PROMO = ActRoutes.MARKETING_PROMO_SCREEN;
/**
 * Without a current route this compares undefined and gives false.
 */
const isShown = () => navigationRef.getCurrentRoute()?.name === PROMO;

/**
 * The wait lets the answer reach the store and any navigation finish before the test looks.
 */
const refresh = async ({ dispatch }: AppStore) => {
  act(() => dispatch(fetchUserInfoData()));
  await settle();
};

test('a customer is greeted once, after their brokerage account has been opened', async () => {
  const { backend, store } = await openScreen('siti', Routes.DASHBOARD);
  // This first look also matters for later: seen without an account, the customer is noted in
  // storage as awaited.
  expect(isShown()).toBe(false);
  backend.customer('siti').onboarding.brokerage = 'done';
  await refresh(store);
  expect(isShown()).toBe(true);

  // Back from the security leads to the home.
  fireEvent.press(screen.getByText('Tesla'));
  await settle();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: ActRoutes.STOCK_DETAILS,
    params: { securityId: 'TSLA:US', sourceScreen: PROMO },
  });
  act(() => navigationRef.goBack());
  // The account is still open, but the note was deleted at the greeting, so a refresh doesn't
  // greet again.
  await refresh(store);
  expect(isShown()).toBe(false);
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

// With the account open from the start no note is ever written, so there is nothing to greet for.
test('who has had one all along isn’t', async () => {
  await openScreen('mei', Routes.DASHBOARD);
  expect(isShown()).toBe(false);
});
