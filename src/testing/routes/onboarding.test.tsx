import { screen } from '@testing-library/react-native';

import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { updateUserDetails } from '@/store/user/slice';
import { openInstead } from '@/testing/openScreen';
import { openStep, openStepInstead } from '@/testing/openStep';
import { renderApp } from '@/testing/renderApp';

import { openEach } from './openEach';
import {
  brokerageAdded,
  cashAdded,
  guest,
  managedAdded,
  newCustomer,
  newInHongKong,
  recommender,
  type Rows,
  signUp,
  srsAdded,
} from './rows';

const { ACTIVE_TRADING, CASH, WEALTH } = ProductEnum;

test('before the login', async () => {
  const known = { email: 'mei@demo.example', firstName: 'Mei', isLoggedIn: true };
  const { backend } = renderApp((store) => store.dispatch(updateUserDetails(known)));
  await screen.findByText(known.email);
  await openEach(backend, guest, openInstead);
  await openEach(backend, signUp, openStepInstead);
});

type Step = Parameters<typeof openStep>;

test.each<[string, Rows, Step]>([
  [
    'everybody',
    newCustomer,
    ['arjun', 'suitablePortfolioCreation', { variant: 'DEFAULT', product: WEALTH }],
  ],
  [
    'the recommender',
    recommender,
    ['arjun', 'transferFunds', { variant: 'DEFAULT', selection: 'PORTFOLIO_AI' }],
  ],
  ['the brokerage', brokerageAdded, ['victor', 'transferFunds', { product: ACTIVE_TRADING }]],
  [
    'managed portfolios',
    managedAdded,
    ['arjun', 'rebalanceConsent', { product: WEALTH, portfolio: PORTFOLIO_TYPES.SRS_GLOBALE100 }],
  ],
  ['cash management', cashAdded, ['arjun', 'choosePortfolio', { product: CASH }]],
  ['retirement savings', srsAdded, ['siti', 'srsBankDetails', { product: CASH }]],
  ['Hong Kong', newInHongKong, ['jason', 'transferPlanSetup']],
])('the steps of %s', async (_, rows, step) => {
  const { backend } = await openStep(...step);
  await openEach(backend, rows, openStepInstead);
});
