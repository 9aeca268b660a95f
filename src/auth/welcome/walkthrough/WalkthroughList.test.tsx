import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { FlatList, Text } from 'react-native';

import { deviceUtils } from '@/ui/theme/device';

import { WalkthroughList } from './WalkthroughList';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

const pages = ['one', 'two', 'three'];

function Walkthrough() {
  const list = useRef<FlatList<string>>(null);
  const [index, setIndex] = useState(0);
  return (
    <WalkthroughList
      ref={list}
      data={pages}
      currentIndex={index}
      onIndexChange={setIndex}
      renderItem={(page) => <Text>{page}</Text>}
    />
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('pages turn every five seconds, from the last to the first, while the screen is in front', () => {
  const turned: number[] = [];
  jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(({ index }) => {
    turned.push(index);
    const { width, height } = deviceUtils;
    const nativeEvent = {
      contentOffset: { x: index * width, y: 0 },
      contentSize: { width: pages.length * width, height },
      layoutMeasurement: { width, height },
    };
    fireEvent.scroll(screen.getByTestId('walk_through_list'), { nativeEvent });
  });
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const { rerender } = render(<Walkthrough />);

  pages.forEach(() => wait(5));
  expect(turned).toEqual([1, 2, 0]);

  wait(4);
  mockIsFocused = false;
  rerender(<Walkthrough />);
  wait(60);
  mockIsFocused = true;
  rerender(<Walkthrough />);
  wait(4);
  expect(turned).toHaveLength(3);
  wait(1);
  expect(turned).toEqual([1, 2, 0, 1]);
});
