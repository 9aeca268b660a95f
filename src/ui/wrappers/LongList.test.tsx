import { render } from '@testing-library/react-native';

import { LongList } from './LongList';

test('draws a row again only for a new item', () => {
  const renderItem = jest.fn<null, [{ item: { name: string } }]>(() => null);
  const list = (data: { name: string }[]) => (
    <LongList data={data} keyExtractor={({ name }) => name} renderItem={renderItem} />
  );
  const [first, second] = [{ name: 'first' }, { name: 'second' }];
  const { rerender } = render(list([first, second]));
  renderItem.mockClear();
  rerender(list([first, { ...second }, { name: 'third' }]));
  expect(renderItem.mock.calls.map(([{ item }]) => item.name)).toEqual(['second', 'third']);
});
