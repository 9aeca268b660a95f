/*
 * Checks how the card's tabs change with time, and how many ETFs the list shows at first. The
 * store holds two themes, of which only the second has top holdings, and Themes switches from one
 * to the other within the same tree. The clock is fake, so a test decides with wait on which side
 * of the card's delay it looks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';
import { portfolioDataFetched } from '@/wealth/catalogue/store/slice';

import { CompositionCard } from './CompositionCard';
import { EtfCard } from './EtfCard';

/**
 * A sector of 0 percent is still a row, so its tab has to stay and show 0.00%. The key 20 matches
 * the risk that the card is given.
 */
const sectorsData = { 20: [{ name: 'Energy', percentage: 0, color: 'red' }] };
const countriesData = { 20: [{ code: 'other', country: '', percentage: 100 }] };
const topTenHoldings = { 20: [{ name: 'Acme', symbol: 'ACM', percentage: 4, color: 'red' }] };
const etfs = (count: number) => ({
  equity: Array.from({ length: count }, (_, i) => ({ symbol: `E${i}`, name: `Fund ${i}` })),
});

function themeStore() {
  const store = makeStore();
  const record = { defaultRisk: 20, sectorsData, countriesData };
  const data = {
    [T.THEME_CHINA_GROWTH]: { ...record, etfComposition: etfs(7) },
    [T.THEME_GLOBAL_INCOME]: { ...record, topTenHoldings, etfComposition: etfs(8) },
  };
  store.dispatch(portfolioDataFetched({ data }));
  return store;
}

function Themes() {
  const [type, setType] = useState<string>(T.THEME_CHINA_GROWTH);
  return (
    <>
      <CompositionCard portfolioType={type} downsideRisk={20} />
      <Button title="Next theme" onPress={() => setType(T.THEME_GLOBAL_INCOME)} />
    </>
  );
}

const tabs = () =>
  screen.getAllByRole('tab').map(({ props }) => props.accessibilityLabel as string);
/**
 * Runs inside act, so that state set by a timer is rendered before the next expectation.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// The void matters: Jest accepts only undefined or a promise from a hook, and useFakeTimers
// returns an object.
beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

// Sectors moves from index 2 to 1 when Top holdings goes, so a card that remembered the index
// would now have Countries open.
test('the open tab stays open when an empty one before it goes', async () => {
  renderScreen(themeStore(), Themes);
  fireEvent.press(await screen.findByRole('tab', { name: 'Sectors' }));
  expect(tabs()).toContain('Top holdings');
  await wait(1000);
  expect(tabs()).toEqual(['Asset class', 'Sectors', 'Countries']);
  screen.getByRole('tab', { name: 'Sectors', selected: true });
  screen.getByText('0.00%');
});

// By the end 1200 ms have passed since the first theme was drawn, but only 700 since the second. A
// timer left over from the first would have removed Top holdings by now. Sectors is gone at once
// because the card withholds it from this theme.
test('the empty tabs of one theme don’t go from the next', async () => {
  renderScreen(themeStore(), Themes);
  fireEvent.press(await screen.findByRole('tab', { name: 'Countries' }));
  await wait(500);
  fireEvent.press(screen.getByText('Next theme'));
  await wait(700);
  expect(tabs()).toEqual(['Asset class', 'Top holdings', 'Countries']);
  screen.getByRole('tab', { name: 'Asset class', selected: true });
});

// The columns are the theme, the count at first and the count after the button. Where there is no
// button, the first count must already be the full one.
test.each([
  [T.THEME_CHINA_GROWTH, 7, 7],
  [T.THEME_GLOBAL_INCOME, 5, 8],
])('the list of %s shows %i of %i ETFs at first', async (type, first, all) => {
  renderScreen(themeStore(), () => <EtfCard portfolioType={type} />);
  expect(await screen.findAllByText(/^Fund/)).toHaveLength(first);
  const toggle = screen.queryByRole('button', { name: /view more/i });
  if (toggle) fireEvent.press(toggle);
  expect(screen.getAllByText(/^Fund/)).toHaveLength(all);
});
