/*
 * Opens the peer picks screen as one customer, acts on it by role and name, and checks the bubbles
 * shown and the route reached. The second test breaks the loading before the screen opens, so it
 * covers the way from a failure to the categories.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

/**
 * A query rather than a get, because the same helper must also give null once the bubble is gone.
 */
const apple = () => screen.queryByRole('button', { name: /AAPL/ });

test('a category shows its bubbles, with or without what the customer holds', async () => {
  await openScreen('mei', ActRoutes.PEER_PICKS_SCREEN, {});
  fireEvent.press(await screen.findByRole('tab', { name: 'Technology' }));
  expect(apple()).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^JPM/ })).toBeNull();
  fireEvent.press(screen.getByRole('checkbox', { name: 'Show my holdings' }));
  expect(apple()).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: /^AMD/ }));
  await settle();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: ActRoutes.STOCK_DETAILS,
    params: { securityId: 'AMD:US', sourceScreen: ActRoutes.PEER_PICKS_SCREEN },
  });
});

test('what the start failed to load is asked for here, and again after a failure', async () => {
  await openScreen('mei', ActRoutes.PEER_PICKS_SCREEN, {}, ({ faults }) => {
    // Two failures are lined up so that the load at the start and the screen's own request both
    // fail; the press on Retry is then the first to get an answer.
    faults.next('PEER_PICKS', { status: 500 });
    faults.next('PEER_PICKS', { status: 500 });
  });
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByRole('tab', { name: 'Most held', selected: true })).toBeOnTheScreen();
});
