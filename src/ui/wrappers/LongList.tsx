import type { Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem } from 'react-native';
import Animated from 'react-native-reanimated';

import { ListCell, renderAroundRows } from './ListCell';
import { ListRow, SMOOTH_LIST } from './ListRow';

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
      {...SMOOTH_LIST}
      {...(rest as Omit<FlatListProps<Item>, 'renderItem'>)}
      renderItem={(row) => <ListRow {...row} render={renderItem} />}
      CellRendererComponent={ListCell}
      renderScrollComponent={renderAroundRows}
    />
  );
}
