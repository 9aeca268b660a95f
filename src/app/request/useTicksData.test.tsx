import { act, renderHook, waitFor } from '@testing-library/react-native';
import { addNetworkStateListener } from 'expo-network';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';

import { ApiUrls } from '@/constants/endpoints';
import { updateTicksUrl } from '@/store/prices/slice';
import { updateUserDetails } from '@/store/user/slice';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { streaming } from './client';
import { useTicksData } from './useTicksData';

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: jest.fn(),
}));

const setConnected = (isConnected: boolean) =>
  jest
    .mocked(addNetworkStateListener)
    .mock.calls.forEach(([listener]) => listener({ isConnected }));

const setAppState = (state: typeof AppState.currentState) => {
  AppState.currentState = state;
  jest.mocked(AppState).addEventListener.mock.calls.forEach(([, listener]) => listener(state));
};

async function openPrices() {
  setAppState('active');
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  const streams: { url: string; token: string | null; signal: AbortSignal }[] = [];
  const { fetch } = streaming;
  streaming.fetch = (address, init) => {
    const { url, headers, signal } = new Request(address, init);
    streams.push({ url, token: headers.get('authorization'), signal });
    return fetch(address, init);
  };
  const { unmount } = renderHook(useTicksData, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  const openStreams = () => streams.filter(({ signal }) => !signal.aborted);
  return { backend, store, unmount, openStreams };
}

test('prices arrive in the store as they change', async () => {
  const { backend, store, unmount } = await openPrices();
  const price = () => store.getState().priceReducer.priceData['AAPL:US']?.cp;
  await waitFor(() => expect(price()).toBeDefined());
  act(() => {
    backend.prices.set('AAPL:US', 250);
    backend.clock.advance('1 second');
  });
  await waitFor(() => expect(price()).toBeCloseTo(250, 0));
  unmount();
});

test('one stream is open while the app is in front and online, always with the current token', async () => {
  const { store, unmount, openStreams } = await openPrices();
  const steps: [change: () => void, open: number][] = [
    [() => setAppState('background'), 0],
    [() => setAppState('active'), 1],
    [() => setConnected(false), 0],
    [() => setConnected(true), 1],
    [() => store.dispatch(updateUserDetails({ accessToken: 'new' })), 1],
    [() => store.dispatch(updateTicksUrl(ApiUrls.DUMMY_TICKS)), 1],
  ];
  for (const [change, open] of steps) {
    act(change);
    expect(openStreams()).toHaveLength(open);
  }
  expect(openStreams()).toMatchObject([
    { url: expect.stringMatching(`${ApiUrls.DUMMY_TICKS}$`), token: 'Bearer new' },
  ]);
  unmount();
  expect(openStreams()).toHaveLength(0);
});
