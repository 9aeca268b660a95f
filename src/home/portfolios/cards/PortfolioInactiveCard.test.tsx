import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Routes } from '@/constants/routes';
import type { GuaranteedPortfolioDetails } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import { setPortfolioDetails } from '@/store/portfolio/slice';
import { openScreen } from '@/testing/openScreen';
import { expectPage } from '@/testing/page';
import { logIn } from '@backend/testing';

test('whoever deletes a portfolio learns which auto-investments end with it', async () => {
  const { backend } = await openScreen('mei', Routes.TAB_PORTFOLIOS);
  const app = await logIn(backend, 'mei');
  const target = { toPortfolioId: 100_110, currency: 'SGD', frequency: 'Monthly', dayOrDate: 3 };
  await app('STANDING_INSTRUCTIONS', { ...target, fromPortfolioId: 100_107, amount: 50 });
  fireEvent.press(screen.getByRole('button', { name: /^delete$/i }));
  await waitFor(() =>
    expectPage('This portfolio’s auto-investments will end as well. Kyoto · S$50.00 · Monthly'),
  );
});

test('a term without an instruction takes nothing from the question', async () => {
  const { store } = await openScreen('mei', Routes.TAB_PORTFOLIOS);
  const portfolioId = 100_109;
  const held = getPortfolio(store.getState(), portfolioId);
  if (!held?.guaranteedPortfolioDetails) throw new Error('There is no such term.');
  const { maturityOptionInfo: _, ...rest } = held.guaranteedPortfolioDetails;
  const data = { ...held, guaranteedPortfolioDetails: rest as GuaranteedPortfolioDetails };
  act(() => void store.dispatch(setPortfolioDetails({ portfolioId, data })));
  fireEvent.press(screen.getByRole('button', { name: /^delete$/i }));
  await waitFor(() => expectPage('Are you sure you want to delete this inactive portfolio?'));
});
