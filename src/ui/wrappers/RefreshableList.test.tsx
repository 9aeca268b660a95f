import { act, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { RefreshableList } from './RefreshableList';

test.each([
  ['until there is new data', undefined, true],
  ['not at all when nothing is loaded', false, false],
])('the indicator shows %s', (_, result, isShown) => {
  const list = (data: string[]) => (
    <RefreshableList data={data} deps={[data]} renderItem={() => null} onRefresh={() => result} />
  );
  const { rerender } = render(list(['old']));
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  act(() => void control().onRefresh());
  expect(control().refreshing).toBe(isShown);
  rerender(list(['new']));
  expect(control().refreshing).toBe(false);
});
