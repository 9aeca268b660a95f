import { type ReactElement, type Ref, useState } from 'react';
import { type FlatList, type FlatListProps, ScrollView, type ScrollViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/ui/theme/useTheme';

import { LongList } from './LongList';
import { RefreshControl } from './RefreshControl';

interface RefreshProps {
  /** False when nothing is loaded, so that no indicator shows. */
  onRefresh?: () => boolean | void;
  /** `isRefreshing` of what `onRefresh` loads. */
  refreshing?: boolean;
  /** Without `refreshing`, the indicator stays until one of these changes, such as the list's data. */
  deps?: readonly unknown[];
  tintColor?: string;
  progressViewOffset?: number;
  /** For a scroll handler that runs on the UI thread. */
  animated?: boolean;
}

type ListProps<Item> = Omit<FlatListProps<Item>, 'onRefresh' | 'refreshing' | 'onScroll'>;
type AnimatedScroll = { onScroll?: unknown };
type RefreshableListProps<Item> = RefreshProps &
  AnimatedScroll &
  (
    | (ListProps<Item> & { ref?: Ref<FlatList<Item>> })
    | (Omit<ScrollViewProps, 'onScroll'> & { renderItem?: undefined; ref?: Ref<ScrollView> })
  );

const none: readonly unknown[] = [];

/** A list, or without `renderItem` a plain page, that is pulled down to load it anew. */
export function RefreshableList<Item>({
  onRefresh,
  refreshing,
  deps = none,
  tintColor,
  progressViewOffset = 0,
  animated = false,
  ...rest
}: RefreshableListProps<Item>): ReactElement {
  const { colors } = useTheme();
  const [isPulled, setPulled] = useState(false);
  const [known, setKnown] = useState(deps);
  if (deps.some((value, index) => !Object.is(value, known[index]))) {
    setKnown(deps);
    setPulled(false);
  }

  const props = {
    ...(rest as FlatListProps<Item>),
    bounces: true,
    alwaysBounceVertical: true,
    refreshControl: (
      <RefreshControl
        refreshing={refreshing ?? isPulled}
        tintColor={tintColor ?? colors.N[5]}
        progressViewOffset={progressViewOffset}
        onRefresh={() => setPulled(onRefresh?.() ?? true)}
      />
    ),
  };
  if (rest.renderItem) {
    return <LongList {...props} renderItem={rest.renderItem} animated={animated} />;
  }
  const Page = animated ? Animated.ScrollView : ScrollView;
  return <Page {...props} />;
}
