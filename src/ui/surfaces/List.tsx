import { type ComponentType, Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { radius } from '@/ui/theme/tokens';

interface ListProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  ItemSeparatorComponent?: ComponentType;
}

/** A short list, drawn whole, with rounded corners. */
export function List<Item>({ data, renderItem, ItemSeparatorComponent }: ListProps<Item>) {
  return (
    <View style={{ overflow: 'hidden', borderRadius: radius.m }}>
      {data.map((item, index) => (
        <Fragment key={index}>
          {index > 0 && ItemSeparatorComponent && <ItemSeparatorComponent />}
          {renderItem(item)}
        </Fragment>
      ))}
    </View>
  );
}
