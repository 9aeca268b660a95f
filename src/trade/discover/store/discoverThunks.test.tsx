import { waitFor } from '@testing-library/react-native';

import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import {
  selectDiscoverData,
  selectDiscoverLoadingStatus,
  selectDiscoverMetaError,
} from './discoverSelectors';
import { fetchDiscoverData } from './discoverThunks';
import { selectNewsDetail, selectNewsDetailMeta } from './newsSelectors';
import { fetchNewsDetailsData } from './newsThunks';

test.each([{ status: 500 }, { answer: 'none' } as const, { body: {} }])(
  'a market that failed with %j says so until it is loaded again',
  async (fault) => {
    const backend = createBackend();
    const { store } = await signIn(backend, 'mei');
    const load = async () => {
      store.dispatch(fetchDiscoverData('SG'));
      await waitFor(() => expect(selectDiscoverLoadingStatus(store.getState(), 'SG')).toBe(false));
      return selectDiscoverMetaError(store.getState(), 'SG');
    };
    backend.faults.next('DISCOVER_DATA', fault);
    expect(await load()).toEqual(expect.any(String));
    expect(await load()).toBeNull();
    expect(selectDiscoverData(store.getState(), 'SG')?.topMovers).toHaveLength(3);
  },
);

test('an article loads without a security', async () => {
  const { store } = await signIn(createBackend(), 'mei');
  const articleUrl = 'article:archive/chip-demand';
  store.dispatch(fetchNewsDetailsData(articleUrl));
  await waitFor(() =>
    expect(selectNewsDetailMeta(store.getState(), articleUrl)).toEqual({ error: null }),
  );
  expect(selectNewsDetail(store.getState(), articleUrl)?.tickerDetails?.ticker).toBe('NVDA');
});
