/*
 * Guards the link between a finished load and its address: after a rerender with another ticker
 * the letter must return, although the component instance and its state live on.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/store/makeStore';

import { TickerLogoView } from './TickerLogoView';

test('the letter is back until the logo of another security is there', () => {
  const store = makeStore();
  const logoOf = (ticker: string) => (
    <Provider store={store}>
      <TickerLogoView testID="logo" ticker={ticker} country="US" />
    </Provider>
  );
  // The logo is aria-hidden, so the queries are told to include hidden elements.
  const hidden = { includeHiddenElements: true };
  render(logoOf('AAPL'));
  const picture = screen.getByTestId('logo', hidden).find(({ props }) => 'onLoad' in props);
  fireEvent(picture, 'load');
  expect(screen.queryByText('A', hidden)).toBeNull();
  screen.rerender(logoOf('MSFT'));
  expect(screen.getByText('M', hidden)).toBeTruthy();
});
