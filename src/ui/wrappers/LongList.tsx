import { memo, type ReactElement, type Ref } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { ListCell } from './ListCell';

// The library's own would wrap each row in an animated view.
const AnimatedFlatList = Animated.createAnimatedComponent(FlatList);

interface LongListProps<Item> extends Omit<
  FlatListProps<Item>,
  'renderItem' | 'onScroll' | 'CellRendererComponent'
> {
  renderItem: ListRenderItem<Item>;
  /** For a scroll handler that runs on the UI thread. */
  animated?: boolean;
  onScroll?: unknown;
  ref?: Ref<FlatList<Item>>;
}

/** A list that scrolls smoothly however long it is. A row is drawn again only for a new item or `renderItem`. */
export function LongList<Item>({ renderItem, animated = false, ...rest }: LongListProps<Item>) {
  const List = (animated ? AnimatedFlatList : FlatList) as typeof FlatList<Item>;
  return (
    <List
      // Every row that is kept listens to the store, and each that is added holds the scrolling up.
      windowSize={5}
      maxToRenderPerBatch={3}
      scrollEventThrottle={16}
      {...(rest as Omit<FlatListProps<Item>, 'renderItem'>)}
      renderItem={(row) => <Row {...row} render={renderItem} />}
      CellRendererComponent={ListCell}
    />
  );
}

interface RowProps<Item> extends ListRenderItemInfo<Item> {
  render: ListRenderItem<Item>;
}

// A list asks for all its rows again whenever another one comes near.
const Row = memo(function Row({ render, ...row }: RowProps<unknown>) {
  return render(row);
}) as <Item>(props: RowProps<Item>) => ReactElement;
