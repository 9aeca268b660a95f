import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fetchGuideData } from '@/content/store/thunks';
import type { AppThunk } from '@/store/types';
import { fetchAccountConfig, fetchUserInfoData } from '@/store/user/accountThunks';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import type { Fault } from '@backend/http/faults';
import { createBackend } from '@backend/index';

import { useStoreLoad } from './useStoreLoad';

const beside: AppThunk = (dispatch) => {
  dispatch(fetchAccountConfig());
  dispatch(fetchGuideData(1));
};
const afterwards: AppThunk = (dispatch) =>
  dispatch(fetchUserInfoData(() => dispatch(fetchGuideData(1))));
const nothing: AppThunk = () => {};

test.each<[string, Parameters<typeof useStoreLoad>[0], Fault | undefined, boolean]>([
  ['a request', fetchGuideData(1), undefined, false],
  ['a request that is refused', fetchGuideData(1), { status: 500 }, true],
  ['an answer of the wrong form', fetchGuideData(1), { body: {} }, true],
  ['two requests', beside, undefined, false],
  ['two requests, one without an answer', beside, { answer: 'none' }, true],
  ['a request that follows from an answer, and fails', afterwards, { status: 500 }, true],
  ['a thunk that sends nothing', nothing, undefined, false],
])('%s', async (_, fetch, fault, hasFailed) => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  if (fault) backend.faults.next('CONTENT_GUIDE', fault);
  const { result } = renderHook(() => useStoreLoad(fetch), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current.isLoading).toBe(fetch !== nothing);
  await settle();
  expect(result.current).toMatchObject({ isLoading: false, hasFailed });
});
