import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { navigation } from '@/app/navigation/navigation';
import { GOTO_LINKS } from '@/constants/links';
import { ActRoutes, OnboardingRoutes } from '@/constants/routes';
import { AB_TEST_VALUES } from '@/constants/storageKeys';
import * as analytics from '@/services/analytics/logEvent';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { updateUserInfoData } from '@/store/user/slice';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { setFundamentalEstimateMetricData } from '@/trade/security/store/slice';
import { fetchSecurityDetailsData, fetchStockAnalysisData } from '@/trade/security/store/thunks';
import { type Backend, createBackend } from '@backend/index';

import { EditInputField } from './EditInputField';
import { StockAnalysisTabContainer } from './StockAnalysisTabContainer';
import { ForecastTable } from './StockForecastTable';

const AAPL = 'AAPL:US';
const SECTIONS = ['recommended_rating', 'estimated_price', 'valuation_analysis'];
const shownSections = () => SECTIONS.filter((name) => screen.queryByTestId(`${name}_container`));

async function show(element: ReactElement, prepare?: (backend: Backend) => void) {
  const backend = createBackend();
  prepare?.(backend);
  const { store } = await signIn(backend, 'mei');
  renderScreen(store, () => element);
  await settle();
  return store;
}

interface TabOptions {
  stockId?: string;
  experiment?: string;
  user?: Parameters<typeof updateUserInfoData>[0];
  prepare?: (backend: Backend) => void;
}

async function showTab({ stockId = AAPL, experiment = 'active', user, prepare }: TabOptions = {}) {
  keyValueStorage.setJSON(AB_TEST_VALUES, { kyc_later_enhanced: experiment });
  const store = await show(<StockAnalysisTabContainer stockId={stockId} />, prepare);
  act(() => {
    store.dispatch(updateUserInfoData({ isAtKycCompleted: true, ...user }));
    store.dispatch(fetchSecurityDetailsData(stockId));
    store.dispatch(fetchStockAnalysisData(stockId));
  });
  await settle();
}

test('a verified customer sees all sections, and has each explained', async () => {
  const log = jest.spyOn(analytics, 'logAnalytics');
  await showTab();
  expect(shownSections()).toEqual(SECTIONS);
  expect(await screen.findByLabelText(/\d+ buy, \d+ hold, \d+ sell/)).toBeOnTheScreen();
  expect(screen.getByTestId('current_label_value')).toHaveTextContent(/^US\$\d+\.\d\d$/);

  fireEvent.press(screen.getByRole('button', { name: /^Estimated target price/ }));
  expect(await screen.findByText('highest, average and lowest')).toBeOnTheScreen();
  expect(log.mock.calls.map(([event]) => event[1])).toEqual([
    'tr_stock_details_estimated_target_price_tooltip_click',
  ]);
});

test('a security that nobody covers has no section', async () => {
  await showTab({ stockId: 'GLD:US' });
  expect(shownSections()).toEqual([]);
});

test('a failed request takes away only its section', async () => {
  await showTab({ prepare: ({ faults }) => faults.next('STOCK_TARGET_PRICE', { status: 500 }) });
  expect(shownSections()).toEqual(['recommended_rating', 'valuation_analysis']);
});

test.each([
  { experiment: 'active', sections: [] },
  { experiment: 'inactive', sections: SECTIONS },
])('unverified, with the experiment $experiment', async ({ experiment, sections }) => {
  await showTab({ experiment, user: { isAtKycCompleted: false } });
  expect(shownSections()).toEqual(sections);
  expect(screen.getByRole('button', { name: 'Disclaimer' })).toBeOnTheScreen();
});

describe('after the onboarding, "Get verified"', () => {
  async function getVerified(showUploadDocuments: boolean) {
    const user = { isAtKycCompleted: false, isAtOnboardingCompleted: true };
    await showTab({ user: { ...user, postKycFlowStatus: { showUploadDocuments } } });
    fireEvent.press(screen.getByRole('button', { name: 'Get verified' }));
  }

  test('asks for the documents that are missing', async () => {
    const reset = jest.spyOn(navigation, 'reset').mockImplementation(() => {});
    await getVerified(true);
    const step = { name: OnboardingRoutes.UPLOAD_DOCUMENTS, params: { isPreviousScreen: false } };
    await waitFor(() =>
      expect(reset).toHaveBeenCalledWith({
        routes: [{ name: OnboardingRoutes.ONBOARDING_CONTAINER, state: { routes: [step] } }],
      }),
    );
  });

  test('else leads to the brokerage home', async () => {
    const follow = jest.spyOn(DeepLinkService, 'setDeepLinkData').mockImplementation(() => {});
    await getVerified(false);
    expect(follow).toHaveBeenCalledWith({ url: GOTO_LINKS[ActRoutes.TAB_HOME], isAuthPath: true });
  });
});

test('the forecast steps through the years, and starts anew with new figures', async () => {
  const store = await show(<ForecastTable stockId={AAPL} currencySymbol="US$" />);
  const year = new Date().getFullYear();
  const load = () => {
    const data = [
      { year, data: [{ property: 'Profit', value: '-1200', changePerc: -3.1 }] },
      { year: year + 1, data: [{ property: 'Profit', value: '0', changePerc: 12.3 }] },
    ];
    act(() => void store.dispatch(setFundamentalEstimateMetricData({ stockId: AAPL, data })));
  };
  load();
  expect(screen.getByTestId('row')).toHaveTextContent('Profit-US$1,200.00 (-3.10%)');
  expect(screen.getByRole('button', { name: 'Previous year' })).toBeDisabled();

  fireEvent.press(screen.getByRole('button', { name: 'Next year' }));
  expect(screen.getByTestId('year')).toHaveTextContent(`FY${year - 1999}E`);
  expect(screen.getByTestId('row')).not.toHaveTextContent(/%/);

  load();
  expect(screen.getByTestId('year')).toHaveTextContent(`FY${year - 2000}`);
});

test('the amount field shows its sign, and an error without its markup', async () => {
  await show(
    <EditInputField
      strings={{ edit_note: 'Amount' }}
      fieldValue="1"
      handleTextOnChange={jest.fn()}
      handleOnFocus={jest.fn()}
      showError
      errorType="At least <bold>US$5</bold>"
      currency="USD"
      country="US"
    />,
  );
  expect(screen.getByText('US$')).toBeOnTheScreen();
  expect(screen.getByText('At least US$5')).toBeOnTheScreen();
});
