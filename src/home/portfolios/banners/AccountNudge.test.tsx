import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { selectAccountNudges } from '@/store/portfolio/selectors';
import { setPortfolioNudges } from '@/store/portfolio/slice';
import { fetchAccountInfo } from '@/store/user/accountThunks';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { whileAway } from '@/testing/whileAway';
import { logIn } from '@backend/testing';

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

const contact = ['Contact us', Routes.CONTACT] as const;
const autoInvest = ['Auto-invest', Routes.AUTO_INVEST_LIST] as const;
const viewPortfolio = ['View portfolio', Routes.ACTIVE_PORTFOLIO] as const;
test.each([
  ['mei', 'trade blocked', 'Your brokerage account is blocked', contact],
  ['olivia', 'trade blocked', 'Your brokerage account is blocked', contact],
  ['siti', 'documents overdue', 'We need a few more documents', contact],
  ['chloe', 'documents overdue', 'We need a few more documents', contact],
  ['siti', 'withdrawal payment failed', 'Your withdrawal takes longer', viewPortfolio],
  ['chloe', 'withdrawal delayed', 'Your withdrawal takes longer', viewPortfolio],
  ['mei', 'mandate expired', 'The link to your bank has expired', autoInvest],
])('the home tells %s of “%s”, and where to go', async (id, situation, title, [name, route]) => {
  await openScreen(id, Routes.DASHBOARD, undefined, (backend) => backend.situation(situation, id));
  expect(screen.getByText(title)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
});

test('what held a withdrawal up is forgotten once the money has left', async () => {
  const { backend } = await openScreen('siti', Routes.DASHBOARD, undefined, (world) =>
    world.situation('withdrawal payment failed', 'siti'),
  );
  expect(screen.getByText('Your withdrawal takes longer')).toBeOnTheScreen();
  await whileAway(() => backend.clock.advance('3 days'));
  expect(screen.queryByText('Your withdrawal takes longer')).toBeNull();
});

test('a blocked account isn’t asked for its first funds', async () => {
  await openScreen('ava', Routes.DASHBOARD, undefined, (world) =>
    world.situation('trade blocked', 'ava'),
  );
  expect(screen.getByText('Your brokerage account is blocked')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Add funds now' })).toBeNull();
});

test('a blocked account takes no funds, wherever they come from', async () => {
  const { backend } = await openScreen('mei', ActRoutes.ADD_FUNDS, {}, (world) =>
    world.situation('trade blocked', 'mei'),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.TRADE_BLOCKED_USER);
  fireEvent.press(screen.getByRole('button'));
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.COMMON_HOME_TAB);

  const app = await logIn(backend, 'mei');
  const path = { portfolioId: '100101' };
  const money = { amount: 300, type: 'PARTIAL', transferToTrade: true };
  const { body } = await app('WITHDRAW_URL', money, { path });
  expect(JSON.stringify(body)).toContain('takes no funds');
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
