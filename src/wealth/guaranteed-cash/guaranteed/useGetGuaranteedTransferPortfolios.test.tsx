import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Routes } from '@/constants/routes';
import {
  FeatureToggleClient,
  FeatureToggleContext,
} from '@/services/features/FeatureToggleWrapper';
import { getPortfolio } from '@/store/portfolio/selectors';
import { setPortfolioDetails } from '@/store/portfolio/slice';
import { openScreen } from '@/testing/openScreen';

import { useGetGuaranteedTransferPortfolios } from './useGetGuaranteedTransferPortfolios';

const [DOLLARS, IDLE] = [100_702, 100_705];
const { isFeatureEnabled } = FeatureToggleClient;

test('each kind of transfer has its own portfolios', async () => {
  const { store } = await openScreen('wei', Routes.ACTIVE_PORTFOLIO, { portfolioId: 100_703 });
  const names = (
    options: Parameters<typeof useGetGuaranteedTransferPortfolios>[0],
    transferPlan = true,
  ) =>
    renderHook(() => useGetGuaranteedTransferPortfolios(options), {
      wrapper: ({ children }) => (
        <Provider store={store}>
          <FeatureToggleContext value={{ features: { transferPlan }, isFeatureEnabled }}>
            {children}
          </FeatureToggleContext>
        </Provider>
      ),
    }).result.current.map(({ name }) => name);
  const dollars = getPortfolio(store.getState(), DOLLARS);
  if (!dollars) throw new Error('The portfolio is missing.');
  const data = { ...dollars, isWithdrawalBlocked: true };
  act(() => void store.dispatch(setPortfolioDetails({ portfolioId: DOLLARS, data })));

  const fromIdle = { sourcePortfolioId: IDLE };
  const flexible = ['Rainy day', 'Dollars'];
  expect(names(fromIdle)).toEqual([...flexible, 'New kitchen']);
  expect(names({ ...fromIdle, includeGuaranteedPortfolios: false })).toEqual(flexible);
  expect(names({ ...fromIdle, isCashTransfer: true })).toEqual(flexible);
  expect(names({})).toEqual([...flexible, 'New kitchen']);
  expect(names({ isManageFundsHome: true })).toEqual(['Rainy day', 'New kitchen']);
  expect(names({}, false)).toEqual([]);
  // This customer has no investment portfolio.
  expect(names({ isCashTransfer: true })).toEqual([]);
});
