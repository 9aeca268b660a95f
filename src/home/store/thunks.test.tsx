import { fetchUserInfoData } from '@/store/user/accountThunks';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { selectInvestmentsData } from './selectors';
import { refreshCommonHomepageData } from './thunks';

/** The backend answers in process: a few turns are enough. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 100));

const REFRESHED = ['COMMON_HOMEPAGE', 'WEALTH_ANNOUNCEMENTS', 'TRADE_ANNOUNCEMENTS'];

test.each([
  ['siti', REFRESHED],
  ['mei', [...REFRESHED, 'FETCH_NOTIFICATIONS']],
])('a refresh for %s asks only for what they have', async (id, expected) => {
  const backend = createBackend();
  const { store } = await signIn(backend, id);
  store.dispatch(fetchUserInfoData());
  await settled();
  backend.requests();
  store.dispatch(refreshCommonHomepageData());
  await settled();
  expect(backend.requests().map(({ endpoint }) => endpoint)).toEqual(expected);
  expect(selectInvestmentsData(store.getState()).managedPortfolios).not.toBeNull();
});
