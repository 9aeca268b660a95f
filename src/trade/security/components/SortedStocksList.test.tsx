import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { SortOrderEnum } from '@/constants/trade';
import { makeStore } from '@/store/makeStore';
import { updatePrice } from '@/store/prices/slice';
import { renderScreen } from '@/testing/renderScreen';

import { SortedStocksList } from './SortedStocksList';
import { type SortOptions, sortStocks } from './sortStocks';

const stock = (ticker: string, currentPrice: number, lastClosingPrice: number | null) => ({
  ticker,
  country: 'US',
  currentPrice,
  lastClosingPrice,
});
const stocks = [stock('C', 100, null), stock('B', 95, 100), stock('A', 110, 100)];
const { ASC, DESC, None } = SortOrderEnum;

test.each<[SortOptions, string]>([
  [{}, 'A B'],
  [{ keepStocksWithNullPrice: true }, 'A B C'],
  [{ order: DESC, shouldFilter: true, keepStocksWithNullPrice: true }, 'A'],
  [{ order: ASC, shouldFilter: true }, 'B'],
  [{ order: None, keepStocksWithNullPrice: true, shouldFilter: true }, 'B A C'],
])('sorted with %j: %s', (options, tickers) => {
  const sorted = sortStocks(stocks, {}, {}, options);
  expect(sorted.map(({ ticker }) => ticker).join(' ')).toBe(tickers);
});

test('sorted by the change since the newest close', () => {
  const sorted = sortStocks(stocks, { 'B:US': 200 }, { 'B:US': 190 });
  expect(sorted.map(({ ticker }) => ticker)).toEqual(['A', 'B']);
});

test('rows keep their places for ten seconds, whatever the prices do', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const store = makeStore();
  renderScreen(store, () => (
    <SortedStocksList stocks={stocks}>
      {(sorted) => <Text testID="order">{sorted.map(({ ticker }) => ticker).join(' ')}</Text>}
    </SortedStocksList>
  ));
  const order = () => screen.getByTestId('order').props.children as string;
  const tick = (seconds: number, cp: number) => {
    now.mockReturnValue(seconds * 1000);
    const t = seconds;
    act(() => void store.dispatch(updatePrice({ 'B:US': { s: 'B', c: 'US', cp, lp: 100, t } })));
    return order();
  };
  expect(order()).toBe('A B');
  expect(tick(3, 200)).toBe('A B');
  expect(tick(11, 201)).toBe('B A');
  expect(tick(12, 50)).toBe('B A');
  now.mockRestore();
});
