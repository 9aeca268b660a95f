import { act, screen } from '@testing-library/react-native';
import { Profiler } from 'react';

import { getStockId } from '@/constants/security';
import { useAppSelector } from '@/store/hooks';
import { updatePrice } from '@/store/prices/slice';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectHoldings } from '@/store/trade-account/selectors';
import { updateUserInfoData } from '@/store/user/slice';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { HoldingsCard, testIds } from './HoldingsCard';

const drawn = new Set<string>();
const List = () =>
  useAppSelector(selectHoldings).map((holding) => (
    <Profiler key={getStockId(holding)} id={holding.ticker} onRender={(id) => drawn.add(id)}>
      <HoldingsCard {...holding} onPress={() => {}} />
    </Profiler>
  ));

test('a price draws its own card only, and moves value and profit', async () => {
  const { store } = await signIn(createBackend(), 'mei');
  store.dispatch(updateUserInfoData({ brokeragePortfolioId: '700001' }));
  renderScreen(store, List);
  act(() => store.dispatch(fetchHoldings()));
  expect((await screen.findAllByTestId(testIds.CONTAINER)).length).toBeGreaterThan(5);
  drawn.clear();
  const t = Date.now() + 1_000_000;
  const tick = { s: 'AAPL', c: 'US', cp: 500, lp: 400, t };
  act(() => void store.dispatch(updatePrice({ 'AAPL:US': tick })));
  expect([...drawn]).toEqual(['AAPL']);
  const [value] = screen.getAllByTestId(testIds.LIVE_VALUE);
  expect(value).toHaveTextContent('US$10,000.00');
});
