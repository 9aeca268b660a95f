/*
 * Runs the information screen against a fake backend with a signed-in customer, and follows its
 * two buttons to the routes they open. Each test starts with open, which must finish before
 * anything is looked up on the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { PortfolioInformation, testIds } from './PortfolioInformation';

async function open(id: string, portfolioType: string, isBroken = false) {
  const backend = createBackend();
  const { store } = await signIn(backend, id);
  store.dispatch(fetchUserInfoData());
  // Set before the render, so that the screen's first load meets it. It is used up by one request:
  // the retry below succeeds without anything being reset.
  if (isBroken) backend.faults.next('PORTFOLIOS_DATA_API', { status: 500 });
  renderScreen(store, PortfolioInformation, {
    params: { portfolioType, sourceScreen: 'Portfolios', checkSuitability: true },
    destinations: [Routes.ADD_PORTFOLIO, Routes.CALENDLY_WEBVIEW],
  });
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  ['mei', 'CORE_GROWTH', 'Core Growth'],
  // Its data come by a request of their own.
  ['mei', 'CUSTOM_USD', 'Custom'],
  ['chloe', 'INCOME_PURE_HK', /Rendo/],
])('%s reads about %s and invests in it', async (id, type, name) => {
  await open(id, type);
  // The name may stand in several places on the page, and findByText would throw on more than one
  // match.
  await screen.findAllByText(name);
  fireEvent.press(screen.getByTestId(testIds.INVEST_BUTTON));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.ADD_PORTFOLIO));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    portfolioType: type,
    sourceScreen: 'Portfolios',
    checkSuitability: true,
  });
});

test('a portfolio that can’t be loaded is tried again, and its adviser can be called', async () => {
  await open('mei', 'CORE_GROWTH', true);
  await screen.findByRole('alert');
  // The async act lets the work that the retry starts settle before the next lookup.
  await act(async () => press('Retry'));
  await screen.findByText('Core Growth');
  fireEvent.press(await screen.findByRole('button', { name: 'Book a call' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.CALENDLY_WEBVIEW));
  // The address itself isn't checked, only that one is passed on.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ url: expect.any(String) });
});
