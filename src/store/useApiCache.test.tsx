import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { getInitDetails } from '@/app/init/getInitDetails';
import { ApiUrls } from '@/constants/endpoints';
import { API_CACHE_TIME } from '@/constants/limits';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { fetchMarketNews } from './trade-home/thunks';
import { useApiCache } from './useApiCache';
import { setAccountConfig } from './user/slice';

test('what is fresh isn’t loaded again, unless the account says so', async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  const { result } = renderHook(useApiCache, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  const load = async () => {
    backend.requests();
    result.current(fetchMarketNews, ApiUrls.TRADE_NEWS, 'zentik');
    await new Promise((resolve) => setTimeout(resolve, 50));
    return backend.requests().filter(({ endpoint }) => endpoint === 'TRADE_NEWS').length;
  };
  backend.faults.next('TRADE_NEWS', { status: 500 });
  expect([await load(), await load(), await load()]).toEqual([1, 1, 0]);

  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + API_CACHE_TIME + 1);
  expect([await load(), await load()]).toEqual([1, 0]);
  now.mockRestore();

  // A start empties what was loaded.
  await act(async () => store.dispatch(getInitDetails()));
  expect([await load(), await load()]).toEqual([1, 0]);
  const features = { DISABLE_CACHING_ZENTIK: true };
  act(() => void store.dispatch(setAccountConfig({ features })));
  expect([await load(), await load()]).toEqual([1, 1]);
});
