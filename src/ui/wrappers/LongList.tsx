import type { Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem } from 'react-native';
import Animated from 'react-native-reanimated';

import { ListCell, ListItemCell } from './ListCell';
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
  // What else stands among the rows would count as one of them.
  const { data, ListHeaderComponent: header, ListFooterComponent: footer } = rest;
  const isPlain = !header && !footer && Boolean(data?.length);
  return (
    <List
      // Browsers have an element of its own for a list, and one can't become the other.
      key={String(isPlain)}
      role={isPlain ? 'list' : undefined}
      {...SMOOTH_LIST}
      {...(rest as Omit<FlatListProps<Item>, 'renderItem'>)}
      renderItem={(row) => <ListRow {...row} render={renderItem} />}
      CellRendererComponent={isPlain ? ListItemCell : ListCell}
    />
  );
}
