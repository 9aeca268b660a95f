import { act, fireEvent, screen } from '@testing-library/react-native';

import { ActRoutes, type RouteName, Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

import { navigateToScreen, navigation, navigationRef, registerPrefetch } from './navigation';

const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
async function go(open: () => void) {
  act(open);
  await settle();
}

const had = { hideSearch: true, title: 'Fees' };
test.each([
  ['opened with others', { params: { title: 'Taxes' } }, { title: 'Taxes' }],
  ['opened without any', { params: {} }, {}],
  ['returned to', {}, had],
  ['given a result', { params: { title: 'Taxes' }, isReturn: true }, { ...had, title: 'Taxes' }],
])('a screen in the stack keeps its parameters for a return only: %s', async (_, way, has) => {
  await openScreen('mei', Routes.FAQ, had);
  await go(() => navigation.navigate(Routes.PRICING));
  await go(() => navigateToScreen({ screen: Routes.FAQ, ...way }));

  expect(stack()).toEqual([Routes.DASHBOARD, Routes.FAQ]);
  expect(navigation.getCurrentRoute()?.params).toEqual({ isFetchTriggered: false, ...has });
});

const tabs: Record<string, [asked: RouteName, shown: RouteName][]> = {
  mei: [
    [ActRoutes.WATCHLIST, ActRoutes.WATCHLIST],
    [Routes.TAB_HOME, Routes.COMMON_HOME_TAB],
    [ActRoutes.DISCOVER, ActRoutes.DISCOVER],
    [Routes.TAB_PORTFOLIOS, Routes.TAB_PORTFOLIOS],
    [Routes.DASHBOARD, Routes.TAB_PORTFOLIOS],
  ],
  yuki: [
    [Routes.MP_HOME_TAB, Routes.TAB_PORTFOLIOS],
    [Routes.TAB_HOME, Routes.TAB_HOME],
    [ActRoutes.DISCOVER, Routes.TAB_HOME],
  ],
  olivia: [
    [ActRoutes.DISCOVER, ActRoutes.DISCOVER],
    [Routes.BROKERAGE_HOME_TAB, ActRoutes.TAB_HOME],
  ],
};

test.each(Object.entries(tabs))('opens the tabs of %s from a screen above', async (who, moves) => {
  await openScreen(who, Routes.DASHBOARD);
  for (const [asked, shown] of moves) {
    await go(() => navigation.navigate(Routes.PRICING));
    await go(() => navigation.navigate(asked));
    expect([stack(), navigation.getCurrentRoute()?.name]).toEqual([[Routes.DASHBOARD], shown]);
  }
});

test('a home with tabs of its own comes back as it was left', async () => {
  await openScreen('mei', Routes.DASHBOARD);
  await go(() => navigation.navigate(ActRoutes.DISCOVER));
  await go(() => fireEvent.press(screen.getByTestId(/act_watchlist_tab/)));
  await go(() => navigation.navigate(Routes.COMMON_HOME_TAB));
  await go(() => navigation.navigate(Routes.BROKERAGE_HOME_TAB));
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.WATCHLIST);
});

test('a press on a tab loads ahead, unless the tab is open already', async () => {
  await openScreen('olivia', Routes.DASHBOARD);
  const step = jest.fn();
  registerPrefetch(ActRoutes.WATCHLIST, step);
  for (let press = 0; press < 2; press++)
    await go(() => fireEvent.press(screen.getByTestId(/act_watchlist_tab/)));
  expect(step).toHaveBeenCalledTimes(1);
});

test.each([
  ['no step', { screen: Routes.CONTACT, dispatch: jest.fn() }, false],
  ['a step that loads', { screen: Routes.PRICING, dispatch: jest.fn() }, true],
  ['a step that is not run', { screen: Routes.PRICING }, false],
  ['a step that finds all there', { screen: Routes.REDEEM, dispatch: jest.fn() }, false],
  ["the caller's own load", { screen: Routes.CONTACT, screenDataFetch: () => {} }, true],
])('tells a screen whether a load was started: %s', (_, opening, isFetchTriggered) => {
  registerPrefetch(Routes.PRICING, () => {});
  registerPrefetch(Routes.REDEEM, () => true);
  const navigate = jest.fn();
  navigateToScreen({ ...opening, navigate });
  expect(navigate).toHaveBeenCalledWith(opening.screen, { isFetchTriggered }, true);
});

// The type check is the test of these.
export function misuse() {
  // @ts-expect-error: the id is missing
  navigation.navigate(Routes.CATEGORY_DETAILS);
  // @ts-expect-error: misspelt
  navigateToScreen({ screen: Routes.FAQ, params: { titel: '' } });
}
